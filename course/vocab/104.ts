import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  title: "Look-Alike Words (-ble = -ble)",
  mark: "",
  words: [
    ["Adorable", "Adorable", "woman:love baby"],
    ["Terrible", "Terrible", "tornado house.broken"],
    ["Horrible", "Horrible", "monster"],
    ["Visible", "Visible", "*smiling-face dotted-line-face"],
    ["Invisible", "Invisible", "invisible"],
    ["Flexible", "Flexible", "flexible"],
    ["Vulnerable", "Vulnerable", "baby-chick wolf.big"],
    ["Variable", "Variable", "sun cloud rain"],
    ["Sociable", "Sociable", "sociable"],
    ["Noble", "Noble", "king"],
    ["Aceptable", "Acceptable", "ok-hand"],
    ["Irresistible", "Irresistible", "irresistible"],
    ["Inseparable", "Inseparable", "inseparable"],
    ["Indestructible", "Indestructible", "indestructible"],
    ["Audible", "Audible", "ear speaker-high-volume"],
    ["Reciclable", "Recyclable", "water-bottle recycling-symbol"],
  ],
});
