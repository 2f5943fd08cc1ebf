import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  sections: [
    {
      title: ["Quién / Quiénes", "Who / Whom"],
      heading: { foreign: "Quién\nQuiénes" },
      narration: "[Quién] means who, for one person.\n[Quiénes] means who, for several people.",
      examples: [
        ["¿*Quién* quiere más pastel?", "*Who* wants more cake?", "carmen:ask+cake sofia:happy mateo:happy"],
        ["¿*Quién* se comió mi sándwich?", "*Who* ate my sandwich?", "lucia:angry plate dog"],
        ["¿*Quién* es la mujer de la foto?", "*Who* is the woman in the photo?", "girl:ask ramon:think>woman"],
        ["¿*Quién* no sabe nadar?", "*Who* can't swim?", "luis:ask girl:afraid boy:swim | pool"],
        ["¿*Quiénes* son nuestros vecinos nuevos?", "*Who* are our new neighbors?", "ana:ask man:carry+box woman:carry+box"],
        ["¿*Quiénes* van a la playa mañana?", "*Who* is going to the beach tomorrow?", "luis:ask>beach emma:happy pablo:happy"],
      ],
      borrows: ["block/49/2", "block/10/16"],
    },
    {
      title: ["Preposición + quién", "Whom + preposition"],
      narration: "Spanish puts the preposition first, then [quién], then the rest. In English, whom comes first and the preposition can wait until the end.",
      skipsHeading: true,
      examples: [
        ["¿*Con quién* vive Diego?", "*Whom* does Diego live *with*?", "emma:ask diego:think>cat", { fits: ["quiénes"], exercise: { foreign: "¿_Con_ *quién* vive Diego?" } }],
        ["¿*Para quién* son estas flores?", "*Whom* are these flowers *for*?", "ana:ask pablo+flowers", { fits: ["quiénes"], exercise: { foreign: "¿_Para_ *quién* son estas flores?" } }],
        ["¿*De quién* hablan Ana y Emma?", "*Whom* are Ana and Emma talking *about*?", "ana:whisper emma:listen luis:ask", { fits: ["quiénes"], exercise: { foreign: "¿_De_ *quién* hablan Ana y Emma?" } }],
        ["¿*A quién* le escribe Ana?", "*Whom* is Ana writing *to*?", "sofia:ask ana:write", { exercise: { foreign: "¿_A_ *quién* le escribe Ana?" } }],
      ],
      borrows: [{ sentence: ["convo/55/1", "con quién", "who"], fits: ["con quiénes"] }],
    },
  ],
});
