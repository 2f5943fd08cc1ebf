import { conversation } from "../forms.ts";

export default conversation({
  title: "Buenos días, mi reina",
  speakers: ["ramon+coffee", "carmen~tired"],
  picture: "ramon:give+coffee carmen~tired | bedroom morning",
  lines: [
    ["Buenos días, mi reina. Te traigo un café.", "Good morning, my queen. I brought you a coffee."],
    ["Cargado, espero.", "Strong, I hope."],
    ["¡Qué cara tan seria! ¿Qué te pasa?", "What a serious face! What's the matter?", { alsoAnsweredBy: [20] }],
    ["Tengo sueño. Hablas toda la noche.", "I'm sleepy. You talk all night long.", { offered: false }],
    ["¿Dormido? ¿Y de qué hablo?", "In my sleep? And what do I talk about?"],
    ["De ajedrez. Juegas partidas enteras.", "Chess. You play entire games."],
    ["¡No me digas! ¿Y juego bien?", "You don't say! And do I play well?", { offered: false }],
    ["No. A las tres ya lo pierdes todo, hasta la reina.", "No. By three o'clock you've lost everything, even your queen."],
    ["¿Contra quién?", "Against whom?"],
    ["Contra mí. Alguien tiene que contestarte.", "Against me. Somebody has to answer you."],
    ["¿Y por qué no jugamos de día?", "And why don't we play in the daytime?"],
    ["Porque de día te duermes antes de empezar.", "Because in the daytime you fall asleep before we start."],
    ["Es verdad. ¿Y cuántas partidas llevamos?", "That's true. And how many games have we played?"],
    ["Once. ¿Sabes cuántas ganaste tú?", "Eleven. Do you know how many you won?", { alsoAnsweredBy: [9] }],
    ["Ninguna. Esta noche quiero la revancha.", "None. I want a rematch tonight.", { offered: false }],
    ["¿Y si jugamos ahora, despiertos los dos?", "What if we play now, while we're both awake?", { offered: false, alsoAnsweredBy: [11] }],
    ["Imposible. A esta hora me da sueño.", "Impossible. I get sleepy at this hour."],
    ["¿Sueño? ¿A qué hora te levantaste?", "Sleepy? What time did you get up?"],
    ["Hace cinco minutos, y quedé agotado.", "Five minutes ago, and it wore me out."],
    ["Tómate tú el café. Hoy la siesta es mía.", "You drink the coffee. Today the nap is mine."],
  ],
});
