import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Look-Alike Verbs (-ate = -ar)",
  words: [
    ["Crear", "To create", "clay arrow-right vase"],
    ["Celebrar", "To celebrate", "emma:celebrate party-popper", { fits: ["Festejar"] }],
    ["Decorar", "To decorate", "ana+star christmas-tree", { fits: ["Adornar"] }],
    ["Calcular", "To calculate", "calculator"],
    ["Navegar", "To navigate", "sailboat compass"],
    ["Meditar", "To meditate", "woman:meditate"],
    ["Imitar", "To imitate", "man:talk!'Hola' parrot!'Hola'", { fits: ["Copiar"] }],
    ["Donar", "To donate", "donation"],
    ["Separar", "To separate", "arrow-left red-apple green-apple arrow-right"],
    ["Investigar", "To investigate", "detective footprints"],
    ["Operar", "To operate", "operation"],
    ["Iluminar", "To illuminate", "light-beam", { fits: ["Alumbrar"] }],
  ],
});
