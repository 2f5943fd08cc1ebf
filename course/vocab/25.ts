import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  topic: ["Los meses", "Months", "calendar"],
  words: [
    ["Enero", "January", "january"],
    ["Febrero", "February", "february"],
    ["Marzo", "March", "march"],
    ["Abril", "April", "april"],
    ["Mayo", "May", "may"],
    ["Junio", "June", "june"],
    ["Julio", "July", "july"],
    ["Agosto", "August", "august"],
    ["Septiembre", "September", "september", { fits: ["Setiembre"] }],
    ["Octubre", "October", "october"],
    ["Noviembre", "November", "november"],
    ["Diciembre", "December", "december"],
  ],
});
