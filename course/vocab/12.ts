import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Las frutas", "Fruits", "basket-of-apples banana grapes"],
  words: [
    ["La manzana", "Apple", "apple"],
    ["La naranja", "Orange", "orange"],
    ["El plátano", "Banana", "banana", { fits: ["banano", "guineo", "cambur", "la banana"] }],
    ["La pera", "Pear", "pear"],
    ["Las uvas", "Grapes", "grapes.green", { fits: ["la uva"] }],
    ["La fresa", "Strawberry", "strawberry", { fits: ["frutilla"] }],
    ["El limón", "Lemon, lime", "lemon lime", { fits: ["la lima"] }],
    ["La piña", "Pineapple", "pineapple", { fits: ["el ananá"] }],
    ["La sandía", "Watermelon", "watermelon", { fits: ["patilla"] }],
    ["La cereza", "Cherry", "cherries"],
    ["El durazno", "Peach", "peach", { fits: ["melocotón"] }],
    ["La ciruela", "Plum", "plum"],
    ["La papaya", "Papaya", "papaya", { fits: ["lechosa"] }],
    ["La frambuesa", "Raspberry", "raspberry"],
    ["La mora", "Blackberry", "blackberry", { fits: ["zarzamora"] }],
    ["El mango", "Mango", "mango"],
    ["La guayaba", "Guava", "guava"],
  ],
  questions: [
    {
      question: ["¿Qué lleva este pastel?", "What's in this cake?"],
      answer: ["Este pastel lleva *manzana* y canela.", "This cake has apple and cinnamon in it."],
      picture: "birthday-cake apple",
    },
    {
      question: ["¿De qué es el jugo?", "What kind of juice is it?"],
      answer: ["Es jugo de *naranja*.", "It's orange juice."],
      picture: "orange-juice",
    },
    {
      question: ["¿Cuál es tu fruta favorita?", "What's your favorite fruit?"],
      answer: ["Me encanta el *mango* con limón y chile.", "I love mango with lime and chili."],
      picture: "emma:eat+mango",
    },
  ],
});
