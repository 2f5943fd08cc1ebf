import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "indigo",
  topic: ["El tiempo", "Time", "clock calendar"],
  words: [
    ["El minuto", "Minute", "stopwatch sign:'1 min'"],
    ["La hora", "Hour", "sign:'60 min' clock:3 arrow-right clock:4"],
    ["El día", "Day", "sun moon sign:'24 h'"],
    ["La semana", "Week", "week"],
    ["El mes", "Month", "month"],
    ["El año", "Year", "year:2030"],
    ["La mañana", "Morning", "clock:8 | park morning"],
    ["La tarde", "Afternoon", "clock:4 | park afternoon"],
    ["La noche", "Night", "clock:10 | park night"],
  ],
});
