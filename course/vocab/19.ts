import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Los animales del bosque", "Forest animals", "bear deer fox | forest"],
  words: [
    ["El oso", "Bear", "bear.brown"],
    ["El lobo", "Wolf", "wolf"],
    ["El zorro", "Fox", "fox"],
    ["El venado", "Deer", "deer", { fits: ["ciervo"] }],
    ["La ardilla", "Squirrel", "squirrel"],
    ["El búho", "Owl", "owl", { fits: ["tecolote", "la lechuza"] }],
    ["El mapache", "Raccoon", "raccoon"],
    ["El erizo", "Hedgehog", "hedgehog"],
    ["El castor", "Beaver", "beaver"],
    ["El murciélago", "Bat", "bat"],
    ["El zorrillo", "Skunk", "skunk", { fits: ["zorrino", "la mofeta"] }],
    ["El pájaro carpintero", "Woodpecker", "woodpecker"],
  ],
});
