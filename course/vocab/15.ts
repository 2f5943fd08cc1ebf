import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Los ingredientes", "Ingredients", "bowl flour egg milk"],
  words: [
    ["La sal", "Salt", "salt"],
    ["La pimienta", "Pepper", "black-pepper"],
    ["El azúcar", "Sugar", "sugar", { fits: ["la azúcar"] }],
    ["La harina", "Flour", "flour bread"],
    ["La miel", "Honey", "honey"],
    ["La mostaza", "Mustard", "mustard hot-dog"],
    ["La mayonesa", "Mayonnaise", "mayonnaise egg"],
    // Pepper and cinnamon are spices, too, so this word could be a second right answer.
    ["Las especias", "Spices", "spice", { asked: false, offered: false }],
    ["La salsa de tomate", "Tomato sauce, ketchup", "ketchup tomato", { fits: ["cátsup", "salsa cátsup", "el {kétchup|ketchup|cátsup}"] }],
    ["La mermelada", "Jam", "jam strawberry"],
    ["La canela", "Cinnamon", "cinnamon"],
  ],
});
