import { type Card, type Item, itemsOf, type LessonContent, type Texts } from "../../../course/records.ts";

/** The text of a card in one language. */
export interface CardText {
  /** The words that the lesson teaches, as a heading above the sentence. */
  keyWords: readonly string[];
  /** The text with course markup, in which key words are marked with <strong>. */
  text: string;
}

export interface CardFace {
  foreign: CardText;
  english: CardText;
  picture: string;
  recording: string;
}

export type CardContent = LessonContent[keyof LessonContent];

/** The two sides of a card, from the content of its lesson. Null if the lesson has no such item. */
export function faceOf(card: Card, content: CardContent): CardFace | null {
  const item = itemsOf(content)[card.item - 1];
  if (!item?.english) return null;
  return { ...textsOf(item, card.category), picture: item.picture, recording: item.fast };
}

function textsOf(item: Item, category: Card["category"]): Pick<CardFace, "foreign" | "english"> {
  const texts: Texts = {
    // Leaves the slash between two forms unmarked, because it is no key word.
    foreign: markKeyWords(item.foreign.replace("<em> / </em>", " / ")),
    english: markKeyWords(item.english),
  };
  const keyWords = { foreign: keyWordsOf(texts.foreign), english: keyWordsOf(texts.english) };
  // Whether the text consists of two forms, such as "Rojo / Roja". It then gets no heading, because it is
  // no sentence.
  const areForms = item.kind !== "sentence" && texts.foreign.includes(" / ");
  const haveHeading = keyWords.foreign.length > 0 && keyWords.english.length > 0 && !areForms;
  const textOf = (language: "foreign" | "english"): CardText => ({
    // The headings above the sentences. On cards of verb lessons ("b"), all key words form one heading:
    // "have spoken".
    keyWords: !haveHeading ? [] : category === "b" ? [keyWords[language].join(" ")] : keyWords[language],
    text: texts[language],
  });
  return { foreign: textOf("foreign"), english: textOf("english") };
}

/** Marks the key words of a text with <strong>. Neighboring key words share one mark. */
function markKeyWords(text: string): string {
  return text
    .replace(/<(\/?)em>/g, "<$1strong>")
    .replace(/<\/strong>( ?)<strong>/g, "$1")
    .replace(/<strong><\/strong>/g, "");
}

function keyWordsOf(text: string): string[] {
  const runs = [...text.matchAll(/<strong>(.*?)<\/strong>/g)].map(([, run]) => run!);
  const bare = (run: string | undefined) => run?.toLowerCase().replaceAll(" ", "");
  return runs.filter((run, index) => bare(run) !== bare(runs[index - 1]));
}
