import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "purple",
  sections: [
    {
      title: ["Si", "If"],
      narration: "[Si] means if. With an accent, [sí] means yes. When you only imagine something, the verbs change: [si tuviera] means if I had. You will learn those forms later.",
      examples: [
        ["No sé *si* el museo abre hoy.", "I don't know *if* the museum is open today.", "emma:shrug museum"],
        ["¿Sabes *si* hay un cajero cerca?", "Do you know *if* there's an ATM nearby?", "luis:ask>atm diego:point | street"],
        ["*Si* tuviera dinero, compraría un caballo.", "*If* I had money, I would buy a horse.", "sofia:think>horse"],
        ["*Si* fuera un gato, dormiría todo el día.", "*If* I were a cat, I would sleep all day.", "luis:work>cat:sleep | office"],
        ["*Si* mi perro hablara, pediría pizza.", "*If* my dog could talk, he would ask for pizza.", "dog!pizza sofia:laugh"],
      ],
      borrows: [
        "verb/113/2",
        "verb/16/12",
        "verb/98/2",
        "convo/32/20",
        "convo/23/9",
        "verb/142/3",
        "convo/29/12",
        "block/14/11",
        "verb/75/5",
        "block/75/5",
        "block/82/8",
        "convo/9/14",
        "convo/43/17",
        "verb/91/5",
        "block/39/6",
        "verb/31/5",
        "convo/48/17",
        "verb/58/5",
        "convo/70/2",
      ],
    },
  ],
});
