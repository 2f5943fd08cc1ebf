import { grammarLesson } from "../forms.ts";

export default grammarLesson({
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
        "verb/34/6",
        "verb/113/2",
        "verb/6/6",
        "block/14/11",
        "verb/42/6",
        "verb/52/6",
        "verb/36/6",
        "verb/38/6",
        "verb/91/5",
        "verb/75/5",
        "block/77/2",
        "verb/12/6",
        "verb/58/6",
        "verb/48/6",
        "convo/43/17",
        "convo/45/11",
        "verb/163/5",
        "block/77/5",
        "block/82/8",
      ],
    },
  ],
});
