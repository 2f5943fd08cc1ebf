import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Los lentes no ayudan a *comprender* esta letra.", "Glasses don't help you *understand* this handwriting.", "carmen:read+paper~sad glasses pharmacist:know | pharmacy"],
    ["¿*Usted comprende* la letra de la doctora?", "*Do you understand* the doctor's handwriting?", "carmen:ask pharmacist+paper | pharmacy"],
    ["*Comprendí* una sola palabra: “sopa”.", "*I understood* only one word: “soup.”", "pharmacist:read+paper soup | pharmacy"],
    ["De niño, *tú comprendías* a los gatos.", "As a child, *you used to understand* cats.", "grandma:talk cat:talk man:listen | living-room past"],
    ["*Ustedes comprenderán* la receta cuando la vean en la cocina.", "*You'll understand* the recipe when you see it in the kitchen.", "valeria:laugh+paper carmen:listen pharmacist | clinic"],
    ["*Una gallina comprendería* mejor esta letra.", "*A hen would understand* this handwriting better.", "pharmacist:shrug paper chicken | pharmacy"],
  ],
  puzzle: "valeria:cook carmen:happy soup | kitchen",
});
