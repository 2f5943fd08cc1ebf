import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Las fiestas", "Holidays", "christmas-tree sugar-skull fireworks"],
  words: [
    ["La Navidad", "Christmas", "christmas-tree"],
    ["El Año Nuevo", "New Year's", "fireworks clock:12", { fits: ["Fin de Año"] }],
    ["El cumpleaños", "Birthday", "birthday-cake"],
    ["La Pascua", "Easter", "easter", { fits: ["Semana Santa"] }],
    ["El carnaval", "Carnival", "woman:dance drum confetti-ball"],
    ["El Día de Muertos", "Day of the Dead", "sugar-skull candle", { fits: ["Día de los Muertos"] }],
    ["El Día de San Valentín", "Valentine's Day", "valentine", { fits: ["Día del Amor y la Amistad", "Día de los Enamorados"] }],
    ["El Día de la Madre", "Mother's Day", "sofia:give+bouquet ana", { fits: ["Día de las Madres"] }],
    ["La boda", "Wedding", "wedding", { fits: ["el casamiento", "el matrimonio"] }],
    ["El aniversario", "Anniversary", "anniversary"],
    ["La graduación", "Graduation", "graduation-cap"],
  ],
});
