import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  topic: ["La anatomía", "Anatomy", "skeleton nerves veins"],
  words: [
    ["El esqueleto", "Skeleton", "skeleton"],
    ["El hueso", "Bone", "bone"],
    ["El cráneo", "Skull", "skull", { fits: ["la calavera"] }],
    ["La columna", "Spine", "spine", { fits: ["columna vertebral", "espina dorsal"] }],
    ["La costilla", "Rib", "ribs"],
    ["El músculo", "Muscle", "muscle"],
    ["El cerebro", "Brain", "brain"],
    ["El nervio", "Nerve", "nerves"],
    ["El corazón", "Heart", "anatomical-heart"],
    ["La sangre", "Blood", "blood"],
    ["La vena", "Vein", "veins"],
    ["El pulmón", "Lung", "lungs"],
    ["El estómago", "Stomach", "stomach"],
    ["El hígado", "Liver", "liver"],
    ["El riñón", "Kidney", "kidney"],
    ["El intestino", "Intestine", "intestines"],
  ],
});
