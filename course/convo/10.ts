/*
 * Holds a restaurant dialogue about paying the bill as Spanish and English line pairs, and passes
 * it to `conversation`, whose result is the default export.
 */
import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "blue",
  title: "Pagar la cuenta",
  speakers: ["waiter", "valeria.casual"],
  picture: "valeria.casual:give+credit-card waiter | restaurant night",
  lines: [
    ["¿Qué tal el pescado, doctora?", "How was the fish, Doctor?"],
    ["Muy rico, y con mucho limón. La cuenta, por favor.", "Delicious, and with plenty of lemon. The check, please."],
    ["Aquí está su cuenta.", "Here's your check.", { asked: false }],
    ["¿Puedo pagar con tarjeta?", "Can I pay with a card?", { alsoAnsweredBy: [3, 7] }],
    ["Sí, aceptamos todas las tarjetas.", "Yes, we accept all cards."],
    ["¿Y la propina está incluida?", "And is the tip included?", { alsoAnsweredBy: [13] }],
    ["La propina es aparte, pero mire bien el total.", "The tip is separate, but take a good look at the total."],
    ["¿Cero? ¿Quién pagó mi cena?", "Zero? Who paid for my dinner?"],
    ["El cocinero. ¿Recuerda a su mamá, doña Rosa?", "The cook. Do you remember his mother, Doña Rosa?"],
    ["Claro, es mi paciente más simpática.", "Of course, she's my nicest patient."],
    ["Pues gracias a usted, ahora baila otra vez.", "Well, thanks to you, now she's dancing again."],
    ["¡Qué alegría! Entonces la propina es para los dos.", "I'm so happy to hear that! Then the tip is for both of you."],
    ["Muchas gracias, doctora.", "Thank you very much, Doctor.", { asked: false }],
    ["Buenas noches.", "Good night."],
    ["Buenas noches, doctora.", "Good night, Doctor.", { asked: false }],
  ],
});
