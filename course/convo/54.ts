import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "blue",
  title: "¿Qué tal anoche?",
  speakers: ["emma", "pablo~tired"],
  picture: "emma:laugh pablo~tired | street morning",
  lines: [
    ["¡Hola, Pablo! ¿Qué hiciste anoche?", "Hi, Pablo! What did you do last night?", { alsoAnsweredBy: [14] }],
    ["Me quedé en casa. ¿Y tú adónde fuiste?", "I stayed home. And where did you go?", { offeredAsReply: false, alsoAnsweredBy: [7] }],
    ["A la fiesta de disfraces de Beto. Yo iba de pingüino.", "To Beto's costume party. I was dressed as a penguin."],
    ["¡No te creo! ¿Y qué dijo Beto?", "No way! And what did Beto say?"],
    ["Nada, porque me abrió una señora de ochenta años.", "Nothing, because an eighty-year-old lady opened the door."],
    ["¿Era la mamá de Beto?", "Was she Beto's mother?"],
    ["No. Me equivoqué de casa, pero ella me enseñó a bailar salsa.", "No. I had the wrong house, but she taught me to dance salsa.", { alone: false }],
    ["Yo no pude dormir. Arriba había mucho ruido.", "I couldn't sleep. There was a lot of noise upstairs.", { offeredAsReply: false }],
    ["¿Y no subiste a quejarte?", "And you didn't go up to complain?"],
    ["Sí, en pijama.", "Yes, in my pajamas."],
    ["¿Y qué te dijo el vecino?", "And what did the neighbor say to you?", { alsoAnsweredBy: [18] }],
    ["Que mi disfraz era el mejor de la noche.", "That my costume was the best one of the night."],
    ["¿Qué disfraz?", "What costume?", { alsoAnsweredBy: [10] }],
    ["¡El pijama! Me dieron el primer premio.", "The pajamas! They gave me first prize."],
    ["¡Esa era mi fiesta! ¡Tú vives debajo de Beto!", "That was my party! You live downstairs from Beto!"],
    ["Vivo en el sesenta. Todos esperaban a un pingüino.", "I live at number sixty. Everyone was waiting for a penguin."],
    ["¡El sesenta! Yo toqué en el setenta. Siempre los confundo.", "Sixty! I rang at number seventy. I always mix them up.", { offeredAsReply: false, alone: false }],
    ["Eso tiene solución. El viernes hay otra fiesta.", "We can fix that. There's another party on Friday."],
    ["El viernes no puedo. Bailo en el setenta.", "I can't on Friday. I'm dancing at number seventy."],
  ],
});
