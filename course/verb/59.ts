import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Está prohibido *saltar* en la cama.", "It's forbidden *to jump* on the bed.", "no girl:jump on bed"],
    ["¡Qué alto *saltas*!", "*You jump* so high! (informal)", "mateo:jump sofia:point | bedroom"],
    ["*El abuelo saltó* en la cama con sus botas.", "*Grandpa jumped* on the bed with his boots on.", "ramon:jump on bed | bedroom"],
    ["¿*Ustedes saltaban* cuando se rompió la cama?", "*Were you jumping* when the bed broke?", "carmen:angry ramon:shy mateo:shy bed.broken | bedroom"],
    ["*Yo saltaré* en la cama nueva, solo para probarla.", "*I'll jump* on the new bed, just to test it.", "ramon:jump on bed | furniture-shop", { voice: "man" }],
    ["En una cama más grande, *mis tíos* también *saltarían*.", "On a bigger bed, *my aunt and uncle would jump*, too.", "pablo:jump on double-bed lucia:jump on double-bed"],
  ],
  puzzle: "sofia:jump mateo:jump ramon:laugh | bedroom",
});
