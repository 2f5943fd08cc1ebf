import {
  type BilingualText,
  type Card,
  type ContentItem,
  itemsOf,
  type LessonContentByModule,
} from "../../../course/lesson-content.ts";

export interface CardText {
  keyWords: readonly string[];
  /** Key words are marked with <strong>. */
  text: string;
}

export interface CardSides {
  foreign: CardText;
  english: CardText;
  picture: string;
  recording: string;
}

export type AnyLessonContent = LessonContentByModule[keyof LessonContentByModule];

export function cardSidesOf(card: Card, content: AnyLessonContent): CardSides | null {
  const item = itemsOf(content)[card.item - 1];
  if (!item?.english) return null;
  return { ...textsOf(item, card.category), picture: item.picture, recording: item.fast };
}

function textsOf(item: ContentItem, category: Card["category"]): Pick<CardSides, "foreign" | "english"> {
  const texts: BilingualText = {
    // The slash between two forms stays unmarked, because it is no key word.
    foreign: markKeyWords(item.foreign.replace("<em> / </em>", " / ")),
    english: markKeyWords(item.english),
  };
  const keyWords = { foreign: keyWordsOf(texts.foreign), english: keyWordsOf(texts.english) };
  // Cards show the key words of a sentence above it. Two forms, such as "Rojo / Roja", are no sentence, and
  // stand alone.
  const areForms = item.kind !== "sentence" && texts.foreign.includes(" / ");
  const haveHeading = keyWords.foreign.length > 0 && keyWords.english.length > 0 && !areForms;
  const textOf = (language: "foreign" | "english"): CardText => ({
    // On cards of verb lessons ("b"), all key words form one heading: "have spoken".
    keyWords: !haveHeading ? [] : category === "b" ? [keyWords[language].join(" ")] : keyWords[language],
    text: texts[language],
  });
  return { foreign: textOf("foreign"), english: textOf("english") };
}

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
