import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Carmen quiere *escuchar* su programa de radio en paz.", "Carmen wants *to listen* to her radio show in peace.", "carmen:listen radio | kitchen"],
    ["¡Habla más bajo! *La vecina está escuchando* detrás de la puerta.", "Keep your voice down! *The neighbor is listening* behind the door.", "carmen:whisper valeria.casual:listen behind closed-door | hallway"],
    ["*Yo escuché* con atención y no entendí nada.", "*I listened* carefully and didn't understand a thing.", "ramon:listen question | kitchen"],
    ["¿*Tú escuchabas* o dormías?", "*Were you listening* or sleeping?", "carmen:angry ramon:sleep radio | kitchen"],
    ["Mañana *escucharemos* juntos el final de la historia.", "Tomorrow *we'll listen* to the end of the story together.", "carmen:listen ramon:listen valeria.casual:listen radio | kitchen tomorrow", { voice: "woman" }],
    ["*Yo escucharía* a Carmen leer la guía telefónica.", "*I would listen* to Carmen read the phone book.", "carmen:read valeria.casual:happy | kitchen"],
  ],
  puzzle: "carmen:happy valeria.casual:happy radio | kitchen",
});
