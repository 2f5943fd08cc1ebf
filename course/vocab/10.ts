import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["Las comidas", "Meals", "pot-of-food bread green-salad | kitchen"],
  words: [
    ["El desayuno", "Breakfast", "sunrise coffee cooking bread"],
    ["El almuerzo", "Lunch", "sun pot-of-food clock1"],
    ["La cena", "Dinner", "woman:eat man:eat spaghetti | home night"],
    ["La merienda", "Afternoon snack", "girl:eat+cookie teapot clock5"],
    ["El aperitivo", "Appetizer", "olive cheese-wedge"],
    ["El plato principal", "Main course", "cut-of-meat potato"],
    ["El postre", "Dessert", "shortcake"],
  ],
});
