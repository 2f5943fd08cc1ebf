import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Es difícil *rechazar* la comida de la abuela.", "It's hard *to refuse* Grandma's food.", "carmen:give+pot-of-food emma:refuse~shy | kitchen"],
    ["*Mi perro* nunca *rechaza* una salchicha.", "*My dog* never *refuses* a sausage.", "dog:eat+sausage lucia:laugh | kitchen"],
    ["¿*Rechazaste* un segundo plato? ¡Qué valiente!", "*Did you refuse* a second helping? How brave! (informal)", "pablo:surprise plate emma:refuse | kitchen"],
    ["*Emma rechazaba* el postre con la boca llena.", "*Emma was refusing* dessert with her mouth full.", "emma:eat+flan carmen:give+cake | kitchen"],
    ["*Tus pantalones rechazarán* un tercer plato.", "*Your pants will refuse* a third helping.", "emma:shy jeans plate | kitchen"],
    ["*Yo rechazaría* esta sopa, pero la abuela me está mirando.", "*I would refuse* this soup, but Grandma is watching me.", "emma~shy+soup carmen:look | kitchen"],
  ],
  puzzle: "carmen:give+soup emma:happy | kitchen",
});
