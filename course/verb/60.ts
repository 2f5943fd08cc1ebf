import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Emma quiere *conocer* a sus vecinos.", "Emma wants *to get to know* her neighbors.", "emma:shake man woman:wave | hallway"],
    ["¿*Usted conoce* a la señora del tercer piso?", "*Do you know* the lady on the third floor?", "emma:ask man:think ordinal:3 | hallway"],
    ["En este edificio *conocí* a doce gatos y a un loro.", "In this building, *I have met* twelve cats and a parrot.", "grandpa:happy 3 cat parrot | hallway", { voice: "man" }],
    ["De niña, *yo conocía* a un loro que cantaba ópera.", "As a girl, *I used to know* a parrot that sang opera.", "girl:laugh parrot | living-room past", { voice: "woman" }],
    ["*Ustedes* pronto *conocerán* a mi loro: se despierta a las cinco.", "*You'll* soon *get to know* my parrot. He wakes up at five.", "grandma+parrot clock:5 emma:tired | hallway"],
    ["Sin el loro, no *conoceríamos* a nadie en el edificio.", "Without the parrot, *we wouldn't know* anybody in the building.", "emma:laugh parrot grandma:laugh | hallway", { voice: "woman" }],
  ],
  puzzle: "emma:greet grandma parrot | hallway",
});
