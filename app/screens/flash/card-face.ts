import { exampleMedia } from "../../../course/media-names.ts";
import type { LessonContent } from "../../../course/records.ts";
import { config } from "../../config.ts";
import { splitNote } from "../../lesson/side-note.tsx";
import { type Card, cardCategories } from "../../progress/cards.ts";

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

/** What a card shows of its lesson; null when the lesson holds no such example. */
export function faceOf(card: Card, content: CardContent): CardFace | null {
  if (!("forExamples" in content) || !("engExamples" in content)) return null;
  const foreign = content.forExamples?.[card.item - 1];
  const english = content.engExamples?.[card.item - 1];
  if (!foreign || !english) return null;
  const module = cardCategories[card.category];
  const { picture, fast } = exampleMedia(module, card.item, content);
  const folder = `/${module}/${card.lesson}`;
  return {
    ...textsOf(card, foreign, english),
    picture: `${folder}/${picture}`,
    recording: `${folder}/${fast}${config.soundType}`,
  };
}

function textsOf(
  { category }: Card,
  foreign: string,
  english: string,
): Pick<CardFace, "foreign" | "english"> {
  if (category === "d")
    return { foreign: { keyWords: [], text: foreign }, english: { keyWords: [], text: english } };
  const texts = {
    foreign: withStrongRuns(foreignSentence(foreign)),
    english: withStrongRuns(splitNote(english).sentence),
  };
  const keyWords = { foreign: keyWordsOf(texts.foreign), english: keyWordsOf(texts.english) };
  // "Rojo / Roja" is no sentence: it stands as a whole.
  const areForms = category === "c" && texts.foreign.includes(" / ");
  const haveHeading = keyWords.foreign.length > 0 && keyWords.english.length > 0 && !areForms;
  const textOf = (language: "foreign" | "english"): CardText => ({
    // The words of a verb form belong together: "have" ... "spoken".
    keyWords: !haveHeading ? [] : category === "b" ? [keyWords[language].join(" ")] : keyWords[language],
    text: texts[language],
  });
  return { foreign: textOf("foreign"), english: textOf("english") };
}

/** Without its gender mark and its note; two forms are joined by a plain stroke. */
function foreignSentence(text: string): string {
  return splitNote(text.replace(/^[*/]/, "")).sentence.replace(/<em> [/-] <\/em>/g, " / ");
}

/** Both languages mark their key words alike, and neighbouring ones as one. */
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
