import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*He sufrido* con esta planta desde enero.", "*I have suffered* with this plant since January.", "luis:headache potted-plant month:january | living-room"],
    ["¿*Has apagado* la lámpara de la planta?", "*Have you turned off* the plant's lamp?", "luis:ask ana:turn-off potted-plant lamp | living-room"],
    ["*El gato* casi *ha matado* la planta.", "*The cat has* almost *killed* the plant.", "cat:eat+wilted-flower | living-room"],
    ["*Hemos pintado* las hojas de verde.", "*We have painted* the leaves green.", "sofia:paint potted-plant mateo:paint | living-room"],
    ["Niños, ¡*ustedes han crecido* más que la planta!", "Kids, *you have grown* more than the plant!", "sofia:proud potted-plant.small mateo:proud | living-room"],
    ["*Todos han votado* por un cactus.", "*They have* all *voted* for a cactus.", "sofia:raise-hand cactus mateo:raise-hand | living-room"],
  ],
});
