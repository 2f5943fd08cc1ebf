import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["A Mateo le gusta *leer* debajo de la cama.", "Mateo likes *to read* under the bed.", "mateo:read under bed | bedroom"],
    ["*Sofía está leyendo* durante el partido.", "*Sofía is reading* during the game.", "sofia:read mateo:kick | stadium"],
    ["*Mis hijos leyeron* el final antes que el principio.", "*My kids read* the end before the beginning.", "sofia:laugh+book mateo:read | living-room"],
    ["¿*Tú leías* con una linterna cuando eras niño?", "*Did you use to read* with a flashlight when you were a kid?", "mateo:ask flashlight luis:laugh | bedroom night"],
    ["Esta noche *nosotras leeremos* un cuento contigo.", "Tonight *we'll read* a story with you.", "ana:read sofia:read mateo:lie-down | bedroom night", { voice: "woman" }],
    ["Con una linterna mejor, *yo leería* hasta el desayuno.", "With a better flashlight, *I would read* until breakfast.", "mateo:read flashlight | bedroom night"],
  ],
  puzzle: "sofia:read mateo:read cat:sleep | living-room",
});
