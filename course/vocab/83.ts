import { vocabularyLesson } from "../lesson-format.ts";

export default vocabularyLesson({
  color: "red",
  words: [
    ["El idioma", "Language", "man!'Hola' woman!'Hello' man!'Bonjour'", { fits: ["lenguaje", "la lengua"] }],
    ["El español", "Spanish", "man:talk!mexico", { fits: ["castellano"] }],
    ["El inglés", "English", "woman:talk!usa"],
    ["El portugués", "Portuguese", "man:talk!brazil"],
    ["El francés", "French", "woman:talk!france"],
    ["El italiano", "Italian", "man:talk!italy"],
    ["El alemán", "German", "woman:talk!germany"],
    ["El ruso", "Russian", "man:talk!russia"],
    ["El árabe", "Arabic", "woman:talk!flag-sa"],
    ["El chino", "Chinese", "man:talk!china"],
    ["El japonés", "Japanese", "woman:talk!japan"],
    ["El coreano", "Korean", "man:talk!flag-kr"],
  ],
});
