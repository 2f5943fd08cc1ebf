import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  words: [
    ["El amor", "Love", "red-heart"],
    ["Coquetear", "To flirt", "woman+rose~wink man:shy"],
    ["La cita", "Date", "man+rose woman | restaurant night"],
    ["El novio", "Boyfriend", "boyfriend"],
    ["La novia", "Girlfriend", "girlfriend"],
    ["Enamorarse", "To fall in love", "pablo:love"],
    ["Besarse", "To kiss", "ana:kiss luis | close-up"],
    ["Abrazarse", "To hug", "emma:hug ana"],
    ["Te quiero", "I love you", "man:talk!red-heart woman~happy"],
    ["Te extraño", "I miss you", "emma:miss>man"],
    ["Comprometerse", "To get engaged", "engagement"],
    ["La boda", "Wedding", "wedding"],
    ["Casarse", "To get married", "marriage"],
    ["Divorciarse", "To get divorced", "divorce"],
  ],
});
