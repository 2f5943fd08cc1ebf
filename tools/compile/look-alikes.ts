import { withQuestionTexts } from "../../app/exercise/question-texts.ts";
import { judgeSpelling, normalized, type SpellingRules, wrongLetters } from "../../app/exercise/spelling.ts";
import { gapRules, markedText } from "../../app/players/block/exercise-sentences.ts";
import { askedVerbForm, verbSpellingRules } from "../../app/players/verb/exercise-sentences.ts";
import { typedWordQuestion, wordRules } from "../../app/players/vocab/exercise-words.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { removeAccent } from "../../course/plain-letters.ts";
import type { ExerciseItem, LessonContent } from "../../course/records.ts";
import { pluralOf } from "../../course/spanish/nouns.ts";
import { soundOf } from "../../course/spanish/sentence-maker/word-kinds.ts";
import type { KnownWords } from "./known-words.ts";

// Finds for each question the words that would pass for a misspelled answer and mean something else: "caso" for "vaso",
// "te gusta" for "me gusta". The lesson's record lists them, so that no page has to know the language.

interface Question {
  answer: string;
  rules: SpellingRules;
}

/** How each module asks an item. */
const questionOf = {
  block: (item: ExerciseItem): Question => {
    const asked = withQuestionTexts(item);
    return { answer: markedText(asked.foreign, "strong"), rules: gapRules(asked, []) };
  },
  vocab: (item: ExerciseItem): Question => ({
    answer: typedWordQuestion(withQuestionTexts(item)).answer,
    rules: wordRules({ fits: item.fits }),
  }),
  verb: (
    { foreign, fits }: ExerciseItem,
    kind: Parameters<typeof verbSpellingRules>[0] = "gathered",
  ): Question => ({
    answer: askedVerbForm(foreign),
    rules: verbSpellingRules(kind, { fits }),
  }),
};

/** A lesson or a practice whose questions know what would pass for their answers. */
export function withLookAlikes<Content extends LessonContent[ModuleKey]>(
  module: ModuleKey,
  content: Content,
  lookAlikes: LookAlikes,
): Content {
  if (module === "convo") return content;
  const kind = "pairs" in content ? content.kind : undefined;
  const guarded = <Kind extends ExerciseItem>(items: readonly Kind[]) =>
    items.map((item) => {
      const others = item.asked === false ? [] : lookAlikes.find(questionOf[module](item, kind), module);
      return others.length > 0 ? { ...item, others } : item;
    });
  if ("lessons" in content) {
    const lessons = Object.entries(content.lessons).map(([number, items]) => [number, guarded(items)]);
    return { ...content, lessons: Object.fromEntries(lessons) };
  }
  return {
    ...content,
    ...("items" in content && { items: guarded(content.items) }),
    ...("borrowed" in content && { borrowed: guarded(content.borrowed) }),
    ...("more" in content && { more: guarded(content.more) }),
  };
}

/** A word or a phrase without its accents, which many leave out. */
interface IndexedText {
  plain: string;
  letters: number;
  /** As it is written. */
  text: string;
}

export class LookAlikes {
  private readonly known = {
    words: new Map<number, IndexedText[]>(),
    phrases: new Map<number, IndexedText[]>(),
  };
  private readonly found = new Map<string, string[]>();

  constructor(private readonly words: KnownWords) {
    for (const text of words.texts) {
      const plain = plainForm(text);
      const { words, phrases } = this.known;
      const byLength = text.includes(" ") ? phrases : words;
      const ofLength = byLength.get(plain.length) ?? [];
      byLength.set(plain.length, ofLength);
      ofLength.push({ plain, letters: letterBits(plain), text });
    }
  }

  /** All that would pass for an answer, misspelled, and means something else. */
  find({ answer, rules }: Question, module: keyof typeof questionOf): string[] {
    const key = JSON.stringify([module, answer, rules]);
    const words = answer.toLowerCase().replace(/[¿?¡!.,]/g, "");
    const found = this.found.get(key) ?? this.search(words, rules, module);
    this.found.set(key, found);
    return found;
  }

  private search(answer: string, rules: SpellingRules, module: string): string[] {
    const words = answer.split(" ");
    const instead = words.flatMap((word, place) =>
      [
        ...this.words.confusableForms(word),
        ...(module === "block" ? otherGendersAndNumbers(word) : []),
        ...(isOnlyLongWord(words, place) ? this.similarTexts(word, rules) : []),
      ].map((other) => words.with(place, other).join(" ")),
    );
    // "Entiendo" is no part of "no entiendo".
    const near = [...this.similarTexts(answer, rules), ...instead, answer.replace(/^no /, "")].filter(
      (text) => {
        if (soundsLike(answer, text)) return false;
        const { kind } = judgeSpelling(answer, text, rules);
        const isTold = rules.strictAccents && kind === "accents" && removeAccent(answer) === answer;
        return isTold || (kind === "spelling" && !(module === "vocab" && isSameNoun(answer, text)));
      },
    );
    return [...new Map(near.map((text) => [plainForm(text), text])).values()];
  }

  /** Known words that differ in few enough letters, with and without their accents. */
  private similarTexts(answer: string, { nearMissShare }: SpellingRules): string[] {
    const expected = plainForm(answer);
    const letters = letterBits(expected);
    const mostWrong = Math.floor(expected.length * (1 - nearMissShare!) + 1e-9);
    const { words, phrases } = this.known;
    const found: string[] = [];
    for (const byLength of answer.includes(" ") ? [phrases] : [words, phrases])
      for (let length = expected.length - mostWrong - 1; length <= expected.length + mostWrong + 1; length++)
        for (const known of byLength.get(length) ?? [])
          if (
            !hasMoreBits(letters & ~known.letters, mostWrong) &&
            !hasMoreBits(known.letters & ~letters, mostWrong + 1) &&
            wrongLetters(expected, known.plain) <= mostWrong
          )
            found.push(known.text, removeAccent(known.text));
    return found;
  }
}

const plainForm = (text: string) => removeAccent(normalized(text));

/** Whether both texts sound the same: "lo ciento" is a misspelled "lo siento", and no hundred. */
const soundsLike = (answer: string, typed: string) => {
  const [one, other] = [answer, typed].map(plainForm);
  return one !== other && soundOf(one!) === soundOf(other!);
};

/** "No entiendo", "me caso": there the verb is all that is asked. "Mesa de noche" has two such words. */
const isOnlyLongWord = (words: readonly string[], place: number) =>
  words.length > 1 && words.every((word, other) => (other === place ? word.length > 3 : word.length <= 3));

/** The other gender, the other number: in a grammar lesson that is all there is to know. */
const otherGendersAndNumbers = (word: string) =>
  /[ao]s?$/.test(word) ? ["a", "o", "as", "os"].map((end) => word.replace(/[ao]s?$/, end)) : [];

/** Whether one noun is the plural of the other. "Perros" for "perro" is a slip. */
const isSameNoun = (one: string, other: string) =>
  plainForm(pluralOf(one)) === plainForm(other) || plainForm(pluralOf(other)) === plainForm(one);

/** Which letters a text has, as bits: a word that lacks many of them is no misspelling. */
function letterBits(text: string): number {
  let letters = 0;
  for (let at = 0; at < text.length; at++) letters |= 1 << (text.charCodeAt(at) & 31);
  return letters;
}

/** Whether more than so many bits are set. */
function hasMoreBits(bits: number, most: number): boolean {
  let left = bits;
  for (let count = 0; left !== 0 && count < most; count++) left &= left - 1;
  return left !== 0;
}
