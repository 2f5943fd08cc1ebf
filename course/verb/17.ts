import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Por fin *pude* abrir la ventana.", "*I was* finally *able to* open the window.", "man:happy open-window"],
    ["Al final, *mi hermano pudo* arreglar la computadora.", "In the end, *my brother was able to* fix the computer.", "pablo:repair computer luis:happy", { voice: "man" }],
    ["Ayer *nosotras pudimos* conseguir los últimos boletos.", "Yesterday *we were able to* get the last tickets.", "ana:happy+tickets lucia:happy | stadium", { voice: "woman" }],
    ["Todas las noches el vecino tocaba la batería, y *yo* no *podía* dormir.", "Every night the neighbor played the drums, and *I couldn't* sleep.", "woman~angry in bed man:play-drums | bedroom night"],
    ["Cada mañana *mi abuelo* no *podía* encontrar sus lentes: los tenía en la cabeza.", "Every morning *my grandfather couldn't* find his glasses. They were on his head.", "ramon:search>glasses sofia:laugh"],
    ["De niños *podíamos* jugar en la calle con muchos amigos.", "As children, *we could* play in the street with many friends.", "boy:kick girl:run boy:run | street past"],
  ],
  more: [
    ["Ayer *ella pudo* terminar la carrera con el pie lastimado.", "Yesterday *she was able to* finish the race with an injured foot.", "woman:finish | stadium"],
    ["En toda la noche no *pudimos* encontrar un taxi.", "*We weren't able to* find a taxi all night long.", "man:wave woman:tired no taxi | street night"],
    ["Antes *podíamos* ver el mar. Ahora vemos un hotel.", "*We could* see the sea before. Now we see a hotel.", "man:look hotel woman:look | beach"],
    ["De joven, *yo podía* comer de todo.", "When I was young, *I could* eat anything.", "ramon:belly>hamburger | kitchen", { voice: "man" }],
  ],
  puzzle: "sofia:win mateo:win | stadium",
});
