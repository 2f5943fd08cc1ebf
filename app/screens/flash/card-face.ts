import { type Card, type Item, itemsOf, type LessonContent, type Texts } from "../../../course/records.ts";

/** The text of a card in one language. */
export interface CardText {
  /** The words that the lesson teaches, as a heading above the sentence. */
  keyWords: readonly string[];
  /** Contains course markup: key words are <strong>. */
  text: string;
}

export interface CardFace {
  foreign: CardText;
  english: CardText;
  picture: string;
  recording: string;
}

export type CardContent = LessonContent[keyof LessonContent];

/** What a card shows, from the content of its lesson; null if the lesson has no such item. */
export function faceOf(card: Card, content: CardContent): CardFace | null {
  const item = itemsOf(content)[card.item - 1];
  if (!item?.english) return null;
  return { ...textsOf(item, card.category), picture: item.picture, recording: item.fast };
}

function textsOf(item: Item, category: Card["category"]): Pick<CardFace, "foreign" | "english"> {
  const texts: Texts = {
    // The slash between two forms is no key word.
    foreign: markKeyWords(item.foreign.replace("<em> / </em>", " / ")),
    english: markKeyWords(item.english),
  };
  const keyWords = { foreign: keyWordsOf(texts.foreign), english: keyWordsOf(texts.english) };
  // Two forms such as "Rojo / Roja" are no sentence, so they get no heading.
  const areForms = item.kind !== "sentence" && texts.foreign.includes(" / ");
  const haveHeading = keyWords.foreign.length > 0 && keyWords.english.length > 0 && !areForms;
  const textOf = (language: "foreign" | "english"): CardText => ({
    // On cards of verb lessons ("b"), the key words form one heading: "have spoken".
    keyWords: !haveHeading ? [] : category === "b" ? [keyWords[language].join(" ")] : keyWords[language],
    text: texts[language],
  });
  return { foreign: textOf("foreign"), english: textOf("english") };
}

/** Marks the key words with <strong> in both languages, and joins neighboring ones. */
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
