import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Para la fiesta sorpresa, tenemos que *esperar* a Diego en silencio.", "For the surprise party, we have *to wait* for Diego in silence.", "ana:wait luis:wait | party"],
    ["*Espero* a Diego detrás del sofá.", "*I'm waiting* for Diego behind the couch.", "luis:wait behind sofa | living-room"],
    ["*El gato esperó* diez minutos y se comió el pastel.", "*The cat waited* ten minutes and then ate the cake.", "cat:eat+birthday-cake | party"],
    ["*Ana y Lucía esperaban* con las luces apagadas.", "*Ana and Lucía were waiting* with the lights off.", "ana:wait lucia:wait | living-room night"],
    ["Ustedes compren otro pastel. *Nosotras esperaremos* aquí.", "You go buy another cake. *We'll wait* here.", "ana:wait carmen:wait luis:run | party", { voice: "woman" }],
    ["Por un amigo como Diego, *esperaríamos* toda la noche.", "For a friend like Diego, *we would wait* all night.", "ana:wait luis:sleep on sofa clock:3 | living-room night"],
  ],
  puzzle: "diego:surprise birthday-cake ana:happy | party",
});
