import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  title: "Look-Alike Words (-ly = -mente)",
  words: [
    ["Perfectamente", "Perfectly", "hundred-points"],
    ["Exactamente", "Exactly", "bullseye"],
    ["Correctamente", "Correctly", "sign:'2+2=4' check-mark-button"],
    ["Rápidamente", "Rapidly", "rabbit:run"],
    ["Directamente", "Directly", "round-pushpin arrow-right round-pushpin"],
    ["Automáticamente", "Automatically", "robot broom"],
    ["Completamente", "Completely", "battery percent:100"],
    ["Parcialmente", "Partially", "low-battery percent:40"],
    ["Frecuentemente", "Frequently", "often:5"],
    ["Anualmente", "Annually", "year:2025 year:2026 year:2027"],
    ["Finalmente", "Finally", "pablo:happy chequered-flag"],
    ["Silenciosamente", "Silently", "woman:whisper boy:sleep"],
    ["Nerviosamente", "Nervously", "anxious-face-with-sweat"],
    ["Pacientemente", "Patiently", "woman:wait~calm snail"],
    ["Elegantemente", "Elegantly", "man.suit:dance woman.dress:dance2"],
    ["Urgentemente", "Urgently", "ambulance:run | important"],
  ],
});
