import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  words: [
    ["La sala", "Living room", "| living-room"],
    ["El sofá", "Couch", "sofa"],
    ["El sillón", "Armchair", "armchair"],
    ["La televisión", "Television", "television"],
    ["El control remoto", "Remote control", "remote"],
    ["La mesa de centro", "Coffee table", "coffee-table"],
    ["La alfombra", "Rug", "rug"],
    ["El cojín", "Cushion", "cushion"],
    ["El estante", "Bookshelf", "bookcase"],
    ["El cuadro", "Painting", "painting"],
    ["El florero", "Vase", "vase"],
    ["La planta", "Plant", "plant"],
  ],
});
