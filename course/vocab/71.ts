import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["Los accesorios", "Accessories", "sunglasses handbag watch"],
  words: [
    ["El sombrero", "Hat", "hat"],
    ["La gorra", "Cap", "billed-cap"],
    ["La bufanda", "Scarf", "scarf"],
    ["Los guantes", "Gloves", "gloves"],
    ["La corbata", "Tie", "necktie"],
    ["El cinturón", "Belt", "belt"],
    ["La bolsa", "Purse", "handbag"],
    ["La billetera", "Wallet", "wallet"],
    ["La mochila", "Backpack", "backpack"],
    ["El reloj", "Watch", "watch"],
    ["El anillo", "Ring", "ring"],
    ["El collar", "Necklace", "necklace"],
    ["Los aretes", "Earrings", "earrings"],
    ["La pulsera", "Bracelet", "bracelet"],
  ],
});
