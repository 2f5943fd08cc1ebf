import { translatedLanguage } from "../translated-language.ts";
import { map } from "./map.ts";
import { searches } from "./searches.ts";
import { verbLessons } from "./verbs.ts";

export const portuguese = translatedLanguage({
  map,
  verbLessons,
  searches,
  adapted: { Spanish: "Portuguese", Bogotá: "Rio", Colombia: "Brazil" },
  search: {
    lengths: { block: 92, convo: 78, vocab: 109, verb: 166 },
    exercisesFollow: true,
    secondSpeaker: true,
    plainWords: true,
    storyTitle: (title) => title.replace("Story:", "Story").replace("to Rio", "to Rio de Janeiro"),
  },
  // "As maçãs", "os animais", "as flores", "os aviões"
  pluralOf(noun) {
    const [, article = "", word = ""] = /^([oa] )([\p{L}-]+)$/iu.exec(noun) ?? [];
    if (!word || /[^aeiouãéóôêáíúlrzm]$/.test(word)) return null;
    const many = word
      .replace(/ão$/, "õe")
      .replace(/([aou])l$/, "$1i")
      .replace(/el$/, "ei")
      .replace(/il$/, "i")
      .replace(/m$/, "n")
      .replace(/([rz])$/, "$1e");
    return `${article.trim()}s ${many}s`;
  },
});
