import { computed, type Signal, signal } from "@preact/signals";
import type { AnyLessonContent, FlashCardReference } from "../../../course/lesson-content.ts";
import { findLessonWithKey, type LessonKey, lessons } from "../../../course/lessons.ts";
import { moduleOfCard } from "../../../course/modules.ts";
import { connectionTimeoutMs } from "../../platform/connection-timeout.ts";
import { flashCards, isSameCard, withoutCard } from "../../progress/flash-cards.ts";
import { changeAndSend, changeStored, readStored, type StoredList } from "../../progress/stored-list.ts";
import { lessonContentAddress } from "../../screen-addresses.ts";
import {
  copyCount,
  cyclicIndexesAfter,
  type Deck,
  dealDeck,
  limitCopies,
  moveEqualCardsApart,
  withCardLessOften,
  withCardMoreOften,
} from "../flash-card-deck.ts";
import type { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import {
  cardFilters,
  cardsMissingForExercises,
  codeOfLesson,
  lessonCodeOfCard,
  lessonKeyOfCard,
  matchesFilter,
  nextFilter,
} from "./card-filters.ts";
import { type CardSides, cardSidesOf } from "./card-sides.ts";
import {
  storedChosenLessons,
  storedFilter,
  storedFrontLanguage,
  storedInstructionsRead,
} from "./flash-card-options.ts";

interface ShownCard {
  /** Grows with each card shown, so that screen readers also announce a card that is shown twice in a row. */
  showing: number;
  card: FlashCardReference;
  sides: CardSides;
}

export type EmptyReason = "no cards" | "none in category" | "none of chosen lessons" | "unreadable";
export type CardChangeNotice = "removed" | "shown less" | "shown more";
export type CardAction = "know" | "repeat" | "next" | "previous";

/**
 * Returns the notice for a changed number of copies. Returns null if the number is still the same, because the
 * device's storage is full.
 */
function noticeOf(copiesBefore: number, copies: number): CardChangeNotice | null {
  if (copies === 0) return "removed";
  if (copies === copiesBefore) return null;
  return copies < copiesBefore ? "shown less" : "shown more";
}

const speakAfterMs = 500;
const noticeMs = 800;
const nextCardAfterMs = 1000;
const retryMissingAfterMs = 60_000;

export class FlashScreen {
  readonly storedCards: Signal<readonly FlashCardReference[]>;
  readonly deck: Signal<Deck>;
  readonly filter;
  readonly frontLanguage;
  private readonly chosen;
  readonly shown = signal<ShownCard | null>(null);
  readonly isFlipped = signal(false);
  readonly emptyReason = signal<EmptyReason | null>(null);
  readonly notice = signal<CardChangeNotice | null>(null);
  readonly showsInstructions = signal(false);
  /** The action that follows when the learner lifts the key or finger. The view highlights its button. */
  readonly pendingAction = signal<CardAction | null>(null);
  readonly panel = signal<"none" | "lessons" | "delete">("none");
  private currentIndex = -1;
  private searches = 0;
  private showings = 0;
  private readonly contents = new Map<LessonKey, AnyLessonContent>();
  /**
   * Lessons that couldn't be loaded. Their cards are skipped for a while, because on a dead connection each try takes
   * seconds.
   */
  private readonly missing = new Set<LessonKey>();
  /** An answered card stays visible until the next card has loaded, but can't be answered twice. */
  private isAnswered = false;

  readonly chosenCodes = computed(() => this.chosen.value ?? this.deck.value.map(lessonCodeOfCard));
  readonly visibleCards = computed(() => this.deck.value.filter((card) => this.matchesFilter(card)).length);
  readonly copies = computed(() =>
    this.shown.value ? copyCount(this.storedCards.value, this.shown.value.card) : 0,
  );
  readonly cardsMissing = computed(() => cardsMissingForExercises(this.storedCards.value, this.filter.value));
  readonly lessons = computed(() => {
    const codes = new Set(this.storedCards.value.map(lessonCodeOfCard));
    return lessons.filter((lesson) => codes.has(codeOfLesson(lesson)));
  });

  constructor(readonly context: SecondaryScreenContext) {
    const { learner, platform } = context;
    this.storedCards = signal(readStored(learner, flashCards));
    this.deck = signal(dealDeck(this.storedCards.value, platform.random));
    this.filter = signal(readStored(learner, storedFilter));
    this.frontLanguage = signal(readStored(learner, storedFrontLanguage));
    const chosen = readStored(learner, storedChosenLessons);
    this.chosen = signal(chosen);
    if (this.storedCards.value.length > 0) context.recordDayOfUse();
    learner.storedTexts.set("saved", "flash/index?extra=true");
    context.sendPosition();
    this.waitWhileHidden();
    if (this.storedCards.value.length === 0 || readStored(learner, storedInstructionsRead))
      void this.showAdjacentCard(1);
    else this.showsInstructions.value = true;
  }

  /** Keeps the next card back while the app is hidden. Its recording would be heard from a locked phone. */
  private waitWhileHidden(): void {
    const { appEvents, scope } = this.context.platform;
    appEvents.on("pause", () => {
      scope.cancel("next card");
      scope.cancel("say");
    });
    appEvents.on("resume", () => this.isAnswered && this.nextCard());
  }

  private matchesFilter(card: FlashCardReference): boolean {
    return matchesFilter(card, this.filter.value, this.chosenCodes.value);
  }

  private storeOption<Value>(list: StoredList<Value>, value: Value): void {
    changeStored(this.context.learner, list, () => value);
  }

  nextCard = (): void => void this.showAdjacentCard(1);
  prevCard = (): void => void this.showAdjacentCard(-1);

  private async showAdjacentCard(step: 1 | -1): Promise<void> {
    this.context.platform.scope.cancel("next card");
    this.showsInstructions.value = false;
    const search = ++this.searches;
    const deck = this.deck.value;
    const current = this.shown.value?.card;
    const fitting = cyclicIndexesAfter(deck, this.currentIndex, step).filter((index) =>
      this.matchesFilter(deck[index]!),
    );
    // Shows the same card again only if there is no other.
    const isSame = (index: number) => current !== undefined && isSameCard(deck[index]!, current);
    const others = fitting.filter((index) => !isSame(index));
    for (const index of [...others, ...fitting.filter(isSame)]) {
      const card = deck[index]!;
      const content = await this.read(card);
      if (search !== this.searches) return;
      const sides = content && cardSidesOf(card, content);
      if (!sides) continue;
      this.currentIndex = index;
      this.isAnswered = false;
      this.show(card, sides);
      return;
    }
    this.missing.clear();
    this.context.platform.sound.speech.stop();
    this.shown.value = null;
    if (deck.length === 0) this.emptyReason.value = "no cards";
    else if (fitting.length > 0) this.emptyReason.value = "unreadable";
    else
      this.emptyReason.value = this.filter.value === "custom" ? "none of chosen lessons" : "none in category";
  }

  private async read(card: FlashCardReference): Promise<AnyLessonContent | null> {
    const key = lessonKeyOfCard(card);
    const loaded = this.contents.get(key);
    if (loaded || this.missing.has(key) || !findLessonWithKey(key)) return loaded ?? null;
    const { requests, scope } = this.context.platform;
    // Waits longer for the first card, because without it there is nothing to see.
    const isFirst = !this.shown.value && this.missing.size === 0;
    const content = await requests.read<AnyLessonContent>(
      lessonContentAddress(moduleOfCard(card), card.lesson),
      isFirst ? undefined : connectionTimeoutMs,
    );
    if (content) this.contents.set(key, content);
    else {
      this.missing.add(key);
      scope.after("retry missing", retryMissingAfterMs, () => this.missing.clear());
    }
    return content;
  }

  private show(card: FlashCardReference, sides: CardSides): void {
    this.context.recordDayOfUse();
    this.emptyReason.value = null;
    this.isFlipped.value = false;
    this.shown.value = { showing: ++this.showings, card, sides };
    this.context.platform.scope.cancel("say");
    this.context.platform.sound.speech.stop();
    this.speakIfForeign();
  }

  flipCard = (): void => {
    if (!this.shown.value) return;
    this.isFlipped.value = !this.isFlipped.value;
    this.speakIfForeign();
  };

  private speakIfForeign(): void {
    const { scope, sound } = this.context.platform;
    const isForeign = (this.frontLanguage.value === "foreign") !== this.isFlipped.value;
    if (!this.shown.value || !isForeign) return;
    sound.speech.load(this.shown.value.sides.recording, {
      ready: () => scope.after("say", speakAfterMs, () => sound.speech.play()),
    });
  }

  showLess = (): void => this.answer(withCardLessOften);
  showMore = (): void => this.answer(withCardMoreOften);
  removeCard = (): void => this.answer(withoutCard);

  private answer(
    change: (
      storedCards: readonly FlashCardReference[],
      card: FlashCardReference,
    ) => readonly FlashCardReference[],
  ): void {
    const { learner, platform } = this.context;
    const { scope } = platform;
    const card = this.shown.value?.card;
    if (!card || this.isAnswered) return;
    this.isAnswered = true;
    this.searches += 1;
    // Reads the copies again, because another window may have changed them. If it has removed the card, this one still
    // shows it once.
    const before = Math.max(1, copyCount(readStored(learner, flashCards), card));
    this.storedCards.value = changeAndSend(learner, flashCards, (storedCards) => change(storedCards, card));
    const copies = copyCount(this.storedCards.value, card);
    const deck = this.deck.value;
    this.deck.value = moveEqualCardsApart(
      copies > before ? [...deck, card] : limitCopies(deck, card, copies),
    );
    this.notice.value = noticeOf(before, copies);
    scope.after("notice", noticeMs, () => {
      this.notice.value = null;
    });
    scope.after("next card", nextCardAfterMs, this.nextCard);
  }

  runAction = (action: CardAction): void =>
    ({ know: this.showLess, repeat: this.showMore, next: this.nextCard, previous: this.prevCard })[action]();

  closeInstructions = (): void => {
    this.storeOption(storedInstructionsRead, true);
    this.nextCard();
  };

  switchLanguage = (): void => {
    this.frontLanguage.value = this.frontLanguage.value === "english" ? "foreign" : "english";
    this.storeOption(storedFrontLanguage, this.frontLanguage.value);
    if (this.showsInstructions.value) this.nextCard();
    else if (this.shown.value) this.show(this.shown.value.card, this.shown.value.sides);
  };

  switchFilter = (): void => {
    this.filter.value = nextFilter(this.filter.value);
    this.storeOption(storedFilter, this.filter.value);
    this.nextCard();
  };

  /**
   * Selects lessons whose cards the learner wants to see, or deselects them. Lessons without cards stay selected,
   * because the learner may add cards again.
   */
  chooseLessons = (codes: readonly string[], isOn: boolean): void => {
    const others = this.chosenCodes.value.filter((code) => !codes.includes(code));
    const ticked = new Set(isOn ? [...others, ...codes] : others);
    this.chosen.value = lessons.map(codeOfLesson).filter((code) => ticked.has(code));
    this.storeOption(storedChosenLessons, this.chosen.value);
  };

  closePanel = (): void => {
    const wasChoosing = this.panel.value === "lessons";
    this.panel.value = "none";
    if (wasChoosing) this.nextCard();
  };

  deleteCards = (which: "all" | "category"): void => {
    const { learner, platform } = this.context;
    const { category } = cardFilters[this.filter.value].deletes;
    this.storedCards.value = changeAndSend(learner, flashCards, (storedCards) =>
      which === "all" ? [] : storedCards.filter((card) => card.category !== category),
    );
    this.deck.value = dealDeck(this.storedCards.value, platform.random);
    this.currentIndex = -1;
    this.panel.value = "none";
    this.nextCard();
  };

  takeExercises = (): void => {
    const { exercise } = cardFilters[this.filter.value];
    if (exercise) this.context.leaveFor({ module: exercise.module, lesson: 0 }, { flash: "on" });
  };

  goBack = (): void => {
    if (this.panel.value === "lessons") this.closePanel();
    else this.leave();
  };

  leave = (): void => {
    if (this.context.platform.navigation.parameters.extra) this.context.leaveFor({ screen: "extra" });
    else this.context.openHome();
  };
}
