import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Por fin *pude* abrir la ventana.", "*I was* finally *able to* open the window.", "man:happy window"],
    ["*Mi hermano pudo* arreglar la computadora.", "*My brother was able to* fix the computer.", "pablo:repair computer luis:happy", { voice: "man" }],
    ["*Nosotras pudimos* conseguir los últimos boletos.", "*We were able to* get the last tickets.", "ana:happy+tickets lucia:happy | stadium", { voice: "woman" }],
    ["Con tanto ruido, *yo* no *podía* dormir.", "With so much noise, *I couldn't* sleep.", "woman~angry in bed drum | bedroom night"],
    ["*Mi abuelo* no *podía* encontrar sus lentes: los tenía en la cabeza.", "*My grandfather couldn't* find his glasses: they were on his head.", "ramon:search>glasses sofia:laugh"],
    ["De niños *podíamos* jugar en la calle hasta la noche.", "As children *we could* play in the street until dark.", "boy:kick girl:run | street evening past"],
  ],
  more: [
    ["*Ella pudo* terminar la carrera con el pie lastimado.", "*She was able to* finish the race with an injured foot.", "woman:finish | stadium"],
    ["Anoche no *pudimos* encontrar un taxi.", "Last night *we weren't able to* find a taxi.", "man:wave woman:tired no taxi | street night"],
    ["Desde el hotel *podíamos* ver el mar.", "From the hotel *we could* see the sea.", "man:look woman:look hotel | beach"],
    ["De joven, *yo podía* comer de todo.", "When I was young, *I could* eat anything.", "ramon:belly>hamburger | kitchen", { voice: "man" }],
  ],
  puzzle: "sofia:win mateo:win | stadium",
});
