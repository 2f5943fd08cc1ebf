import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  words: [
    ["La cocina", "Kitchen", "| kitchen"],
    ["El refrigerador", "Refrigerator", "fridge", { fits: ["refri", "frigorífico", "la {refrigeradora|nevera|heladera}"] }],
    ["La estufa", "Stove", "stove", { fits: ["cocina"] }],
    ["El microondas", "Microwave", "microwave", { fits: ["horno de microondas", "horno microondas"] }],
    ["La olla", "Pot", "pot", { fits: ["cacerola", "cazuela"] }],
    ["El plato", "Plate", "plate"],
    ["El vaso", "Glass", "glass"],
    ["La taza", "Cup", "cup", { fits: ["el pocillo"] }],
    ["El tenedor", "Fork", "fork"],
    ["El cuchillo", "Knife", "knife"],
    ["La cuchara", "Spoon", "spoon"],
    ["El tazón", "Bowl", "bowl", { fits: ["bol", "plato hondo", "cuenco", "bowl"] }],
  ],
});
