import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Los materiales", "Materials", "wood brick cloth"],
  words: [
    ["La madera", "Wood", "wood"],
    ["El metal", "Metal", "gear nut-and-bolt nail"],
    ["El oro", "Gold", "gold"],
    ["La plata", "Silver", "silver 2nd-place-medal"],
    ["La piedra", "Stone", "rock", { fits: ["roca"] }],
    ["La arena", "Sand", "sand-pile"],
    ["La arcilla", "Clay", "clay", { fits: ["el barro"] }],
    ["La porcelana", "Porcelain", "porcelain"],
    ["El vidrio", "Glass", "pane-of-glass full-glass jar", { fits: ["cristal"] }],
    ["El plástico", "Plastic", "plastic bucket.red comb"],
    ["El papel", "Paper", "roll-of-paper page-facing-up newspaper"],
    ["El cartón", "Cardboard", "box"],
    ["La tela", "Fabric", "cloth", { fits: ["el tejido"] }],
    ["El algodón", "Cotton", "cotton"],
    ["La lana", "Wool", "ewe wool"],
    ["El cuero", "Leather", "leather belt", { fits: ["la piel"] }],
    ["La cera", "Wax", "wax"],
  ],
});
