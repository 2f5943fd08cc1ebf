/*
 * Judges, by the exercises' own spelling rules, words that a question doesn't give as its answer,
 * and turns the findings into printable lines. Both exported functions load the typed questions of
 * one lesson and the course's words by meaning, gather refused synonyms for each question and pass
 * them to a shared formatter. Questions about verbs take a separate path, because a synonym must
 * first be put into the form that the sentence needs. One export drops the synonyms that are
 * already decided; the other keeps them and also tries the answers of the lesson's other
 * questions.
 */
import {
  judgeSpelling,
  normalizeAnswer,
  type SpellingVerdict,
  synonymsOf,
} from "../../app/exercise/answers/answer-spelling-check.ts";
import { judgeTypedAnswer } from "../../app/exercise/answers/typed-question-state.ts";
import { withoutDuplicates } from "../../app/exercise/shuffle.ts";
import { verbSpellingRules } from "../../app/players/verb/gap-questions.ts";
import { splitArticle } from "../../app/players/vocab/exercise-words.ts";
import { plainText } from "../../app/ui/formatted-text.tsx";
import type { ModuleKey } from "../../course/modules.ts";
import { areNotSynonyms } from "../../course/spanish/not-synonyms.ts";
import type { SentenceOutline } from "../../course/verb/lesson-outlines.ts";
import { isVerbSynonymInLesson } from "../../course/verb/verb-synonyms.ts";
import { otherAcceptedForms, sentenceOutlineOf, withSynonymVerbs } from "../compile/accepted-verb-forms.ts";
import { englishVerbOfSentence } from "../compile/verb-lesson.ts";
import { type TypedQuestion, typedQuestionsOfLesson } from "./typed-questions.ts";
import { areFormsOfSameWord, courseWordsByMeaning, type WordsByMeaning } from "./words-by-meaning.ts";

/**
 * Lists refused synonyms on which no author has decided yet. If another question with the same answer accepts a
 * synonym, it is refused here on purpose.
 */
export async function undecidedSynonyms(module: ModuleKey, number: number): Promise<string[]> {
  const wordsByMeaning = await courseWordsByMeaning();
  return (await typedQuestionsOfLesson(module, number)).flatMap((typedQuestion) =>
    reportLines(typedQuestion, {
      "fits, too?": refusedSynonyms(typedQuestion, wordsByMeaning).filter(
        (word) => !isAlreadyDecided(typedQuestion, word, wordsByMeaning),
      ),
    }),
  );
}

/**
 * Lists answers that the exercises of a lesson may judge wrongly: for each question, accepted answers that belong to
 * other questions, and refused synonyms.
 */
export async function answersToReview(module: ModuleKey, number: number): Promise<string[]> {
  const wordsByMeaning = await courseWordsByMeaning();
  const questions = await typedQuestionsOfLesson(module, number);
  // Several questions can share an answer. Each distinct answer is tried once per question, so
  // that a report doesn't repeat it.
  const answers = withoutDuplicates(questions, ({ question }) => normalizeAnswer(question.answer));
  return questions.flatMap((typedQuestion) => {
    const { answer } = typedQuestion.question;
    // Answers that equal the question's own after normalizing are left out, because they would
    // pass without telling the author anything.
    const others = answers
      .map(({ question }) => question.answer)
      .filter((other) => normalizeAnswer(other) !== normalizeAnswer(answer));
    // The question's own rules apply, not those of the question that the other answer comes from.
    // The result can therefore differ in the two directions.
    const judged = (kind: string) =>
      others.filter((other) => judgeSpelling(answer, other, typedQuestion.rules).kind === kind);
    return reportLines(typedQuestion, {
      passes: judged("right"),
      "nearly passes": judged("spelling"),
      "fits, too?": refusedSynonyms(typedQuestion, wordsByMeaning),
    });
  });
}

/**
 * Returns one line, or an empty array if every list is empty, so that flatMap in the callers drops
 * questions without findings.
 */
function reportLines({ reference, question }: TypedQuestion, lists: Record<string, string[]>): string[] {
  const found = Object.entries(lists).filter(([, words]) => words.length > 0);
  if (found.length === 0) return [];
  // The gap is a run of non-breaking spaces, which would be invisible in a report. A whole run
  // becomes a single "___", whatever its length.
  const sentence = question.sentence
    ? `${plainText(question.sentence.withGap).replace(/\u00a0+/g, "___")} `
    : "";
  // Keeps the first two parts of the reference, the module and the lesson number: "verb/46/3"
  // would become "verb/46".
  const lesson = reference.split("/").slice(0, 2).join("/");
  const answers = found.map(([how, words]) => `${how}: ${words.join(", ")}`).join("; ");
  return [`${lesson}: ${sentence}${plainText(question.english)} [${question.answer}] ${answers}`];
}

function refusedSynonyms(typedQuestion: TypedQuestion, wordsByMeaning: WordsByMeaning): string[] {
  const { question, rules, answerEnglish, item } = typedQuestion;
  // Without an item or an outline, a verb question falls through to the comparison of plain words
  // below.
  const outline = typedQuestion.reference.startsWith("verb/") ? item && sentenceOutlineOf(item) : undefined;
  if (outline) return refusedVerbSynonyms(typedQuestion, outline, wordsByMeaning);
  const { answer, article } = question;
  // Only words with the same article as the question are kept, or with none if it has none. If
  // there is an article, the rest of the word is compared without it, because the learner types
  // only that part. The word that is judged must have the same shape as the expected answer, or it
  // would be refused for its article alone.
  return wordsByMeaning
    .taughtFor(answerEnglish ?? "")
    .map((word) => ({ word, ...splitArticle(word[0]!.toUpperCase() + word.slice(1)) }))
    .filter((other) => (article ?? "").toLowerCase() === other.article.toLowerCase())
    .map((other) => (article ? other.answer.toLowerCase() : other.word))
    .filter(
      (word) =>
        !areFormsOfSameWord(word, answer) &&
        !areNotSynonyms(answer, word) &&
        isRefused(judgeTypedAnswer(question, word, rules)),
    );
}

/** Near misses count as refused. Answers that only lack an accent don't. */
const isRefused = ({ kind }: SpellingVerdict) => kind === "wrong" || kind === "spelling";

/**
 * Returns synonyms that a question about a verb refuses. In a sentence, returns only those that the combined practice
 * refuses, too. The lesson itself refuses synonyms on purpose, because it practices its own verbs.
 */
function refusedVerbSynonyms(
  { question, rules, item }: TypedQuestion,
  outline: SentenceOutline,
  wordsByMeaning: WordsByMeaning,
): string[] {
  const own = outline.infinitive.toLowerCase();
  // A verb question must have a card here. Its item number is halved below to find the English
  // verb, so item 6 looks up 3.
  const { lesson, item: cardItem } = item!.card!;
  const combinedPracticeRules = verbSpellingRules("gathered", withSynonymVerbs(item!));
  return wordsByMeaning.taughtFor(englishVerbOfSentence(lesson, cardItem / 2)).filter((verb) => {
    // Keeps single words that end like an infinitive, also with "se": "acabar" and "lavarse" pass,
    // but a phrase with a space doesn't.
    if (!/^\S+[aeií]r(?:se)?$/.test(verb) || areFormsOfSameWord(verb, own) || areNotSynonyms(own, verb))
      return false;
    // Without a sentence of several words, there is nothing to fit the verb into, so the
    // infinitive itself is judged by the question's own rules.
    if (!question.sentence?.complete.includes(" ")) return isRefused(judgeTypedAnswer(question, verb, rules));
    // Takes the last form that fits the sentence. A verb without a fitting form is left out,
    // because nobody could type it there.
    const form = otherAcceptedForms(outline, item!, [verb]).fits?.at(-1);
    return form !== undefined && isRefused(judgeTypedAnswer(question, form, combinedPracticeRules));
  });
}

function isAlreadyDecided(
  { question, item, reference }: TypedQuestion,
  word: string,
  wordsByMeaning: WordsByMeaning,
): boolean {
  // For verbs, the decision is stored per lesson, so the answer's own synonyms aren't consulted.
  if (reference.startsWith("verb/")) return isVerbSynonymInLesson(item!.card!.lesson, word);
  const synonyms = synonymsOf(question.answer).map(normalizeAnswer);
  return (
    synonyms.includes(normalizeAnswer(word)) || wordsByMeaning.isAcceptedElsewhere(question.answer, word)
  );
}
