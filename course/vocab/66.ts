import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  topic: ["Los instrumentos musicales", "Musical instruments", "guitar drum trumpet"],
  words: [
    ["La guitarra", "Guitar", "guitar"],
    ["El piano", "Piano", "piano"],
    ["El violín", "Violin", "violin"],
    ["La flauta", "Flute", "flute"],
    ["La trompeta", "Trumpet", "trumpet"],
    ["El saxofón", "Saxophone", "saxophone", { fits: ["saxófono", "saxo"] }],
    ["El trombón", "Trombone", "trombone"],
    ["El tambor", "Drum", "drum"],
    ["La conga", "Conga drum", "long-drum"],
    ["Las maracas", "Maracas", "maracas"],
    ["La pandereta", "Tambourine", "tambourine"],
    ["El xilófono", "Xylophone", "xylophone"],
    ["El triángulo", "Triangle", "musical-triangle"],
    ["El acordeón", "Accordion", "accordion"],
    ["El arpa", "Harp", "harp", { mark: "*" }],
    ["El banjo", "Banjo", "banjo"],
    ["El teclado", "Keyboard", "musical-keyboard"],
    ["La campana", "Bell", "bell"],
  ],
});
