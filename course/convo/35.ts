import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "blue",
  title: "Pagar en la caja",
  speakers: ["secretary", "ana"],
  picture: "secretary ana:give+credit-card | shop",
  lines: [
    ["Buenas tardes. ¿Encontró todo?", "Good afternoon. Did you find everything?", { asked: false, alsoAnsweredBy: [8] }],
    ["Casi todo. No quedan huevos.", "Almost everything. There are no eggs left."],
    ["Mañana llegan más. ¿Tiene cupones?", "More are coming tomorrow. Do you have any coupons?", { alsoAnsweredBy: [8] }],
    ["No tengo.", "I don't.", { offeredAsReply: false }],
    ["¿Y quiere una bolsa?", "And would you like a bag?", { alsoAnsweredBy: [8] }],
    ["No, gracias.", "No, thank you.", { offeredAsReply: false }],
    ["¡Cinco kilos de arroz! ¿Va a hacer una fiesta?", "Five kilos of rice! Are you having a party?"],
    ["No, mi esposo está aprendiendo a cocinar.", "No, my husband is learning to cook."],
    ["Ahora entiendo para qué es la olla nueva.", "Now I understand what the new pot is for."],
    ["Entre usted y yo, las otras ollas están negras.", "Between you and me, the other pots are black."],
    ["Son treinta y dos dólares. ¿Efectivo o tarjeta?", "That's thirty-two dollars. Cash or card?"],
    ["Con tarjeta, por favor.", "Card, please."],
    ["Ponga su clave aquí.", "Enter your PIN here."],
    ["Ya está.", "Done.", { offeredAsReply: false }],
    ["Muy bien. Este es su recibo.", "Very good. This is your receipt."],
    ["Me está llamando mi esposo. ¿Puedo contestar?", "My husband is calling me. Can I answer?", { alsoAnsweredBy: [15] }],
    ["Claro, no hay nadie en la fila.", "Of course, there's nobody in line."],
    ["Dice que se le quemó el agua.", "He says he burned the water."],
    ["Entonces llévese también una pizza.", "Then take a pizza too."],
  ],
});
