import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Look-Alike Verbs (Verb + -ar/-ir)",
  words: [
    ["Visitar", "to visit", "emma:wave carmen:welcome | home"],
    ["Adoptar", "to adopt", "dog:love emma:love sign:'REFUGIO'"],
    ["Plantar", "to plant", "man:dig seedling", { fits: ["Sembrar"] }],
    ["Inventar", "to invent", "scientist:know robot"],
    ["Depositar", "to deposit", "coin arrow-right bank"],
    ["Transportar", "to transport", "delivery-truck closed-box", { fits: ["Trasladar"] }],
    ["Transmitir", "to transmit", "satellite-antenna.loud arrow-right television"],
    ["Cancelar", "to cancel", "cancel", { fits: ["Anular"] }],
    ["Protestar", "to protest", "woman+protest-sign~angry man+protest-sign~angry"],
    ["Insultar", "to insult", "insult", { fits: ["Ofender"] }],
  ],
});
