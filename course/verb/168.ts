import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Cuando llegó Ana, *yo* ya *había* _quemado_ el arroz.", "When Ana got home, *I had* already _burned_ the rice.", "luis:shy pot.hot ana:surprise | kitchen", { voice: "man" }],
    ["Me dijiste que *habías* _leído_ la receta.", "You told me *you had* _read_ the recipe. (informal)", "ana:angry book luis:shrug | kitchen"],
    ["*La abuela* ya *había* _llamado_ a los bomberos.", "*Grandma had* already _called_ the firefighters.", "carmen:phone>firefighter fire | kitchen"],
    ["Cuando llegaron los bomberos, ya *habíamos* _pedido_ una pizza.", "When the firefighters arrived, *we had* already _ordered_ a pizza.", "firefighter ana:shy luis+pizza | hallway"],
    ["Pensé que *ustedes* no *habían* _cenado_.", "I thought *you hadn't* _had dinner_.", "ana:surprise firefighter:eat+pizza firefighter:eat+pizza | kitchen"],
    ["*Los bomberos* no *habían* _dejado_ nada de pizza para mí.", "*The firefighters hadn't* _left_ any pizza for me.", "luis:sad plate firefighter:belly | kitchen", { voice: "man" }],
  ],
  more: [
    ["*Yo* nunca *había* _visto_ tanto humo.", "*I had* never _seen_ so much smoke.", "ana:surprise pot.hot cloud | kitchen"],
    ["¿*Tú habías* _cocinado_ arroz antes?", "*Had you* _cooked_ rice before?", "firefighter:ask cooked-rice luis:shy | kitchen"],
    ["*El gato* se *había* _escondido_ debajo de la cama.", "*The cat had* _hidden_ under the bed.", "cat under bed"],
    ["*Los vecinos* ya *habían* _abierto_ todas las ventanas.", "*The neighbors had* already _opened_ all the windows.", "man:wave in window woman:wave in window"],
  ],
  puzzle: "firefighter:eat+pizza luis:laugh ana:eat+pizza | kitchen",
});
