import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "green",
  title: "La escritura (Writing)",
  words: [
    ["Escribir", "To write", "emma:write"],
    ["La letra", "Letter", "one-letter"],
    ["El abecedario", "Alphabet", "alphabet", { fits: ["alfabeto"] }],
    ["La mayúscula", "Capital letter", "capital-letter", { fits: ["letra mayúscula"] }],
    ["La minúscula", "Lowercase letter", "lowercase", { fits: ["letra minúscula"] }],
    ["La palabra", "Word", "one-word"],
    ["La oración", "Sentence", "sentence", { fits: ["frase"] }],
    ["El párrafo", "Paragraph", "paragraph"],
    ["La página", "Page", "page-of-a-book"],
    ["El título", "Title", "title"],
    ["El punto", "Period", "period"],
    ["La coma", "Comma", "comma"],
    ["El acento", "Accent mark", "accent", { fits: ["la tilde"] }],
    ["El signo de interrogación", "Question mark", "question-signs", { fits: ["signo de pregunta"] }],
    ["El poema", "Poem", "poem", { fits: ["la poesía"] }],
    ["El diario", "Diary", "diary"],
    ["La firma", "Signature", "signature"],
  ],
});
