import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "orange",
  title: "Look-Alike Words (-ble = -ble)",
  note: lookAlikeLessonNote("Terrible"),
  mark: "",
  words: [
    ["Adorable", "Adorable", "woman:love baby"],
    ["Terrible", "Terrible", "pablo:sing ana:shout~pain sign:'0 / 10'"],
    ["Horrible", "Horrible", "monster.huge mateo:afraid"],
    ["Visible", "Visible", "eye check-mark-button"],
    ["Invisible", "Invisible", "invisible"],
    ["Flexible", "Flexible", "flexible"],
    ["Vulnerable", "Vulnerable", "*baby-chick:stand wolf.big:stand"],
    ["Variable", "Variable", "sun arrow-right cloud-with-rain arrow-right sun"],
    ["Sociable", "Sociable", "pablo:read *emma:talk~happy ana:laugh luis:laugh"],
    ["Noble", "Noble", "noble-portrait"],
    ["Aceptable", "Acceptable", "ok-hand"],
    ["Irresistible", "Irresistible", "irresistible"],
    ["Inseparable", "Inseparable", "penguin link penguin"],
    ["Indestructible", "Indestructible", "indestructible"],
    ["Audible", "Audible", "ear speaker-high-volume"],
    ["Reciclable", "Recyclable", "water-bottle recycling-symbol"],
  ],
});
