import { computed, signal } from "@preact/signals";
import { pronunciationRecordingPaths } from "../../../course/pronunciation.ts";
import { pronunciationRecordingHashes } from "../../../course/pronunciation-recording-hashes.ts";
import {
  chosenVoice,
  isSoundCompleted,
  pronunciationProgress,
  voiceChoices,
  withChosenVoice,
  withSoundCompleted,
} from "../../progress/pronunciation-progress.ts";
import { changeAndSend, readStored } from "../../progress/stored-list.ts";
import type { SecondaryScreenContext } from "../secondary-screen-startup.tsx";
import type { RecordingError, TimerBarAnimation } from "../voice-recorder-controls.tsx";
import { playRecording, recordLearner } from "../voice-recording.ts";
import {
  entryAfter,
  labelEntryOf,
  learnerRecordingMs,
  positionInSound,
  soundAfter,
  soundNumberOf,
} from "./sound-entries.ts";

type NativeVoice = "male" | "female";

export type RecorderState = "idle" | NativeVoice | "you" | "asking" | "recording" | RecordingError;

/**
 * How far the learner is with a word. While a recording is made, it is "unheard", which disables the record button.
 */
type WordStage = "unheard" | "heard" | "compared";

const nativeVolume = 0.7;
const usualMs = 2000;

const addressOf = (recording: string) => `/${recording}${pronunciationRecordingHashes[recording] ?? ""}`;

export class PronunScreen {
  readonly currentEntry = signal(1);
  readonly isMenuOpen = signal(true);
  readonly hasChosen = signal(false);
  readonly recorderState = signal<RecorderState>("idle");
  readonly stage = signal<WordStage>("unheard");
  readonly timerBar = signal<TimerBarAnimation | null>(null);
  private readonly progress;

  readonly sound = computed(() => soundNumberOf(this.currentEntry.value));
  readonly voice = computed(() => chosenVoice(this.progress.value));

  private nativeMs = usualMs;
  private learnerMs = usualMs;
  private recordingPath = "";
  private timerBarCount = 0;
  private playScope;

  constructor(readonly context: SecondaryScreenContext) {
    const { learner, platform } = context;
    this.progress = signal(readStored(learner, pronunciationProgress));
    this.playScope = platform.scope.child();
    context.recordDayOfUse();
    context.savePage();
  }

  isCompleted(sound: number): boolean {
    return isSoundCompleted(this.progress.value, sound);
  }

  toggleCompleted = (sound: number): void => {
    const completed = !this.isCompleted(sound);
    this.changeProgress((progress) => withSoundCompleted(progress, sound, completed));
  };

  switchVoice = (): void => {
    const next = voiceChoices[(voiceChoices.indexOf(this.voice.value) + 1) % voiceChoices.length]!;
    this.changeProgress((progress) => withChosenVoice(progress, next));
  };

  private changeProgress(change: (progress: readonly string[]) => readonly string[]): void {
    this.progress.value = changeAndSend(this.context.learner, pronunciationProgress, change);
  }

  /**
   * Opens or closes the menu of sounds. If the learner closes it without having chosen a sound, the first sound
   * opens.
   */
  toggleMenu = (): void => {
    if (!this.isMenuOpen.value) {
      this.stop();
      this.isMenuOpen.value = true;
    } else if (this.hasChosen.value) this.isMenuOpen.value = false;
    else this.openSound(1);
  };

  openSound = (sound: number): void => {
    if (!this.hasChosen.value) this.context.platform.device.downloadLesson("pronun");
    this.hasChosen.value = true;
    this.isMenuOpen.value = false;
    this.openEntry(labelEntryOf(sound));
  };

  stepSounds = (steps: number): void => this.openSound(soundAfter(this.sound.value, steps));
  stepWords = (steps: number): void => this.openEntry(entryAfter(this.currentEntry.value, steps));

  openEntry = (entry: number): void => {
    this.context.recordDayOfUse();
    this.currentEntry.value = entry;
    this.preload();
    this.listen();
  };

  listen = (): void => {
    this.startStage("unheard");
    this.playNative(() => {
      if (positionInSound(this.currentEntry.value) === 0) this.stepWords(1);
      else this.becomeIdle("heard");
    });
  };

  recordSound = (): Promise<void> => {
    const playScope = this.startStage("unheard");
    this.recorderState.value = "asking";
    this.learnerMs = learnerRecordingMs(this.nativeMs);
    return recordLearner(this.context.platform, playScope, this.learnerMs, {
      started: () => {
        this.recorderState.value = "recording";
        this.startTimerBar(this.learnerMs);
      },
      finished: (path) => {
        console.log("recordAudio():Audio Success");
        this.recordingPath = path;
        this.compare();
      },
      failed: (error) => {
        this.becomeIdle("heard");
        this.recorderState.value = error;
      },
    });
  };

  playAgain = (): void => {
    this.startStage("compared");
    this.compare();
  };

  private compare(): void {
    this.recorderState.value = "you";
    this.startTimerBar(this.learnerMs);
    playRecording(this.context.platform.sound.speech, this.recordingPath, 1, () =>
      this.playNative(() => this.becomeIdle("compared"), true),
    );
  }

  private playNative(then: () => void, isComparison = false, voice = this.firstVoice()): void {
    this.recorderState.value = voice;
    if (isComparison) this.startTimerBar(this.nativeMs);
    const { speech } = this.context.platform.sound;
    playRecording(
      speech,
      addressOf(pronunciationRecordingPaths(this.currentEntry.value)[voice]),
      nativeVolume,
      () => {
        if (isComparison) console.log("native done playing");
        else this.nativeMs = speech.duration * 1000 || usualMs;
        if (voice === "male" && this.voice.value === "both") this.playNative(then, isComparison, "female");
        else then();
      },
    );
  }

  private firstVoice(): NativeVoice {
    return this.voice.value === "female" ? "female" : "male";
  }

  stop = (): void => {
    this.startStage(this.stage.value);
  };

  private startStage(stage: WordStage) {
    const { scope, sound } = this.context.platform;
    this.playScope.end();
    sound.speech.stop();
    this.playScope = scope.child();
    this.becomeIdle(stage);
    return this.playScope;
  }

  private becomeIdle(stage: WordStage): void {
    this.stage.value = stage;
    this.recorderState.value = "idle";
    this.timerBar.value = null;
  }

  private startTimerBar(ms: number): void {
    this.timerBar.value = { count: ++this.timerBarCount, ms };
  }

  /** Loads all words of the current sound in advance, so that they play at once, also offline. */
  private preload(): void {
    const label = labelEntryOf(this.sound.value);
    const paths = [0, 1, 2, 3, 4, 5].flatMap((position) =>
      Object.values(pronunciationRecordingPaths(label + position)),
    );
    this.context.platform.sound.prepare(paths.map(addressOf));
  }
}
