import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "teal",
  topic: ["Los días de la semana", "Days of the week", "week"],
  words: [
    ["Lunes", "Monday", "monday"],
    ["Martes", "Tuesday", "tuesday"],
    ["Miércoles", "Wednesday", "wednesday"],
    ["Jueves", "Thursday", "thursday"],
    ["Viernes", "Friday", "friday"],
    ["Sábado", "Saturday", "saturday"],
    ["Domingo", "Sunday", "sunday"],
  ],
});
