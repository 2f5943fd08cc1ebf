import { grammarLesson } from "../forms.ts";

export default grammarLesson({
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
    },
  ],
  closing: "Do you want more examples? In the vocabulary lessons every noun comes with its article.",
});
