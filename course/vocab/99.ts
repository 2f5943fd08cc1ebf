import { vocabularyLesson } from "../forms.ts";
import { lookAlikeNote } from "./look-alike-note.ts";

export default vocabularyLesson({
  title: "Look-Alike Words (-tor = -dor/-tor)",
  note: lookAlikeNote(),
  words: [
    ["El actor", "Actor", "actor"],
    ["El director", "Director", "man+megaphone clapper-board", { fits: ["la directora"] }],
    ["El doctor", "Doctor", "doctor.short-hair", { fits: ["médico", "la {doctora|médica}"] }],
    ["El instructor", "Instructor", "*man:shout 2 woman:exercise | gym", { fits: ["la instructora"] }],
    ["El inventor", "Inventor", "scientist light-bulb gear", { fits: ["la inventora"] }],
    ["El escultor", "Sculptor", "man:build moai", { fits: ["la escultora"] }],
    ["El gladiador", "Gladiator", "gladiator shield"],
    ["El tractor", "Tractor", "tractor"],
    ["El motor", "Motor", "engine"],
    ["El elevador", "Elevator", "elevator", { fits: ["ascensor"] }],
    ["El refrigerador", "Refrigerator", "fridge", { fits: ["refri", "frigorífico", "la {refrigeradora|nevera|heladera}"] }],
    ["El proyector", "Projector", "film-projector"],
    ["El monitor", "Monitor", "computer-screen"],
  ],
});
