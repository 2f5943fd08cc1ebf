import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Las cosas ricas", "Tasty things", "pizza taco ice-cream"],
  words: [
    ["El pan", "Bread", "bread"],
    ["La sopa", "Soup", "soup", { fits: ["el caldo"] }],
    ["La ensalada", "Salad", "salad"],
    ["El sándwich", "Sandwich", "sandwich", { fits: ["emparedado", "bocadillo", "{sánguche|sánduche}"] }],
    ["La pizza", "Pizza", "pizza"],
    ["La hamburguesa", "Hamburger", "hamburger"],
    ["Las papas fritas", "French fries", "french-fries", { fits: ["papas a la francesa", "patatas fritas"] }],
    ["El perro caliente", "Hot dog", "hot-dog", { fits: ["hot dog", "perrito caliente", "pancho", "jocho"] }],
    ["El arroz", "Rice", "rice"],
    ["La pasta", "Pasta", "pasta"],
    ["El taco", "Taco", "taco"],
    ["La empanada", "Empanada", "dumpling"],
    ["La tortilla", "Tortilla", "tortilla"],
    ["El tamal", "Tamale", "tamale"],
    ["La galleta", "Cookie", "cookie", { fits: ["galletita"] }],
    ["El pastel", "Cake", "birthday-cake", { fits: ["bizcocho", "ponqué", "queque", "la torta", "la tarta"] }],
    ["El helado", "Ice cream", "ice-cream", { fits: ["la nieve"] }],
    ["La dona", "Donut", "donut", { fits: ["rosquilla", "el dónut"] }],
    ["El chocolate", "Chocolate", "chocolate"],
    ["El flan", "Flan", "flan"],
    ["Las palomitas", "Popcorn", "popcorn", { fits: ["palomitas de maíz", "crispetas", "el pochoclo", "cotufas", "cabritas", "la canchita"] }],
  ],
  questions: [
    {
      question: ["¿Qué quieres comer hoy?", "What do you feel like eating today?"],
      answer: ["Hace frío. Quiero una *sopa* caliente.", "It's cold. I want some hot soup."],
      picture: "carmen:think>soup | snowing",
    },
    {
      question: ["¿Con qué viene la hamburguesa?", "What does the hamburger come with?"],
      answer: ["Viene con *papas fritas* y ensalada.", "It comes with fries and a salad."],
      picture: "hamburger french-fries green-salad",
    },
    {
      question: ["¿Qué hay de postre?", "What's for dessert?"],
      answer: ["Hay *helado* de vainilla.", "There's vanilla ice cream."],
      picture: "mateo:eat+ice-cream",
    },
  ],
});
