import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Las estaciones", "Seasons", "tulip sun maple-leaf snowflake", { offered: true }],
  words: [
    ["La primavera", "Spring", "| spring"],
    ["El verano", "Summer", "| summer"],
    ["El otoño", "Fall", "| autumn"],
    ["El invierno", "Winter", "| winter"],
  ],
  decoy: ["Dawn", "| park morning"],
});
