import { vocabularyLesson, type Word, type WordOptions } from "../forms.ts";

// Each letter is named, then heard in the word of its picture: "B. Barco."
const letter = (sign: string, word: string, picture: string, options: WordOptions = {}): Word => [sign, sign, `letter:${sign.toLowerCase()} ${picture}`, { say: `${sign}. ${word}.`, ...options }];

export default vocabularyLesson({
  heading: ["El alfabeto", "The alphabet", "letter:a letter:b letter:c"],
  mark: "",
  words: [
    letter("A", "Avión", "airplane"),
    letter("B", "Barco", "ship", { asked: false }),
    letter("C", "Casa", "house"),
    letter("D", "Dinosaurio", "dinosaur"),
    letter("E", "Elefante", "elephant"),
    letter("F", "Flor", "flower"),
    letter("G", "Gato", "cat"),
    letter("H", "Helado", "ice-cream"),
    letter("I", "Isla", "island"),
    letter("J", "Jirafa", "giraffe"),
    letter("K", "Koala", "koala"),
    letter("L", "Luna", "moon"),
    letter("M", "Manzana", "apple"),
    letter("N", "Nube", "cloud"),
    letter("Ñ", "Piña", "pineapple"),
    letter("O", "Oso", "bear"),
    letter("P", "Perro", "dog"),
    letter("Q", "Queso", "cheese"),
    letter("R", "Rana", "frog"),
    letter("S", "Sol", "sun"),
    letter("T", "Tortuga", "turtle"),
    letter("U", "Uvas", "grapes"),
    letter("V", "Vaca", "cow", { say: "Ve corta. Vaca.", asked: false }),
    letter("W", "Wafle", "waffle"),
    letter("X", "Taxi", "taxi"),
    letter("Y", "Yoyo", "yo-yo", { say: "Ye. Yoyo." }),
    letter("Z", "Zapato", "shoe"),
  ],
});
