import type { ExerciseItem, VerbLessonContent } from "../../../course/lesson-content.ts";
import { verbLessonSettings } from "../../../course/verb-lesson-settings.ts";
import type { SpellingRules } from "../../exercise/answers/answer-spelling-check.ts";
import type { ContentWithoutAccentKeys } from "../../exercise/answers/typed-question-state.ts";
import { englishPrompt, gapMarkup } from "../../exercise/question-texts.ts";
import { plainText } from "../../ui/formatted-text.tsx";

const { elided, askedInstead } = verbLessonSettings;
const askedWithNext = new Set(verbLessonSettings.askedWithNext.split(" "));

/** Returns the verb form that the learner types: "comiendo" for "<strong>Yo estoy comiendo</strong> pan". */
export function askedVerbForm(sentence: string): string {
  const marked = [...mergeMarks(sentence).matchAll(/<strong>(.*?)<\/strong>/g)].at(-1)?.[1] ?? "";
  const words = withoutElided(plainText(marked)).trim().split(" ");
  const last = words.at(-1)!;
  const before = words.at(-2) ?? "";
  const answer = askedWithNext.has(before.replace(/^[¿¡]/, "").toLowerCase()) ? `${before} ${last}` : last;
  return answer.replace("¡", "").replace("¿", "");
}

/** Removes an elided pronoun: "J'ai" becomes "ai". */
const withoutElided = (text: string) => (elided ? text.replace(new RegExp(`\\b${elided}`, "gi"), "") : text);

const mergeMarks = (sentence: string) =>
  sentence.replace(/<strong>\s?<\/strong>/g, "").replace(/<\/strong> <strong>/g, " ");

/** Replaces each word of the answer by a gap: "te acuestas" leaves two. */
export function sentenceWithGap(sentence: string, answer: string): string {
  const gaps = answer.replace(/\S+/g, ({ length }) => gapMarkup(length + 1));
  return mergeMarks(sentence).replaceAll(`${answer}</strong>`, `${gaps}</strong>`);
}

export const verbSpellingRules = (
  kind: VerbLessonContent["kind"],
  { others = [], fits = [] }: Pick<ExerciseItem, "others" | "fits"> = {},
  /** The answers to the exercise's other questions. Typing one of them is an error, even if only one letter differs. */
  answers: readonly string[] = [],
): SpellingRules => ({
  // In lessons on a single verb every letter must be right, because its forms differ by one: "hablo", "habla".
  nearMissShare: kind === "express" || kind === "gathered" ? 0.8 : 1,
  others: [...others, ...answers],
  strictAccents: true,
  fits,
});

/** Returns the sentence's auxiliary verb if the exercise may ask for it instead of the main verb. */
function auxiliaryIn(sentence: string): string | undefined {
  const [, marked = ""] = /<strong>(.*)<\/strong>/.exec(mergeMarks(sentence)) ?? [];
  const forms = askedInstead?.split(" ") ?? [];
  return plainText(marked)
    .split(" ")
    .find((word) => forms.includes(word.toLowerCase()));
}

export function gapQuestionContent(item: ExerciseItem, random: () => number): ContentWithoutAccentKeys {
  const auxiliary = auxiliaryIn(item.foreign);
  if (auxiliary && random() < 0.5) {
    const sentence = {
      withGap: item.foreign.replace(auxiliary, gapMarkup(auxiliary.length + 1)),
      complete: item.foreign,
    };
    return { picture: item.picture, english: englishPrompt(item), answer: auxiliary, sentence };
  }
  const answer = askedVerbForm(item.foreign);
  return {
    picture: item.picture,
    english: englishPrompt(item),
    answer,
    sentence: { withGap: sentenceWithGap(item.foreign, answer), complete: item.foreign },
  };
}
