import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  words: [
    ["La casa", "House", "house"],
    ["La puerta", "Door", "door"],
    ["La ventana", "Window", "window"],
    ["La pared", "Wall", "wall", { fits: ["el muro"] }],
    ["El techo", "Roof", "*roof", { fits: ["tejado"] }],
    // "El techo" is also the roof, so exercises could not tell which one is meant.
    ["El techo", "Ceiling", "ceiling", { asked: false, offered: false }],
    ["El piso", "Floor", "floor", { fits: ["suelo"] }],
    ["La escalera", "Stairs", "stairs", { fits: ["las escaleras"] }],
    ["La llave", "Key", "key"],
    ["El garaje", "Garage", "garage", { fits: ["garage", "la cochera"] }],
    ["El balcón", "Balcony", "balcony"],
    ["La chimenea", "Chimney", "chimney"],
    ["El sótano", "Basement", "basement", { fits: ["subsuelo"] }],
  ],
});
