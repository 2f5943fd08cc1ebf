/*
 * Defines a father and daughter's talk about the weather, where her phone's forecast competes with
 * his knee, and exports what `conversation` makes of it. Each entry pairs the Spanish with its
 * English, and some add options for that line alone.
 */
import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "green",
  title: "El clima",
  speakers: ["ana+phone", "ramon"],
  picture: "ana+phone ramon:point | living-room",
  lines: [
    ["¡Qué calor hace hoy!", "It's so hot today!"],
    ["Sí, pero mañana cambia el clima.", "Yes, but the weather's changing tomorrow.", { offeredAsReply: false }],
    ["No, papá. Aquí dice que va a hacer sol.", "No, Dad. It says here that it's going to be sunny.", { offeredAsReply: false }],
    ["¿Dónde dice eso?", "Where does it say that?", { asked: true, alsoAnsweredBy: [17] }],
    ["En mi celular. Es el pronóstico.", "On my phone. It's the forecast."],
    ["Pues mi rodilla dice que va a llover.", "Well, my knee says it's going to rain."],
    ["¿Y tu rodilla también sabe la temperatura?", "And does your knee know the temperature too?", { alsoAnsweredBy: [6, 16, 18] }],
    ["Claro. Quince grados, con mucho viento.", "Of course. Fifteen degrees Celsius, and very windy."],
    ["Mañana comemos en el parque con los niños.", "Tomorrow we're having lunch in the park with the kids."],
    ["¿A qué hora comen ustedes?", "What time are you having lunch?", { asked: true }],
    ["A la una. Tú también vienes.", "At one. You're coming too."],
    ["Mala hora. ¿Qué dice tu celular del domingo?", "Bad time. What does your phone say about Sunday?"],
    ["Dice que va a nevar.", "It says it's going to snow."],
    ["¿Cuánta nieve?", "How much snow?", { alone: false }],
    ["Un metro. Y también va a hacer mucho calor.", "A meter. And it's also going to be very hot.", { offeredAsReply: false }],
    ["Pues mi rodilla nunca se equivoca.", "Well, my knee is never wrong."],
    ["Papá, mira por la ventana. ¡Ya está lloviendo!", "Dad, look out the window. It's already raining!"],
    ["Perdón. Mi rodilla está un día adelantada.", "Sorry. My knee is running a day ahead."],
    ["¡Ay, la ropa! ¡Está toda afuera!", "Oh no, the laundry! It's all outside!"],
  ],
});
