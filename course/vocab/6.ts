import { type VocabularyLine, vocabularyLesson } from "../lesson-format.ts";

/** Exercises also accept the feminine form: "sexta". */
const ordinal = (number: number, spanish: string, english: string, ...fits: string[]): VocabularyLine => [spanish, english, `ordinal:${number}`, { fits: [spanish.replace(/o$/, "a"), ...fits] }];

export default vocabularyLesson({
  color: "green",
  topic: ["Los números ordinales", "Ordinal numbers", "2nd-place-medal 1st-place-medal 3rd-place-medal"],
  mark: "",
  words: [
    ["Primero", "First (masculine)", "man ordinal:1", { fits: ["Primer"] }],
    ["Primera", "First (feminine)", "woman ordinal:1", { mark: "*", asked: false }],
    ordinal(2, "Segundo", "Second"),
    ordinal(3, "Tercero", "Third", "Tercer"),
    ordinal(4, "Cuarto", "Fourth"),
    ordinal(5, "Quinto", "Fifth"),
    ordinal(6, "Sexto", "Sixth"),
    ordinal(7, "Séptimo", "Seventh"),
    ordinal(8, "Octavo", "Eighth"),
    ordinal(9, "Noveno", "Ninth"),
    ordinal(10, "Décimo", "Tenth"),
    ordinal(11, "Undécimo", "Eleventh", "Decimoprimer{o|a}", "Décimo primero", "Décima primera"),
    ordinal(20, "Vigésimo", "Twentieth"),
    ordinal(100, "Centésimo", "Hundredth"),
    ["Las fracciones", "Fractions", "fraction:1/2 fraction:1/4", { mark: "*", asked: false }],
    ["La mitad", "Half", "fraction:1/2", { mark: "*", fits: ["Medio", "Media", "Un medio"] }],
    ["Un tercio", "One third", "fraction:1/3", { fits: ["Una tercera parte"] }],
    ["Dos tercios", "Two thirds", "fraction:2/3", { fits: ["Dos terceras partes"] }],
    ["Un cuarto", "One quarter", "fraction:1/4", { fits: ["Una cuarta parte"] }],
    ["Tres cuartos", "Three quarters", "fraction:3/4", { fits: ["Tres cuartas partes"] }],
    ["Un quinto", "One fifth", "fraction:1/5", { fits: ["Una quinta parte"] }],
    ["Dos quintos", "Two fifths", "fraction:2/5", { fits: ["Dos quintas partes"] }],
    ["Tres quintos", "Three fifths", "fraction:3/5", { fits: ["Tres quintas partes"] }],
    ["Un sexto", "One sixth", "fraction:1/6", { fits: ["Una sexta parte"] }],
    ["Un séptimo", "One seventh", "fraction:1/7", { fits: ["Una séptima parte"] }],
    ["Un octavo", "One eighth", "fraction:1/8", { fits: ["Una octava parte"] }],
    ["Un noveno", "One ninth", "fraction:1/9", { fits: ["Una novena parte"] }],
    ["Un décimo", "One tenth", "fraction:1/10", { fits: ["Una décima{| parte}"] }],
    ["Un centésimo", "One hundredth", "fraction:1/100", { fits: ["Una centésima{| parte}"] }],
  ],
});
