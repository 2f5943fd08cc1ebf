/*
 * Builds a phone call in which a customer orders a taxi, from the greeting to the thanks, and
 * exports it as a conversation. The order of the lines carries the turns, the caller speaking
 * first.
 */
import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "red",
  title: "Pedir un taxi",
  speakers: ["valeria:phone", "secretary:phone"],
  picture: "valeria:phone secretary:phone | street night",
  lines: [
    ["Buenas noches. Necesito un taxi para ir al centro.", "Good evening. I need a taxi to go downtown."],
    ["Con gusto. ¿A nombre de quién?", "With pleasure. Under what name?"],
    ["Valeria Solano.", "Valeria Solano."],
    ["¿Dónde la recogemos, señora Solano?", "Where should we pick you up, Ms. Solano?"],
    ["En el hospital, en la puerta principal.", "At the hospital, at the main entrance."],
    ["¿Lo quiere para ahora mismo?", "Would you like it for right now?", { alsoAnsweredBy: [19] }],
    ["Sí, por favor.", "Yes, please.", { offeredAsReply: false }],
    ["¿Cuántas personas son?", "How many people is it for?"],
    ["Solo yo, con un pastel enorme.", "Just me, with an enormous cake."],
    ["¿Y va a pagar con tarjeta?", "And will you be paying with a card?", { alsoAnsweredBy: [19] }],
    ["No, en efectivo.", "No, in cash.", { asked: true }],
    ["Muy bien. El taxi llega en diez minutos.", "Very good. The taxi will be there in ten minutes."],
    ["¿Es un carro grande? El pastel tiene tres pisos.", "Is it a big car? The cake has three tiers.", { alsoAnsweredBy: [8, 12, 16] }],
    ["Enorme. Ayer llevamos un piano.", "It's huge. Yesterday we carried a piano."],
    ["Y el chofer maneja despacio, espero.", "And the driver goes slowly, I hope."],
    ["Pedro trabajó diez años en una pastelería.", "Pedro worked at a pastry shop for ten years."],
    ["¡Ah, un experto!", "Ah, an expert!"],
    ["Pero tenga cuidado: él siempre pide un pedazo.", "But be careful: he always asks for a piece."],
    ["Me parece justo. ¡Gracias!", "Fair enough. Thanks!", { asked: false }],
  ],
});
