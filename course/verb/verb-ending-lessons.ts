// Lessons 117 to 140, each on the regular endings of one tense and verb class. They have no lesson file: the compiler
// makes them from this data.

import type { SpanishVerbClass } from "../spanish/conjugate.ts";
import type { SpanishTense } from "./spanish-tenses.ts";

export interface VerbEndingLesson {
  tense: SpanishTense;
  verbClass: SpanishVerbClass;
  /** Text spoken before the table. `[...]` is Spanish, `*...*` is bold. */
  narration: string[];
  /** Infinitives: two for the presentation, then three for the exercises. */
  verbs: readonly string[];
}

interface EndingLessonVerb {
  english: string;
  /** Who does what, and where: "emma:work | office". The compiler adds a word for the tense, such as "yesterday". */
  picture: string;
}

export const endingLessonVerbs: Record<string, EndingLessonVerb> = {
  hablar: { english: "speak", picture: "ana:talk!'¡Hola!' luis:listen | park" },
  trabajar: { english: "work", picture: "emma:work | office" },
  amar: { english: "love", picture: "luis:love ana | garden" },
  caminar: { english: "walk", picture: "pablo:walk | street" },
  ayudar: { english: "help", picture: "mateo:help carmen | street" },
  esperar: { english: "wait", picture: "emma:wait | bus-stop-place" },
  cocinar: { english: "cook", picture: "diego:cook | kitchen" },
  limpiar: { english: "clean", picture: "luis:clean | living-room" },
  comer: { english: "eat", picture: "mateo:eat+apple | kitchen" },
  beber: { english: "drink", picture: "sofia:drink+juice | kitchen" },
  aprender: { english: "learn", picture: "carmen:teach emma:learn | classroom" },
  correr: { english: "run", picture: "pablo:run | park" },
  vender: { english: "sell", picture: "woman:sell+apple man:pay | market" },
  leer: { english: "read", picture: "ramon:read | living-room" },
  depender: { english: "depend", picture: "mateo:hug ana | home" },
  vivir: { english: "live", picture: "ana:live luis:wave | park" },
  decidir: { english: "decide", picture: "emma:choose | shop" },
  recibir: { english: "receive", picture: "ana:give+gift sofia:take~happy | living-room" },
  partir: { english: "leave", picture: "tom:leave+suitcase | airport" },
  subir: { english: "go up", picture: "sofia:go-up | home" },
  escribir: { english: "write", picture: "ana:write | office" },
  existir: { english: "exist", picture: "sofia:think>unicorn | bedroom" },
};

const exampleVerbs: Record<SpanishVerbClass, string> = {
  ar: "hablar trabajar amar caminar ayudar",
  er: "comer beber aprender correr vender",
  ir: "vivir decidir recibir partir subir",
};
const laterExampleVerbs: Record<SpanishVerbClass, string> = {
  ar: "esperar cocinar limpiar hablar trabajar",
  er: "comer beber leer correr depender",
  ir: "escribir vivir existir recibir decidir",
};

/**
 * A lesson presents the first two of its verbs, and asks for the others. The order depends on the tense, so that
 * lessons don't all present the same two.
 */
function verbsOfLesson(tense: SpanishTense, verbClass: SpanishVerbClass): string[] {
  const [first, later] = [exampleVerbs[verbClass].split(" "), laterExampleVerbs[verbClass].split(" ")];
  if (tense === "subjunctive") return later;
  if (tense === "imperative") return later.reverse();
  if (tense === "conditional") return [first[0]!, first[4]!, ...first.slice(1, 4)];
  const turn = Math.max(0, ["present", "preterite", "imperfect", "future"].indexOf(tense));
  return [...first.slice(turn), ...first.slice(0, turn)];
}

const lesson = (tense: SpanishTense, verbClass: SpanishVerbClass, ...narration: string[]): VerbEndingLesson => ({
  tense,
  verbClass,
  narration,
  verbs: verbsOfLesson(tense, verbClass),
});

export const verbEndingLessons: Record<number, VerbEndingLesson> = {
  117: lesson(
    "present",
    "ar",
    "Spanish verbs end in [-ar], [-er] or [-ir]. Take that away, and you have the stem. From [hablar], to speak, it is [habl].",
    "The stem says what happens. The ending says who does it. [Hablo]: I speak. [Hablas]: you speak.",
    "These are the *present* endings of [-ar] verbs. Learn them once, and you can use hundreds of verbs.",
  ),
  118: lesson(
    "preterite",
    "ar",
    "The *preterite* tells what happened and is over. [Trabajé]: I worked.",
    "Mind the accents! [Trabajo] means I work. [Trabajó] means he or she worked. But [trabajamos] is both: we work, and we worked.",
  ),
  119: lesson("imperfect", "ar", "The *imperfect* tells what was going on, or what somebody used to do. [Caminaba]: I was walking, or I used to walk."),
  120: lesson("future", "ar", "The *future* tells what will happen. [Ayudaré]: I will help.", "This time nothing is lost: the letters [ar] stay, and the ending follows them. [Ayudar], [ayudaré]."),
  121: lesson(
    "conditional",
    "ar",
    "The *conditional* tells what would happen. [Ayudaría]: I would help.",
    "As in the future, the letters [ar] stay. [Ayudar], [ayudaría].",
    "It also makes a question more polite. [¿Me ayudaría?] Would you help me?",
  ),
  122: lesson("present", "er", "Now the [-er] verbs. In the *present*, most endings just have an [e] where [-ar] verbs have an [a]. [Hablas]: you speak. [Comes]: you eat."),
  123: lesson("preterite", "er", "In the *preterite*, all endings of [-er] verbs begin with an [i]. [Bebí]: I drank. [Bebiste]: you drank."),
  124: lesson("imperfect", "er", "In the *imperfect*, all endings of [-er] verbs begin with [ía]. [Corría]: I was running, or I used to run."),
  125: lesson(
    "future",
    "er",
    "The *future* tells what will happen. [Correré]: I will run.",
    "The letters [er] stay. What follows them is the same as with [-ar] verbs.",
    "All endings but one have an accent. The one without it is for we. [Venderemos]: we will sell.",
  ),
  126: lesson("conditional", "er", "The *conditional* tells what would happen. [Comería]: I would eat.", "You know its sound from the imperfect. [Comía]: I was eating. [Comería]: I would eat."),
  127: lesson("present", "ir", "The [-ir] verbs are almost twins of the [-er] verbs. In the *present*, only one ending is different.", "It is the one for we. [Comemos]: we eat. [Vivimos]: we live."),
  128: lesson(
    "preterite",
    "ir",
    "Good news! In the *preterite*, [-ir] verbs have the same endings as [-er] verbs.",
    "[Recibí]: I received. [Recibió]: he or she received.",
    "One form has two meanings. [Decidimos] is we decide, and also we decided. The rest of the sentence tells which.",
  ),
  129: lesson("imperfect", "ir", "In the *imperfect*, too, [-ir] verbs have the endings of [-er] verbs. [Recibía]: I was receiving, or I used to receive."),
  130: lesson("future", "ir", "In the *future*, the letters [ir] stay, and what follows them is the same for all verbs. [Subiré]: I will go up."),
  131: lesson("conditional", "ir", "In the *conditional*, the letters [ir] stay, and what follows them is the same for all verbs. [Viviría]: I would live."),
  132: lesson(
    "present progressive",
    "ar",
    "The *present progressive* tells what is happening right now. [Estoy hablando]: I am speaking.",
    "It has two parts. [Estar] changes with the person. The verb itself always stays the same.",
    "Here, all *[-ar]* verbs end in *[-ando]*.",
  ),
  133: lesson("present progressive", "er", "Where *[-ar]* verbs have [-ando], *[-er]* verbs have [-iendo]. [Estoy comiendo]: I am eating."),
  134: lesson("present progressive", "ir", "*[-ir]* verbs end in [-iendo], just like *[-er]* verbs. [Estoy decidiendo]: I am deciding."),
  135: lesson(
    "subjunctive",
    "ar",
    "The *subjunctive* is not for facts. It is for what somebody wants, hopes or doubts.",
    "Mostly it comes after [que]. [Quiero que cocines]: I want you to cook.",
    "The vowels change places: now [-ar] verbs have an [e]. [Cocinas]: you cook. [Que cocines]: that you cook.",
  ),
  136: lesson("subjunctive", "er", "In the *subjunctive*, [-er] verbs have an [a] in all endings.", "[Comes bien]: you eat well. [Espero que comas bien]: I hope you eat well."),
  137: lesson("subjunctive", "ir", "In the *subjunctive*, [-ir] verbs have the same endings as [-er] verbs. [Quiero que escribas]: I want you to write."),
  138: lesson(
    "imperative",
    "ar",
    "The *imperative* tells people what to do. [¡Habla!] Speak!",
    "To tell a friend not to, you need another ending. [¡No hables!] Don't speak!",
    "Nobody gives orders to himself, or to people who are not there. So two rows of the table stay empty.",
  ),
  139: lesson("imperative", "er", "The *imperative* tells people what to do. [¡Corre!] Run!", "All other endings have an [a]. [¡No corras!] Don't run! [¡Corramos!] Let's run!"),
  140: lesson("imperative", "ir", "In the *imperative*, [-ir] verbs have the same endings as [-er] verbs. [¡Decide!] Decide! [¡No decidas!] Don't decide!"),
};
