import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["El dormitorio", "Bedroom", "| bedroom"],
  words: [
    ["La cama", "Bed", "bed"],
    ["La almohada", "Pillow", "*pillow on bed"],
    ["La sábana", "Sheet", "sheet"],
    ["La cobija", "Blanket", "blanket", { fits: ["manta", "frazada", "colcha", "el cobertor"] }],
    ["La mesa de noche", "Nightstand", "bed *nightstand", { fits: ["mesita de noche", "mes{a|ita} de luz", "el {buró|velador}"] }],
    ["La lámpara", "Lamp", "lamp"],
    ["El despertador", "Alarm clock", "alarm-clock", { fits: ["reloj despertador"] }],
    ["El clóset", "Closet", "closet", { fits: ["armario", "ropero", "guardarropa", "placard"] }],
    ["La cómoda", "Dresser", "dresser", { fits: ["cajonera", "el tocador", "el gavetero"] }],
    ["La cortina", "Curtain", "curtain"],
  ],
});
