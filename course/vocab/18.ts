import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "orange",
  topic: ["Los animales de África", "African animals", "lion elephant giraffe | savanna"],
  words: [
    ["El león", "Lion", "lion"],
    ["El elefante", "Elephant", "elephant"],
    ["La jirafa", "Giraffe", "giraffe"],
    ["La cebra", "Zebra", "zebra"],
    ["El mono", "Monkey", "monkey", { fits: ["chango", "mico", "simio"] }],
    ["El gorila", "Gorilla", "gorilla"],
    ["El hipopótamo", "Hippopotamus", "hippopotamus"],
    ["El rinoceronte", "Rhinoceros", "rhinoceros"],
    ["El cocodrilo", "Crocodile", "crocodile"],
    ["El leopardo", "Leopard", "leopard"],
    ["El camello", "Camel", "camel"],
    ["El avestruz", "Ostrich", "ostrich"],
    ["El antílope", "Antelope", "antelope"],
  ],
});
