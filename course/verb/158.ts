import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No *voy a tocar* el pastel. Lo prometo.", "*I'm not going to touch* the cake. I promise.", "mateo:touch birthday-cake ana:stop | living-room", { voice: "man" }],
    ["Con chocolate, *vas a cambiar* de idea.", "With chocolate, *you're going to change* your mind.", "mateo:look chocolate-bar sofia:laugh | living-room"],
    ["¡Cuidado! *El perro va a empujar* la mesa.", "Careful! *The dog is going to push* the table.", "table dog:run sofia:surprise | living-room"],
    [
      "Con crema en la cara, ¿*vamos a reconocer*nos?",
      "With cream on our faces, *are we going to recognize* each other?",
      "mateo:laugh cream sofia:laugh | living-room",
      { note: "A pronoun that follows an infinitive is written as one word with it: *reconocernos*." },
    ],
    ["*Ustedes van a sospechar* del perro.", "*You're going to suspect* the dog.", "ana:point dog:stand luis:think | living-room"],
    ["¿Y el pastel? *Los niños van a soplar* las velas.", "And the cake? *The kids are going to blow* out the candles.", "sofia:blow birthday-cake mateo:blow | party"],
  ],
});
