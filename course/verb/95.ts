import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Alguien quiere *robar* mis mangos.", "Somebody wants *to steal* my mangoes.", "thief:steal+mango farmer:worry | garden"],
    ["Señor mono, *usted roba* mis mangos todos los días.", "Mr. Monkey, *you steal* my mangoes every day.", "farmer:angry monkey+mango | garden", { voice: "man" }],
    ["*El mono* también me *robó* el sombrero.", "*The monkey* also *stole* my hat.", "monkey+womans-hat farmer:surprise | garden"],
    ["Abuelo, ¿*tú robabas* mangos de niño?", "Grandpa, *did you use to steal* mangoes as a boy?", "sofia:ask mango ramon:shy | garden"],
    ["Esta noche *nosotros* le *robaremos* los mangos al mono.", "Tonight *we'll steal* the mangoes from the monkey.", "ramon:whisper monkey:sleep sofia:listen | garden night"],
    ["*Yo* nunca *robaría* dinero, pero un mango... quizás.", "*I would* never *steal* money, but a mango... maybe.", "ramon:hide+mango | garden", { voice: "man" }],
  ],
  puzzle: "monkey+mango farmer:laugh | garden",
});
