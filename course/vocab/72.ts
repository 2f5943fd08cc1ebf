import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  topic: ["Los platos y los cubiertos", "Dishes and silverware", "fork-and-knife-with-plate cup"],
  words: [
    ["El plato", "Plate", "plate"],
    ["El tazón", "Bowl", "bowl", { fits: ["bol", "plato hondo", "cuenco", "bowl"] }],
    ["La taza", "Cup", "cup", { fits: ["el pocillo"] }],
    ["El vaso", "Glass", "glass"],
    ["La copa", "Wine glass", "wine-glass", { fits: ["copa de vino"] }],
    ["La jarra", "Pitcher", "jug"],
    ["El tenedor", "Fork", "fork"],
    ["El cuchillo", "Knife", "knife"],
    ["La cuchara", "Spoon", "spoon"],
    ["El salero", "Salt shaker", "salt-shaker"],
  ],
});
