import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿Quieres *saber* un secreto?", "Do you want *to know* a secret?", "sofia:whisper mateo:know"],
    ["*Nosotras sabemos* quién se comió el pastel.", "*We know* who ate the cake.", "ana:point plate dog sofia:point | kitchen", { voice: "woman" }],
    ["*El perro supo* enseguida que hablábamos de él.", "*The dog knew* right away that we were talking about him.", "luis:whisper dog:stand sofia:listen | kitchen"],
    ["*Yo* no *sabía* que el perro podía abrir el refrigerador.", "*I* didn't *know* that the dog could open the refrigerator.", "open-fridge dog luis:surprise | kitchen", { voice: "man" }],
    ["*Tú sabrás* toda la verdad después de la cena.", "*You'll know* the whole truth after dinner.", "ana:whisper plate mateo:listen | dining-room"],
    ["¿*Ustedes sabrían* decirle que no a esta cara?", "*Would you know* how to say no to this face?", "sofia:hug dog ana:think luis:love | kitchen"],
  ],
  puzzle: "sofia:raise-hand teacher | classroom",
});
