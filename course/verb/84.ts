import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Para llegar a tiempo, vamos a tener que *correr*.", "To get there on time, we're going to have *to run*.", "ana:run luis:run clock:8 | street"],
    ["*Sofía corre* más rápido que el autobús.", "*Sofía runs* faster than the bus.", "bus:drive sofia:run | street"],
    ["Ayer *corrimos* cinco cuadras detrás de ustedes.", "Yesterday *we ran* five blocks behind you.", "luis:run mateo:run ana:run sofia:run | street yesterday"],
    ["*Los perros corrían* con nosotros, muy contentos.", "*The dogs were running* with us, very happy.", "dog:run dog:run luis:run | street"],
    ["Mañana *los niños correrán* sobre la arena, sin zapatos.", "Tomorrow *the kids will run* on the sand, without shoes.", "sofia:run mateo:run | beach tomorrow"],
    ["*Yo correría* con ustedes, pero el autobús tiene asientos.", "*I would run* with you, but the bus has seats.", "carmen:sit sofia:wave | bus", { voice: "woman" }],
  ],
  puzzle: "sofia:run mateo:run dog:run | beach sunny",
});
