import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["La carne, el pescado y los lácteos", "Meat, fish and dairy", "cut-of-meat fish cheese", { mark: "" }],
  words: [
    ["La carne de res", "Beef", "cow beef", { fits: ["carne de vaca", "res", "carne vacuna"] }],
    ["El pollo", "Chicken", "poultry-leg"],
    ["La chuleta de cerdo", "Pork chop", "pig pork", { fits: ["chuleta", "chuleta de {puerco|chancho}"] }],
    ["El jamón", "Ham", "ham"],
    ["La salchicha", "Sausage", "sausage"],
    ["El tocino", "Bacon", "bacon", { fits: ["la {tocineta|panceta}", "bacon"] }],
    ["El pavo", "Turkey", "turkey", { fits: ["guajolote"] }],
    ["El pescado", "Fish", "cooked-fish"],
    ["El atún", "Tuna", "tuna"],
    ["El salmón", "Salmon", "salmon"],
    ["El camarón", "Shrimp", "shrimp", { fits: ["la gamba", "los camarones"] }],
    ["La langosta", "Lobster", "lobster"],
    ["El huevo", "Egg", "egg"],
    ["El queso", "Cheese", "cheese"],
    ["La leche", "Milk", "milk"],
    ["La mantequilla", "Butter", "butter", { fits: ["manteca"] }],
    ["El yogur", "Yogurt", "yogurt", { fits: ["yogurt"] }],
    ["La crema", "Cream", "cream", { fits: ["crema de leche", "nata"] }],
  ],
  questions: [
    {
      question: ["¿Qué hay para la cena?", "What's for dinner?"],
      answer: ["Hay *pollo* con papas.", "There's chicken with potatoes."],
      picture: "poultry-leg potato",
    },
    {
      question: ["¿De qué quieres el sándwich?", "What would you like on your sandwich?"],
      answer: ["De *jamón*, con lechuga y tomate.", "Ham, with lettuce and tomato."],
      picture: "sandwich ham",
    },
    {
      question: ["¿Qué comen los ratones?", "What do mice eat?"],
      answer: ["En los cuentos, los ratones comen *queso*.", "In stories, mice eat cheese."],
      picture: "mouse:eat+cheese",
    },
  ],
});
