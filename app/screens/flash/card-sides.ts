import {
  type AnyLessonContent,
  type BilingualText,
  type ContentItem,
  type FlashCardReference,
  itemsOfLesson,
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

export function cardSidesOf(card: FlashCardReference, content: AnyLessonContent): CardSides | null {
  const item = itemsOfLesson(content)[card.item - 1];
  if (!item?.english) return null;
  return { ...textsOf(item, card.category), picture: item.picture, recording: item.fast };
}

function textsOf(
  item: ContentItem,
  category: FlashCardReference["category"],
): Pick<CardSides, "foreign" | "english"> {
  const texts: BilingualText = {
    // Emphasized words become key words. The slash in "Rojo / Roja" isn't a word, so it loses its emphasis.
    foreign: markKeyWords(item.foreign.replace("<em> / </em>", " / ")),
    english: markKeyWords(item.english),
  };
  const keyWords = { foreign: keyWordsOf(texts.foreign), english: keyWordsOf(texts.english) };
  // Key words are also shown as a heading, except those of pairs of forms, such as "Rojo / Roja".
  const areForms = item.kind !== "sentence" && texts.foreign.includes(" / ");
  const haveHeading = keyWords.foreign.length > 0 && keyWords.english.length > 0 && !areForms;
  const textOf = (language: "foreign" | "english"): CardText => ({
    // Cards of verb lessons (category "b") show all key words as one phrase: "have spoken".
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
