import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  words: [
    ["El jardín", "Yard", "| garden", { fits: ["patio"] }],
    ["El árbol", "Tree", "tree"],
    ["La flor", "Flower", "flower"],
    ["El pasto", "Grass", "grass", { fits: ["césped", "zacate", "la {grama|hierba|yerba}"] }],
    ["La cerca", "Fence", "fence", { fits: ["valla", "barda", "reja", "el cerco"] }],
    ["La manguera", "Hose", "hose"],
    ["La pala", "Shovel", "shovel"],
    ["El rastrillo", "Rake", "rake"],
    ["La piscina", "Swimming pool", "swimming-pool", { fits: ["alberca", "pileta"] }],
    ["La parrilla", "Grill", "grill", { fits: ["barbacoa", "el asador"] }],
    ["El columpio", "Swing", "swing", { fits: ["la hamaca"] }],
    ["El arbusto", "Bush", "bush", { fits: ["la mata", "matorral"] }],
    ["El nido", "Nest", "nest-with-eggs"],
  ],
});
