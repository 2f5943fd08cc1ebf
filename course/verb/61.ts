import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["¿Quieres *saber* un secreto?", "Do you want *to know* a secret?", "sofia:whisper mateo:listen"],
    ["*Nosotras sabemos* quién se comió el pastel.", "*We know* who ate the cake.", "ana:point sofia:point mateo:shy cake", { voice: "woman" }],
    ["*Él supo* enseguida que era amor.", "*He knew* right away that it was love.", "diego>heart woman:smile | cafe"],
    ["Perdón, *yo* no *sabía* que esta silla estaba ocupada.", "Sorry, *I* didn't *know* this chair was taken.", "tom:shy chair woman:angry"],
    ["Lee la carta y lo *sabrás* todo.", "Read the letter and *you will know* everything. (informal)", "woman:give+letter man"],
    ["¿*Ustedes sabrían* llegar al hotel sin mapa?", "*Would you know* how to get to the hotel without a map? (plural)", "woman:ask>hotel man:shrug tom:think | street"],
  ],
  puzzle: "sofia:raise-hand teacher | classroom",
});
