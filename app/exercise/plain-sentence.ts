import { vocabularyInSentences } from "../../course/map/constants.ts";
import { moduleOfCard } from "../../course/modules.ts";
import type { Card, ConvoLine, Item, PlainSentence } from "../../course/records.ts";
import type { SentenceLength } from "../progress/language-practice-scores.ts";
import { plainText } from "../ui/course-text.tsx";

/** 30 and 56 characters belong to no length. */
export function sentenceLength(sentence: string): SentenceLength | null {
  const characters = sentence.length;
  if (characters > 10 && characters < 30) return "easy";
  if (characters > 30 && characters < 56) return "medium";
  return characters > 56 ? "hard" : null;
}

const cleaned = (text: string) =>
  text
    .replaceAll("…", "...")
    .replaceAll("''", '"')
    .replaceAll(" .", ".")
    .replaceAll("  ", " ")
    .replace(/ $/, "");

/** Null when the item is no plain sentence. */
export function plainSentence(item: Item | ConvoLine | undefined): PlainSentence | null {
  if (!item?.english) return null;
  // What is left of other forms, remarks and lines holds one of the signs.
  const text = cleaned(item.foreign.replace(/<\/?strong>/g, ""));
  if (/[(/<]/.test(text)) return null;
  const { picture, fast, slow } = item;
  return {
    foreign: plainText(text),
    english: plainText(cleaned(item.english)),
    picture,
    fast,
    slow,
    ...("faces" in item && { speaker: item.faces[item.speaker - 1]!.picture }),
  };
}

/** What can be drawn at random of a lesson. A sentence with a note is hard to understand without it. */
export const plainSentencesIn = (items: readonly Item[]): PlainSentence[] =>
  items.flatMap((item) => {
    const isClear = item.kind === "sentence" && !item.note && item.alone !== false;
    const sentence = isClear ? plainSentence(item) : null;
    const isOneWord = !sentence?.foreign.includes(" ");
    return sentence && !isOneWord && sentenceLength(sentence.foreign) ? [sentence] : [];
  });

/** Verb lessons go by pairs: a short form, then its sentence. */
export function isSentenceCard(card: Card): boolean {
  const { lesson, item } = card;
  const module = moduleOfCard(card);
  return (
    (module !== "verb" || item % 2 === 0) && (module !== "vocab" || vocabularyInSentences.includes(lesson))
  );
}
