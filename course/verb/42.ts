import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Pablo quiere *comer* otra vez.", "Pablo wants *to eat* again.", "pablo:eat+hamburger>pizza | kitchen"],
    ["No puedo hablar: *estoy comiendo* un taco.", "I can't talk. *I'm eating* a taco.", "pablo:eat+taco phone | kitchen"],
    ["Llovía, así que *comimos* en el carro.", "It was raining, so *we ate* in the car.", "ana:eat+sandwich pablo:eat+taco | car-inside rain"],
    ["Mientras *los niños comían*, Pablo miraba sus platos.", "While *the children were eating*, Pablo was looking at their plates.", "sofia:dine mateo:dine pablo:look | dining-room"],
    ["Cuidado, *mis hermanos* se *comerán* hasta la mostaza.", "Careful! *My brothers will* even *eat* the mustard.", "pablo:eat+mustard open-fridge man:eat+sandwich | kitchen"],
    ["*La abuela comería* más si Pablo comiera menos.", "*Grandma would eat* more if Pablo ate less.", "carmen:sad plate pablo:eat+cake | dining-room"],
  ],
  puzzle: "carmen:eat+watermelon mateo:eat+watermelon | garden",
});
