import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Las verduras", "Vegetables", "carrot tomato broccoli"],
  words: [
    ["El tomate", "Tomato", "tomato", { fits: ["jitomate"] }],
    ["La cebolla", "Onion", "onion"],
    ["La papa", "Potato", "potato", { fits: ["patata"] }],
    ["El aguacate", "Avocado", "avocado", { fits: ["la palta"] }],
    ["La lechuga", "Lettuce", "lettuce"],
    ["El pepino", "Cucumber", "cucumber"],
    ["La zanahoria", "Carrot", "carrot"],
    ["El ajo", "Garlic", "garlic"],
    ["El maíz", "Corn", "corn", { fits: ["elote", "choclo", "la mazorca"] }],
    ["El brócoli", "Broccoli", "broccoli"],
    ["La coliflor", "Cauliflower", "cauliflower"],
    ["El pimiento", "Bell pepper", "bell-pepper", { fits: ["pimentón", "morrón", "chile morrón", "chile dulce", "ají", "pimiento morrón"] }],
    ["El repollo", "Cabbage", "cabbage", { fits: ["la col"] }],
    ["La berenjena", "Eggplant", "eggplant"],
    ["El champiñón", "Mushroom", "brown-mushroom", { fits: ["hongo", "la seta"] }],
    ["El apio", "Celery", "celery"],
    ["La calabaza", "Pumpkin", "pumpkin", { fits: ["ahuyama", "el zapallo", "auyama", "el ayote"] }],
    ["El rábano", "Radish", "radish", { fits: ["rabanito"] }],
    ["El espárrago", "Asparagus", "asparagus", { fits: ["los espárragos"] }],
  ],
  questions: [
    {
      question: ["¿De qué es la sopa de hoy?", "What's today's soup?"],
      answer: ["Hoy tenemos sopa de *papa*.", "Today we have potato soup."],
      picture: "soup potato",
    },
    {
      question: ["¿Qué lleva el guacamole?", "What's in guacamole?"],
      answer: ["El guacamole lleva *aguacate*, limón y sal.", "Guacamole has avocado, lime and salt."],
      picture: "avocado lime salt",
    },
    {
      question: ["¿Qué come tu conejo?", "What does your rabbit eat?"],
      answer: ["Mi conejo come *zanahorias*.", "My rabbit eats carrots."],
      picture: "rabbit:eat+carrot",
    },
  ],
});
