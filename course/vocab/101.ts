import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  title: "Look-Alike Words (-tion = -ción/-sion = -sión) - II",
  words: [
    ["La estación", "Station", "| station"],
    ["La nación", "Nation", "man woman mexico boy grandma"],
    ["La emoción", "Emotion", "beaming-face-with-smiling-eyes crying-face enraged-face"],
    ["La decisión", "Decision", "arrow-left woman:think arrow-right"],
    ["La confusión", "Confusion", "man:shrug"],
    ["La colección", "Collection", "collection"],
    ["La decoración", "Decoration", "christmas-tree"],
    ["La donación", "Donation", "donation"],
    ["La protección", "Protection", "umbrella"],
    ["La visión", "Vision", "eye-chart"],
    ["La observación", "Observation", "telescope"],
    ["La transformación", "Transformation", "caterpillar arrow-right butterfly"],
    ["La vegetación", "Vegetation", "| jungle"],
    ["La poción", "Potion", "potion"],
    ["La loción", "Lotion", "lotion-bottle"],
    ["La multiplicación", "Multiplication", "multiply"],
    ["La división", "Division", "divide"],
  ],
});
