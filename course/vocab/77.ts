import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  words: [
    ["El amor", "Love", "red-heart"],
    ["Coquetear", "To flirt", "woman+rose~wink man:shy", { fits: ["Flirtear"] }],
    ["La cita", "Date", "man+rose woman | restaurant night"],
    ["El novio", "Boyfriend", "boyfriend", { fits: ["enamorado"] }],
    ["La novia", "Girlfriend", "girlfriend", { fits: ["enamorada"] }],
    ["Enamorarse", "To fall in love", "pablo:love"],
    ["Besarse", "To kiss", "ana:kiss luis | close-up", { fits: ["Besar"] }],
    ["Abrazarse", "To hug", "emma:hug ana", { fits: ["Abrazar"] }],
    ["Te quiero", "I love you", "man:talk!red-heart woman~happy", { fits: ["{|Yo }te {quiero|amo}"] }],
    ["Te extraño", "I miss you", "emma:miss>man", { fits: ["{|Yo }te {extraño|echo de menos}"] }],
    ["Comprometerse", "To get engaged", "engagement"],
    ["La boda", "Wedding", "wedding", { fits: ["el casamiento", "el matrimonio"] }],
    ["Casarse", "To get married", "marriage"],
    ["Divorciarse", "To get divorced", "divorce"],
  ],
});
