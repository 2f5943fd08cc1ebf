import { type VocabularyLine, vocabularyLesson, type WordOptions } from "../lesson-format.ts";

// The normal recording says the letter, then the word of the picture: "B ... barco". The slow one only says the letter.
// The picture also shows the word in writing.
const letter = (sign: string, word: string, picture: string, options: WordOptions = {}): VocabularyLine => [sign, sign, `letter:${sign.toLowerCase()} ${picture}!'${word}'`, { say: `${sign} _ ${word}`, ...options }];

export default vocabularyLesson({
  color: "green",
  inCombinedPractice: false,
  topic: ["El alfabeto", "The alphabet", "letter:a letter:b letter:c"],
  mark: "",
  words: [
    letter("A", "avión", "airplane"),
    letter("B", "barco", "boat", { asked: false }),
    letter("C", "casa", "house"),
    letter("D", "dinosaurio", "dinosaur"),
    letter("E", "elefante", "elephant"),
    letter("F", "flor", "flower"),
    letter("G", "gato", "cat"),
    letter("H", "helado", "ice-cream"),
    letter("I", "isla", "island"),
    letter("J", "jirafa", "giraffe"),
    letter("K", "koala", "koala"),
    letter("L", "luna", "moon"),
    letter("M", "manzana", "apple"),
    letter("N", "nube", "cloud"),
    letter("Ñ", "piña", "pineapple"),
    letter("O", "oso", "bear"),
    letter("P", "perro", "dog"),
    letter("Q", "queso", "cheese"),
    letter("R", "rana", "frog"),
    letter("S", "sol", "sun"),
    letter("T", "tortuga", "turtle"),
    letter("U", "uvas", "grapes"),
    letter("V", "vaca", "cow", { say: "Ve corta _ vaca", asked: false }),
    letter("W", "wafle", "waffle"),
    letter("X", "taxi", "taxi"),
    letter("Y", "yoyo", "yo-yo", { say: "Ye _ yoyo" }),
    letter("Z", "zapato", "shoe"),
  ],
});
