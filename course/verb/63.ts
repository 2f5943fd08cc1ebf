import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["La abuela quiere *aprender* a jugar videojuegos.", "Grandma wants *to learn* to play video games.", "mateo:point carmen:play-games | living-room"],
    ["*La abuela aprende* mejor cuando nadie la mira.", "*Grandma learns* better when nobody is watching.", "carmen:play-games | living-room night"],
    ["Jugando con la abuela, *aprendimos* a perder.", "Playing with Grandma, *we learned* to lose.", "carmen:win sofia:sad mateo:sad | living-room"],
    ["Mientras dormíamos, *los abuelos aprendían* trucos nuevos.", "While we were sleeping, *our grandparents were learning* new tricks.", "carmen:play-games ramon:play-games | living-room night"],
    ["Algún día *aprenderás* a ganar, hijo.", "Someday *you'll learn* to win, son.", "luis:hug mateo:sad | living-room", { voice: "man" }],
    ["Con una maestra como la abuela, *yo aprendería* chino en un mes.", "With a teacher like Grandma, *I would learn* Chinese in a month.", "carmen:teach ana:write | living-room"],
  ],
  puzzle: "carmen:play-games mateo:play-games | living-room",
});
