import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Look-Alike Verbs (-ate = -ar)",
  words: [
    ["Crear", "to create", "clay arrow-right vase"],
    ["Celebrar", "to celebrate", "emma:celebrate party-popper", { fits: ["Festejar"] }],
    ["Decorar", "to decorate", "ana+star christmas-tree", { fits: ["Adornar"] }],
    ["Calcular", "to calculate", "calculator"],
    ["Navegar", "to navigate", "sailboat compass"],
    ["Meditar", "to meditate", "woman:meditate"],
    ["Imitar", "to imitate", "man:talk!'Hola' parrot!'Hola'", { fits: ["Copiar"] }],
    ["Donar", "to donate", "donation"],
    ["Separar", "to separate", "arrow-left red-apple green-apple arrow-right"],
    ["Investigar", "to investigate", "detective footprints"],
    ["Operar", "to operate", "operation"],
    ["Iluminar", "to illuminate", "light-beam", { fits: ["Alumbrar"] }],
  ],
});
