import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Look-Alike Verbs (Verb + -ar/-ir)",
  words: [
    ["Visitar", "To visit", "emma:wave carmen:welcome | home"],
    ["Adoptar", "To adopt", "dog:love emma:love sign:'REFUGIO'"],
    ["Plantar", "To plant", "man:dig seedling", { fits: ["Sembrar"] }],
    ["Inventar", "To invent", "scientist:know robot"],
    ["Depositar", "To deposit", "coin arrow-right bank"],
    ["Transportar", "To transport", "delivery-truck closed-box", { fits: ["Trasladar"] }],
    ["Transmitir", "To transmit", "satellite-antenna.loud arrow-right television"],
    ["Cancelar", "To cancel", "cancel", { fits: ["Anular"] }],
    ["Protestar", "To protest", "woman+protest-sign~angry man+protest-sign~angry"],
    ["Insultar", "To insult", "insult", { fits: ["Ofender"] }],
  ],
});
