import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Look-Alike Verbs (-e = -ar)",
  words: [
    ["Usar", "to use", "boy:sad+closed-umbrella *girl:under-umbrella | park rain", { fits: ["Utilizar"] }],
    ["Preparar", "to prepare", "tomato lettuce arrow-right green-salad"],
    ["Combinar", "to combine", "combine", { fits: ["Mezclar"] }],
    ["Comparar", "to compare", "compare"],
    ["Completar", "to complete", "last-puzzle-piece", { fits: ["Terminar"] }],
    ["Organizar", "to organize", "book t-shirt ball arrow-right bookshelf", { fits: ["Ordenar"] }],
    ["Invitar", "to invite", "invitation"],
    ["Imaginar", "to imagine", "mateo:think>dragon", { fits: ["Imaginarse"] }],
    ["Admirar", "to admire", "admire"],
    ["Adorar", "to adore", "luis:love"],
    ["Observar", "to observe", "emma:observe telescope"],
    ["Examinar", "to examine", "doctor:examine boy:sit", { fits: ["Revisar", "Analizar"] }],
    ["Curar", "to cure", "doctor:give+pill pablo:sick arrow-right pablo:happy", { fits: ["Sanar"] }],
    ["Explorar", "to explore", "emma+flashlight | cave"],
    ["Guiar", "to guide", "man+triangular-flag tourist tourist"],
    ["Capturar", "to capture", "capture", { fits: ["Atrapar"] }],
    ["Escapar", "to escape", "prisoner:run | prison", { fits: ["Escaparse", "Huir"] }],
    ["Pausar", "to pause", "pause", { fits: ["Poner en pausa", "Hacer una pausa"] }],
    ["Votar", "to vote", "woman:vote"],
  ],
});
