import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "orange",
  words: [
    ["La oficina", "Office", "woman:work | office", { fits: ["el despacho"] }],
    ["El escritorio", "Desk", "desk", { fits: ["la mesa de trabajo"] }],
    ["La silla", "Chair", "chair"],
    ["La computadora", "Computer", "computer", { fits: ["el {computador|ordenador}"] }],
    ["La impresora", "Printer", "printer"],
    ["El teclado", "Keyboard", "keyboard"],
    // Spelled as in English, so there is nothing to learn by asking.
    ["El mouse", "Mouse", "computer-mouse", { asked: false, say: "El maus", fits: ["ratón"] }],
    ["El teléfono", "Phone", "telephone", { fits: ["celular", "móvil"] }],
    ["La carpeta", "Folder", "folder", { fits: ["el fólder"] }],
    ["El bolígrafo", "Pen", "pen", { fits: ["lapicero", "esfero", "boli", "la {pluma|lapicera}", "la birome"] }],
  ],
});
