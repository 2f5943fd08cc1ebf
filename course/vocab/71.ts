import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Los accesorios", "Accessories", "sunglasses handbag watch"],
  words: [
    ["El sombrero", "Hat", "hat"],
    ["La gorra", "Cap", "billed-cap", { fits: ["cachucha"] }],
    ["La bufanda", "Scarf", "scarf", { fits: ["chalina"] }],
    ["Los guantes", "Gloves", "gloves"],
    ["La corbata", "Tie", "necktie"],
    ["El cinturón", "Belt", "belt", { fits: ["cinto", "la correa"] }],
    ["La bolsa", "Purse", "handbag", { fits: ["cartera", "el bolso"] }],
    ["La billetera", "Wallet", "wallet", { fits: ["cartera"] }],
    ["La mochila", "Backpack", "backpack", { fits: ["el morral"] }],
    ["El reloj", "Watch", "watch"],
    ["El anillo", "Ring", "ring", { fits: ["la sortija"] }],
    ["El collar", "Necklace", "necklace", { fits: ["la cadena"] }],
    ["Los aretes", "Earrings", "earrings", { fits: ["pendientes", "aros", "zarcillos"] }],
    ["La pulsera", "Bracelet", "bracelet", { fits: ["manilla", "el brazalete"] }],
  ],
});
