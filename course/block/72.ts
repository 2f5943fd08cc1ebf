import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "ochre",
  title: ["Los verbos: El pretérito", "Verbs: The preterite"],
  intro: [
    "Spanish has two main past tenses: the preterite and the imperfect.",
    "Both tell what has already happened. The preterite is for what was done and finished: [comí], I ate.",
    "Past tenses don't translate word for word, so you'll see the closest English. Did, for one, has no Spanish word: Did you eat? is just [¿Comiste?], never [¿Hiciste comer?]",
  ],
  sections: [
    {
      title: ["El pretérito", "The preterite"],
      narration: "In many cases, [el pretérito] = the simple past = something that happened.",
      skipsHeading: true,
      examples: [
        ["El domingo *yo cociné* todo el día.", "On Sunday *I cooked* all day.", "ramon:cook clock day:sunday"],
        ["*Tú hablaste* de política durante dos horas.", "*You talked* about politics for two hours.", "pablo:talk luis:bored clock:2"],
        ["*Él durmió* en el sofá con la boca abierta.", "*He slept* on the sofa with his mouth open.", "ramon:sleep on sofa sofia:laugh | living-room"],
        ["*Nosotros comimos* con los vecinos y sus cuatro hijos.", "*We ate* with the neighbors and their four children.", "ana:eat luis:eat man:eat woman:eat 4 child:eat"],
        ["*Los niños cantaron* todo el camino a casa.", "*The children sang* all the way home.", "luis:sit sofia:sing mateo:sing | in-the-car"],
      ],
    },
  ],
});
