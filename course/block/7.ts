import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  color: "purple",
  sections: [
    {
      title: ["Si", "If"],
      narration: "[Si] means if. With an accent, [sí] means yes. To imagine what isn't so, the verbs change: [si tuviera] means if I had.",
      examples: [
        ["No sé *si* el museo abre hoy.", "I don't know *if* the museum is open today.", "emma:shrug museum"],
        ["¿Sabes *si* hay un cajero cerca?", "Do you know *if* there's an ATM nearby?", "luis:ask>atm diego | street"],
        ["*Si* tuviera más tiempo, aprendería a tocar el piano.", "*If* I had more time, I would learn to play the piano.", "ana:work>piano | office"],
        ["*Si* los perros hablaran, nos pedirían galletas.", "*If* dogs could talk, they would ask us for cookies.", "dog!cookie mateo"],
        ["*Si* ganáramos la lotería, viajaríamos por todo el mundo.", "*If* we won the lottery, we would travel all over the world.", "ana+ticket>money-bag luis>airplane"],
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
        "verb/12/4",
        "convo/43/17",
        "verb/91/5",
        "block/39/6",
        "verb/31/5",
        "verb/42/6",
        "verb/58/5",
        "convo/70/2",
      ],
    },
  ],
});
