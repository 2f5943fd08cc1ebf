import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  sections: [
    {
      title: ["Por", "By"],
      narration: "[Por] can mean by: who made something, or how it happens.",
      examples: [
        ["Esta canción fue escrita *por* mi papá.", "This song was written *by* my dad.", "sofia:point luis:guitar!musical-notes", { voice: "woman" }],
        ["¿Puedo reservar *por* teléfono?", "Can I make a reservation *by* phone?", "emma:phone hotel"],
        ["Lo encontré *por* casualidad debajo de la cama.", "I found it *by* chance under the bed.", "mateo:happy+ball under bed", { fits: ["de"] }],
        ["El regalo llegó *por* correo con un mes de retraso.", "The gift came *by* mail, a month late.", "mailman:give+gift ana:take~surprise"],
      ],
      borrows: ["convo/6/2", "block/36/2"],
    },
    {
      title: ["Por", "For"],
      narration: "[Por] can also mean for: for now, for today, for two weeks.",
      skipsHeading: true,
      examples: [
        ["Eso es todo *por* hoy.", "That's all *for* today.", "teacher:wave sofia:happy mateo:happy | classroom", { voice: "woman" }],
        ["*Por* ahora vivo con mis papás.", "*For* now I live with my parents.", "carmen:carry+soup pablo:sit ramon:read | home", { voice: "man" }],
      ],
      borrows: [
        { sentence: "convo/40/12", fits: ["durante"] },
        { sentence: "convo/51/4", fits: ["durante"] },
        { sentence: "convo/42/4", fits: ["durante"] },
        { sentence: "block/84/11", fits: ["durante"] },
        { sentence: "convo/49/12", fits: ["durante"] },
        { sentence: "convo/7/15", fits: ["durante"] },
        { sentence: "verb/8/1", fits: ["durante"] },
        { sentence: "convo/43/11", fits: ["de"] },
        { sentence: "convo/25/3", fits: ["durante", "para"] },
        { sentence: "convo/57/16", fits: ["durante"] },
      ],
    },
    {
      title: ["Por", "Expressions"],
      narration: "[Por] stands in many set expressions. Learn each of them as one piece.",
      skipsHeading: true,
      examples: [
        ["¡*Por* fin es viernes!", "It's Friday at last!", "day:friday pablo:jump", { exercise: false }],
        ["¡*Por* supuesto!", "Of course!", "emma:like", { exercise: false }],
        ["Llevo un paraguas, *por* si acaso.", "I'm taking an umbrella, just in case.", "man:carry+closed-umbrella | street sunny", { exercise: false }],
        ["*Por* cierto, ¿cómo te llamas?", "By the way, what's your name?", "emma:dance!'¿...?' man:dance2 | party", { exercise: false }],
        ["Son *por* lo menos cien escalones.", "There are at least a hundred steps.", "luis:go-up 100", { exercise: false }],
      ],
    },
  ],
});
