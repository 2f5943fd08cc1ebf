import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  topic: ["Las mascotas", "Pets", "dog cat goldfish"],
  words: [
    ["El perro", "Dog", "dog"],
    ["El gato", "Cat", "cat.grey"],
    ["El pájaro", "Bird", "bird.blue", { fits: ["ave"] }],
    ["El pez", "Fish", "goldfish"],
    ["El conejo", "Rabbit", "rabbit"],
    ["La tortuga", "Turtle", "turtle"],
    ["El loro", "Parrot", "parrot.green", { fits: ["perico", "papagayo", "la cotorra"] }],
    ["El hámster", "Hamster", "hamster"],
    ["El ratón", "Mouse", "mouse"],
    ["El conejillo de Indias", "Guinea pig", "guinea-pig", { fits: ["cuy", "cuyo", "curí", "cobayo", "la cobaya", "conejillo"] }],
  ],
});
