import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["No quiero *abrir* la caja. ¡Hace ruido!", "I don't want *to open* the box. It's making noise!", "ana:open+box.big luis:afraid | hallway"],
    ["¿*Usted abre* cada paquete con los dientes?", "*Do you open* every package with your teeth?", "mailman:surprise pablo:eat+package | hallway"],
    ["*Sofía abrió* la caja, y salió un gato.", "*Sofía opened* the box, and a cat came out.", "sofia:surprise cat in box | hallway"],
    ["Mientras *tú abrías* la lata, el gato ya estaba en la mesa.", "While *you were opening* the can, the cat was already on the table.", "ana:open+canned-food cat on table | kitchen"],
    ["Si el gato llora, *el vecino* le *abrirá* la puerta.", "If the cat cries, *the neighbor will open* the door for it.", "man:point open-door cat | hallway"],
    ["El gato es mi jefe. Por él *abriría* mil latas.", "The cat is my boss. For him *I would open* a thousand cans.", "ana:love 3 canned-food cat | kitchen"],
  ],
  puzzle: "sofia:open wrapped-gift cat | living-room",
});
