import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  intro: [
    "[De] is one of the most common words in Spanish. Mostly it means of or from.",
    "It tells whose something is. Spanish has no apostrophe: Ana's house is [la casa de Ana], the house of Ana, and never [Ana casa].",
    "It tells what is in something: [un vaso de agua] is a glass of water.",
    "It tells where someone or something comes from: [Soy de México], I'm from Mexico.",
    "[De] and [el] always join: [del]. But [de la] stays as it is.",
  ],
  sections: [
    {
      title: ["De", "Of"],
      examples: [
        ["Un vaso *de* agua, por favor.", "A glass *of* water, please.", "full-glass"],
        ["Ella es la mamá *de* Sofía.", "She is Sofía*'s* mom.", "*ana:hug sofia"],
        ["¿Qué tipo *de* música te gusta?", "What kind *of* music do you like?", "diego:ask>musical-notes emma:think"],
        ["¿Quién abrió la caja *de* chocolates?", "Who opened the box *of* chocolates?", "ana:ask chocolate in box mateo:lie"],
        ["No me cuentes el final *de* la película.", "Don't tell me the end *of* the movie.", "woman:talk man:stop | cinema"],
        ["Tengo una foto *de* mi perro en la billetera.", "I have a photo *of* my dog in my wallet.", "dog in framed-picture"],
      ],
      borrows: [
        "block/10/5",
        "verb/4/14",
        "block/32/7",
        "verb/45/2",
        "block/31/3",
        "convo/2/12",
        "verb/146/4",
        "verb/24/3",
        "verb/76/6",
        "vocab/87/1",
        { sentence: "block/68/1", fits: ["entre"] },
        "block/4/10",
        "convo/20/23",
        "verb/82/6",
        "block/10/8",
        "convo/56/8",
        "vocab/87/4",
        "convo/77/14",
      ],
    },
    {
      title: ["De", "From"],
      examples: [
        ["Soy *de* Estados Unidos, ¿y tú?", "I'm *from* the United States. And you?", "emma:wave!usa diego:listen", { voice: "woman" }],
        ["El vuelo *de* Bogotá llega a las seis.", "The flight *from* Bogotá arrives at six.", "colombia arrow-right airplane clock:6", { fits: ["desde"] }],
        ["Las manzanas son *de* mi jardín.", "The apples are *from* my garden.", "ramon:show+apple | garden"],
      ],
      borrows: [{ sentence: "verb/34/3", fits: ["desde"] }, "convo/24/13", "block/4/6", "verb/40/2", "convo/1/8", "verb/160/2", "convo/5/13", "convo/69/4", "verb/111/5", "convo/56/7"],
    },
    {
      title: ["Del", "Of the"],
      narration: "[De] and [el] join into one word: [del]. It means of the, or from the.",
      skipsHeading: true,
      examples: [
        ["¿Cuál es el nombre *del* hotel?", "What's the name *of the* hotel?", "emma:ask hotel"],
        ["Hoy es el último día *del* año.", "Today is the last day *of the* year.", "date:31.12"],
        ["Vengo *del* dentista y no siento la cara.", "I've just come *from the* dentist, and I can't feel my face.", "pablo:toothache dentist", { voice: "man" }],
      ],
      borrows: ["vocab/87/2", "block/68/9", "convo/69/15", "vocab/90/1", "block/16/14", "verb/164/1", "convo/30/20", "block/83/10"],
    },
  ],
});
