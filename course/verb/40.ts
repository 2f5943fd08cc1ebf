import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["¿Qué quieres *beber*?", "What do you want *to drink*?", "carmen+water emma:drink+orange-juice | kitchen"],
    ["*La abuela bebe* un jugo verde de su jardín.", "*Grandma is drinking* a green juice from her garden.", "carmen:drink+glass leafy-green | garden"],
    ["¿*Ustedes bebieron* este jugo?", "*Did you drink* this juice?", "valeria:ask ramon:shy carmen:shy glass | clinic"],
    ["Antes de la carrera, *los abuelos bebían* jugo verde.", "Before the race, *the grandparents were drinking* green juice.", "carmen:drink+glass ramon:drink+glass | stadium"],
    ["A partir de mañana, *nosotras beberemos* lo mismo.", "Starting tomorrow, *we'll drink* the same thing.", "ana:drink+glass emma:drink+glass | kitchen", { voice: "woman" }],
    ["*Mi hermana* no *bebería* ese jugo ni por un millón de dólares.", "*My sister wouldn't drink* that juice for a million dollars.", "lucia:refuse glass money-bag | kitchen"],
  ],
  puzzle: "carmen:win+trophy ramon:drink+glass | stadium",
});
