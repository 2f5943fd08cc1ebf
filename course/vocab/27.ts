import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  heading: ["Las estaciones", "Seasons", "tulip sun maple-leaf snowflake", { offered: true }],
  words: [
    ["La primavera", "Spring", "| spring"],
    ["El verano", "Summer", "| summer"],
    ["El otoño", "Fall", "| autumn"],
    ["El invierno", "Winter", "| winter"],
  ],
  extraPicture: ["Dawn", "| park morning"],
});
