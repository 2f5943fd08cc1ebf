import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "orange",
  title: "Presentar una queja",
  speakers: ["secretary:phone", "emma:phone"],
  picture: "secretary:phone emma:phone~surprised | bedroom",
  lines: [
    ["Recepción, buenos días.", "Front desk, good morning."],
    ["Buenos días. Mi habitación no está limpia.", "Good morning. My room isn't clean."],
    ["Lo siento mucho. ¿Cuándo llegó usted?", "I'm very sorry. When did you arrive?"],
    ["Hace cinco minutos, y la cama está sin hacer.", "Five minutes ago, and the bed isn't made."],
    ["¡Qué vergüenza! ¿Le subo algunas toallas limpias?", "How embarrassing! Should I bring you a few clean towels?"],
    ["Sí, estas están mojadas. Y hay un café en la mesa.", "Yes, these are wet. And there's a coffee on the table."],
    ["Qué raro. ¿En qué habitación está?", "That's strange. Which room are you in?"],
    ["En la sesenta. El café todavía está caliente.", "In number sixty. The coffee is still hot."],
    ["Señorita, la suya es la setenta.", "Miss, yours is number seventy.", { offeredAsReply: false }],
    ["¡Ay, no! Siempre confundo esos dos números.", "Oh no! I always mix up those two numbers."],
    ["No se preocupe. Le pasa a mucha gente.", "Don't worry. It happens to a lot of people."],
    ["La puerta estaba abierta. ¿De quién es la sesenta?", "The door was open. Whose room is number sixty?"],
    ["De los señores Torres. Es su aniversario.", "It belongs to Mr. and Mrs. Torres. It's their anniversary."],
    ["¿Y es el señor Torres quien canta en la ducha?", "And is that Mr. Torres singing in the shower?", { alsoAnsweredBy: [11, 13] }],
    ["Sí. Canta por horas, y lo oímos hasta en la cocina.", "Yes. He sings for hours, and we can even hear him in the kitchen."],
    ["¡Ay! Ya no canta. ¡Me voy corriendo!", "Uh-oh! He's stopped singing. I'm out of here!"],
    ["Vaya tranquila. La setenta sí está limpia.", "No need to run. Number seventy really is clean."],
  ],
});
