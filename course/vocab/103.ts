import { vocabularyLesson } from "../lesson-format.ts";
import { lookAlikeLessonNote } from "./look-alike-lesson-note.ts";

export default vocabularyLesson({
  color: "indigo",
  title: "Look-Alike Words (-ent = -ente/-ento)",
  note: lookAlikeLessonNote("Excelente"),
  mark: "",
  words: [
    ["Inteligente", "Intelligent", "brain glasses graduation-cap", { fits: ["Listo", "Lista"] }],
    ["Inocente", "Innocent", "smiling-face-with-halo"],
    ["Excelente", "Excellent", "excellent"],
    ["Transparente", "Transparent", "closed-box *glass-box"],
    ["Urgente", "Urgent", "ambulance:run | important"],
    ["Obediente", "Obedient", "woman:point!'¡Siéntate!' *dog:sit dog:run"],
    ["Impaciente", "Impatient", "man:wait~angry clock"],
    ["Adolescente", "Adolescent", "boy *teenager man", { fits: ["Joven"] }],
    ["Ausente", "Absent", "girl:sit chair boy:sit | classroom"],
    ["Continente", "Continent", "continent"],
    ["Monumento", "Monument", "statue-of-liberty moai pyramid"],
    ["Apartamento", "Apartment", "apartment", { fits: ["Departamento"] }],
    ["Cemento", "Cement", "cement"],
    ["Documento", "Document", "document"],
    ["Instrumento", "Instrument", "guitar trumpet violin"],
    ["Detergente", "Detergent", "detergent"],
  ],
});
