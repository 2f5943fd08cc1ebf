import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No hay que *dar*le brócoli al perro.", "You shouldn't *give* the dog broccoli.", "mateo:give+broccoli dog ana:stop | dining-room"],
    ["*Mateo* le *está dando* su brócoli al perro.", "*Mateo is giving* his broccoli to the dog.", "mateo:give+broccoli dog | dining-room"],
    ["*La abuela* le *dio* más brócoli a Mateo.", "*Grandma gave* Mateo more broccoli.", "carmen:give+broccoli mateo:sad | dining-room"],
    ["Señora, ¡*usted* le *daba* pastel al perro!", "Ma'am, *you were giving* the dog cake!", "valeria:accuse carmen:shy dog:eat+cake | dining-room"],
    ["*Yo* le *daré* mi postre a la abuela, si no hay más brócoli.", "*I'll give* Grandma my dessert if there's no more broccoli.", "mateo:give+cake carmen:smile | dining-room"],
    ["¿*Tú* le *darías* tu postre a un perro?", "*Would you give* your dessert to a dog?", "sofia:ask mateo:think cake dog | dining-room"],
  ],
  puzzle: "luis:give+gift ana | party",
});
