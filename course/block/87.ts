import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "indigo",
  sections: [
    {
      title: ["Propio(s) / Propia(s)", "Own"],
      heading: { foreign: "Propio(s)\nPropia(s)" },
      examples: [
        ["Quiero abrir mi *propia* panadería.", "I want to open my *own* bakery.", "woman:think>baker"],
        ["Tienes que encontrar tu *propia* respuesta.", "You have to find your *own* answer.", "teacher girl:think | classroom"],
        ["A veces no entiendo mis *propios* apuntes.", "Sometimes I don't understand my *own* notes.", "emma:think+notebook"],
      ],
      borrows: [["verb/38/6", "propio", "own"]],
    },
    {
      title: ["Correcto(s) / Correcta(s)", "Right"],
      heading: { foreign: "Correcto(s)\nCorrecta(s)" },
      examples: [
        ["¿Es *correcta* esa dirección?", "Is that address *right*?", "mailman:ask+letter woman:think | street"],
        ["Tienes razón: solo una respuesta es *correcta*.", "You're right: only one answer is *right*.", "boy:think *check-mark cross-mark cross-mark"],
      ],
      borrows: [
        ["vocab/94/15", "correcta", "correct"],
        { sentence: ["convo/24/17", "correcto", "right"], fits: ["exacto", "así es"] },
        { sentence: ["convo/30/4", "correcto", "right"], fits: ["verdad", "no", "no es verdad", "cierto", "no es cierto"] },
      ],
    },
    {
      title: ["Equivocado(s) / Equivocada(s)", "Wrong"],
      heading: { foreign: "Equivocado(s)\nEquivocada(s)" },
      examples: [
        ["Esa llave es la *equivocada*.", "That key is the *wrong* one.", "man+key closed-door woman:shrug", { fits: ["incorrecta"] }],
        ["Tiene el número *equivocado*. Esto es una pizzería.", "You have the *wrong* number. This is a pizzeria.", "cook:phone pizza", { fits: ["incorrecto"] }],
        ["Usted está *equivocado*, señor. Esto no es mío.", "You're *wrong*, sir. This isn't mine.", "emma:shrug man:give+hat"],
      ],
    },
    {
      title: ["Próximo(s) / Próxima(s)", "Next"],
      heading: { foreign: "Próximo(s)\nPróxima(s)" },
      examples: [
        ["El *próximo* lunes empiezo la dieta.", "*Next* Monday I'm starting my diet.", "ana:eat+cake day:monday", { fits: ["siguiente"] }],
        ["Nos vemos el *próximo* verano.", "See you *next* summer.", "emma:wave tom:wave | beach", { fits: ["siguiente"] }],
      ],
      borrows: [
        { sentence: "convo/15/12", fits: ["siguiente"] },
        { sentence: "verb/12/1", fits: ["siguiente"] },
        { sentence: "verb/12/2", fits: ["siguiente"] },
        { sentence: "convo/36/14", fits: ["siguiente"] },
        { sentence: ["verb/22/4", "próxima", "next"], fits: ["siguiente"] },
        { sentence: ["verb/104/5", "próxima", "next"], fits: ["siguiente"] },
        { sentence: "convo/18/6", fits: ["siguiente"] },
      ],
    },
    {
      title: ["Siguiente", "Next (in order)"],
      narration: "[Siguiente] is used for what comes next in a line or a series.",
      examples: [
        ["Nos bajamos en la *siguiente* parada.", "We get off at the *next* stop.", "ana:point luis:sit | bus", { fits: ["próxima"] }],
        ["¿Quién es el *siguiente*?", "Who's *next*?", "doctor:ask man:wait woman:wait | hospital", { fits: ["próximo"] }],
      ],
    },
  ],
});
