import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "red",
  title: "Leer para practicar",
  speakers: ["sofia", "sam+book"],
  picture: "sofia:point sam~worried+book | living-room",
  lines: [
    ["Sam, ¿ya terminaste mi libro?", "Sam, have you finished my book yet?"],
    ["Todavía no. Voy en la página cuatro.", "Not yet. I'm on page four.", { offeredAsReply: false }],
    ["¡Solo tiene diez! ¿Qué pasa en la página cuatro?", "It only has ten! What happens on page four?"],
    ["El lobo está en la puerta de la abuela, desde el martes.", "The wolf is at the grandmother's door, and he's been there since Tuesday.", { offeredAsReply: false }],
    ["¿Y por qué no pasas la página?", "And why don't you turn the page?"],
    ["Porque él tiene hambre y ella está sola.", "Because he's hungry and she's alone."],
    ["¿Quieres saber cómo termina?", "Do you want to know how it ends?", { alsoAnsweredBy: [18] }],
    ["¡No! En inglés termina bien, pero en español nunca se sabe.", "No! In English it ends well, but in Spanish you never know.", { offeredAsReply: false, alone: false }],
    ["Eso lo leen los niños de cuatro años.", "Four-year-olds read that."],
    ["Pues son muy valientes. Yo ya no duermo.", "Well, they're very brave. I can't sleep anymore."],
    ["¿Te presto algo más tranquilo?", "Do you want to borrow something calmer?", { alsoAnsweredBy: [14, 16], offeredAsReply: false }],
    ["Sí, por favor. ¿Puedo llevarme esas?", "Yes, please. Can I take those?", { offeredAsReply: false, alsoAnsweredBy: [9] }],
    ["Claro, son las historietas de Mateo. Solo dicen pum y zas.", "Sure, those are Mateo's comics. All they say is bang and pow.", { offeredAsReply: false }],
    ["Pum y zas sí los entiendo. ¿Salen lobos?", "Bang and pow I do understand. Are there any wolves in them?", { alsoAnsweredBy: [9, 19] }],
    ["Solo dinosaurios.", "Only dinosaurs.", { offeredAsReply: false }],
    ["Menos mal. Ellos no tocan a la puerta.", "Thank goodness. They don't knock on doors."],
    ["¿Y qué hago con el libro del lobo?", "And what do I do with the wolf book?"],
    ["Ciérralo bien, y pon una silla encima.", "Close it tight, and put a chair on top."],
    ["Tranquilo, Sam. La abuela sabe karate.", "Relax, Sam. The grandmother knows karate."],
  ],
});
