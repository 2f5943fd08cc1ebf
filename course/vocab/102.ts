import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "red",
  title: "Look-Alike Words (-ous = -oso)",
  note: lookAlikeLessonNote("Delicioso"),
  mark: "",
  words: [
    ["Delicioso", "Delicious", "emma:eat+cake~love", { fits: ["{Rico|Rica|Sabroso|Sabrosa}", "Riquísim{o|a}"] }],
    ["Nervioso", "Nervous", "sofia:sing~worried | theater"],
    ["Curioso", "Curious", "girl:ask!'¿Por qué? ¿Por qué?' man:tired"],
    ["Generoso", "Generous", "carmen:give+gift sofia gift gift gift"],
    ["Misterioso", "Mysterious", "closed-box.black red-question-mark"],
    ["Furioso", "Furious", "enraged-face"],
    ["Religioso", "Religious", "church folded-hands"],
    ["Victorioso", "Victorious", "athlete:win+trophy"],
    ["Supersticioso", "Superstitious", "black-cat ladder number:13"],
    ["Venenoso", "Poisonous", "skull-and-crossbones snake", { fits: ["Tóxico", "Tóxica"] }],
    ["Contagioso", "Contagious", "man:sneeze microbe"],
    ["Montañoso", "Mountainous", "| mountains"],
    ["Numeroso", "Numerous", "penguin.tiny *penguin-colony"],
  ],
});
