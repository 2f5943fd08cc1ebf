import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Look-Alike Verbs (-e = -ar)",
  words: [
    ["Usar", "To use", "boy:sad+closed-umbrella *girl:under-umbrella | park rain", { fits: ["Utilizar"] }],
    ["Preparar", "To prepare", "tomato lettuce arrow-right green-salad"],
    ["Combinar", "To combine", "combine", { fits: ["Mezclar"] }],
    ["Comparar", "To compare", "compare"],
    ["Completar", "To complete", "last-puzzle-piece", { fits: ["Terminar"] }],
    ["Organizar", "To organize", "book t-shirt ball arrow-right bookshelf", { fits: ["Ordenar"] }],
    ["Invitar", "To invite", "invitation"],
    ["Imaginar", "To imagine", "mateo:think>dragon", { fits: ["Imaginarse"] }],
    ["Admirar", "To admire", "admire"],
    ["Adorar", "To adore", "luis:love"],
    ["Observar", "To observe", "emma:observe telescope"],
    ["Examinar", "To examine", "doctor:examine boy:sit", { fits: ["Revisar", "Analizar"] }],
    ["Curar", "To cure", "doctor:give+pill pablo:sick arrow-right pablo:happy", { fits: ["Sanar"] }],
    ["Explorar", "To explore", "emma+flashlight | cave"],
    ["Guiar", "To guide", "man+triangular-flag tourist tourist"],
    ["Capturar", "To capture", "capture", { fits: ["Atrapar"] }],
    ["Escapar", "To escape", "prisoner:run | prison", { fits: ["Escaparse", "Huir"] }],
    ["Pausar", "To pause", "pause", { fits: ["Poner en pausa", "Hacer una pausa"] }],
    ["Votar", "To vote", "woman:vote"],
  ],
});
