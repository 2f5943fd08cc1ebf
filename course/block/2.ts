import { grammarLesson } from "../forms.ts";

export default grammarLesson({
  title: ["Los artículos definidos", "Definite articles"],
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
      loanHint: "masculine",
      borrows: ["verb/2/5", "convo/17/12", "verb/99/2", "verb/142/4", "block/4/7", "convo/15/11", "verb/105/4"],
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
      loanHint: "feminine",
      borrows: ["verb/2/4", "verb/90/2", "block/4/3", "convo/14/19", "verb/93/5", "verb/19/9", "verb/6/5", "convo/16/9", "convo/52/17"],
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
      loanHint: "masc. plural",
      borrows: ["vocab/39/7", "verb/47/1", "block/6/5", "verb/83/2", "verb/96/2", "verb/113/2", "verb/162/2", "verb/167/12", "block/75/6", "block/16/10", "verb/168/4", "verb/169/5", "convo/47/10", "verb/88/4"],
    },
    {
      title: ["Las", "The (fem. plural)"],
      narration: "[Las] means the, for more than one feminine noun. [La llave] becomes [las llaves].",
      examples: [
        ["*Las* llaves", "*The* keys", "key key key"],
        ["*Las* bicicletas", "*The* bicycles", "bicycle bicycle"],
        ["*Las* manzanas", "*The* apples", "apple apple apple"],
        ["*Las* maletas", "*The* suitcases", "luggage luggage luggage"],
      ],
      loanHint: "fem. plural",
      borrows: ["vocab/94/4", "vocab/87/5", "block/24/7", "verb/47/5", "verb/36/2", "block/14/3", "convo/25/23", "verb/24/5", "convo/48/3", "verb/69/5", "verb/148/6", "verb/116/6", "verb/97/2"],
    },
  ],
  closing: "Do you want more examples? In the vocabulary lessons every noun comes with its article.",
});
