import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["La cara", "Face", "face"],
  words: [
    ["La frente", "Forehead", "forehead"],
    ["El ojo", "Eye", "eye"],
    ["La ceja", "Eyebrow", "eyebrow"],
    ["La pestaña", "Eyelash", "eyelash"],
    ["La nariz", "Nose", "nose"],
    ["La oreja", "Ear", "ear"],
    ["La mejilla", "Cheek", "cheek", { fits: ["el cachete"] }],
    ["La boca", "Mouth", "open-mouth"],
    ["El labio", "Lip", "lips"],
    ["El diente", "Tooth", "tooth", { fits: ["la muela"] }],
    ["La lengua", "Tongue", "tongue"],
    ["El mentón", "Chin", "chin", { fits: ["la barbilla"] }],
    ["El bigote", "Mustache", "mustache"],
  ],
});
