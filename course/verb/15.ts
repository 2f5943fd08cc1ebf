import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Después de estas vacaciones, *tú* no *querrás* volver a casa.", "After this vacation, *you* won't *want* to go home.", "emma:happy | beach sunny"],
    ["Después de un vuelo tan largo, *ustedes querrán* descansar.", "After such a long flight, *you'll want* to rest.", "secretary:greet man:tired+suitcase woman:tired+suitcase | hotel"],
    ["Mañana *querré* dormir hasta mediodía.", "Tomorrow *I'll want* to sleep until noon.", "clock:12 pablo:sleep"],
  ],
  // These pictures also stand for "they", "he" and "she will want" in the listening exercise.
  more: [
    ["*Usted querrá* ver la habitación primero.", "*You'll want* to see the room first.", "man:look woman:look | bedroom"],
    ["Cuando pruebes este pastel, *querrás* la receta.", "When you try this cake, *you'll want* the recipe. (informal)", "man:eat+cake | kitchen"],
  ],
  puzzle: "sofia:smile>ice-cream | park sunny",
});
