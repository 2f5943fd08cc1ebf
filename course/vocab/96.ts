import { vocabularyLesson } from "../forms.ts";
import { lookAlikeNote } from "./look-alike-note.ts";

export default vocabularyLesson({
  title: "Look-Alike Words (-ly = -mente)",
  note: lookAlikeNote(),
  words: [
    ["Perfectamente", "Perfectly", "hundred-points"],
    ["Exactamente", "Exactly", "bullseye"],
    ["Correctamente", "Correctly", "sign:'2+2=4' check-mark-button"],
    ["Rápidamente", "Rapidly", "rabbit:run"],
    ["Directamente", "Directly", "airplane sign:'NONSTOP'"],
    ["Automáticamente", "Automatically", "luis:rest robot broom"],
    ["Completamente", "Completely", "battery percent:100"],
    ["Parcialmente", "Partially", "low-battery percent:40"],
    ["Frecuentemente", "Frequently", "often:5"],
    ["Anualmente", "Annually", "year:2025 year:2026 year:2027"],
    ["Finalmente", "Finally", "turtle chequered-flag"],
    ["Silenciosamente", "Silently", "ninja shushing-face"],
    ["Nerviosamente", "Nervously", "studio-microphone mateo:afraid | theater"],
    ["Pacientemente", "Patiently", "woman:wait~calm snail"],
    ["Elegantemente", "Elegantly", "*man.suit+rose man.shorts"],
    ["Urgentemente", "Urgently", "ambulance:run | important"],
  ],
});
