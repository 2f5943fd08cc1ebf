import { batch, computed, signal } from "@preact/signals";
import { language } from "../../course/config.ts";
import { accentedLettersIn } from "./accent-keys.ts";
import {
  boardCells,
  hasHiddenLetters,
  type LetterBoard,
  letterBoard,
  revealLetter,
  revealWords,
  showShuffledLetters,
} from "./letter-board.ts";
import { hintCosts, nearMissCost } from "./points.ts";
import type { GapSentence } from "./question-texts.ts";
import type { Run } from "./run.ts";
import {
  isOneOf,
  judgeSpelling,
  normalized,
  rightWords,
  type SpellingRules,
  type SpellingVerdict,
} from "./spelling.ts";

/** The texts and picture of a typed question, and its answer. */
export interface TypedQuestion {
  picture: string;
  /** A note shown over the picture. */
  caption?: string;
  sentence?: GapSentence;
  english: string;
  answer: string;
  /** An article shown before the answer. The learner needn't type the article. */
  article?: string;
  accentKeys: string[];
}

/** A typed question without its accent keys, because these depend on the exercise. */
export type GapQuestion = Omit<TypedQuestion, "accentKeys">;

/** Judges a typed answer. The article shown before the answer may be typed or left out. */
export function judgeTypedAnswer(
  { answer, article }: Pick<TypedQuestion, "answer" | "article">,
  typed: string,
  rules: SpellingRules,
): SpellingVerdict {
  const verdict = judgeSpelling(answer, dropArticle(typed, article), rules);
  // Also judges the typed text with its article, because the answer itself may start with one: "Un gusto". And adds
  // each article of the language, because another accepted word may be listed with its own: "merienda" for "la
  // merienda".
  const articles = article && !isOneOf(rules.others, typed) ? language.articles : [];
  const whole = ["", ...articles].map((article) => judgeSpelling(answer, article + typed, rules));
  return [verdict, ...whole].find((one) => "wording" in one) ?? verdict;
}

export interface TypedRules extends SpellingRules {
  /** Whether the learner can buy hints. If so, wrong tries also reveal letters. */
  hints: boolean;
  /** Hides the letter board until the answer shows, because the number of slots would give too much away. */
  hidesLength?: boolean;
  /** Makes the question a sprint: one try, within a time limit that depends on the answer. */
  sprint?: {
    beginsAfterMs: number;
    extraMs?: number;
    /** If true, Enter only continues with the right answer after a wrong try. Otherwise it continues with any text. */
    asksRightAnswer?: boolean;
  };
  messages?: Partial<typeof messages>;
}

export const messages = {
  accents: "Good!\u00a0But\u00a0watch the\u00a0accents...",
  spelling: "Good\u00a0answer! But\u00a0watch\u00a0your\u00a0spelling...",
  shown: "Oops!\u00a0Here\u00a0is\u00a0the right\u00a0answer...",
  goOn: "Let's\u00a0continue!\u00a0Don't\u00a0worry\u00a0about\u00a0it.",
};

export type TypingHint = "letter" | "tiles" | "listen";

const triesBeforeAnswer = 3;

type State =
  | "open"
  /** The learner's answer was nearly right. The right answer shows, and Enter continues with any text. */
  | "near"
  /** The learner has no tries or no time left. The answer shows, and Enter continues with any text. */
  | "shown"
  /** The learner has no tries or no time left. The answer shows, and Enter only continues with the right answer. */
  | "failed"
  | "solved";

/** The state of a typed question: the learner's text, tries and hints. */
export class TypedAnswer {
  readonly field = signal("");
  readonly state = signal<State>("open");
  readonly message = signal<keyof typeof messages | null>(null);
  readonly strikes = signal(0);
  readonly usedHints = signal<readonly TypingHint[]>([]);
  private readonly board = signal<LetterBoard>(letterBoard("", Math.random));
  /** The word that the learner typed, if it is right but not the word that the lesson teaches. */
  readonly ownWording = signal<string | null>(null);
  /**
   * The article shown before the answer. Undefined if the learner typed another right word that has its own article,
   * such as "la nevera".
   */
  readonly article = computed(() => {
    const own = this.ownWording.value;
    return own && hasArticle(own) ? undefined : this.question.article;
  });
  /** Misspelled letters, as indexes in the answer. */
  private readonly marked = signal<readonly number[]>([]);
  readonly cells = computed(() =>
    boardCells(this.board.value, this.state.value === "open" ? null : { marked: this.marked.value }),
  );

  constructor(
    readonly run: Run,
    readonly question: TypedQuestion,
    readonly rules: TypedRules,
  ) {
    this.board.value = letterBoard(question.answer, run.page.platform.random);
    if (!rules.sprint) return;
    const { beginsAfterMs, extraMs } = rules.sprint;
    run.startTimeLimit(sprintLimitMs(question.answer, extraMs), beginsAfterMs, () => this.failSprint());
  }

  /** Judges the typed answer, or continues if the right answer shows already. Called when the learner presses Enter. */
  submit(): void {
    const { question, rules } = this;
    const state = this.state.peek();
    if (state === "near" || state === "shown") {
      this.continueAfterAnswer();
      return;
    }
    const typed = this.field.peek();
    if (state === "solved" || (dropArticle(typed, question.article).trim() === "" && question.answer !== ""))
      return;
    batch(() => {
      const verdict = judgeTypedAnswer(question, typed, rules);
      if ("wording" in verdict) this.showOwnWording(verdict.wording);
      if (verdict.kind === "right") this.finish();
      else if (verdict.kind !== "wrong") this.acceptNearMiss(verdict.kind, verdict.places);
      else if (rules.sprint) this.failSprint();
      else this.countWrongTry(typed);
    });
  }

  /** Continues with the next question. Called by the button that appears with the right answer. */
  continueAfterAnswer(): void {
    if (this.state.peek() === "open" || this.state.peek() === "solved") return;
    this.field.value = this.ownWording.peek() ?? this.question.answer;
    this.finish();
  }

  showHint(hint: TypingHint): void {
    if (!this.offersHint(hint)) return;
    batch(() => {
      this.run.deductPoints(hintCosts[hint]);
      if (hint === "letter") this.board.value = revealLetter(this.board.peek());
      else this.usedHints.value = [...this.usedHints.peek(), hint];
      if (hint === "tiles") this.board.value = showShuffledLetters(this.board.peek());
    });
    this.run.page.playEffect("shimmer");
    if (hint === "listen")
      this.run.playRecording(this.run.question.recording, (wasHeard) => wasHeard || this.refundHint(hint));
  }

  /** Gives back the points paid for a listening hint if its recording couldn't play. */
  private refundHint(hint: TypingHint): void {
    if (this.state.peek() === "solved") return;
    this.run.deductPoints(-hintCosts[hint]);
    this.usedHints.value = this.usedHints.peek().filter((used) => used !== hint);
  }

  /**
   * Whether the learner can use this hint now. Reads signals, so that a view that calls this renders again when they
   * change.
   */
  offersHint(hint: TypingHint): boolean {
    if (!this.rules.hints || this.state.value !== "open") return false;
    return hint === "letter" ? hasHiddenLetters(this.board.value) : !this.usedHints.value.includes(hint);
  }

  /** Puts the learner's own right word on the letter board, in place of the lesson's word. */
  private showOwnWording(wording: string): void {
    const { answer, article = "" } = this.question;
    if (normalized(wording) === normalized(answer)) return;
    const [first] = hasArticle(wording) ? article + answer : answer;
    const isCapital = first !== first?.toLowerCase();
    const written = isCapital ? wording[0]!.toUpperCase() + wording.slice(1) : wording;
    this.ownWording.value = written;
    this.board.value = letterBoard(written, this.run.page.platform.random);
  }

  private finish(): void {
    batch(() => {
      this.message.value = this.rules.sprint && this.state.peek() === "near" ? "goOn" : null;
      this.state.value = "solved";
      this.run.acceptAnswer(this.run.exercise.points.most);
    });
  }

  private acceptNearMiss(message: "accents" | "spelling", marked: readonly number[]): void {
    this.run.stopCountdown();
    this.run.deductPoints(nearMissCost);
    this.run.page.playEffect("pause");
    this.marked.value = marked;
    this.message.value = message;
    this.state.value = "near";
    this.run.noteAnswerShown();
  }

  private countWrongTry(typed: string): void {
    const before = this.board.peek();
    const board = this.rules.hints ? revealWords(before, rightWords(this.question.answer, typed)) : before;
    const isHalfRight = board !== before;
    this.run.countError(isHalfRight ? "half" : "wrong");
    this.run.deductPoints(this.run.exercise.points.everyTry ?? 0);
    // Reveals the words that were right. If there are none, reveals a single letter.
    if (this.rules.hints) this.board.value = isHalfRight ? board : revealLetter(board);
    this.strikes.value++;
    if (this.strikes.peek() < triesBeforeAnswer) return;
    this.message.value = "shown";
    this.state.value = "shown";
    this.run.noteAnswerShown();
  }

  private failSprint(): void {
    batch(() => {
      if (this.state.peek() === "failed") this.run.signalError();
      else this.run.countError();
      this.run.stopCountdown("over");
      this.message.value = "shown";
      this.state.value = this.rules.sprint?.asksRightAnswer ? "failed" : "shown";
      this.run.noteAnswerShown();
    });
  }
}

/** The time limit of a sprint question in milliseconds. Longer answers and accents get more time. */
function sprintLimitMs(answer: string, extraMs = 0): number {
  const letters = letterBoard(answer, () => 0).letters.length;
  const base = 8000 + 800 * letters + 3000 * accentedLettersIn(answer).length + extraMs;
  return 0.99 * 1.3 * base;
}

const hasArticle = (text: string) => dropArticle(text, "") !== text;

/**
 * Removes the article before a typed answer. `article` is the one shown; "" removes any article, as in "el
 * documento". Sentences pass undefined, and nothing is removed.
 */
function dropArticle(typed: string, article?: string): string {
  const text = typed.trimStart().replace(/\s+/g, " ");
  const articles = article === undefined ? [] : [article || language.articles].flat();
  const found = articles.find((one) => text.toLowerCase().startsWith(one.toLowerCase())) ?? "";
  return text.slice(found.length);
}
