import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "orange",
  topic: ["*Las emociones*", "Emotions", "sofia:smile mateo:cry"],
  words: [
    ["Feliz / Feliz", "Happy", "emma:happy", { fits: ["Contento", "Alegre", "Contenta"] }],
    ["Triste / Triste", "Sad", "boy:sad"],
    ["Enojado / Enojada", "Angry", "woman:angry", { fits: ["Enfadado", "Molesto", "Bravo"] }],
    ["Asustado / Asustada", "Scared", "mateo:afraid mouse", { fits: ["Espantado", "Con miedo"] }],
    ["Sorprendido / Sorprendida", "Surprised", "ana:surprise gift", { fits: ["Asombrado"] }],
    ["Aburrido / Aburrida", "Bored", "girl:bored"],
    ["Cansado / Cansada", "Tired", "valeria:tired", { fits: ["Agotado"] }],
    ["Preocupado / Preocupada", "Worried", "luis~worried:think>thermometer", { fits: ["Inquieto"] }],
    ["Avergonzado / Avergonzada", "Embarrassed", "luis:shy", { fits: ["Apenado"] }],
    ["Orgulloso / Orgullosa", "Proud", "luis:angry~proud!'¡Ese es mi hijo!' mateo:win"],
    ["Celoso / Celosa", "Jealous", "jealous"],
    ["Enamorado / Enamorada", "In love", "in-love"],
  ],
  questions: [
    {
      answer: ["Valeria está *cansada* porque trabajó toda la noche.", "Valeria is tired because she worked all night."],
      picture: "valeria:tired | hospital night",
    },
    {
      answer: ["Mateo está *triste* porque se rompió su juguete.", "Mateo is sad because his toy broke."],
      picture: "mateo:cry toy.broken",
    },
    {
      answer: ["Luis está *orgulloso* de su hija.", "Luis is proud of his daughter."],
      picture: "luis:applaud sofia:play-violin",
    },
    {
      answer: ["Mi abuelo sigue *enamorado* de mi abuela.", "My grandfather is still in love with my grandmother."],
      picture: "ramon:kiss carmen | park",
    },
  ],
});
