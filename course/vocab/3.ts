import { vocabularyLesson } from "../forms.ts";

// Each letter is named, then heard in the word of its picture: "Be. Barco."
const letter = (sign: string, name: string, word: string, picture: string, options = {}) => [sign, sign, `letter:${sign.toLowerCase()} ${picture}`, { say: `${name}. ${word}.`, ...options }] as const;

// B and V sound alike.
const notAsked = { asked: false };

export default vocabularyLesson({
  heading: ["El alfabeto", "The alphabet", "letter:a letter:b letter:c"],
  mark: "",
  words: [
    letter("A", "A", "Avión", "airplane"),
    letter("B", "Be", "Barco", "ship", notAsked),
    letter("C", "Ce", "Casa", "house"),
    letter("D", "De", "Dinosaurio", "dinosaur"),
    letter("E", "E", "Elefante", "elephant"),
    letter("F", "Efe", "Flor", "flower"),
    letter("G", "Ge", "Gato", "cat"),
    letter("H", "Hache", "Helado", "ice-cream"),
    letter("I", "I", "Isla", "island"),
    letter("J", "Jota", "Jirafa", "giraffe"),
    letter("K", "Ka", "Koala", "koala"),
    letter("L", "Ele", "Luna", "moon"),
    letter("M", "Eme", "Manzana", "apple"),
    letter("N", "Ene", "Nube", "cloud"),
    letter("Ñ", "Eñe", "Piña", "pineapple"),
    letter("O", "O", "Oso", "bear"),
    letter("P", "Pe", "Perro", "dog"),
    letter("Q", "Cu", "Queso", "cheese"),
    letter("R", "Erre", "Rana", "frog"),
    letter("S", "Ese", "Sol", "sun"),
    letter("T", "Te", "Tortuga", "turtle"),
    letter("U", "U", "Uvas", "grapes"),
    letter("V", "Ve corta", "Vaca", "cow", notAsked),
    letter("W", "Doble ve", "Wafle", "waffle"),
    letter("X", "Equis", "Taxi", "taxi"),
    letter("Y", "I griega", "Yoyo", "yo-yo"),
    letter("Z", "Zeta", "Zapato", "shoe"),
  ],
});
