/*
 * Builds the two exercises on verb endings: a matching board for each verb, and questions in which
 * the ending is typed. Both take their rows from the conjugation tables, for verbs that the lesson
 * itself does not show. Typed questions get fixed numbers before they are shuffled, since
 * recordings and missed questions are found by number. A dash in place of an ending marks a person
 * without a form, and both exercises treat it apart.
 */
import { askedEndings } from "../../../course/media-names.ts";
import type { VerbEndingLessonContent } from "../../../course/records.ts";
import { findAccent, findAccents } from "../../exercise/accents.ts";
import { ExerciseArea } from "../../exercise/exercise-area.tsx";
import { type BoardTimes, matching, type Puzzle } from "../../exercise/matching.tsx";
import type { Question } from "../../exercise/profile.ts";
import { QuestionPicture } from "../../exercise/question-picture.tsx";
import { shuffle } from "../../exercise/shuffle.ts";
import type { TypedRules } from "../../exercise/typed-answer.ts";
import { writtenQuestion } from "../../exercise/typed-question.tsx";
import { plainText } from "../../ui/course-text.tsx";
import { fileOf, soundOf } from "./sequence.ts";
import {
  allEndings,
  endingOf,
  infinitiveRow,
  isImperative,
  personRows,
  type Row,
  tenseTitle,
} from "./tables.ts";

/** Places in the record of the verbs that only exercises ask. */
const askedVerbs = [3, 4, 5];
/**
 * The place of the verb in the record is also the number of its picture: verb 3 has
 * images/pic3.jpg.
 */
const pictureOf = (content: VerbEndingLessonContent, verb: number) =>
  fileOf(content, `images/pic${verb}.jpg`);

export function endingExercises(content: VerbEndingLessonContent, random: () => number): ExerciseArea {
  return new ExerciseArea({
    module: "verb",
    lessonNumber: content.lessonNumber,
    exercises: [
      {
        currentQuiz: 2,
        title: "CONJUGATION MATCH",
        difficulty: "Difficulty: Easy",
        description:
          "Drag the conjugation puzzle pieces over to the correct subject pronoun. Each right answer will unlock a part of the picture hidden by puzzle pieces.",
        sign: "match",
        maxScore: 65,
        firstMissCosts: 50,
        fullPointsAfterMs: 1000,
        afterAnswer: { recording: false, nextMs: 0, resultsMs: 0 },
        quizDoneSentence: true,
        // The boards do not depend on missed questions, unlike the writing exercise below, which
        // is given their numbers.
        questions: () => matching(puzzlesOf(content), boardTimes, random),
      },
      {
        currentQuiz: 3,
        title: "WRITE IT OUT",
        difficulty: "Difficulty: Average",
        description:
          "Type in the correct ending corresponding to the conjugation. No more guessing here, you have to know the ending to get the right answer! Warning: Hints are not available for the endings lessons.",
        sign: "write",
        maxScore: 50,
        firstMissCosts: 50,
        afterAnswer: { recording: true, nextMs: 500, resultsMs: 1500 },
        quizDoneSentence: false,
        questions: (errors) => writing(content, errors, random),
      },
    ],
    missedQuestions: "same exercise",
    // No flash cards belong to missed endings.
    cardsOf: () => null,
  });
}

// Match

const boardTimes: BoardTimes = {
  look: "puzzle",
  firstMs: 3500,
  laterMs: 1500,
  pauseMs: 2000,
  resultsMs: 2000,
};

/** "Usted" shares the ending of "él", so that six persons are asked. */
const puzzPron = ["(yo)", "(tú)", "(él/ella/usted)", "(nosotros)", "(ustedes)", "(ellos/ellas)"];
/**
 * Labels for the imperative, matched to the endings by position. For "- e as a amos an -" the six
 * labels take the first six, and the last dash is never read.
 */
const orderedPron = ["(yo)", "(tú)", "(tú) no", "(usted)", "(nosotros)", "(ustedes)"];
/**
 * Counted from 0 among the persons, without the infinitive.
 */
const rowOfUsted = 2;

/** For each verb a board of stems that wait for their endings. */
export function puzzlesOf(content: VerbEndingLessonContent): Puzzle[] {
  const orders = isImperative(content);
  const that = content.conjNum === 6 ? "que " : "";
  // Labels and endings must line up. Outside the imperative, "o as a a amos an an" loses its third
  // entry and becomes "o as a amos an an", one for each label in `puzzPron`. The imperative keeps
  // its own row for "usted".
  const endings = allEndings(content).filter((_, row) => orders || row !== rowOfUsted);
  return askedVerbs.map((verb) => {
    const { foreign, english } = infinitiveRow(content, verb);
    const stem = content.replaceText[verb]!;
    return {
      title: `${foreign} (${english.toLowerCase()}): ${tenseTitle(content)}`,
      picture: pictureOf(content, verb),
      targets: (orders ? orderedPron : puzzPron).map((label, person) => {
        // The same endings serve all three boards; just the stem, title and picture change with
        // the verb.
        const accepts = endings[person]!;
        // Nobody gives orders to himself: a dash goes there.
        return { label: that + label, accepts, ...(accepts !== noForm && { stem }) };
      }),
    };
  });
}

// Writing

const noForm = "-";
/**
 * Four spaces whatever the answer, so the gap does not betray its length. They are non-breaking,
 * as ordinary ones would collapse into one.
 */
const blank = `<b>${"\u00a0".repeat(4)}</b>`;
const writingRules: TypedRules = { nearFrom: null, hints: false, hidesLength: true, tryCosts: 0 };

/** Verb after verb, each in an order of its own. */
function writing(
  content: VerbEndingLessonContent,
  errors: readonly number[] | null,
  random: () => number,
): Question[] {
  // Rows stay grouped by verb, and the later steps count on equally many rows in each group.
  const byVerb = askedVerbs.map((verb, index) => askedEndings(personRows(content, verb), index));
  // Looks at the rows of all verbs together, so that one set of accent keys can serve the whole
  // exercise. Null leaves the choice to each question.
  const keys = findAccents(byVerb.flat().map(({ foreign }) => foreign));
  // Numbers run on from verb to verb: with six rows each, the first row of the second verb is 1 *
  // 6 + 0 + 1 = 7.
  const questions = byVerb.flatMap((rows, index) =>
    rows.map((row, place) =>
      questionOf(content, index * rows.length + place + 1, askedVerbs[index]!, row, keys),
    ),
  );
  // This has to come before shuffling: number 7 is found at index 6 because the questions still
  // stand in numerical order. Missed ones are asked in the order of `errors`.
  if (errors) return errors.map((number) => questions[number - 1]!);
  const perVerb = questions.length / askedVerbs.length;
  // Shuffles within the slice of a verb, so verbs do not mix. A question keeps its number, and
  // with it its recording.
  return askedVerbs.flatMap((_, index) =>
    shuffle(questions.slice(index * perVerb, (index + 1) * perVerb), random),
  );
}

function questionOf(
  content: VerbEndingLessonContent,
  number: number,
  verb: number,
  { foreign, english }: Row,
  keys: string[] | null,
): Question {
  const answer = endingOf(foreign);
  const picture = pictureOf(content, verb);
  // Leaves before a gap or recording is set up, yet uses up its number, so the recordings of later
  // questions still match.
  if (answer === noForm) return withoutForm(number, picture);
  // The closing tag is part of the search so that the marked ending is hit. In "(yo)
  // habl<strong>o</strong>" a search for "o" alone would replace the one in "(yo)".
  const sentence = { asked: foreign.replace(`${answer}</strong>`, `${blank}</strong>`), whole: foreign };
  // Without shared keys, the accent of this answer decides.
  const accentKeys = keys ?? findAccent(plainText(answer));
  return writtenQuestion(
    { number, recording: soundOf(content, `quiz${number}`) },
    { picture, english, answer, sentence, accentKeys },
    writingRules,
  );
}

/** A person whom nobody gives orders: the question answers itself. */
const withoutForm = (number: number, picture: string): Question => ({
  number,
  recording: "",
  pictures: [picture],
  afterAnswer: { recording: false, nextMs: 500, resultsMs: 1500 },
  // Passes the question by as soon as it is asked, before anything is drawn, so the learner sees
  // the picture without a field to type in.
  ask(run) {
    run.passBy();
    return () => (
      <div class="typed">
        <QuestionPicture picture={picture} />
      </div>
    );
  },
});
