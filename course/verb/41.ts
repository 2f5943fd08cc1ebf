import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Me encanta *manejar* cuando hace sol.", "I love *to drive* when it's sunny.", "carmen:drive | road sunny", { voice: "woman" }],
    ["Señora, *usted maneja* muy rápido.", "Ma'am, *you drive* very fast.", "police:stop carmen:drive | road"],
    ["*La abuela manejó* hasta la playa en una hora.", "*Grandma drove* to the beach in an hour.", "carmen:drive clock:1 | beach"],
    ["*Nosotras manejábamos* por la costa cuando el sombrero salió volando.", "*We were driving* along the coast when the hat flew away.", "carmen:drive womans-hat | beach wind", { voice: "woman" }],
    ["Mañana *manejaré* yo, pero más despacio.", "Tomorrow *I'll drive*, but more slowly.", "ana:drive snail | road tomorrow", { voice: "woman" }],
    ["¿*Manejarías* tres horas por un sombrero?", "*Would you drive* three hours for a hat? (informal)", "ana:ask carmen:like womans-hat clock:3 | road"],
  ],
  puzzle: "luis:drive dog | beach sunny",
});
