import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Yo* nunca *admitiría* que mi pastel es del supermercado.", "*I would* never *admit* that my cake is from the supermarket.", "luis:shy birthday-cake shopping-bags | kitchen", { voice: "man" }],
    ["*Tú obtendrías* la receta con una sola sonrisa.", "*You would obtain* the recipe with a single smile.", "emma:smile chef:give+paper | bakery"],
    ["*Diego recogería* cada migaja del piso.", "*Diego would pick up* every crumb from the floor.", "diego:kneel+cookie cookie.broken | restaurant"],
    ["*Sorprenderíamos* a la abuela con un pastel de verdad.", "*We would surprise* Grandma with a real cake.", "sofia+birthday-cake luis:happy carmen:surprise | kitchen"],
    ["¿*Ustedes compartirían* el último pedazo?", "*Would you share* the last piece?", "diego:give+shortcake luis:take carmen:ask | kitchen"],
    ["*Las gaviotas* nos *atacarían* por ese pastel.", "*The seagulls would attack* us for that cake.", "dove:fly luis:run+birthday-cake dove:fly | beach"],
  ],
});
