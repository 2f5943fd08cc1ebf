import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  intro: [
    "In most questions, *what* is [qué].",
    "There is a second word that you'll hear a lot: [cuál].",
    "[Cuál] usually means which, or which one. But in some questions English says what: What's your name? is [¿Cuál es tu nombre?], never [¿Qué es tu nombre?]",
    "Let's begin with [qué].",
  ],
  sections: [
    {
      title: ["Qué", "What"],
      examples: [
        ["Mateo, ¿*qué* quieres comer?", "Mateo, *what* do you want to eat?", "luis:ask mateo:think>pizza"],
        ["¿*Qué* hora es?", "*What* time is it?", "man:ask clock:3"],
        ["¿*Qué* hay en la caja?", "*What* is in the box?", "sofia:ask box"],
        ["¿*Qué* hace Pablo los domingos?", "*What* does Pablo do on Sundays?", "emma:ask pablo:sleep day:sunday"],
        ["Carmen, ¿*de qué* es esta sopa?", "Carmen, *what* is this soup made *of*?", "emma:ask soup carmen:laugh", { exercise: { foreign: "Carmen, ¿_de_ *qué* es esta sopa?" } }],
      ],
      borrows: [
        "verb/40/1",
        "convo/57/21",
        "convo/46/2",
        "convo/61/6",
        "convo/53/13",
        "convo/52/6",
        { sentence: "convo/12/12", fits: ["cuál"] },
        { sentence: "convo/47/8", fits: ["cuál"] },
        "block/5/9",
        "convo/58/14",
        "convo/15/14",
        "convo/54/11",
        ["block/49/7", "qué", "what"],
      ],
    },
    {
      title: ["Cuál", "What (singular)"],
      narration: "[Cuál es] means what is, when you pick one of many: a name, a number, a favorite. [Cuáles son] means what are.\nBut to ask what a thing is, say [¿Qué es?]",
      examples: [
        ["¿*Cuál es* tu comida favorita?", "*What is* your favorite food?", "man:ask woman:think>pizza", { exercise: { foreign: "¿*Cuál* _es_ tu comida favorita?" } }],
        ["¿*Cuál es* la capital de Chile?", "*What is* the capital of Chile?", "woman:ask chile boy:think | classroom", { exercise: { foreign: "¿*Cuál* _es_ la capital de Chile?" } }],
        ["¿*Cuál es* el problema?", "*What is* the problem?", "mechanic:ask car.broken woman:shrug", { exercise: { foreign: "¿*Cuál* _es_ el problema?" } }],
        ["¿*Cuál era* el nombre de ese hotel?", "*What was* the name of that hotel?", "ana:ask luis:think>hotel", { exercise: { foreign: "¿*Cuál* _era_ el nombre de ese hotel?" } }],
      ],
      borrowedHint: "singular",
      borrows: [
        ["vocab/90/9", "cuál ... _es_", "what's"],
        ["block/22/10", "cuál ... _es_", "what's"],
        ["block/40/6", "cuál ... _es_", "what's"],
        ["convo/61/23", "cuál ... _es_", "what's"],
        ["convo/37/19", "cuál ... _es_", "what's"],
        ["convo/51/17", "cuál ... _es_", "what's"],
      ],
    },
    {
      title: ["Cuáles", "What (plural)"],
      examples: [
        ["¿*Cuáles son* los colores favoritos de Sofía?", "*What are* Sofía's favorite colors?", "emma:ask sofia:paint", { exercise: { foreign: "¿*Cuáles* _son_ los colores favoritos de Sofía?" } }],
        ["¿*Cuáles son* los ingredientes?", "*What are* the ingredients?", "emma:ask carmen:cook tomato onion", { exercise: { foreign: "¿*Cuáles* _son_ los ingredientes?" } }],
        ["Emma, ¿*cuáles son* tus planes para el sábado?", "Emma, *what are* your plans for Saturday?", "ana:ask emma:think day:saturday", { exercise: { foreign: "Emma, ¿*cuáles* _son_ tus planes para el sábado?" } }],
      ],
      borrowedHint: "plural",
      borrows: [
        ["vocab/93/11", "cuáles ... _son_", "what are"],
        ["convo/64/23", "cuáles ... _son_", "what are"],
      ],
    },
  ],
});
