import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["La abuela puede *oír* una bolsa de papas desde el jardín.", "Grandma can *hear* a bag of chips from the garden.", "sofia:open+snack carmen:listen | garden"],
    ["Nosotros no oímos nada, pero *ella oye* todo.", "We don't hear anything, but *she hears* everything.", "carmen:listen sofia:shrug mateo:shrug | living-room"],
    ["¿*Oíste* pasos en la cocina?", "*Did you hear* footsteps in the kitchen? (informal)", "sofia:afraid footprints mateo:listen | hallway night"],
    ["De joven, *el abuelo oía* caminar a las hormigas.", "When he was young, *Grandpa used to hear* the ants walking.", "man:listen 3 ant | garden past"],
    ["Si abres la bolsa de papas, *los vecinos* te *oirán*.", "If you open the bag of chips, *the neighbors will hear* you.", "mateo:open+snack man:listen woman:listen | hallway"],
    ["Si la abuela viniera, *yo oiría* sus zapatos.", "If Grandma were coming, *I would hear* her shoes.", "sofia:eat+snack carmen:listen | kitchen", { voice: "woman" }],
  ],
  puzzle: "carmen:laugh sofia:surprise mateo:eat+snack | kitchen",
});
