import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  sections: [
    {
      title: ["Antes de", "Before"],
      narration: "[Antes de] means before.",
      examples: [
        ["Me lavo las manos *antes de* comer.", "I wash my hands *before* eating.", "mateo:wash arrow-right mateo:eat+apple"],
        ["Llámame *antes de* las ocho.", "Call me *before* eight.", "ana:phone clock8 | home"],
        ["*Antes de* salir, Ana apaga la luz.", "*Before* leaving, Ana turns off the light.", "ana:touch lamp on table | home night"],
        ["¿Quieres un café *antes de* la clase?", "Do you want a coffee *before* class?", "ana:offer+coffee pablo:take~happy | classroom"],
      ],
      borrows: ["block/76/2", "convo/21/6", "verb/161/2", "verb/150/4", "block/75/3", "verb/40/4", "verb/169/1", "verb/8/5"],
    },
    {
      title: ["Enfrente de", "In front of"],
      narration: "[Enfrente de] means in front of, and also across from.",
      examples: [
        ["El taxi está *enfrente de* mi casa.", "The taxi is *in front of* my house.", "taxi in-front-of house | street", { fits: ["frente a", "delante de", "al frente de"] }],
        ["Mi mamá me espera *enfrente de* la escuela.", "My mom waits for me *in front of* the school.", "ana:wave sofia:run school", { fits: ["frente a", "delante de", "al frente de"] }],
        ["No te pares *enfrente de* la tele.", "Don't stand *in front of* the TV.", "mateo in-front-of television.big luis:angry", { fits: ["frente a", "delante de", "al frente de"] }],
        ["Había una fila larga *enfrente de* la panadería.", "There was a long line *in front of* the bakery.", "3 woman man | bakery yesterday", { fits: ["frente a", "delante de", "al frente de"] }],
      ],
      borrows: [{ sentence: "verb/163/2", fits: ["frente a", "delante de", "ante"] }],
    },
    {
      title: ["Después de", "After"],
      narration: "[Después de] means after.",
      examples: [
        ["Siempre dormimos una siesta *después de* almorzar.", "We always take a nap *after* lunch.", "plate.big arrow-right ramon:sleep", { fits: ["luego de", "tras"] }],
        ["Los otros llegaron *después de* nosotros.", "The others arrived *after* us.", "ana:greet man:run woman:run | party", { fits: ["luego de", "detrás de", "tras"] }],
        ["¿Vamos por un helado *después de*l cine?", "Do you want to get ice cream *after* the movies?", "ana:happy luis:talk!ice-cream | cinema night", { note: "De + El = Del", fits: ["luego de"] }],
        ["*Después de* la lluvia, los niños jugaron afuera.", "*After* the rain, the children played outside.", "sofia:jump rainbow mateo:jump | park", { fits: ["luego de", "tras"] }],
      ],
      borrows: [
        { sentence: "verb/26/3", fits: ["luego de", "tras"] },
        { sentence: "verb/61/5", fits: ["luego de", "tras"] },
        { sentence: "verb/53/5", fits: ["luego de", "tras"] },
        { sentence: "verb/83/5", fits: ["luego de", "tras"] },
        "convo/21/9",
        "block/32/11",
        { sentence: "verb/28/6", fits: ["luego de", "tras"] },
        { sentence: "verb/162/6", fits: ["luego de", "tras"] },
      ],
    },
    {
      title: ["Detrás de", "Behind"],
      narration: "[Detrás de] means behind.",
      examples: [
        ["Hay un jardín bonito *detrás de* la casa.", "There's a pretty garden *behind* the house.", "garden behind house", { fits: ["atrás de", "tras"] }],
        ["El gato se escondió *detrás de* la cortina.", "The cat hid *behind* the curtain.", "cat behind curtain", { fits: ["atrás de", "tras"] }],
        ["Las llaves están *detrás del* sofá.", "The keys are *behind* the sofa.", "key.big behind sofa", { fits: ["atrás de"], exercise: { foreign: "Las llaves están *detrás de*l sofá." } }],
        ["¿Quién está *detrás de* ti en la foto?", "Who is *behind* you in the photo?", "woman behind luis emma:photograph", { fits: ["atrás de"] }],
      ],
      borrows: [{ sentence: "convo/39/16", fits: ["atrás de", "tras"] }],
    },
  ],
});
