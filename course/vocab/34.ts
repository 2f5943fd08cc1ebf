import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  words: [
    ["El jardín", "Yard", "| garden"],
    ["El árbol", "Tree", "tree"],
    ["La flor", "Flower", "flower"],
    ["El pasto", "Grass", "grass"],
    ["La cerca", "Fence", "fence"],
    ["La manguera", "Hose", "hose"],
    ["La pala", "Shovel", "shovel"],
    ["El rastrillo", "Rake", "rake"],
    ["La piscina", "Swimming pool", "swimming-pool"],
    ["La parrilla", "Grill", "grill"],
    ["El columpio", "Swing", "swing"],
    ["El arbusto", "Bush", "bush"],
    ["El nido", "Nest", "nest-with-eggs"],
  ],
});
