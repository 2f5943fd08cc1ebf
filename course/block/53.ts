import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  sections: [
    {
      title: ["No", "No"],
      narration: "These are the everyday ways to say no. Two negatives go well together, [no] before the verb and the other after it: [No hay nada], there's nothing.",
      examples: [
        ["*No*, gracias, Carmen. Ya comí.", "*No*, thank you, Carmen. I already ate.", "carmen:give+cake emma:belly"],
        ["*No*, hoy es mi día libre.", "*No*, today is my day off.", "luis:sit+book telephone:ring | beach"],
      ],
    },
    {
      title: ["Todavía no", "Not yet"],
      examples: [
        ["El pan *todavía no* está listo.", "The bread is*n't* ready *yet*.", "baker:wait bread clock", { fits: ["aún"], exercise: { foreign: "El pan *todavía* _no_ está listo." } }],
        ["*Todavía no* conozco a tu novia.", "I have*n't* met your girlfriend *yet*.", "luis:ask pablo:think>woman", { fits: ["aún"], exercise: { foreign: "*Todavía* _no_ conozco a tu novia." } }],
        [
          "Son las diez y Pablo *todavía no* se levanta.",
          "It's ten o'clock and Pablo is*n't* up *yet*.",
          "pablo:sleep clock:10 | bedroom",
          { fits: ["aún"], exercise: { foreign: "Son las diez y Pablo *todavía* _no_ se levanta." } },
        ],
      ],
      borrows: [
        { sentence: ["convo/59/2", "todavía no", "not ... yet"], fits: ["aún no"] },
        { sentence: ["convo/23/7", "todavía no", "-n't ... yet"], fits: ["aún no"] },
      ],
    },
    {
      title: ["No ... nada", "Not ... at all"],
      examples: [
        ["*No* me gusta *nada* esta sopa.", "I do*n't* like this soup *at all*.", "mateo:refuse+soup", { fits: ["para nada"] }],
        ["Este sofá *no* es *nada* cómodo.", "This sofa is*n't* comfortable *at all*.", "man:backache couch", { fits: ["para nada"] }],
        ["El examen *no* me pareció *nada* fácil.", "The test did*n't* seem easy to me *at all*.", "pablo:tired page | classroom", { fits: ["para nada"] }],
      ],
    },
  ],
});
