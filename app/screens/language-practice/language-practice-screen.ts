import { signal } from "@preact/signals";
import { lastLessonNumberByModule } from "../../../course/map/lesson-numbers.ts";
import { isSentenceFlashCard } from "../../exercise/language-practice-sentences.ts";
import { adjacentLesson, type Direction, markLessonSkipped } from "../../lesson/adjacent-lesson.ts";
import { playSoundEffect } from "../../platform/sound/common-sounds.ts";
import { flashCards } from "../../progress/flash-cards.ts";
import {
  type CountedSkill,
  languagePracticeScores,
  type SentenceLength,
  sentenceLengths,
} from "../../progress/language-practice-scores.ts";
import { readStored } from "../../progress/stored-list.ts";
import { type Deck, dealDeck } from "../flash-card-deck.ts";
import type { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import { ConversationLines } from "./conversation-lines.ts";
import { PracticeSession } from "./practice-session.ts";
import { ReadingPractice } from "./reading/reading-practice.ts";
import { type FindNextSentence, SentencePicker } from "./sentence-picker.ts";

type PracticeStage = "skills" | "levels" | "lengths" | "resuming" | "practice" | "reading";
export type PanelName = "lengths" | "dictionary" | "menu" | "help";

const minCardsForPractice = 6;
const openingEffectMs = 800;
const resumeNoticeMs = 1000;
/** Longer, because the learner must have read the notice before the text field opens. */
const resumeNoticeBeforeTypingMs = 1300;

export class LanguagePracticeScreen {
  readonly stage = signal<PracticeStage>("skills");
  readonly panel = signal<PanelName | null>(null);
  readonly skill = signal<CountedSkill>("3");
  readonly practice = signal<PracticeSession | null>(null);
  readonly usesCards = signal(false);
  readonly conversation: ConversationLines | null;
  readonly reading;
  /** If true, the screen begins with speaking, and the back arrow leads to the pronunciation trainer. */
  private readonly cameFromPronunciation;
  private cards: Deck;
  /**
   * The sentence length that the learner chose last. Practice with flash cards offers no choice of length, so
   * its results are stored under this one.
   */
  private lastChosenLength: SentenceLength = "hard";
  private sentences;

  constructor(readonly context: SecondaryScreenContext) {
    const { platform } = context;
    const { convo, pronun } = platform.navigation.parameters;
    const number = Number.parseInt(convo ?? "", 10);
    const isConversation = number >= 1 && number <= lastLessonNumberByModule.convo;
    this.conversation = isConversation ? new ConversationLines(context, number) : null;
    this.cameFromPronunciation = pronun !== undefined;
    this.sentences = new SentencePicker(platform);
    this.reading = new ReadingPractice(context);
    this.cards = this.dealCards();
    context.savePage();
    this.restart();
  }

  private dealCards(): Deck {
    const { learner, platform } = this.context;
    return dealDeck(readStored(learner, flashCards).filter(isSentenceFlashCard), platform.random);
  }

  get hasEnoughCards(): boolean {
    return this.cards.length >= minCardsForPractice;
  }

  countsByLength(): { length: SentenceLength; count: number }[] {
    const { counters } = readStored(this.context.learner, languagePracticeScores);
    return sentenceLengths.map((length) => ({ length, count: counters[`${this.skill.value}${length}`] }));
  }

  chooseSpeaking = (): void => {
    this.stage.value = "levels";
  };

  chooseReading = (): void => {
    this.stage.value = "reading";
  };

  chooseSkill = (skill: CountedSkill): void => {
    this.skill.value = skill;
    if (this.conversation) this.practiceConversation(this.conversation);
    else this.stage.value = "lengths";
  };

  private practiceConversation(conversation: ConversationLines): void {
    const skill = this.skill.value;
    const start = () => this.startPractice(conversation.linesFor(skill), null);
    if (!conversation.hasStoredLine(skill)) {
      start();
      return;
    }
    this.stage.value = "resuming";
    const noticeMs = skill === "4" ? resumeNoticeBeforeTypingMs : resumeNoticeMs;
    this.context.platform.scope.after("resume", noticeMs, start);
  }

  restartConversation = (): void => {
    const { conversation } = this;
    if (!conversation) return;
    conversation.restart(this.skill.value);
    this.practiceConversation(conversation);
  };

  practiceRandom = (length: SentenceLength): void => {
    this.lastChosenLength = length;
    this.usesCards.value = false;
    this.startPractice(this.sentences.random(length), `${this.skill.value}${length}`);
  };

  practiceCards = (): void => {
    const skill = this.skill.value;
    this.usesCards.value = true;
    this.cards = this.dealCards();
    // Skill "4" is typing. Typed sentences from flash cards aren't counted.
    const counter = skill === "4" ? null : (`${skill}${this.lastChosenLength}` as const);
    this.startPractice(this.sentences.ofCards(this.cards), counter);
  };

  private startPractice(findNextSentence: FindNextSentence, counter: PracticeSession["counter"]): void {
    // Another sentence length, chosen during practice, brings the next sentence at once.
    const isOpening = this.panel.value !== "lengths";
    if (isOpening) playSoundEffect(this.context.platform, "transition");
    this.practice.value?.end();
    this.panel.value = null;
    this.stage.value = "practice";
    this.practice.value = new PracticeSession(
      this.context,
      findNextSentence,
      counter,
      isOpening ? openingEffectMs : 0,
    );
  }

  tapTitle = (): void => {
    if (this.conversation) this.openLesson();
    // After a right answer, the next sentence is already on its way.
    else if (!this.practice.value?.isNextDue) this.showSkills();
  };

  showSkills = (): void => {
    this.context.platform.scope.cancel("resume");
    this.practice.value?.end();
    this.practice.value = null;
    this.reading.leave();
    this.panel.value = null;
    this.stage.value = "skills";
  };

  /**
   * Shows the list of skills, and forgets which sentences were already practiced, so that they may come
   * again.
   */
  restart = (): void => {
    this.sentences = new SentencePicker(this.context.platform);
    this.showSkills();
    if (this.cameFromPronunciation) this.chooseSpeaking();
  };

  togglePanel = (panel: PanelName): void => {
    this.panel.value = this.panel.value === panel ? null : panel;
    if (this.panel.value === "menu") playSoundEffect(this.context.platform, "transition");
  };

  closePanel = (): void => {
    this.panel.value = null;
  };

  get backStepsInPage(): number {
    const stage = this.stage.value;
    if (stage === "reading") return 1 + this.reading.backStepsInPage;
    return stage === "skills" || (stage === "levels" && this.cameFromPronunciation) ? 0 : 1;
  }

  goBack = (): void => {
    const stage = this.stage.value;
    if (this.panel.value) this.closePanel();
    else if (stage === "reading" && this.reading.goBack()) return;
    else if (stage === "levels" && this.cameFromPronunciation) this.context.leaveFor({ screen: "pronun" });
    else if (stage !== "skills") this.restart();
    else if (this.conversation) this.openExercises();
    else this.context.openHome();
  };

  openFlashCards = (): void => this.context.leaveFor({ screen: "flash" }, { extra: "true" });

  openLesson = (): void => this.openConversation("lesson");
  openExercises = (): void => this.openConversation("quiz");

  private openConversation(refer: "lesson" | "quiz"): void {
    if (!this.conversation) return;
    this.context.leaveFor({ module: "convo", lesson: this.conversation.number }, { refer });
  }

  nextLesson = (): void => this.openAdjacentLesson("next");
  previousLesson = (): void => this.openAdjacentLesson("previous");

  private openAdjacentLesson(direction: Direction): void {
    if (!this.conversation) return;
    const here = { module: "convo", lesson: this.conversation.number } as const;
    if (direction === "next") markLessonSkipped(this.context, here);
    this.context.leaveFor(adjacentLesson(this.context, here, direction));
  }

  openLessonMenu = (): void => {
    this.context.clearSavedPage();
    this.context.leaveFor({ screen: "home" });
  };
}
