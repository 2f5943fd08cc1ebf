import { signal } from "@preact/signals";
import { playEffect } from "../../lesson/music.ts";
import { cards } from "../../progress/cards.ts";
import {
  type CountedActivity,
  extraScores,
  type SentenceLength,
  sentenceLengths,
} from "../../progress/extra-scores.ts";
import { goals, withDayOfUse } from "../../progress/goals.ts";
import { changeAndSend, readKept } from "../../progress/list.ts";
import { dealt } from "../deck.ts";
import type { SideScreen } from "../side-screen.ts";
import { Practice } from "./practice.ts";
import { holdsSentence } from "./sentences.ts";
import { Sentences, type Source } from "./sources.ts";

export type Stage = "activities" | "lengths" | "practice";

/** So few cards are no practice. */
const tooFewCards = 5;

export class ExtraScreen {
  readonly stage = signal<Stage>("activities");
  readonly panel = signal<"none" | "lengths" | "dictionary">("none");
  readonly activity = signal<CountedActivity>("3");
  readonly practice = signal<Practice | null>(null);
  /** The sentences of the running practice come from flash cards. */
  readonly ofCards = signal(false);
  private readonly cards;
  /** Chosen last: cards count for it, too. */
  private difficulty: SentenceLength = "hard";
  private sentences;

  constructor(readonly side: SideScreen) {
    const { learner, platform } = side;
    this.sentences = new Sentences(platform);
    this.cards = dealt(readKept(learner, cards).filter(holdsSentence), platform.random);
    side.offerReturn();
  }

  get hasCards(): boolean {
    return this.cards.length > tooFewCards;
  }

  /** What the learner has reached in the chosen activity, by length. */
  reached(): { length: SentenceLength; count: number }[] {
    const { counters } = readKept(this.side.learner, extraScores);
    return sentenceLengths.map((length) => ({ length, count: counters[`${this.activity.value}${length}`] }));
  }

  choose = (activity: CountedActivity): void => {
    this.activity.value = activity;
    this.stage.value = "lengths";
  };

  practiseRandom = (length: SentenceLength): void => {
    this.difficulty = length;
    this.startLesson(this.sentences.random(length));
  };

  practiseCards = (): void => this.startLesson(this.sentences.ofCards(this.cards), true);

  private startLesson(source: Source, ofCards = false): void {
    const { learner, platform } = this.side;
    playEffect(platform, "transition");
    changeAndSend(learner, goals, (days) => withDayOfUse(days, new Date(platform.scope.clock.now())));
    this.practice.value?.end();
    this.ofCards.value = ofCards;
    this.panel.value = "none";
    this.stage.value = "practice";
    const activity = this.activity.value;
    // What was typed from cards counts for no length.
    const counter = ofCards && activity === "4" ? null : (`${activity}${this.difficulty}` as const);
    this.practice.value = new Practice(this.side, source, counter);
  }

  /** Back to the choice of activities. */
  showActivities = (): void => {
    this.practice.value?.end();
    this.practice.value = null;
    this.panel.value = "none";
    this.stage.value = "activities";
  };

  /** The screen as it was opened: sentences that were practised may come again. */
  startAgain = (): void => {
    this.sentences = new Sentences(this.side.platform);
    this.showActivities();
  };

  togglePanel = (panel: "lengths" | "dictionary"): void => {
    this.panel.value = this.panel.value === panel ? "none" : panel;
  };

  closePanel = (): void => {
    this.panel.value = "none";
  };

  backAction = (): void => {
    if (this.panel.value !== "none") this.closePanel();
    else if (this.stage.value === "activities") this.side.homeMenu();
    else this.startAgain();
  };

  openFlashCards = (): void => this.side.leaveFor({ screen: "flash" }, { extra: "true" });
}
