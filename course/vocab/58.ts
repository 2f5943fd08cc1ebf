import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["La naturaleza", "Nature", "tree flower butterfly"],
  words: [
    ["La montaña", "Mountain", "| mountains"],
    ["El bosque", "Forest", "| forest"],
    ["La selva", "Jungle", "| jungle", { fits: ["jungla"] }],
    ["El río", "River", "| river"],
    ["El lago", "Lake", "| lake"],
    ["El mar", "Sea", "| sea", { fits: ["océano"] }],
    ["La playa", "Beach", "| beach"],
    ["La isla", "Island", "| island"],
    ["La cascada", "Waterfall", "| waterfall", { fits: ["catarata", "caída de agua", "el salto"] }],
    ["El valle", "Valley", "| valley"],
    ["El volcán", "Volcano", "| volcano"],
    ["El desierto", "Desert", "| desert"],
    ["El campo", "Field", "| field"],
    ["La cueva", "Cave", "| cave", { fits: ["caverna"] }],
    ["La piedra", "Stone", "rock", { fits: ["roca"] }],
    ["La hoja", "Leaf", "maple-leaf"],
    ["El cactus", "Cactus", "cactus", { fits: ["cacto"] }],
  ],
});
