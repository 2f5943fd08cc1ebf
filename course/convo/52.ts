import { conversation } from "../lesson-format.ts";

export default conversation({
  color: "green",
  title: "¿Cómo te fue en el trabajo?",
  speakers: ["secretary~tired+coffee", "firefighter~sad"],
  picture: "secretary~tired+coffee firefighter~sad | restaurant evening",
  lines: [
    ["¡Por fin sentados! ¿Cómo te fue en el trabajo?", "Finally, we can sit down! How was work?", { alsoAnsweredBy: [18] }],
    ["Muy mal. No se quemó nada, y lavé el camión otra vez.", "Terrible. Nothing burned, and I washed the truck again."],
    ["Bruno, eso es una buena noticia.", "Bruno, that's good news."],
    ["Para un bombero, no. ¿Y cuánta gente fue hoy al café?", "Not for a firefighter. And how many people came to the coffee shop today?"],
    ["Cuarenta personas, todas a las siete en punto.", "Forty people, all of them at seven sharp.", { offeredAsReply: false }],
    ["¡Cuarenta! ¿Y qué querían?", "Forty! And what did they want?"],
    ["Querían café, y la máquina no quería nada.", "They wanted coffee, and the machine didn't want anything."],
    ["¡Cuarenta personas sin café! ¿Cuántas gritaron?", "Forty people without coffee! How many of them screamed?"],
    ["Treinta y nueve. Un abogado lloró.", "Thirty-nine. One lawyer cried.", { offeredAsReply: false }],
    ["¿Y qué hiciste?", "And what did you do?"],
    ["Le di un golpe a la máquina, y empezó a salir humo.", "I hit the machine, and smoke started coming out."],
    ["¡Humo! ¡Y no me llamaste!", "Smoke! And you didn't call me!"],
    ["No tuve tiempo. Lo apagué con la leche del desayuno.", "I didn't have time. I put it out with the breakfast milk.", { offeredAsReply: false }],
    ["¡Con leche! Eso no lo enseñan en la escuela.", "With milk! They don't teach you that in school."],
    ["Yo solo quiero sentarme un día en un camión limpio.", "All I want is to sit in a clean truck for one day."],
    ["Y yo quiero oír gritar a cuarenta personas.", "And I want to hear forty people scream."],
    ["Mañana la máquina va a estar peor.", "Tomorrow the machine is going to be worse."],
    ["Inés, te cambio mi trabajo por el tuyo.", "Inés, I'll trade you my job for yours."],
    ["Empiezas a las siete. Trae el casco.", "You start at seven. Bring your helmet."],
  ],
});
