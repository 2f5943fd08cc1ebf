import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "blue",
  title: "El control de seguridad",
  speakers: ["police", "emma"],
  picture: "police:stop emma+handbag | airport",
  lines: [
    ["Buenos días. ¿Lleva líquidos o algo que declarar en la bolsa?", "Good morning. Do you have any liquids or anything to declare in your bag?", { alsoAnsweredBy: [6] }],
    ["Solo una botella de agua, y está vacía.", "Just a water bottle, and it's empty."],
    ["Ponga la bolsa y los zapatos en la bandeja.", "Put your bag and your shoes in the tray."],
    ["Sí, por supuesto.", "Yes, of course.", { offeredAsReply: false }],
    ["¿Puede quitarse el abrigo, por favor?", "Can you take off your coat, please?"],
    ["Sí, pero debajo llevo otro abrigo.", "Yes, but I have another coat on underneath."],
    ["Entonces quítese el otro también.", "Then take off the other one too."],
    ["Está bien.", "All right.", { offeredAsReply: false }],
    ["¡Y hay un tercer abrigo! ¿Por qué lleva tres?", "And there's a third coat! Why are you wearing three?", { alsoAnsweredBy: [12] }],
    ["Porque mi maleta pesaba demasiado.", "Because my suitcase was too heavy."],
    ["Ya entiendo. ¿De quién son estas llaves?", "I see. Whose keys are these?"],
    ["Son del café de Diego. ¡Me las llevé sin querer!", "They're for Diego's coffee shop. I took them by accident!"],
    ["¿Y Diego no tiene otras llaves?", "And doesn't Diego have other keys?", { alsoAnsweredBy: [12] }],
    ["No, y el café abre a las once.", "No, and the coffee shop opens at eleven."],
    ["Yo salgo a las diez. Se las llevo.", "I get off work at ten. I'll take them to him."],
    ["¡Muchísimas gracias!", "Thank you so much!", { asked: false, offeredAsReply: false }],
    ["No es nada. Yo desayuno allí todos los días.", "It's nothing. I have breakfast there every day."],
    ["¡Qué pequeño es el mundo!", "What a small world!", { asked: false }],
  ],
});
