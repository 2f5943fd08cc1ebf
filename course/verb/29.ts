import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["Hay que *comprar* leche, el gato se la tomó toda.", "We need *to buy* milk, the cat drank it all.", "cat:drink+milk woman:surprised | kitchen"],
    ["Busca los asientos mientras *Ana compra* las palomitas.", "Find our seats while *Ana is buying* the popcorn.", "ana:buy+popcorn | cinema"],
    ["Ayer *yo compré* estos zapatos, y ya me duelen los pies.", "Yesterday *I bought* these shoes, and my feet already hurt.", "woman:sad high-heels foot", { voice: "woman" }],
    ["Nos robaron las bicicletas mientras *nosotras comprábamos* los candados.", "Our bikes were stolen while *we were buying* the locks.", "emma:surprised+padlock lucia:surprised no bicycle", { voice: "woman" }],
    ["Cuando gane más dinero, *yo compraré* una casa con jardín.", "When I earn more money, *I will buy* a house with a garden.", "man:think>house", { voice: "man" }],
    ["Si fueran yo, ¿qué vestido *comprarían*?", "If you were me, which dress *would you buy*? (plural)", "woman:ask dress.red dress.blue", { voice: "woman" }],
  ],
  puzzle: "sofia:buy+ice-cream diego:happy | street sunny",
});
