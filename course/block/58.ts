import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  sections: [
    {
      title: ["Cuántos / Cuántas", "How many"],
      heading: { foreign: "Cuántos\nCuántas" },
      narration: "[Cuántos] means how many, with a masculine word.\n[Cuántas] means how many, with a feminine word.",
      examples: [
        ["¿*Cuántos* hermanos tiene Emma?", "*How many* brothers and sisters does Emma have?", "ana:ask emma:count girl boy boy"],
        ["¿*Cuántas* tazas de café tomas al día?", "*How many* cups of coffee do you drink a day?", "valeria:ask luis:tired 5 coffee"],
      ],
      borrowedHint: { cuántos: "masculine", cuántas: "feminine" },
      borrows: ["convo/67/17", "convo/13/5", "convo/30/6", "convo/18/9", "convo/60/8", "convo/51/5"],
    },
    {
      title: ["Cuánto / Cuánta", "How much"],
      heading: { foreign: "Cuánto\nCuánta" },
      narration: "[Cuánto] means how much, with a masculine word.\n[Cuánta] means how much, with a feminine word. But to ask a price, always say [cuánto]: [¿Cuánto cuesta la camisa?]",
      examples: [
        ["¿*Cuánta* leche necesita Carmen?", "*How much* milk does Carmen need?", "diego:ask+milk carmen:cook | kitchen"],
        ["¿*Cuánto* dinero tenemos?", "*How much* money do we have?", "woman:ask man:think>money"],
      ],
      borrowedHint: { cuánto: "masculine", cuánta: "feminine" },
      borrows: ["block/46/3", "convo/29/4", "convo/21/3", "convo/15/12", "convo/48/16"],
    },
    {
      title: ["Cómo", "How"],
      examples: [
        ["Hola, Emma. ¿*Cómo* estás?", "Hi, Emma. *How* are you?", "ana:wave emma:wave | street", { fits: ["qué tal"] }],
        ["¿*Cómo* llego a la estación?", "*How* do I get to the station?", "emma:ask+map train"],
        ["¿*Cómo* funciona esto?", "*How* does this work?", "man:shrug coffee-maker"],
        ["¿*Cómo* estuvo la fiesta de Pablo?", "*How* was Pablo's party?", "ana:ask balloon pablo:tired", { fits: ["qué tal"] }],
        ["¡Qué bien! ¿*Cómo* haces eso?", "That's great! *How* do you do that?", "sofia:ask diego:juggle"],
      ],
      borrows: [{ sentence: "convo/3/1", fits: ["qué tal"] }, "block/11/7", { sentence: "convo/45/10", fits: ["qué tal"] }, "convo/33/6", "convo/64/19", "convo/59/7", { sentence: "convo/53/1", fits: ["qué tal"] }],
    },
    {
      title: ["en: How", "Exceptions"],
      narration: "[Cómo] does not always stand for how. These questions are asked in another way.",
      skipsHeading: true,
      examples: [
        ["¿Cuántos años tienes?", "*How* old are you? (How many years do you have?)", "woman:ask birthday-cake girl:count", { exercise: false }],
        ["¿Cuánto mides?", "*How* tall are you? (How much do you measure?)", "valeria:measure man.tall:stand", { exercise: false }],
        ["¿A qué distancia está la playa?", "*How* far is the beach? (At what distance is the beach?)", "tourist:ask man:think>beach", { exercise: false }],
        ["¿Cada cuánto pasa el autobús?", "*How* often does the bus come? (Every how much does the bus pass?)", "woman:ask bus clock | street", { exercise: false }],
      ],
    },
  ],
});
