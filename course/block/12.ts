import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "orange",
  sections: [
    {
      title: ["Más o menos", "Approximately"],
      narration: "[Más o menos] means approximately, or more or less. It also means so-so.",
      examples: [
        ["Cuesta *más o menos* veinte dólares.", "It costs *approximately* twenty dollars.", "price:20 t-shirt", { fits: ["aproximadamente", "alrededor de", "cerca de", "unos", "como"] }],
        ["El hotel queda *más o menos* a dos cuadras.", "The hotel is about (*approximately*) two blocks away.", "emma:walk hotel | street", { fits: ["aproximadamente", "como"] }],
        ["Yo estoy *más o menos*, ¿y tú?", "I'm so-so (*more or less*). And you?", "man:tired+coffee woman:wave", { fits: ["regular", "así así"] }],
        ["El autobús pasa *más o menos* cada quince minutos.", "The bus comes *approximately* every fifteen minutes.", "bus span:15", { fits: ["aproximadamente", "como"] }],
      ],
      borrows: [
        "convo/37/11",
        { sentence: ["convo/29/9", "más o menos", "about"], fits: ["aproximadamente", "unas", "como", "alrededor de", "cerca de"] },
        { sentence: ["convo/8/11", "más o menos", "about"], fits: ["aproximadamente", "unos", "como", "alrededor de", "cerca de"] },
        { sentence: ["convo/61/15", "más o menos", "about"], fits: ["aproximadamente", "unos", "como", "alrededor de", "cerca de"] },
        { sentence: ["convo/68/14", "más o menos", "about"], fits: ["aproximadamente", "unos", "como", "alrededor de", "cerca de"] },
      ],
    },
    {
      title: ["Alrededor", "At around"],
      narration: "With a time, [alrededor de] means around: [alrededor de las ocho], around eight.",
      examples: [
        ["Cenamos *alrededor* de las ocho.", "We have dinner *at around* eight.", "clock:8 luis:dine ana:dine | dining-room night", { fits: ["cerca", "a eso"] }],
        ["El bebé se despierta *alrededor* de las cinco.", "The baby wakes up *at around* five.", "clock:5 baby", { fits: ["cerca", "a eso"] }],
        ["¿Puedes venir *alrededor* de las tres?", "Can you come *at around* three?", "clock:3 luis:phone", { fits: ["cerca", "a eso"] }],
        ["El avión llega *alrededor* del mediodía.", "The plane arrives *at around* noon.", "airplane clock:12 | runway", { fits: ["cerca", "a eso"] }],
      ],
    },
  ],
});
