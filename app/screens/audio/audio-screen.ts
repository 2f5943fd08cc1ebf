import { computed, signal } from "@preact/signals";
import { courseWideFiles } from "../../../course/course-wide-file-paths.ts";
import type { AudioCourseContent } from "../../../course/lesson-content.ts";
import { lastLessonNumberByModule } from "../../../course/map/lesson-numbers.ts";
import { storeHiddenSince } from "../../account/session-timeout.ts";
import type { LockScreenPlayer } from "../../platform/sound/lock-screen-player.ts";
import { saveMenuOfSavedPage } from "../../progress/last-menu.ts";
import type { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import { type AudioOptionName, readAudioOptions, withOptionStepped } from "./audio-options.ts";
import { type Passage, passagesOf } from "./conversation-passages.ts";
import { Playback } from "./playback.ts";

const doubleTapMs = 1000;
const prefetchedConversations = 3;

/** Returns the number of the passage that contains a line. Passage 0 is the title, so line 0 is passage 1. */
const passageOf = (line: number) => line + 1;
const lineOf = (passage: number) => passage - 1;

/**
 * Plays conversations to learners who don't look at the screen. The option "At the end" decides what follows
 * a conversation.
 */
export class AudioScreen {
  readonly options;
  readonly conversationNumber;
  readonly isPlaying = signal(false);
  readonly stopReason = signal<"offline" | "not loaded" | null>(null);
  readonly playback;
  readonly heardShare = computed(
    () => Math.max(0, lineOf(this.playback.currentPassage.value)) / this.lines.value,
  );
  /** The list of conversations: undefined while it loads, null if it can't be loaded. */
  private readonly conversations = signal<AudioCourseContent | null | undefined>(undefined);
  private nextLine = 0;

  private readonly playableNumbers = computed(() => playableNumbersIn(this.conversations.value));
  readonly lines = computed(() => this.conversation?.lines.length ?? 0);
  readonly isMissing = computed(() => this.conversations.value === null);
  readonly adjacentConversations = computed(() => ({
    previous: this.adjacentConversation(-1),
    next: this.adjacentConversation(1),
  }));

  constructor(
    readonly context: SecondaryScreenContext,
    readonly player: LockScreenPlayer,
  ) {
    const { learner, platform } = context;
    this.playback = new Playback(platform, player);
    this.options = signal(readAudioOptions(learner));
    const opened = Number.parseInt(platform.navigation.parameters.convo ?? "", 10);
    const isConversation = opened >= 1 && opened <= lastLessonNumberByModule.convo;
    this.conversationNumber = signal(isConversation ? opened : 1);
    if (isConversation) {
      saveMenuOfSavedPage(platform, learner);
      context.savePage();
    }
    void this.load();
  }

  load = async (): Promise<void> => {
    this.conversations.value = undefined;
    const { requests } = this.context.platform;
    this.conversations.value = await requests.read<AudioCourseContent>(courseWideFiles.audioCourse);
    const [first] = this.playableNumbers.value;
    if (first && !this.lines.value) this.conversationNumber.value = first;
    this.preload();
  };

  private preload(): void {
    if (this.conversation) this.playback.preload(passagesOf(this.conversation, this.options.value));
  }

  private get conversation() {
    return this.conversations.value?.[this.conversationNumber.value];
  }

  titleOf(conversation: number): string {
    return this.conversations.value?.[conversation]?.title ?? `Conversation ${conversation}`;
  }

  private adjacentConversation(step: 1 | -1): number {
    const numbers = this.playableNumbers.value;
    const index = numbers.indexOf(this.conversationNumber.value) + step + numbers.length;
    return numbers[index % numbers.length] ?? this.conversationNumber.value;
  }

  changeOption = (name: AudioOptionName, step: 1 | -1): void => {
    this.options.value = withOptionStepped(this.options.value, name, step);
    this.context.learner.storedTexts.set(name, this.options.value[name]);
  };

  nextConversation = (): void => this.selectConversation(this.adjacentConversations.value.next);
  previousConversation = (): void => this.selectConversation(this.adjacentConversations.value.previous);

  private selectConversation(conversation: number): void {
    this.nextLine = 0;
    this.conversationNumber.value = conversation;
    this.preload();
  }

  startAudio = (): void => {
    if (!this.lines.value) return;
    this.context.recordDayOfUse();
    this.context.platform.device.keepDisplayOn(true);
    this.context.platform.device.downloadLesson(`convo${this.conversationNumber.value}`);
    // After an hour in the background, the app returns to the login. This hour begins anew here, because a
    // learner who listens is still using the app.
    storeHiddenSince(this.context.platform, this.context.learner.storeKeyPrefix);
    this.isPlaying.value = true;
    this.stopReason.value = null;
    this.showOnLockScreen();
    this.playFrom(this.nextLine === 0 ? 0 : passageOf(this.nextLine));
  };

  stopAtLine = (): void => {
    const { playback, lines, options } = this;
    const line = lineOf(playback.currentPassage.value);
    // With the option "Play after", each line is followed by its English translation. If the learner has
    // heard both, the next start begins with the following line.
    const isLineOver = options.value.english === "Play after" && line >= 0 && playback.isSpeechOver;
    this.nextLine = Math.min(Math.max(0, isLineOver ? line + 1 : line), lines.value - 1);
    this.stop();
  };

  private stop(): void {
    this.playback.stop();
    this.context.platform.device.keepDisplayOn(false);
    this.isPlaying.value = false;
  }

  /**
   * Jumps to the line that the learner has chosen on the progress bar. `share` is the tapped place on the bar, from 0
   * to 1. Touch screens need a double tap, because a single one may be an accident.
   */
  jumpToLine = (share: number, isTouch: boolean): void => {
    const { scope } = this.context.platform;
    if (isTouch && !scope.pending("double tap")) {
      scope.after("double tap", doubleTapMs, () => {});
      return;
    }
    const line = Math.max(0, Math.floor(share * this.lines.value));
    this.playFrom(passageOf(Math.min(line, this.lines.value)));
  };

  private playFrom(passage: number): void {
    const conversation = {
      passages: passagesOf(this.conversation!, this.options.value),
      upcomingPassages: this.upcomingPassages(),
      ended: () => this.conversationEnded(),
      recordingsMissing: () => {
        this.stopAtLine();
        this.stopReason.value = this.context.platform.device.isOnline() ? "not loaded" : "offline";
      },
    };
    void this.playback.play(conversation, passage);
  }

  private conversationEnded(): void {
    const { whenDone } = this.options.value;
    this.nextLine = 0;
    if (whenDone === "Play next") this.nextConversation();
    if (whenDone === "Stop") this.stop();
    else this.startAudio();
  }

  private upcomingPassages(): Passage[] {
    if (this.options.value.whenDone !== "Play next") return [];
    const numbers = this.playableNumbers.value;
    const index = numbers.indexOf(this.conversationNumber.value);
    const next = [...numbers, ...numbers].slice(index + 1, index + 1 + prefetchedConversations);
    return next.flatMap((number) => passagesOf(this.conversations.value![number]!, this.options.value));
  }

  private showOnLockScreen(): void {
    const number = this.conversationNumber.value;
    const change = (step: () => void) => () => {
      step();
      this.startAudio();
    };
    this.player.showOnLockScreen(
      { title: this.titleOf(number), collection: "TAVLO Audio", picture: `/screens/convo${number}.jpg` },
      {
        nexttrack: change(this.nextConversation),
        previoustrack: change(this.previousConversation),
        seekbackward: () => this.playFrom(Math.max(0, this.playback.currentPassage.value - 1)),
      },
    );
  }

  backToLesson = (): void => {
    const { navigation } = this.context.platform;
    if (navigation.parameters.convo)
      this.context.leaveFor({ module: "convo", lesson: this.conversationNumber.value });
    else this.context.openHome();
  };
}

function playableNumbersIn(conversations: AudioCourseContent | null | undefined): number[] {
  if (!conversations) return Array.from({ length: lastLessonNumberByModule.convo }, (_, index) => index + 1);
  return Object.keys(conversations).map(Number);
}
