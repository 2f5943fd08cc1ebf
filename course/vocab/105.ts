import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "green",
  title: "Look-Alike Words (-al = -al) - I",
  note: lookAlikeLessonNote("Normal"),
  mark: "",
  words: [
    ["Natural", "Natural", "leaf tree flower"],
    ["Musical", "Musical", "musical-notes"],
    ["Normal", "Normal", "normal"],
    ["Tropical", "Tropical", "palm-tree parrot coconut"],
    ["Digital", "Digital", "digital-clock"],
    ["Global", "Global", "world", { fits: ["Mundial"] }],
    ["Central", "Central", "central"],
    ["Vertical", "Vertical", "vertical-line"],
    ["Horizontal", "Horizontal", "horizontal-line"],
    ["Diagonal", "Diagonal", "diagonal-line"],
    ["Floral", "Floral", "rose tulip sunflower"],
    ["Dental", "Dental", "tooth toothbrush"],
    ["Postal", "Postal", "postbox envelope"],
    ["Rural", "Rural", "| farm"],
    ["Legal", "Legal", "law-book check-mark-button"],
    ["Ilegal", "Illegal", "law-book cross-mark"],
  ],
});
