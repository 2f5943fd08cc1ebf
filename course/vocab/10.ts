import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Las comidas", "Meals", "fork-and-knife-with-plate"],
  words: [
    ["El desayuno", "Breakfast", "coffee.hot croissant fried-egg clock7 | morning"],
    ["El almuerzo", "Lunch", "sun pot-of-food clock1", { fits: ["la comida"] }],
    ["La cena", "Dinner", "luis:dine | dining-room night"],
    ["El refrigerio", "Afternoon snack", "girl:eat+cookie teapot clock5", { fits: ["bocadillo", "la {merienda|colación|once}", "las onces"] }],
    ["La entrada", "Appetizer", "snack", { fits: ["botana", "el aperitivo", "el entremés"] }],
    ["El plato principal", "Main course", "soup *plated-steak ice-cream", { fits: ["plato fuerte", "platillo principal"] }],
    ["El postre", "Dessert", "shortcake"],
  ],
});
