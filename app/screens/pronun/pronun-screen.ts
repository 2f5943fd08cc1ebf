import { computed, signal } from "@preact/signals";
import { recordingPaths } from "../../../course/pronunciation.ts";
import { pronunciationRecordingHashes } from "../../../course/pronunciation-recording-hashes.ts";
import {
  isCompleted,
  pronunciationProgress,
  voiceOf,
  voices,
  withCompleted,
  withVoice,
} from "../../progress/pronunciation-progress.ts";
import { changeAndSend, readStored } from "../../progress/stored-list.ts";
import type { SideScreen } from "../side-screen.tsx";
import type { RecordingFault, TimerBar } from "../voice-recorder.tsx";
import { recordLearner } from "../voice-recording.ts";
import { entryAfter, labelOf, positionOf, recordingTime, soundAfter, soundOf } from "./sound-entries.ts";

type NativeVoice = "male" | "female";

/** The current step with a word: who is heard or recorded, or why recording failed. */
export type PronunStep = "still" | NativeVoice | "you" | "asking" | "recording" | RecordingFault;

/**
 * What the learner has done with the current word. Learners hear the word, record themselves, then compare
 * both recordings.
 */
export type Stage = "unheard" | "heard" | "compared";

const nativeVolume = 0.7;
const usualTime = 2000;

const addressOf = (recording: string) => `/${recording}${pronunciationRecordingHashes[recording] ?? ""}`;

export class PronunScreen {
  readonly currentEntry = signal(1);
  readonly isMenuOpen = signal(true);
  /** Whether the learner has chosen a sound. Before that, only the menu of sounds shows. */
  readonly hasChosen = signal(false);
  readonly step = signal<PronunStep>("still");
  readonly stage = signal<Stage>("unheard");
  readonly timerBar = signal<TimerBar | null>(null);
  private readonly pronunInfo;

  readonly sound = computed(() => soundOf(this.currentEntry.value));
  readonly voice = computed(() => voiceOf(this.pronunInfo.value));

  private nativeTime = usualTime;
  private wordTime = usualTime;
  private recordingPath = "";
  private timerBarCount = 0;
  /**
   * Timers and callbacks of the current playback or recording. The scope ends when another playback or
   * recording begins.
   */
  private playScope;

  constructor(readonly side: SideScreen) {
    const { learner, platform } = side;
    this.pronunInfo = signal(readStored(learner, pronunciationProgress));
    this.playScope = platform.scope.child();
    side.recordDayOfUse();
    side.savePage();
  }

  isCompleted(sound: number): boolean {
    return isCompleted(this.pronunInfo.value, sound);
  }

  toggleCompleted = (sound: number): void => {
    const completed = !this.isCompleted(sound);
    this.changeInfo((info) => withCompleted(info, sound, completed));
  };

  /**
   * Switches between the two native speakers, a man and a woman. The current recording isn't interrupted.
   */
  switchVoice = (): void => {
    const next = voices[(voices.indexOf(this.voice.value) + 1) % voices.length]!;
    this.changeInfo((info) => withVoice(info, next));
  };

  private changeInfo(change: (info: readonly string[]) => readonly string[]): void {
    this.pronunInfo.value = changeAndSend(this.side.learner, pronunciationProgress, change);
  }

  /**
   * Opens or closes the menu of sounds. If the learner closes it without having chosen a sound, the first
   * sound opens.
   */
  toggleMenu = (): void => {
    if (!this.isMenuOpen.value) {
      this.stop();
      this.isMenuOpen.value = true;
    } else if (this.hasChosen.value) this.isMenuOpen.value = false;
    else this.openSound(1);
  };

  openSound = (sound: number): void => {
    if (!this.hasChosen.value) this.side.platform.device.cacheMediaOf("/pronun/");
    this.hasChosen.value = true;
    this.isMenuOpen.value = false;
    this.openEntry(labelOf(sound));
  };

  stepSounds = (steps: number): void => this.openSound(soundAfter(this.sound.value, steps));
  stepWords = (steps: number): void => this.openEntry(entryAfter(this.currentEntry.value, steps));

  /**
   * Shows an entry of the sound and plays it. If the entry is the sound's label, the sound's first word
   * follows.
   */
  openEntry = (entry: number): void => {
    this.side.recordDayOfUse();
    this.currentEntry.value = entry;
    this.preload();
    this.listen();
  };

  listen = (): void => {
    this.startStage("unheard");
    this.playNative(() => {
      if (positionOf(this.currentEntry.value) === 0) this.stepWords(1);
      else this.becomeIdle("heard");
    });
  };

  recordSound = (): Promise<void> => {
    const playScope = this.startStage("unheard");
    this.step.value = "asking";
    this.wordTime = recordingTime(this.nativeTime);
    return recordLearner(this.side.platform, playScope, this.wordTime, {
      started: () => {
        this.step.value = "recording";
        this.startTimerBar(this.wordTime);
      },
      finished: (path) => {
        this.recordingPath = path;
        this.compare();
      },
      failed: (fault) => {
        this.becomeIdle("heard");
        this.step.value = fault;
      },
    });
  };

  playAgain = (): void => {
    this.startStage("compared");
    this.compare();
  };

  /** Plays the learner's recording, then the native speakers. */
  private compare(): void {
    this.step.value = "you";
    this.startTimerBar(this.wordTime);
    this.play(this.recordingPath, 1, () => this.playNative(() => this.becomeIdle("compared"), true));
  }

  private playNative(then: () => void, showsTimerBar = false, voice = this.firstVoice()): void {
    this.step.value = voice;
    if (showsTimerBar) this.startTimerBar(this.nativeTime);
    const { speech } = this.side.platform.sound;
    this.play(addressOf(recordingPaths(this.currentEntry.value)[voice]), nativeVolume, () => {
      this.nativeTime = speech.duration * 1000 || usualTime;
      if (voice === "male" && this.voice.value === "both") this.playNative(then, showsTimerBar, "female");
      else then();
    });
  }

  private firstVoice(): NativeVoice {
    return this.voice.value === "female" ? "female" : "male";
  }

  private play(path: string, volume: number, ended: () => void): void {
    const { speech } = this.side.platform.sound;
    speech.load(path, { ended });
    speech.volume = volume;
    speech.play();
  }

  stop = (): void => {
    this.startStage(this.stage.value);
  };

  private startStage(stage: Stage) {
    const { scope, sound } = this.side.platform;
    this.playScope.end();
    sound.speech.stop();
    this.playScope = scope.child();
    this.becomeIdle(stage);
    return this.playScope;
  }

  private becomeIdle(stage: Stage): void {
    this.stage.value = stage;
    this.step.value = "still";
    this.timerBar.value = null;
  }

  private startTimerBar(ms: number): void {
    this.timerBar.value = { count: ++this.timerBarCount, ms };
  }

  /** Preloads all recordings of the sound, so that its words play without a delay, also offline. */
  private preload(): void {
    const label = labelOf(this.sound.value);
    const paths = [0, 1, 2, 3, 4, 5].flatMap((position) => Object.values(recordingPaths(label + position)));
    this.side.platform.sound.prepare(paths.map(addressOf));
  }
}
