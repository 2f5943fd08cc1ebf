import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "blue",
  title: "Una reunión de negocios",
  speakers: ["diego", "businesswoman"],
  picture: "diego:give+document businesswoman | office",
  lines: [
    ["Perdón por llegar tarde. ¿Esperó mucho?", "Sorry I'm late. Did you wait long?"],
    ["Un minuto.", "One minute.", { offeredAsReply: false }],
    ["¡Qué raro! Llegué media hora tarde.", "That's strange! I got here half an hour late."],
    ["A usted siempre lo cito media hora antes. ¿Trajo el contrato?", "I always tell you to come half an hour early. Did you bring the contract?", { offeredAsReply: false }],
    ["Sí, aquí está. ¿Se puede leer bien?", "Yes, here it is. Can you read it all right?"],
    ["Casi todo. ¿Qué es esta mancha en la página uno?", "Almost all of it. What's this stain on page one?"],
    ["Es nuestro café nuevo. ¿Le gusta el olor?", "It's our new coffee. Do you like the smell?"],
    ["Me encanta. ¿Cuánto cuesta al mes?", "I love it. How much is it per month?"],
    ["Doscientos dólares, para toda la oficina.", "Two hundred dollars, for the whole office."],
    ["¿Y quién trae el café por la mañana?", "And who brings the coffee in the morning?"],
    ["Yo mismo, todos los días a las ocho.", "I do, myself, every day at eight."],
    ["Entonces escribimos: café a las siete.", "Then we'll write: coffee at seven."],
    ["¡Muy buena idea! ¿Cuándo firmamos?", "Very good idea! When do we sign?", { alsoAnsweredBy: [18] }],
    ["El próximo jueves, en una hoja limpia.", "Next Thursday, on a clean sheet of paper."],
    ["¿Le parece bien a las diez?", "Is ten o'clock all right for you?", { alsoAnsweredBy: [12, 14, 18] }],
    ["Perfecto.", "Perfect.", { offeredAsReply: false }],
    ["Lo anoto ahora mismo: el jueves a las diez.", "I'm writing it down right now: Thursday at ten."],
    ["A las diez en punto, Diego.", "Ten o'clock sharp, Diego.", { asked: false }],
    ["Entonces mejor anoto las nueve y media.", "Then I'd better write down nine thirty."],
  ],
});
