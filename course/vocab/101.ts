import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "indigo",
  title: "Look-Alike Words (-tion = -ción/-sion = -sión) - II",
  note: lookAlikeLessonNote(),
  words: [
    ["La estación", "Station", "| station"],
    ["La nación", "Nation", "mexico usa canada", { fits: ["el país"] }],
    ["La emoción", "Emotion", "beaming-face-with-smiling-eyes crying-face enraged-face"],
    ["La decisión", "Decision", "arrow-left woman:think arrow-right"],
    ["La confusión", "Confusion", "man:shrug"],
    ["La colección", "Collection", "collection"],
    ["La decoración", "Decoration", "balloon ribbon red-paper-lantern", { fits: ["el adorno"] }],
    ["La donación", "Donation", "donation"],
    ["La protección", "Protection", "umbrella shield rescue-workers-helmet"],
    ["La visión", "Vision", "eye-chart"],
    ["La observación", "Observation", "sofia:observe telescope star"],
    ["La transformación", "Transformation", "caterpillar arrow-right butterfly"],
    ["La vegetación", "Vegetation", "deciduous-tree bush herb palm-tree"],
    ["La poción", "Potion", "potion"],
    ["La loción", "Lotion", "lotion-bottle"],
    ["La multiplicación", "Multiplication", "sign:'3 x 4 = 12'"],
    ["La división", "Division", "divide"],
  ],
});
