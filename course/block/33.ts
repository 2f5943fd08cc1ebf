import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  sections: [
    {
      title: ["Conmigo", "With me"],
      narration: "[Con] and [mí] become [conmigo].\n[Con] and [ti] become [contigo].",
      examples: [
        ["¿Quieres bailar *conmigo*?", "Do you want to dance *with me*?", "woman:dance!'¿...?' man:shy | party"],
        ["Mi perro viene *conmigo* a todas partes.", "My dog goes everywhere *with me*.", "pablo:walk dog:walk | street"],
        ["Mi hermana está enojada *conmigo*.", "My sister is angry *with me*.", "sofia:angry mateo:shy"],
      ],
      borrows: ["verb/34/1", "vocab/39/11"],
    },
    {
      title: ["Contigo", "With you"],
      examples: [
        ["Espera, voy *contigo*.", "Wait, I'm coming *with you*.", "luis:run!'¡Espera!' ana:walk"],
        ["¿Llevas el pasaporte *contigo*?", "Do you have your passport *with you*?", "woman:ask>passport man:search | airport"],
        ["No puedo hablar *contigo* porque estoy manejando.", "I can't talk *with you* because I'm driving.", "luis:drive mobile-phone:ring", { fits: ["con usted", "con ustedes"] }],
      ],
      borrows: ["verb/10/3", { sentence: "verb/36/6", fits: ["con usted", "con ustedes"] }, { sentence: "block/83/7", fits: ["con usted", "con ustedes"] }],
    },
  ],
});
