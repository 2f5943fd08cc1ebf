import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "blue",
  topic: ["El cielo", "Sky", "| sky"],
  words: [
    ["El sol", "Sun", "sun"],
    ["La luna", "Moon", "moon"],
    ["La estrella", "Star", "star"],
    ["La nube", "Cloud", "cloud"],
    ["La lluvia", "Rain", "cloud-with-rain"],
    ["La nieve", "Snow", "| snow snowing"],
    ["El copo de nieve", "Snowflake", "snowflake"],
    ["El viento", "Wind", "| field wind"],
    ["El rayo", "Lightning", "cloud-with-lightning", { fits: ["relámpago"] }],
    ["El tornado", "Tornado", "tornado"],
    ["El arcoíris", "Rainbow", "rainbow", { fits: ["arco iris"] }],
    ["El atardecer", "Sunset", "| beach evening", { fits: ["ocaso", "la puesta de{l|} sol"] }],
    ["El planeta", "Planet", "ringed-planet"],
    ["El cometa", "Comet", "comet"],
    ["El satélite", "Satellite", "satellite"],
  ],
});
