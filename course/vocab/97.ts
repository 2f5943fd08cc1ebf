import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "blue",
  title: "Look-Alike Words (-ity = -dad)",
  note: lookAlikeLessonNote(),
  words: [
    ["La universidad", "University", "university"],
    ["La comunidad", "Community", "man:wave house woman:wave house grandma:wave"],
    ["La nacionalidad", "Nationality", "passport mexico"],
    ["La identidad", "Identity", "fingerprint identification-card"],
    ["La celebridad", "Celebrity", "star singer photographer"],
    ["La creatividad", "Creativity", "brain artist-palette"],
    ["La curiosidad", "Curiosity", "mateo:ask!'¿Por qué? ¿Cómo?' ramon:tired"],
    ["La electricidad", "Electricity", "high-voltage electric-plug"],
    ["La velocidad", "Speed", "racing-car:run sign:'300 km/h'", { fits: ["rapidez"] }],
    ["La gravedad", "Gravity", "red-apple:fall"],
    ["La maternidad", "Maternity", "woman:carry+baby red-heart"],
    ["La seguridad", "Security", "locked shield"],
    ["La tranquilidad", "Tranquility", "woman:meditate", { fits: ["calma"] }],
    ["La eternidad", "Eternity", "infinity"],
    ["La prioridad", "Priority", "number:1 red-exclamation-mark"],
  ],
});
