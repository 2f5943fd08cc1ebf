import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Los insectos y las arañas", "Insects and spiders", "bee ladybug spider"],
  words: [
    ["La mosca", "Fly", "fly"],
    ["El mosquito", "Mosquito", "mosquito", { fits: ["zancudo", "mosco"] }],
    ["La hormiga", "Ant", "ant"],
    ["La abeja", "Bee", "bee"],
    ["La mariposa", "Butterfly", "butterfly"],
    ["La araña", "Spider", "spider-web spider"],
    ["La cucaracha", "Cockroach", "cockroach"],
    ["La mariquita", "Ladybug", "ladybug", { fits: ["catarina", "vaquita de San Antonio"] }],
    ["El grillo", "Cricket", "cricket"],
    ["La libélula", "Dragonfly", "dragonfly"],
  ],
});
