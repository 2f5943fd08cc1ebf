import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "orange",
  words: [
    ["La motivación", "Motivation", "motivation"],
    ["La meta", "Goal", "flag-on-mountain", { fits: ["el objetivo"] }],
    ["El sueño", "Dream", "sofia:sleep>astronaut"],
    ["El error", "Mistake", "sign:'2+2=5' cross-mark", { fits: ["la equivocación", "fallo", "la falla"] }],
    ["La energía", "Energy", "energy"],
    ["El esfuerzo", "Effort", "man:weights~pain sweat-droplets"],
    ["La práctica", "Practice", "sofia:play-violin | always"],
    ["El hábito", "Habit", "habit", { fits: ["la costumbre"] }],
    ["La paciencia", "Patience", "woman:wait~calm snail"],
    ["La confianza", "Confidence", "mirror cat>lion", { fits: ["seguridad"] }],
    ["El consejo", "Advice", "carmen:talk!light-bulb sofia:listen"],
    ["El progreso", "Progress", "progress", { fits: ["avance"] }],
    ["El fracaso", "Failure", "failure"],
    ["El éxito", "Success", "emma:win party-popper", { fits: ["triunfo"] }],
    ["La recompensa", "Reward", "reward", { fits: ["el premio"] }],
  ],
});
