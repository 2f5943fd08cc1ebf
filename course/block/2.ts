import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  title: ["Los artículos definidos", "Definite articles"],
  teachesGender: true,
  sections: [
    {
      title: ["El", "The (masculine)"],
      narration: "[El] means the, before a masculine noun.",
      examples: [
        ["*El* perro", "*The* dog", "dog"],
        ["*El* café", "*The* coffee", "coffee"],
        ["*El* teléfono", "*The* phone", "phone"],
        ["*El* autobús", "*The* bus", "bus"],
      ],
      borrowedHint: "masculine",
      borrows: ["block/61/8", "vocab/39/9", "vocab/37/2", "verb/13/7", "vocab/8/2", "verb/142/4", "block/52/4"],
    },
    {
      title: ["La", "The (feminine)"],
      narration: "[La] means the, before a feminine noun.",
      examples: [
        ["*La* llave", "*The* key", "key"],
        ["*La* mesa", "*The* table", "table"],
        ["*La* puerta", "*The* door", "closed-door"],
        ["*La* leche", "*The* milk", "milk"],
      ],
      borrowedHint: "feminine",
      borrows: ["block/64/2", "block/23/1", "vocab/89/10", "block/58/6", "block/60/3", "vocab/88/13", "block/19/10", "block/40/1", "verb/36/1"],
    },
    {
      title: ["Los", "The (masc. plural)"],
      narration: "[Los] means the, for more than one masculine noun. [El perro] becomes [los perros]. Boys and girls together are [los niños].",
      examples: [
        ["*Los* perros", "*The* dogs", "dog dog dog"],
        ["*Los* zapatos", "*The* shoes", "shoe shoe"],
        ["*Los* huevos", "*The* eggs", "egg egg egg"],
        ["*Los* niños", "*The* children", "sofia mateo"],
      ],
      borrowedHint: "masc. plural",
      borrows: ["verb/1/13", "verb/13/13", "vocab/39/7", "block/81/1", "verb/30/1", "block/86/8", "verb/16/13", "block/32/9", "vocab/39/3", "vocab/40/3", "verb/19/13", "verb/113/2", "block/6/5", "verb/96/2"],
    },
    {
      title: ["Las", "The (fem. plural)"],
      narration: "[Las] means the, for more than one feminine noun. [La llave] becomes [las llaves]. After a consonant the plural adds [es]: [la flor], [las flores].",
      examples: [
        ["*Las* llaves", "*The* keys", "key key key"],
        ["*Las* bicicletas", "*The* bicycles", "bicycle bicycle"],
        ["*Las* manzanas", "*The* apples", "apple apple apple"],
        ["*Las* maletas", "*The* suitcases", "luggage luggage luggage"],
      ],
      borrowedHint: "fem. plural",
      borrows: ["vocab/94/4", "block/22/9", "block/10/15", "convo/25/23", "verb/47/2", "vocab/87/5", "verb/16/2", "block/43/12", "block/14/3", "block/24/5", "block/19/1", "verb/36/2", "verb/77/2"],
    },
  ],
  closing: "Do you want more examples? In the vocabulary lessons every noun comes with its article.",
});
