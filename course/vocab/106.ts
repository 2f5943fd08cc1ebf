import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Look-Alike Words (-al = -al) - II",
  note: `${lookAlikeLessonNote("Normal")}.`,
  mark: "",
  words: [
    ["Nacional", "National", "mexico"],
    ["Internacional", "International", "mexico world japan"],
    ["Industrial", "Industrial", "factory"],
    ["Comercial", "Commercial", "department-store shopping-bags", { fits: ["mercantil"] }],
    ["Electoral", "Electoral", "vote"],
    ["Criminal", "Criminal", "thief"],
    ["Medicinal", "Medicinal", "pill herb"],
    ["Experimental", "Experimental", "scientist alembic"],
    ["Manual", "Manual", "instruction-manual"],
    ["Mental", "Mental", "man:think>brain"],
    ["Facial", "Facial", "face"],
    ["Sentimental", "Sentimental", "man:cry television red-heart"],
    ["Formal", "Formal", "*man.suit man.shorts"],
    ["Informal", "Informal", "man.suit *man.shorts"],
    ["Colosal", "Colossal", "man whale.huge"],
    ["Final", "Final", "chequered-flag trophy"],
  ],
});
