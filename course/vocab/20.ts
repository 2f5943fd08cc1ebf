import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Los animales de la granja", "Farm animals", "cow pig hen | farm"],
  words: [
    ["La vaca", "Cow", "cow"],
    ["El caballo", "Horse", "horse"],
    ["La gallina", "Hen", "hen egg"],
    ["El gallo", "Rooster", "rooster"],
    ["El pollito", "Chick", "chick", { fits: ["polluelo"] }],
    ["El cerdo", "Pig", "pig", { fits: ["puerco", "marrano", "chancho", "cochino"] }],
    ["La oveja", "Sheep", "sheep", { fits: ["el borrego"] }],
    ["La cabra", "Goat", "goat", { fits: ["chiva", "el chivo"] }],
    ["El burro", "Donkey", "donkey", { fits: ["asno"] }],
    ["El toro", "Bull", "bull"],
    ["El pato", "Duck", "duck"],
    ["El pavo", "Turkey", "turkey", { fits: ["guajolote"] }],
  ],
});
