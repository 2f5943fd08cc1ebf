import { batch, computed, type Signal, signal } from "@preact/signals";
import { courseLanguageBasics } from "../../../course/course-language.ts";
import type { ExerciseRun } from "../exercise-run.ts";
import type { SentenceWithAndWithoutGap } from "../question-texts.ts";
import { hintCosts, nearMissCost } from "../results/scoring-rules.ts";
import { accentedLettersIn } from "./accent-keys.ts";
import {
  type AnswerBlanks,
  answerCells,
  createAnswerBlanks,
  hasHiddenLetters,
  revealLetter,
  revealWords,
  showShuffledLetters,
} from "./answer-blanks.ts";
import {
  judgeSpelling,
  matchesAnyWord,
  normalizeAnswer,
  rightWordIndexes,
  type SpellingRules,
  type SpellingVerdict,
} from "./answer-spelling-check.ts";

export interface TypedQuestionContent {
  picture: string;
  caption?: string;
  sentence?: SentenceWithAndWithoutGap;
  english: string;
  answer: string;
  /**
   * An article shown before the answer. The learner may type it or leave it out. If it is "", none is shown, and the
   * learner may type any article.
   */
  article?: string;
  /** The keys that all questions of the exercise share. Null if each question has its own. */
  accentKeys: string[] | null;
}

export type ContentWithoutAccentKeys = Omit<TypedQuestionContent, "accentKeys">;

/** Judges a typed answer. The article shown before the answer may be typed or left out. */
export function judgeTypedAnswer(
  { answer, article }: Pick<TypedQuestionContent, "answer" | "article">,
  typed: string,
  rules: SpellingRules,
): SpellingVerdict {
  const verdict = judgeSpelling(answer, dropArticle(typed, optionalArticles(article)), rules);
  // Some accepted words are listed with their article, such as "la merienda". Adds each article to the typed text, so
  // that "merienda" is right, too.
  const articles = article && !matchesAnyWord(rules.others, typed) ? courseLanguageBasics.articles : [];
  const whole = ["", ...articles].map((article) => judgeSpelling(answer, article + typed, rules));
  return [verdict, ...whole].find((one) => "wording" in one) ?? verdict;
}

export interface TypedAnswerRules extends SpellingRules {
  /** Whether the learner can buy hints. If so, wrong tries also reveal letters. */
  hints: boolean;
  /** Hides the blanks until the right answer shows, because their number would give too much away. */
  hidesLength?: boolean;
  /** A sprint question allows one try, within a time limit that depends on the answer. */
  sprint?: {
    beginsAfterMs: number;
    extraMs?: number;
    /**
     * After a wrong try or when the time is over, Enter continues only if the learner has typed the right answer.
     * Without this setting, it continues with any text.
     */
    asksRightAnswer?: boolean;
  };
  messages?: Partial<typeof answerMessages>;
}

export const answerMessages = {
  accents: "Good!\u00a0But\u00a0watch the\u00a0accents...",
  spelling: "Good\u00a0answer! But\u00a0watch\u00a0your\u00a0spelling...",
  shown: "Oops!\u00a0Here\u00a0is\u00a0the right\u00a0answer...",
  goOn: "Let's\u00a0continue!\u00a0Don't\u00a0worry\u00a0about\u00a0it.",
};

export type TypedQuestionHintName = "letter" | "shuffle" | "listen";

const triesBeforeAnswer = 3;

type State =
  | "open"
  /** The answer was nearly right. The right answer shows, and Enter continues. */
  | "near"
  /** No tries or no time left. The right answer shows, and Enter continues. */
  | "shown"
  /** No tries or no time left. The right answer shows, and the learner has to type it to continue. */
  | "failed"
  | "solved";

export class TypedQuestionState {
  readonly field = signal("");
  readonly state = signal<State>("open");
  readonly message = signal<keyof typeof answerMessages | null>(null);
  readonly wrongTries = signal(0);
  readonly usedHints = signal<readonly TypedQuestionHintName[]>([]);
  private readonly blanks: Signal<AnswerBlanks>;
  /** A right word that the learner typed, but not the one that the lesson teaches. */
  readonly ownWording = signal<string | null>(null);
  /**
   * The article shown before the answer. Undefined if the learner typed another right answer that has its own article,
   * such as "la nevera".
   */
  readonly article = computed(() => {
    const own = this.ownWording.value;
    return own && hasArticle(own) ? undefined : this.question.article;
  });
  private readonly wrongLetters = signal<readonly number[]>([]);
  readonly cells = computed(() =>
    answerCells(this.blanks.value, this.state.value === "open" ? null : this.wrongLetters.value),
  );

  constructor(
    readonly run: ExerciseRun,
    readonly question: TypedQuestionContent,
    readonly rules: TypedAnswerRules,
  ) {
    this.blanks = signal(createAnswerBlanks(question.answer, run.page.platform.random));
    if (!rules.sprint) return;
    const { beginsAfterMs, extraMs } = rules.sprint;
    run.startTimeLimit(sprintLimitMs(question.answer, extraMs), beginsAfterMs, () => this.failSprint());
  }

  /**
   * Judges the typed answer when the learner presses Enter. If the right answer shows already, continues with the next
   * question.
   */
  submit(): void {
    // Ignores the second of two quick presses of Enter, which would cost another try.
    if (!this.run.acceptsTaps) return;
    const { question, rules } = this;
    const state = this.state.peek();
    if (state === "near" || state === "shown") {
      this.continueAfterAnswer();
      return;
    }
    const typed = this.field.peek();
    const isBlank = dropArticle(typed, optionalArticles(question.article)).trim() === "";
    if (state === "solved" || (isBlank && question.answer !== "")) return;
    batch(() => {
      const verdict = judgeTypedAnswer(question, typed, rules);
      if ("wording" in verdict) this.showOwnWording(verdict.wording);
      if (verdict.kind === "right") this.finish();
      else if (verdict.kind !== "wrong") this.acceptNearMiss(verdict.kind, verdict.wrongLetters);
      else if (rules.sprint) this.failSprint();
      else this.countWrongTry(typed);
    });
  }

  continueAfterAnswer(): void {
    if (this.state.peek() === "open" || this.state.peek() === "solved") return;
    this.field.value = this.ownWording.peek() ?? this.question.answer;
    this.finish();
  }

  showHint(hint: TypedQuestionHintName): void {
    if (!this.offersHint(hint)) return;
    batch(() => {
      this.run.deductPoints(hintCosts[hint]);
      if (hint === "letter") this.blanks.value = revealLetter(this.blanks.peek());
      else this.usedHints.value = [...this.usedHints.peek(), hint];
      if (hint === "shuffle") this.blanks.value = showShuffledLetters(this.blanks.peek());
    });
    this.run.page.playSoundEffect("shimmer");
    if (hint === "listen")
      this.run.playRecording(this.run.question.recording, (wasHeard) => wasHeard || this.refundHint(hint));
  }

  private refundHint(hint: TypedQuestionHintName): void {
    // Once the right answer shows, the question's points are final.
    if (this.state.peek() !== "open") return;
    this.run.deductPoints(-hintCosts[hint]);
    this.usedHints.value = this.usedHints.peek().filter((used) => used !== hint);
  }

  offersHint(hint: TypedQuestionHintName): boolean {
    if (!this.rules.hints || this.state.value !== "open") return false;
    return hint === "letter" ? hasHiddenLetters(this.blanks.value) : !this.usedHints.value.includes(hint);
  }

  private showOwnWording(wording: string): void {
    const { answer, article = "" } = this.question;
    if (normalizeAnswer(wording) === normalizeAnswer(answer)) return;
    const [first] = hasArticle(wording) ? article + answer : answer;
    const isCapital = first !== first?.toLowerCase();
    const written = isCapital ? wording[0]!.toUpperCase() + wording.slice(1) : wording;
    this.ownWording.value = written;
    this.blanks.value = createAnswerBlanks(written, this.run.page.platform.random);
  }

  private finish(): void {
    batch(() => {
      this.message.value = this.rules.sprint && this.state.peek() === "near" ? "goOn" : null;
      this.state.value = "solved";
      this.run.handleRightAnswer(this.run.exercise.scoring.maxPoints);
    });
  }

  private acceptNearMiss(message: "accents" | "spelling", wrongLetters: readonly number[]): void {
    this.run.stopCountdown();
    // An answer that the learner copies after a failed try costs nothing more.
    if (this.state.peek() === "open") this.run.deductPoints(nearMissCost);
    this.run.page.playSoundEffect("pause");
    this.wrongLetters.value = wrongLetters;
    this.message.value = message;
    this.state.value = "near";
    this.run.handleAnswerShown();
  }

  private countWrongTry(typed: string): void {
    const before = this.blanks.peek();
    const blanks = this.rules.hints
      ? revealWords(before, rightWordIndexes(this.question.answer, typed))
      : before;
    const isHalfRight = blanks !== before;
    this.run.countError(isHalfRight ? "half" : "wrong");
    this.run.deductPoints(this.run.exercise.scoring.everyTry ?? 0);
    if (this.rules.hints) this.blanks.value = isHalfRight ? blanks : revealLetter(blanks);
    this.wrongTries.value++;
    if (this.wrongTries.peek() < triesBeforeAnswer) return;
    this.message.value = "shown";
    this.state.value = "shown";
    this.run.handleAnswerShown();
  }

  private failSprint(): void {
    batch(() => {
      if (this.state.peek() === "failed") this.run.signalError();
      else this.run.countError();
      this.run.stopCountdown("over");
      this.message.value = "shown";
      this.state.value = this.rules.sprint?.asksRightAnswer ? "failed" : "shown";
      this.run.handleAnswerShown();
    });
  }
}

function sprintLimitMs(answer: string, extraMs = 0): number {
  const letters = createAnswerBlanks(answer, () => 0).letters.length;
  const base = 8000 + 800 * letters + 3000 * accentedLettersIn(answer).length + extraMs;
  return 0.99 * 1.3 * base;
}

const hasArticle = (text: string) => dropArticle(text, courseLanguageBasics.articles) !== text;

function optionalArticles(shown: TypedQuestionContent["article"]): readonly string[] {
  if (shown === undefined) return [];
  return shown === "" ? courseLanguageBasics.articles : [shown];
}

function dropArticle(typed: string, articles: readonly string[]): string {
  const text = typed.trimStart().replace(/\s+/g, " ");
  const found = articles.find((one) => text.toLowerCase().startsWith(one.toLowerCase())) ?? "";
  return text.slice(found.length);
}
