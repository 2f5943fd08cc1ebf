import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "green",
  title: "Look-Alike Words (-ive = -ivo)",
  note: lookAlikeLessonNote("Activo"),
  mark: "",
  words: [
    ["Activo", "Active", "carmen:skate ramon:weights"],
    ["Creativo", "Creative", "mateo~happy box arrow-right rocket.small"],
    ["Positivo", "Positive", "*plus minus"],
    ["Negativo", "Negative", "plus *minus"],
    ["Agresivo", "Aggressive", "*snarling-dog dog:sit"],
    ["Atractivo", "Attractive", "attractive"],
    ["Competitivo", "Competitive", "boy:run girl:run chequered-flag"],
    ["Explosivo", "Explosive", "bomb"],
    ["Defensivo", "Defensive", "oncoming-fist arrow-right shield"],
    ["Exclusivo", "Exclusive", "sign:'VIP'"],
    ["Festivo", "Festive", "party-popper balloon"],
    ["Decorativo", "Decorative", "vase framed-picture candle"],
    ["Informativo", "Informative", "information"],
    ["Repetitivo", "Repetitive", "clockwise-vertical-arrows"],
    ["Digestivo", "Digestive", "stomach intestines"],
    ["Adhesivo", "Adhesive", "tape", { fits: ["pegajoso", "adherente"] }],
  ],
});
