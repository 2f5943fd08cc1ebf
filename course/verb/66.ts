import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Te va a *gustar* la sopa que hizo Luis.", "You're going *to like* the soup that Luis made. (informal)", "luis:give+soup emma:like | kitchen"],
    ["*Me gusta* el color, pero no el olor.", "*I like* the color, but not the smell.", "emma:smell+soup~disgust | kitchen", { voice: "woman" }],
    ["*Nos gustó* más la pizza de después.", "*We liked* the pizza afterward better.", "ana:eat+pizza emma:eat+pizza | kitchen"],
    ["Antes de esta sopa, a mi perro *le gustaba* todo.", "Before this soup, *my dog used to like* everything.", "dog:run soup lucia:laugh | kitchen", { voice: "woman" }],
    ["Prueba el postre. Ese sí *te gustará*.", "Try the dessert. *You'll like* that one. (informal)", "carmen:give+cake emma:take~happy | kitchen"],
    ["A la abuela *le gustaría* enseñarle a cocinar a Luis.", "*Grandma would like* to teach Luis how to cook.", "carmen:cook luis:shy | kitchen"],
  ],
  puzzle: "mateo:eat+ice-cream sofia:eat+ice-cream | park sunny",
});
