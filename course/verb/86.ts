import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Queremos *ver* ballenas.", "We want *to see* whales.", "mateo:look>whale sofia:look | sea"],
    ["*Veo* una isla muy pequeña.", "*I see* a very small island.", "mateo:point island | sea"],
    ["¿*Ustedes vieron* que la isla se movió?", "*Did you see* the island move?", "mateo:surprise ana:look luis:look | sea"],
    ["*Sofía veía* ballenas en todas las nubes.", "*Sofía was seeing* whales in every cloud.", "sofia:look>whale cloud | beach"],
    ["Mañana *veremos* la isla otra vez, si no se va nadando.", "Tomorrow *we'll see* the island again, if it doesn't swim away.", "mateo:wave whale:swim | port tomorrow", { voice: "man" }],
    ["Sin tantos sombreros delante, *tú verías* mejor.", "Without so many hats in front, *you would see* better.", "man.hat woman.hat mateo:jump | beach"],
  ],
  puzzle: "sofia:look mateo:look giraffe | zoo",
});
