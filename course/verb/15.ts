import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Después de estas vacaciones, *tú* no *querrás* volver a casa.", "After this vacation, *you* won't *want* to go home. (informal)", "emma:happy | beach sunny"],
    ["Después de un vuelo tan largo, *ustedes querrán* descansar.", "After such a long flight, *you will want* to rest. (plural)", "secretary:greet man:tired+suitcase woman:tired+suitcase | hotel"],
    ["Mañana *querré* dormir hasta mediodía.", "Tomorrow *I will want* to sleep until noon.", "clock:12 pablo:sleep"],
  ],
  // These pictures also stand for "they", "he" and "she will want" in the listening exercise.
  more: [
    ["*Usted querrá* ver la habitación primero.", "*You will want* to see the room first. (formal)", "man:look woman:look | bedroom"],
    ["Cuando pruebes este pastel, *querrás* la receta.", "When you try this cake, *you will want* the recipe. (informal)", "man:eat+cake | kitchen"],
  ],
  puzzle: "sofia:smile>ice-cream | park sunny",
});
