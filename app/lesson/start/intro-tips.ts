import { signal } from "@preact/signals";
import { tipRecordingHashes } from "../../../course/tip-recording-hashes.ts";
import type { Platform } from "../../platform/platform.ts";
import { commonSoundAddress, playSoundEffect } from "../../platform/sound/common-sounds.ts";
import type { Learner } from "../../progress/learner.ts";
import {
  nextUnseenTip,
  seenIntroTips,
  withAllTipsSeen,
  withTipSeen,
} from "../../progress/seen-intro-tips.ts";
import { readStored } from "../../progress/stored-list.ts";
import type { LessonDefinition } from "../lesson-definition.ts";
import type { StepPlayback } from "../slides/step-playback.ts";
import type { WelcomeExercise } from "./welcome-exercise.ts";

interface TipsContext {
  platform: Platform;
  learner: Learner;
  lesson: LessonDefinition;
  playback: StepPlayback;
  onEnd(): void;
}

/** The tips that a lesson shows before it starts: those of its `introTips` that the learner hasn't seen yet. */
export class IntroTips {
  readonly current = signal(0);
  readonly heard = signal(0);
  readonly welcomeExercise = signal<WelcomeExercise | null>(null);

  /**
   * Which tips were shown since the page opened. They are also stored, but if the device's storage is full, only this
   * list keeps them from showing again.
   */
  private seenHere: readonly boolean[] = [];

  constructor(private readonly context: TipsContext) {}

  private get seen(): readonly boolean[] {
    return readStored(this.context.learner, seenIntroTips).map(
      (isSeen, tip) => isSeen || this.seenHere[tip] === true,
    );
  }

  /** Shows the next tip. Returns false if the learner has seen all tips. */
  showNext(): boolean {
    const { lesson, playback } = this.context;
    const tip = nextUnseenTip(this.seen, lesson.introTips);
    this.current.value = tip ?? 0;
    this.welcomeExercise.value = null;
    if (tip === null) return false;
    playback.playSound(commonSoundAddress(`tips${tip}`) + (tipRecordingHashes[tip] ?? ""), (wasHeard) => {
      this.heard.value += 1;
      // A tip whose recording couldn't be played stays, so that the learner can read it.
      if (wasHeard && tip === lesson.introTips[0]) this.beginWelcomeExercise();
    });
    return true;
  }

  private beginWelcomeExercise(): void {
    const { platform, lesson, playback } = this.context;
    const { scope, random } = platform;
    const effect = (name: string) => playSoundEffect(platform, name);
    const exercise =
      lesson.createWelcomeExercise?.({ playback, scope, random, playSoundEffect: effect }) ?? null;
    this.welcomeExercise.value = exercise;
    exercise?.begin();
  }

  confirm = (): void => this.markSeen((seen) => withTipSeen(seen, this.current.value));
  skip = (): void => this.markSeen(withAllTipsSeen);

  private markSeen(change: (seen: readonly boolean[]) => readonly boolean[]): void {
    const { learner, onEnd } = this.context;
    this.seenHere = change(this.seen);
    const seen = seenIntroTips.format(this.seenHere)!;
    learner.storedTexts.set(seenIntroTips.key, seen);
    if (this.showNext()) return;
    learner.sendField(seenIntroTips.field, seen);
    onEnd();
  }
}
