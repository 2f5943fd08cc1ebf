import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Los artículos de baño", "Bathroom items", "soap toothbrush towel"],
  words: [
    ["El cepillo de dientes", "Toothbrush", "toothbrush"],
    ["La pasta de dientes", "Toothpaste", "toothpaste", { fits: ["pasta dental", "crema dental", "el dentífrico"] }],
    ["El jabón", "Soap", "soap"],
    ["El champú", "Shampoo", "shampoo foamy-hair", { fits: ["shampoo"] }],
    ["La esponja", "Sponge", "sponge"],
    ["La toalla", "Towel", "towel"],
    ["La tina", "Bathtub", "bathtub", { fits: ["bañera", "bañadera"] }],
    ["El espejo", "Mirror", "mirror"],
    ["El peine", "Comb", "comb", { fits: ["la peineta", "la peinilla"] }],
    ["El secador de pelo", "Hair dryer", "hairdryer", { fits: ["secador", "secador de cabello", "la secadora{| de pelo| de cabello}"] }],
    ["La máquina de afeitar", "Razor", "razor", { fits: ["afeitadora", "maquinilla de afeitar", "rasuradora", "{navaja|navaja de afeitar}", "el rastrillo"] }],
    ["La ducha", "Shower", "shower", { fits: ["regadera"] }],
    ["El desodorante", "Deodorant", "deodorant"],
    ["El perfume", "Perfume", "perfume"],
    ["El lápiz labial", "Lipstick", "lipstick", { fits: ["labial", "lápiz de labios", "pintalabios"] }],
    ["El papel higiénico", "Toilet paper", "toilet-paper", { fits: ["papel de baño", "papel sanitario"] }],
    ["La báscula", "Scale", "bathroom-scale", { fits: ["balanza", "pesa"] }],
  ],
});
