import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["Los útiles de oficina", "Office supplies", "pencil paperclip scissors"],
  words: [
    ["El lápiz", "Pencil", "pencil"],
    ["El bolígrafo", "Pen", "pen"],
    ["El marcador", "Marker", "marker"],
    ["El borrador", "Eraser", "eraser"],
    ["La regla", "Ruler", "straight-ruler"],
    ["Las tijeras", "Scissors", "scissors"],
    ["El pegamento", "Glue", "glue"],
    ["La cinta adhesiva", "Tape", "tape"],
    ["El papel", "Paper", "page-with-curl"],
    ["El cuaderno", "Notebook", "notebook"],
    ["El clip", "Paper clip", "paperclip"],
    ["La engrapadora", "Stapler", "stapler"],
    ["La calculadora", "Calculator", "calculator"],
    ["El calendario", "Calendar", "calendar"],
    ["El sobre", "Envelope", "envelope"],
    ["El archivador", "Filing cabinet", "file-cabinet"],
  ],
});
