import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  words: [
    ["La sala", "Living room", "| living-room", { fits: ["sala de estar", "el living", "el salón"] }],
    ["El sofá", "Couch", "sofa", { fits: ["sillón"] }],
    ["El sillón", "Armchair", "armchair", { fits: ["la butaca"] }],
    ["La televisión", "Television", "television", { fits: ["tele", "el televisor"] }],
    ["El control remoto", "Remote control", "remote", { fits: ["control", "mando{| a distancia}"] }],
    ["La mesa de centro", "Coffee table", "coffee-table", { fits: ["mesita", "mesita de centro", "mesa de café", "mesa ratona"] }],
    ["La alfombra", "Rug", "rug", { fits: ["el tapete"] }],
    ["El cojín", "Cushion", "cushion", { fits: ["almohadón"] }],
    ["El estante", "Bookshelf", "bookcase", { fits: ["librero", "estante para libros", "la estantería", "la biblioteca"] }],
    ["El cuadro", "Painting", "painting", { fits: ["la pintura"] }],
    ["El florero", "Vase", "vase", { fits: ["jarrón"] }],
    ["La planta", "Plant", "plant", { fits: ["la mata"] }],
  ],
});
