import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Los útiles de oficina", "Office supplies", "pencil paperclip scissors"],
  words: [
    ["El lápiz", "Pencil", "pencil"],
    ["El bolígrafo", "Pen", "pen", { fits: ["lapicero", "esfero", "boli", "la {pluma|lapicera}", "la birome"] }],
    ["El marcador", "Marker", "marker", { fits: ["plumón", "rotulador"] }],
    ["El borrador", "Eraser", "eraser", { fits: ["la goma{| de borrar}"] }],
    ["La regla", "Ruler", "straight-ruler"],
    ["Las tijeras", "Scissors", "scissors", { fits: ["la tijera"] }],
    ["El pegamento", "Glue", "glue", { fits: ["pegante", "adhesivo", "la cola", "la goma{| de pegar}"] }],
    ["La cinta adhesiva", "Tape", "tape", { fits: ["cinta"] }],
    ["El papel", "Paper", "page-with-curl"],
    ["El cuaderno", "Notebook", "notebook", { fits: ["la libreta"] }],
    ["El clip", "Paper clip", "paperclip"],
    ["La engrapadora", "Stapler", "stapler", { fits: ["grapadora", "cosedora", "abrochadora", "corchetera", "el engrapador"] }],
    ["La calculadora", "Calculator", "calculator"],
    ["El calendario", "Calendar", "calendar", { fits: ["almanaque"] }],
    ["El sobre", "Envelope", "envelope"],
    ["El archivador", "Filing cabinet", "file-cabinet", { fits: ["archivero"] }],
  ],
});
