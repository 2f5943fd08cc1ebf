// Plays small lessons in every course language. Their sentences are only verb forms, so that the same tests fit all
// languages.

import type { VNode } from "preact";
import { beforeAll, describe, expect, it, vi } from "vitest";
import type {
  BilingualText,
  ContentItem,
  VerbEndingLessonContent,
  VerbLessonContent,
} from "../../course/lesson-content.ts";
import type { TranslatedTense } from "../../course/verb/conjugation-rules-of-translated-courses.ts";
import type { ConjugationTableSettings } from "../../course/verb/conjugation-tables-of-translated-courses.ts";
import type { TypedQuestionState } from "../exercise/answers/typed-question-state.ts";
import type { ChoiceQuestionState } from "../exercise/choices/choice-question-state.ts";
import type { MatchBoard } from "../exercise/choices/match-board.ts";
import type { ExerciseRun } from "../exercise/exercise-run.ts";

/**
 * What a course language contributes to the shared tests. Everything else, such as the conjugated
 * forms, comes from that language's own rules, so a new language needs only one more entry in
 * `samples`.
 */
interface Sample {
  verb: [infinitive: string, english: string];
  verbs: [infinitive: string, english: string][];
  /**
   * Row indexes into a conjugation table, used in two ways. They pick the targets of every puzzle,
   * and entry n is also the row in which verb n of `verbs` is shown, so both lists need the same
   * length. In Italian, the fourth verb appears in row 4.
   */
  askedRows: number[];
  tense: TranslatedTense;
  /** The answers that the written exercise expects for the past forms. */
  typed: string[];
  /**
   * The infinitive has to end with the given ending, because the stem is found by cutting off that
   * many letters: "parler" without "er" is "parl".
   */
  regular: [infinitive: string, ending: string];
}

const samples: Record<string, Sample> = {
  French: {
    verb: ["S'habiller", "get dressed"],
    verbs: [
      ["Admirer", "admire"],
      ["Finir", "finish"],
      ["Attendre", "wait"],
      ["Venir", "come"],
      ["Se raser", "shave"],
      ["Offrir", "offer"],
    ],
    askedRows: [0, 1, 2, 3, 4, 5],
    tense: "past",
    typed: ["ai admiré", "as admiré"],
    regular: ["parler", "er"],
  },
  German: {
    verb: ["Sich anziehen", "get dressed"],
    verbs: [
      ["Fahren", "drive"],
      ["Arbeiten", "work"],
      ["Ankommen", "arrive"],
      ["Essen", "eat"],
      ["Öffnen", "open"],
      ["Lesen", "read"],
    ],
    askedRows: [0, 1, 2, 3, 4, 6],
    tense: "future",
    typed: ["bin gefahren", "bist gefahren"],
    regular: ["machen", "en"],
  },
  Italian: {
    verb: ["Vestirsi", "get dressed"],
    verbs: [
      ["Ammirare", "admire"],
      ["Finire", "finish"],
      ["Attendere", "wait"],
      ["Venire", "come"],
      ["Rasarsi", "shave"],
      ["Offrire", "offer"],
    ],
    askedRows: [0, 1, 3, 4, 5, 7],
    tense: "subjunctive",
    typed: ["ho ammirato", "hai ammirato"],
    regular: ["parlare", "are"],
  },
  Portuguese: {
    verb: ["Vestir-se", "get dressed"],
    verbs: [
      ["Admirar", "admire"],
      ["Dormir", "sleep"],
      ["Esperar", "wait"],
      ["Vir", "come"],
      ["Lembrar-se", "remember"],
      ["Fazer", "do"],
    ],
    askedRows: [0, 1, 3, 4, 5, 6],
    tense: "present progressive",
    typed: ["admirei", "admiraste"],
    regular: ["falar", "ar"],
  },
};

/**
 * Strips an optional conjunction and then one pronoun, so "que je parle" and "qu'il parle" both
 * become "parle", and "j'ai" becomes "ai". Only one word goes: "je me rase" keeps its "me". A
 * single word without "j'" stays as it is.
 */
const withoutPronoun = (form: string) => form.replace(/^(?:que |qu'|che )?(?:j'|\S+ )/, "");

// Runs the whole suite once per language. The modules under test are declared here only as types,
// and `beforeAll` fills them in, because a static import would load them before the language is
// set.
describe.each(Object.entries(samples))("%s", (language, sample) => {
  let lessons: ConjugationTableSettings;
  let tables: typeof import("../../course/verb/conjugation-tables-of-translated-courses.ts");
  let exercise: typeof import("../exercise/fake-lesson-page.ts");
  let verbs: typeof import("./verb/exercises.tsx");
  let sentences: typeof import("./verb/gap-questions.ts");
  let endings: typeof import("./verb-endings/exercises.tsx");
  let itemForTests: typeof import("../../course/item-for-tests.ts").itemForTests;

  beforeAll(async () => {
    vi.stubEnv("TAVLO_LANGUAGE", language);
    // Drops the modules cached so far, so that the imports below are evaluated again under the
    // language just stubbed. The order matters: stub, reset, import. Without the reset, the second
    // language would get the modules of the first.
    vi.resetModules();
    lessons = (await import("../../course/language-build-data.ts")).courseLanguageBuildData
      .conjugationTableSettings!;
    tables = await import("../../course/verb/conjugation-tables-of-translated-courses.ts");
    exercise = await import("../exercise/fake-lesson-page.ts");
    verbs = await import("./verb/exercises.tsx");
    sentences = await import("./verb/gap-questions.ts");
    endings = await import("./verb-endings/exercises.tsx");
    ({ itemForTests } = await import("../../course/item-for-tests.ts"));
    // Vitest runs a function returned from `beforeAll` as the teardown of the suite, so the
    // stubbed language doesn't outlive it.
    return () => vi.unstubAllEnvs();
  });

  // Builds a board with one target for each asked row. Different persons may accept the same form,
  // which `answer` has to cope with.
  const puzzleOf = (rows: readonly BilingualText[]) => ({
    title: "Verb",
    picture: "puzzle.jpg",
    targets: sample.askedRows.map((row) => ({
      label: `person ${row}`,
      accepts: withoutPronoun(rows[row]!.foreign),
    })),
  });

  const itemsOf = (rows: readonly BilingualText[], asksWords: boolean): ContentItem[] =>
    rows.flatMap(({ foreign, english }, index) => {
      // The word and its sentence share one card, and the cards have even item numbers: 2 for the
      // first row, 4 for the second.
      const card = { lesson: 30, item: 2 * index + 2, category: "b" } as const;
      return [
        itemForTests(foreign, english, { kind: "word", card, ...(!asksWords && { asked: false }) }),
        itemForTests(`Et <strong>${foreign}</strong>.`, `And <em>${english}</em>.`, { card }),
      ];
    });

  function verbLesson(
    kind: VerbLessonContent["kind"],
    shown: readonly BilingualText[],
    all: readonly BilingualText[][],
  ) {
    // Holds only some of the lesson's fields, and the cast below turns off the compiler's check.
    // If the exercises start to read another field, it has to be added here by hand.
    const content = {
      lessonNumber: 30,
      lessonTitle: "Verb",
      kind,
      items: itemsOf(shown, kind === "express"),
      more: [],
      decoys: [],
      pairs: [],
      tables: all.map((rows, index) => ({ rows, tense: `Tense ${index}`, board: puzzleOf(rows) })),
      verb: { name: "Verb" },
    };
    return content as unknown as VerbLessonContent;
  }

  // Plays every exercise to its end and returns the number of errors in each. An exercise that
  // doesn't finish gives `undefined`, which fails the comparison with 0.
  function play(
    makeExercises: (
      page: ReturnType<typeof exercise.fakeLessonPage>["page"],
    ) => ReturnType<typeof verbs.verbExercises>,
  ) {
    // This first set only serves to list the slots. Each exercise then gets a page of its own, so
    // that clocks and results don't mix.
    return makeExercises(exercise.fakeLessonPage().page).set.exercises.map(({ slot }) => {
      const on = exercise.fakeLessonPage();
      const state = makeExercises(on.page);
      state.open();
      exercise.startExercise(state, on.clock, slot);
      // The limit keeps a stuck exercise from looping forever: 3000 rounds of 400 ms are 20
      // minutes on the fake clock. A question already answered is left alone while the clock runs
      // on to the next one.
      for (let round = 0; round < 3000 && on.results.length === 0; round++) {
        const run = exercise.currentRun(state);
        if (!run.answered.peek()) answer(run);
        on.clock.advance(400);
        on.speech.end();
      }
      return on.results[0]?.errors;
    });
  }

  it("asks a verb in all its tenses", () => {
    const all = tables.tableRowsInAllTenses(lessons, 30, sample.verb);
    const perTense = lessons.conjugationRules.persons.length;
    // The rows of all tenses come as one flat list, tense after tense. With 8 persons, tense 1
    // would be rows 8 to 15.
    const byTense = [0, 1, 2, 3, 4].map((tense) => all.slice(tense * perTense, (tense + 1) * perTense));
    // Takes a diagonal through the tables, row 0 of the first tense, row 1 of the second and so
    // on, so that each tense is shown with another person.
    const shown = byTense.map((rows, tense) => rows[tense]!);
    expect(play((page) => verbs.verbExercises(page, verbLesson("individual", shown, byTense)))).toEqual([
      0, 0, 0, 0,
    ]);
  });

  it("asks a key verb of every person", () => {
    const rows = tables.tableRowsInTense(
      lessons.conjugationRules,
      Object.values(lessons.keyVerbs)[0]!,
      "present",
    );
    expect(play((page) => verbs.verbExercises(page, verbLesson("key", rows, [rows])))).toEqual([0, 0, 0]);
  });

  it("asks six verbs in one tense", () => {
    const all = sample.verbs.map((verb) =>
      tables.tableRowsInTense(lessons.conjugationRules, verb, sample.tense),
    );
    // Each verb is shown in one person only, while its complete table still goes along for the
    // puzzles.
    const shown = all.map((rows, verb) => rows[sample.askedRows[verb]!]!);
    expect(play((page) => verbs.verbExercises(page, verbLesson("express", shown, all)))).toEqual([0, 0, 0]);
  });

  it("asks the regular endings of a tense", () => {
    const [infinitive, ending] = sample.regular;
    const stem = infinitive.slice(0, -ending.length);
    // Marks whatever follows the stem in the last word, as the course markup does: "je parle"
    // becomes "je parl<strong>e</strong>".
    const rows = tables
      .tableRowsInTense(lessons.conjugationRules, [infinitive, "speak"], "present")
      .map(({ foreign, english }) => ({
        foreign: foreign.replace(new RegExp(`${stem}(\\S*)$`), `${stem}<strong>$1</strong>`),
        english,
        recording: `${foreign}.mp3`,
      }));
    // Reads the endings back out of the markup made above. A row whose last word lacks the stem
    // has no markup, so the test would throw here instead of passing with an empty ending.
    const targets = sample.askedRows.map((row) => ({
      label: `person ${row}`,
      stem,
      accepts: /<strong>(.*)<\/strong>/.exec(rows[row]!.foreign)![1]!,
    }));
    const asked = [{ board: { title: infinitive, picture: "", targets }, persons: rows }];
    const content = { lessonNumber: 120, taught: [], asked } as unknown as VerbEndingLessonContent;
    expect(play((page) => endings.verbEndingExercises(page, content))).toEqual([0, 0]);
  });

  it("asks what belongs to the verb, and shows what doesn't", () => {
    // Takes the first two past forms of the first sample verb. As `typed` shows, the expected
    // answers have no pronoun but keep the auxiliary, as in "ai admiré".
    const forms = lessons.conjugationRules.formsIn(sample.verbs[0]![0], "past").slice(0, 2);
    const plain = forms.map((form) => form.replace(/ ata$/, ""));
    expect(plain.map((form) => sentences.askedVerbForm(`<strong>${form}</strong>.`))).toEqual(sample.typed);
  });
});

/**
 * Gives the right answer to the current question. It reads the question's state from the props of
 * the rendered node, without mounting anything, and tells the kinds of question apart by these
 * props: a board, an answer with choices, or a typed answer.
 */
function answer(run: ExerciseRun): void {
  const { board, answer } = (run.renderQuestion.value() as VNode<{ board?: MatchBoard; answer?: object }>)
    .props;
  if (board) {
    // Finds the first target still empty. If all are filled, this is -1, `accepts` is undefined,
    // no piece matches, and nothing is dropped.
    const target = board.targets.findIndex((_, index) => !board.placed.peek().has(index));
    const accepts = board.targets[target]?.accepts;
    // Skips pieces already placed. When two persons have the same form, the first piece with that
    // text would otherwise be found again, and the second target would stay empty.
    const piece = board.pieces.findIndex((text, index) => text === accepts && !board.isPlaced(index));
    if (piece >= 0) board.drop(run, piece, target);
  } else if (answer && "choices" in answer) {
    (answer as ChoiceQuestionState<number>).choose(run.question.number);
  } else if (answer) {
    const typed = answer as TypedQuestionState;
    typed.field.value = typed.question.answer;
    typed.submit();
  }
}
