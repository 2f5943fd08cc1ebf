import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "red",
  sections: [
    {
      title: ["Desde", "Since / For"],
      narration: "[Desde] means since. [Desde hace] means for, when something is still going on. Spanish uses the present here: [Está despierto desde las cinco], word for word he is awake since five.",
      examples: [
        ["Diego está despierto *desde* las cinco.", "Diego has been awake *since* five.", "diego:drink+coffee~tired clock:5"],
        ["Carmen y Ramón se conocen *desde* hace sesenta años.", "Carmen and Ramón have known each other *for* sixty years.", "girl:sit boy:sit | classroom past"],
        ["Emma estudia español *desde* hace seis meses.", "Emma has been studying Spanish *for* six months.", "emma:read!spain 6 calendar"],
      ],
      borrows: ["verb/149/1", "convo/12/4", "convo/13/2"],
    },
    {
      title: ["Durante", "During / For"],
      narration: "[Durante] means during. It can also mean for: for the whole flight, from beginning to end.",
      examples: [
        ["No uses el celular *durante* la cena.", "Don't use your phone *during* dinner.", "luis:dine no-mobile-phones", { fits: ["en"] }],
        ["Mi abuelo se durmió *durante* la película.", "My grandpa fell asleep *during* the movie.", "ramon:sit~asleep!'Zzz...' | cinema", { fits: ["en"] }],
        ["El bebé lloró *durante* todo el vuelo.", "The baby cried *for* the whole flight.", "baby:cry!'¡Buaaa!' woman:headache man:tired | plane", { fits: ["por"] }],
      ],
      borrows: [
        "verb/78/2",
        "verb/99/3",
        { sentence: "verb/101/1", fits: ["en"] },
        { sentence: "verb/30/5", fits: ["en"] },
        { sentence: "block/72/2", fits: ["por"] },
        "verb/47/3",
        "verb/110/3",
        { sentence: "verb/157/3", fits: ["en"] },
        "verb/44/3",
        { sentence: "verb/159/6", fits: ["en", "por"] },
      ],
    },
  ],
});
