import type {
  ContentItem,
  ConvoItem,
  FlashCardReference,
  PlainSentence,
} from "../../course/lesson-content.ts";
import { vocabularyLessonsWithSentences } from "../../course/map/lesson-numbers.ts";
import { moduleOfCard } from "../../course/modules.ts";
import type { SentenceLength } from "../progress/language-practice-scores.ts";
import { plainText } from "../ui/formatted-text.tsx";

/**
 * Returns how hard a sentence is, judged by its length. Null if it is too short, or has exactly 30 or 56 characters.
 */
export function sentenceLengthCategory(sentence: string): SentenceLength | null {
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

/** Returns a lesson's item without markup. Null if it has remarks in brackets or several forms. */
export function plainSentence(item: ContentItem | ConvoItem | undefined): PlainSentence | null {
  if (!item?.english) return null;
  const text = cleaned(item.foreign.replace(/<\/?strong>/g, ""));
  // Brackets, slashes and tags show that the item has remarks, several forms or line breaks.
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

export const standaloneSentences = (items: readonly ContentItem[]): PlainSentence[] =>
  items.flatMap((item) => {
    const isClear = item.kind === "sentence" && !item.note && item.alone !== false;
    const sentence = isClear ? plainSentence(item) : null;
    const isOneWord = !sentence?.foreign.includes(" ");
    return sentence && !isOneWord && sentenceLengthCategory(sentence.foreign) ? [sentence] : [];
  });

/**
 * Whether a flash card shows a sentence, and not a single word. In verb lessons, items with even numbers are sentences.
 */
export function isSentenceFlashCard(card: FlashCardReference): boolean {
  const { lesson, item } = card;
  const module = moduleOfCard(card);
  return (
    (module !== "verb" || item % 2 === 0) &&
    (module !== "vocab" || vocabularyLessonsWithSentences.includes(lesson))
  );
}
