import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  title: ["La pregunta sí/no", "The yes/no question"],
  intro: [
    "Asking questions is one of the first things you'll need.",
    "In a store, on the street, at a hotel: you ask more questions than you think.",
    "The good news is how easy it is in Spanish. Don't look for a word for do: Do you speak English? is just [¿Hablas inglés?]",
    "There are two simple ways to ask a question that is answered with yes or no.",
  ],
  sections: [
    {
      title: ["en: Pitch", "Pitch"],
      narration: "Say it as a statement, and raise the pitch of your voice at the end. That's a question.",
      skipsHeading: true,
      examples: [
        ["¿Mateo tiene hambre?", "Mateo is hungry?", "carmen:ask mateo:belly", { exercise: false }],
        ["¿Emma habla español?", "Emma speaks Spanish?", "ana:ask diego:point emma:wave!'¡Hola!'", { exercise: false }],
        ["¿Ana está en casa?", "Ana is at home?", "emma:ask luis:think>ana | home", { exercise: false }],
        ["¿El tren sale a las seis?", "The train leaves at six?", "man:ask train clock:6 | station", { exercise: false }],
      ],
    },
    {
      title: ["¿Verdad? +", "Right?"],
      heading: { foreign: "¿Verdad?\n¿No?\n¿No es verdad?" },
      narration: "Or you say what you think and add one of these: [¿verdad?], [¿no?] or [¿no es verdad?] They all mean right?",
      skipsHeading: true,
      examples: [
        ["Usted es la doctora, ¿*verdad*?", "You're the doctor, *right*?", "man:ask valeria:like | hospital", { fits: ["no", "no es verdad", "cierto"] }],
        ["Este autobús va al centro, ¿*verdad*?", "This bus goes downtown, *right*?", "emma:ask bus | street", { fits: ["no", "no es verdad", "cierto"] }],
        ["A Ana le gusta el chocolate, ¿*verdad*?", "Ana likes chocolate, *right*?", "emma:ask+chocolate luis:smile", { fits: ["no", "no es verdad", "cierto"] }],
        ["El último pedazo es para mí, ¿*no es verdad*?", "The last piece is for me, *right*?", "mateo:ask cake carmen:laugh", { fits: ["verdad", "no", "cierto"] }],
      ],
    },
  ],
});
