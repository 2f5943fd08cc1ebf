import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Las bebidas", "Drinks", "coffee cup-with-straw wine"],
  words: [
    ["El café", "Coffee", "coffee"],
    ["El té", "Tea", "teapot teacup-without-handle"],
    ["El chocolate caliente", "Hot chocolate", "cup.hot chocolate-bar", { fits: ["chocolate"] }],
    ["La leche", "Milk", "milk"],
    ["El refresco", "Soda", "cup-with-straw", { fits: ["la {soda|gaseosa}"] }],
    ["El jugo", "Juice", "orange-juice", { fits: ["zumo"] }],
    ["La limonada", "Lemonade", "lemonade lemon"],
    ["La cerveza", "Beer", "beer"],
    ["El batido", "Smoothie", "blender strawberry", { fits: ["licuado"] }],
    ["El agua", "Water", "water", { mark: "*" }],
    ["El vino", "Wine", "wine"],
  ],
  questions: [
    {
      question: ["¿Qué toma el gato?", "What is the cat drinking?"],
      answer: ["El gato toma *leche*.", "The cat is drinking milk."],
      picture: "cat:drink+milk",
    },
    {
      question: ["¿Qué tomas en el desayuno?", "What do you drink at breakfast?"],
      answer: ["Tomo *jugo* de naranja.", "I drink orange juice."],
      picture: "orange orange-juice croissant",
    },
    {
      question: ["¿Qué tomas después de correr?", "What do you drink after a run?"],
      answer: ["Después de correr tomo mucha *agua*.", "After a run I drink a lot of water."],
      picture: "pablo:drink+water | park",
    },
    {
      question: ["¿Qué quieren tomar con la cena?", "What would you like to drink with dinner?"],
      answer: ["Una botella de *vino* tinto, por favor.", "A bottle of red wine, please."],
      picture: "wine-bottle wine wine",
    },
  ],
});
