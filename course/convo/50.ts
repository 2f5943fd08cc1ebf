import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "red",
  title: "Comida para llevar",
  speakers: ["pablo+hamburger", "carmen+pot"],
  picture: "pablo:give+hamburger carmen+pot | restaurant",
  lines: [
    ["¡Doña Carmen! ¿Qué hace usted aquí?", "Doña Carmen! What are you doing here?"],
    ["Baja la voz, Pablo. Yo no estoy aquí.", "Keep your voice down, Pablo. I'm not here."],
    ["Entiendo. ¿Qué desea, señora desconocida?", "I understand. What would you like, mystery lady?", { alsoAnsweredBy: [2, 8] }],
    ["Ocho hamburguesas con queso, para llevar.", "Eight cheeseburgers, to go.", { offeredAsReply: false }],
    ["¿También quiere papas fritas?", "Would you like fries too?", { alsoAnsweredBy: [8] }],
    ["No, gracias. Las papas sí las hago yo.", "No, thanks. The fries I do make myself.", { offeredAsReply: false }],
    ["Muy bien. ¿Necesita algo más?", "Very good. Do you need anything else?"],
    ["Sí, un secreto: mis nietos creen que las hago yo.", "Yes, a secret. My grandchildren think I make them."],
    ["¡Las famosas hamburguesas del domingo! ¡Siempre pido otra!", "The famous Sunday hamburgers! I always ask for another one!"],
    ["Las mías, las de verdad, rompieron un plato.", "Mine, the real ones, broke a plate."],
    ["¡Ja, ja! ¿Se las pongo en una bolsa?", "Ha ha! Should I put them in a bag for you?"],
    ["Mejor en mi olla.", "In my pot would be better."],
    ["En cinco minutos están listos los ocho secretos. ¿Tiene prisa?", "The eight secrets will be ready in five minutes. Are you in a hurry?", { alone: false }],
    ["Mucha. Cuando mi esposo despierta, pregunta por mí.", "A big one. When my husband wakes up, he asks for me."],
    ["Aquí está su olla. ¿Y qué gano yo si no digo nada?", "Here's your pot. And what do I get if I don't say anything?", { alsoAnsweredBy: [8] }],
    ["Doble queso.", "Double cheese.", { offeredAsReply: false }],
    ["¿Carmen? Yo no conozco a ninguna Carmen.", "Carmen? I don't know any Carmen."],
  ],
});
