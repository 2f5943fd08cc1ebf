import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Look-Alike Words (-ly = -mente)",
  note: lookAlikeLessonNote(),
  words: [
    ["Perfectamente", "Perfectly", "hundred-points", { fits: ["A la perfección"] }],
    ["Exactamente", "Exactly", "bullseye", { fits: ["Exacto", "Justamente"] }],
    ["Correctamente", "Correctly", "sign:'2+2=4' check-mark-button"],
    ["Rápidamente", "Rapidly", "rabbit:run", { fits: ["Rápido", "Con rapidez", "De prisa", "Velozmente"] }],
    ["Directamente", "Directly", "airplane sign:'SIN ESCALAS'", { fits: ["Directo"] }],
    ["Automáticamente", "Automatically", "luis:rest robot broom"],
    ["Completamente", "Completely", "battery percent:100", { fits: ["Totalmente", "Por completo"] }],
    ["Parcialmente", "Partially", "low-battery percent:40", { fits: ["En parte"] }],
    ["Frecuentemente", "Frequently", "often:5", { fits: ["A menudo", "Con frecuencia", "Seguido"] }],
    ["Anualmente", "Annually", "year:2025 year:2026 year:2027", { fits: ["Cada año", "Todos los años"] }],
    ["Finalmente", "Finally", "turtle chequered-flag", { fits: ["Por fin", "Al final", "Por último"] }],
    ["Silenciosamente", "Silently", "ninja shushing-face", { fits: ["En silencio"] }],
    ["Nerviosamente", "Nervously", "studio-microphone mateo:afraid | theater", { fits: ["Con nerviosismo"] }],
    ["Pacientemente", "Patiently", "woman:wait~calm snail", { fits: ["Con paciencia"] }],
    ["Elegantemente", "Elegantly", "*man.suit+rose man.shorts", { fits: ["Con elegancia"] }],
    ["Urgentemente", "Urgently", "mailman:run+envelope sign.red:'¡URGENTE!'", { fits: ["Con urgencia", "De urgencia"] }],
  ],
});
