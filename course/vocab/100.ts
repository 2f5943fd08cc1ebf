import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "orange",
  title: "Look-Alike Words (-tion = -ción/-sion = -sión) - I",
  note: lookAlikeLessonNote(),
  words: [
    ["La celebración", "Celebration", "party-popper clinking-glasses fireworks", { fits: ["el festejo"] }],
    ["La invitación", "Invitation", "invitation"],
    ["La conversación", "Conversation", "conversation", { fits: ["charla", "plática"] }],
    ["La información", "Information", "information"],
    ["La reservación", "Reservation", "reservation", { fits: ["reserva"] }],
    ["La graduación", "Graduation", "graduation-cap"],
    ["La construcción", "Construction", "builder building-construction"],
    ["La operación", "Operation", "operation", { fits: ["cirugía"] }],
    ["La vacunación", "Vaccination", "doctor:give+syringe boy"],
    ["La televisión", "Television", "television", { fits: ["tele", "el televisor"] }],
    ["La imaginación", "Imagination", "mateo:think>dragon"],
    ["La meditación", "Meditation", "woman:meditate"],
    ["La evolución", "Evolution", "evolution"],
    ["La explosión", "Explosion", "explosion", { fits: ["el estallido", "detonación", "la detonación"] }],
    ["La erupción", "Eruption", "volcano"],
    ["La invasión", "Invasion", "flying-saucer:fly alien flying-saucer:fly alien | street night"],
    ["La mansión", "Mansion", "mansion"],
  ],
});
