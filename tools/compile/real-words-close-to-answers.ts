// Finds real words that look like a typo of the answer, but are wrong: "caso" for "vaso". The app gets them with the
// lessons' content.

import {
  countWrongLetters,
  judgeSpelling,
  normalizeAnswer,
  type SpellingRules,
} from "../../app/exercise/answers/answer-spelling-check.ts";
import { withExerciseOverrides } from "../../app/exercise/question-texts.ts";
import { gapSpellingRules, textInLastTag } from "../../app/players/block/exercise-sentences.ts";
import { askedVerbForm, verbSpellingRules } from "../../app/players/verb/gap-questions.ts";
import { wordQuestionContent, wordSpellingRules } from "../../app/players/vocab/exercise-words.ts";
import { removeAccents } from "../../course/accent-removal.ts";
import type { AnyLessonContent, ExerciseItem } from "../../course/lesson-content.ts";
import type { ModuleKey } from "../../course/modules.ts";
import { pluralOfWord } from "../../course/spanish/noun-forms.ts";
import { soundAlikeKeyOf } from "../../course/spanish/sound-alike-key.ts";
import { countBits, letterMask } from "../../course/spelling-index.ts";
import type { ExistingSpanishWords } from "./spanish-words-for-judging-answers.ts";

interface Question {
  answer: string;
  rules: SpellingRules;
}

const questionOf = {
  block: (item: ExerciseItem): Question => {
    const question = withExerciseOverrides(item);
    return { answer: textInLastTag(question.foreign, "strong"), rules: gapSpellingRules(question, []) };
  },
  vocab: (item: ExerciseItem): Question => ({
    answer: wordQuestionContent(withExerciseOverrides(item)).answer,
    rules: wordSpellingRules({ fits: item.fits }),
  }),
  verb: (
    { foreign, fits }: ExerciseItem,
    kind: Parameters<typeof verbSpellingRules>[0] = "gathered",
  ): Question => ({
    answer: askedVerbForm(foreign),
    rules: verbSpellingRules(kind, { fits }),
  }),
};

export function withRealWordsCloseToAnswers<Content extends AnyLessonContent>(
  module: ModuleKey,
  content: Content,
  realWordsCloseToAnswers: RealWordsCloseToAnswers,
): Content {
  if (module === "convo") return content;
  const kind = "pairs" in content ? content.kind : undefined;
  const addRealWordsCloseToAnswers = <Kind extends ExerciseItem>(items: readonly Kind[]) =>
    items.map((item) => {
      const others =
        item.asked === false ? [] : realWordsCloseToAnswers.find(questionOf[module](item, kind), module);
      return others.length > 0 ? { ...item, others } : item;
    });
  if ("lessons" in content) {
    const lessons = Object.entries(content.lessons).map(([number, items]) => [
      number,
      addRealWordsCloseToAnswers(items),
    ]);
    return { ...content, lessons: Object.fromEntries(lessons) };
  }
  return {
    ...content,
    ...("items" in content && { items: addRealWordsCloseToAnswers(content.items) }),
    ...("borrowed" in content && { borrowed: addRealWordsCloseToAnswers(content.borrowed) }),
    ...("more" in content && { more: addRealWordsCloseToAnswers(content.more) }),
  };
}

/** A text, prepared for comparing it with an answer. Comparing `letters` quickly rules out most texts. */
interface IndexedText {
  plain: string;
  letters: number;
  text: string;
}

export class RealWordsCloseToAnswers {
  private readonly textsByLength = {
    words: new Map<number, IndexedText[]>(),
    phrases: new Map<number, IndexedText[]>(),
  };
  private readonly cache = new Map<string, string[]>();

  constructor(private readonly words: ExistingSpanishWords) {
    for (const text of words.texts) {
      const plain = plainForm(text);
      const { words, phrases } = this.textsByLength;
      const byLength = text.includes(" ") ? phrases : words;
      const ofLength = byLength.get(plain.length) ?? [];
      byLength.set(plain.length, ofLength);
      ofLength.push({ plain, letters: letterMask(plain), text });
    }
  }

  find({ answer, rules }: Question, module: keyof typeof questionOf): string[] {
    const key = JSON.stringify([module, answer, rules]);
    const words = answer.toLowerCase().replace(/[¿?¡!.,]/g, "");
    const found = this.cache.get(key) ?? this.search(words, rules, module);
    this.cache.set(key, found);
    return found;
  }

  private search(answer: string, rules: SpellingRules, module: string): string[] {
    const words = answer.split(" ");
    const withOneWordChanged = words.flatMap((word, index) =>
      [
        ...this.words.relatedWords(word),
        ...(module === "block" ? otherGendersAndNumbers(word) : []),
        ...(isOnlyLongWord(words, index) ? this.similarTexts(word, rules) : []),
      ].map((other) => words.with(index, other).join(" ")),
    );
    // Texts that may look like a typo of the answer. Among them is the answer without "no", because it means the
    // opposite.
    const candidates = [
      ...this.similarTexts(answer, rules),
      ...withOneWordChanged,
      answer.replace(/^no /, ""),
    ].filter((text) => {
      if (soundsLike(answer, text)) return false;
      const { kind } = judgeSpelling(answer, text, rules);
      const isTold = rules.strictAccents && kind === "accents" && removeAccents(answer) === answer;
      return isTold || (kind === "spelling" && !(module === "vocab" && isSameNoun(answer, text)));
    });
    return [...new Map(candidates.map((text) => [plainForm(text), text])).values()];
  }

  private similarTexts(answer: string, { nearMissShare }: SpellingRules): string[] {
    const expected = plainForm(answer);
    const letters = letterMask(expected);
    const mostWrong = Math.floor(expected.length * (1 - nearMissShare!) + 1e-9);
    const { words, phrases } = this.textsByLength;
    const found: string[] = [];
    for (const byLength of answer.includes(" ") ? [phrases] : [words, phrases])
      for (let length = expected.length - mostWrong - 1; length <= expected.length + mostWrong + 1; length++)
        for (const known of byLength.get(length) ?? [])
          if (
            countBits(letters & ~known.letters) <= mostWrong &&
            countBits(known.letters & ~letters) <= mostWrong + 1 &&
            countWrongLetters(expected, known.plain) <= mostWrong
          )
            found.push(known.text, removeAccents(known.text));
    return found;
  }
}

const plainForm = (text: string) => removeAccents(normalizeAnswer(text));

/** Returns whether somebody wrote the answer as it sounds: "lo ciento" for "lo siento". That is only a typo. */
const soundsLike = (answer: string, typed: string) => {
  const [one, other] = [answer, typed].map(plainForm);
  return one !== other && soundAlikeKeyOf(one!) === soundAlikeKeyOf(other!);
};

/** True for "entiendo" in "no entiendo": a similar word in its place is an error, not a typo. */
const isOnlyLongWord = (words: readonly string[], index: number) =>
  words.length > 1 && words.every((word, other) => (other === index ? word.length > 3 : word.length <= 3));

/**
 * Returns a word in all genders and numbers: "poco", "poca", "pocos" and "pocas". In grammar lessons the wrong one is
 * an error, not a typo.
 */
const otherGendersAndNumbers = (word: string) =>
  /[ao]s?$/.test(word) ? ["a", "o", "as", "os"].map((end) => word.replace(/[ao]s?$/, end)) : [];

/**
 * Returns whether one text is the plural of the other. In vocabulary lessons, "perros" for "perro" is only a typo.
 */
const isSameNoun = (one: string, other: string) =>
  plainForm(pluralOfWord(one)) === plainForm(other) || plainForm(pluralOfWord(other)) === plainForm(one);
