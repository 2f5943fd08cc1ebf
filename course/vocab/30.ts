import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["El baño", "Bathroom", "| bathroom"],
  words: [
    ["El inodoro", "Toilet", "toilet", { fits: ["excusado", "escusado", "sanitario", "retrete", "{wáter|váter}"] }],
    ["La ducha", "Shower", "shower", { fits: ["regadera"] }],
    ["El lavamanos", "Sink", "sink", { fits: ["lavabo", "lavatorio"] }],
    ["El espejo", "Mirror", "mirror"],
    ["La toalla", "Towel", "towel"],
    ["El jabón", "Soap", "soap"],
    ["El papel higiénico", "Toilet paper", "toilet-paper", { fits: ["papel de baño", "papel sanitario"] }],
    ["La pasta de dientes", "Toothpaste", "toothpaste toothbrush", { fits: ["pasta dental", "crema dental", "el dentífrico"] }],
  ],
});
