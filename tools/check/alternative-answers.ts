// Tries other possible answers on the questions of exercises, and reports which of them the exercises accept or refuse.

import { withoutDuplicates } from "../../app/exercise/shuffle.ts";
import {
  judgeSpelling,
  normalizeAnswer,
  type SpellingVerdict,
  synonymsOf,
} from "../../app/exercise/spelling.ts";
import { judgeTypedAnswer } from "../../app/exercise/typed-answer.ts";
import { verbSpellingRules } from "../../app/players/verb/exercise-sentences.ts";
import { splitArticle } from "../../app/players/vocab/exercise-words.ts";
import { plainText } from "../../app/ui/course-text.tsx";
import type { ModuleKey } from "../../course/modules.ts";
import { areNotSynonyms } from "../../course/spanish/not-synonyms.ts";
import type { SentencePlan } from "../../course/verb/sentence-plan.ts";
import { isListedSynonym } from "../../course/verb/verb-synonyms.ts";
import { otherAcceptedForms, sentencePlanOf, withSynonymVerbs } from "../compile/accepted-verb-forms.ts";
import { englishOfVerb } from "../compile/verb-lesson.ts";
import { isSameWord, type Thesaurus, thesaurus } from "./thesaurus.ts";
import { type TypedQuestion, typedQuestions } from "./typed-questions.ts";

/**
 * Lists questions that refuse a word although the course teaches it for the same English. Leaves out words for which an
 * author has already decided that they are wrong there.
 */
export async function undecidedAnswers(module: ModuleKey, number: number): Promise<string[]> {
  const known = await thesaurus();
  return (await typedQuestions(module, number)).flatMap((typedQuestion) =>
    reportLines(typedQuestion, {
      "fits, too?": refusedAnswers(typedQuestion, known).filter(
        (word) => !isAlreadyDecided(typedQuestion, word, known),
      ),
    }),
  );
}

/**
 * Lists the answers of a lesson for its author to review. For each question, these are the answers of other questions
 * that it accepts, and the words that it refuses although the course teaches them for the same English.
 */
export async function answersToReview(module: ModuleKey, number: number): Promise<string[]> {
  const known = await thesaurus();
  const questions = await typedQuestions(module, number);
  const answers = withoutDuplicates(questions, ({ question }) => normalizeAnswer(question.answer));
  return questions.flatMap((typedQuestion) => {
    const { answer } = typedQuestion.question;
    const others = answers
      .map(({ question }) => question.answer)
      .filter((other) => normalizeAnswer(other) !== normalizeAnswer(answer));
    const judged = (kind: string) =>
      others.filter((other) => judgeSpelling(answer, other, typedQuestion.rules).kind === kind);
    return reportLines(typedQuestion, {
      passes: judged("right"),
      "nearly passes": judged("spelling"),
      "fits, too?": refusedAnswers(typedQuestion, known),
    });
  });
}

function reportLines({ place, question }: TypedQuestion, lists: Record<string, string[]>): string[] {
  const found = Object.entries(lists).filter(([, words]) => words.length > 0);
  if (found.length === 0) return [];
  const sentence = question.sentence
    ? `${plainText(question.sentence.withGap).replace(/\u00a0+/g, "___")} `
    : "";
  const page = place.split("/").slice(0, 2).join("/");
  const answers = found.map(([how, words]) => `${how}: ${words.join(", ")}`).join("; ");
  return [`${page}: ${sentence}${plainText(question.english)} [${question.answer}] ${answers}`];
}

/** Returns the words that a question refuses although the course teaches them for the same English. */
function refusedAnswers(typedQuestion: TypedQuestion, known: Thesaurus): string[] {
  const { question, rules, english, item } = typedQuestion;
  const plan = typedQuestion.place.startsWith("verb/") ? item && sentencePlanOf(item) : undefined;
  if (plan) return refusedVerbAnswers(typedQuestion, plan, known);
  const { answer, article } = question;
  return known
    .taughtFor(english ?? "")
    .map((word) => ({ word, ...splitArticle(word[0]!.toUpperCase() + word.slice(1)) }))
    .filter((other) => (article ?? "").toLowerCase() === other.article.toLowerCase())
    .map((other) => (article ? other.answer.toLowerCase() : other.word))
    .filter(
      (word) =>
        !isSameWord(word, answer) &&
        !areNotSynonyms(answer, word) &&
        isRefused(judgeTypedAnswer(question, word, rules)),
    );
}

/**
 * Whether an exercise refuses an answer. An answer with a missing accent is accepted, because the learner knows the
 * word.
 */
const isRefused = ({ kind }: SpellingVerdict) => kind === "wrong" || kind === "spelling";

/**
 * Returns the verbs that a question refuses although they mean the same as its own verb. The verb is only known from
 * the English, because these exercises mix verbs of several lessons.
 */
function refusedVerbAnswers(
  { question, rules, item }: TypedQuestion,
  plan: SentencePlan,
  known: Thesaurus,
): string[] {
  const own = plan.infinitive.toLowerCase();
  const { lesson, item: place } = item!.card!;
  const among = verbSpellingRules("gathered", withSynonymVerbs(item!));
  return known.taughtFor(englishOfVerb(lesson, place / 2)).filter((verb) => {
    if (!/^\S+[aeií]r(?:se)?$/.test(verb) || isSameWord(verb, own) || areNotSynonyms(own, verb)) return false;
    if (!question.sentence?.complete.includes(" ")) return isRefused(judgeTypedAnswer(question, verb, rules));
    const form = otherAcceptedForms(plan, item!, [verb]).fits?.at(-1);
    return form !== undefined && isRefused(judgeTypedAnswer(question, form, among));
  });
}

function isAlreadyDecided({ question, item, place }: TypedQuestion, word: string, known: Thesaurus): boolean {
  if (place.startsWith("verb/")) return isListedSynonym(item!.card!.lesson, word);
  const usual = synonymsOf(question.answer).map(normalizeAnswer);
  return usual.includes(normalizeAnswer(word)) || known.isKnownFor(question.answer, word);
}
