import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "green",
  title: "Look-Alike Words (-tor = -dor/-tor)",
  note: lookAlikeLessonNote(),
  words: [
    ["El actor", "Actor", "actor"],
    ["El director", "Director", "man+megaphone clapper-board"],
    ["El doctor", "Doctor", "doctor.short-hair", { fits: ["médico"] }],
    ["El instructor", "Instructor", "*man:shout 2 woman:exercise | gym"],
    ["El inventor", "Inventor", "scientist light-bulb gear"],
    ["El escultor", "Sculptor", "man:build moai"],
    ["El gladiador", "Gladiator", "gladiator shield"],
    ["El tractor", "Tractor", "tractor"],
    ["El motor", "Motor", "engine"],
    ["El elevador", "Elevator", "elevator", { fits: ["ascensor"] }],
    ["El refrigerador", "Refrigerator", "fridge", { fits: ["refri", "frigorífico", "la {refrigeradora|nevera|heladera}"] }],
    ["El proyector", "Projector", "film-projector"],
    ["El monitor", "Monitor", "computer-screen"],
  ],
});
