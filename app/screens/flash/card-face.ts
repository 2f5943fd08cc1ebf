import { type Card, type Item, itemsOf, type LessonContent, type Texts } from "../../../course/records.ts";

/** One language of a card. */
export interface CardText {
  /** What the lesson teaches here, as a heading over its sentence. */
  keyWords: readonly string[];
  /** Course markup: key words are strong. */
  text: string;
}

export interface CardFace {
  foreign: CardText;
  english: CardText;
  picture: string;
  recording: string;
}

export type CardContent = LessonContent[keyof LessonContent];

/** What a card shows of its lesson; null when the lesson holds no such item. */
export function faceOf(card: Card, content: CardContent): CardFace | null {
  const item = itemsOf(content)[card.item - 1];
  if (!item?.english) return null;
  return { ...textsOf(item, card.category), picture: item.picture, recording: item.fast };
}

function textsOf(item: Item, category: Card["category"]): Pick<CardFace, "foreign" | "english"> {
  const texts: Texts = {
    // Two forms are joined by a plain stroke.
    foreign: withStrongRuns(item.foreign.replace("<em> / </em>", " / ")),
    english: withStrongRuns(item.english),
  };
  const keyWords = { foreign: keyWordsOf(texts.foreign), english: keyWordsOf(texts.english) };
  // "Rojo / Roja" is no sentence: it stands as a whole.
  const areForms = item.kind !== "sentence" && texts.foreign.includes(" / ");
  const haveHeading = keyWords.foreign.length > 0 && keyWords.english.length > 0 && !areForms;
  const textOf = (language: "foreign" | "english"): CardText => ({
    // The words of a verb form belong together: "have" ... "spoken".
    keyWords: !haveHeading ? [] : category === "b" ? [keyWords[language].join(" ")] : keyWords[language],
    text: texts[language],
  });
  return { foreign: textOf("foreign"), english: textOf("english") };
}

/** Both languages mark their key words alike, and neighboring ones as one. */
function withStrongRuns(text: string): string {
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
