import { verbLesson } from "../forms.ts";

export default verbLesson({
  sentences: [
    ["No sé qué *hacer* con tantos tomates.", "I don't know what *to do* with so many tomatoes.", "luis:think>tomato | kitchen"],
    ["¿Qué *hacen* ustedes los sábados?", "What *do you do* on Saturdays?", "emma:ask man woman | cafe"],
    ["¿Ya *hiciste* la tarea?", "*Did you do* your homework already? (informal)", "ana:ask mateo:write | bedroom"],
    ["*Nosotros hacíamos* ejercicio en el parque.", "*We were doing* exercises in the park.", "emma:exercise lucia:exercise | park"],
    ["*Ellas harán* el trabajo más difícil.", "*They will do* the hardest work.", "ana:carry+box lucia:carry+box | street"],
    ["Sin ti, *yo* no *haría* nada bien.", "Without you, *I would do* nothing right.", "luis:hug ana | kitchen"],
  ],
  puzzle: "mateo:write sofia:read | classroom",
});
