import { signal } from "@preact/signals";
import { tipRecordingHashes } from "../../course/tip-recording-hashes.ts";
import { commonSound, playEffect } from "../platform/common-sounds.ts";
import type { Platform } from "../platform/platform.ts";
import type { Learner } from "../progress/learner.ts";
import { readKept } from "../progress/stored-list.ts";
import { nextSlide, slides, withAllSlidesSeen, withSlideSeen } from "../progress/tip-slides.ts";
import type { FirstWord } from "./first-word-exercise.ts";
import type { Player } from "./player.ts";
import type { Presentation } from "./presentation.ts";

interface TipsContext {
  platform: Platform;
  learner: Learner;
  player: Player;
  presentation: Presentation;
  /** Called after the last tip. */
  onEnd(): void;
}

/** The tips that show before the first lesson of a kind. */
export class IntroTips {
  /** The number of the tip that shows. */
  readonly slide = signal(0);
  /** How many tips were spoken to their end. The "Okay" button pulses then. */
  readonly heard = signal(0);
  /** The word to try, which follows the first tip. Null where the lesson has no words. */
  readonly firstWord = signal<FirstWord | null>(null);

  /** The tips seen on this page. A device without room can't store them. */
  private seenHere: readonly boolean[] = [];

  constructor(private readonly context: TipsContext) {}

  private get seen(): readonly boolean[] {
    return readKept(this.context.learner, slides).map(
      (isSeen, slide) => isSeen || this.seenHere[slide] === true,
    );
  }

  /** Shows the first tip that the learner has not seen. False when there is none. */
  showNext(): boolean {
    const { player, presentation } = this.context;
    const slide = nextSlide(this.seen, player.tipSlides);
    this.slide.value = slide ?? 0;
    this.firstWord.value = null;
    if (slide === null) return false;
    presentation.say(commonSound(`tips${slide}`) + (tipRecordingHashes[slide] ?? ""), (wasHeard) => {
      this.heard.value += 1;
      // Without its recording the tip has to be read: it stays until the learner goes on.
      if (wasHeard && slide === player.tipSlides[0]) this.tryFirstWord();
    });
    return true;
  }

  private tryFirstWord(): void {
    const { platform, player, presentation } = this.context;
    const { scope, random } = platform;
    const effect = (name: string) => playEffect(platform, name);
    const firstWord = player.makeFirstWord?.({ presentation, scope, random, playEffect: effect }) ?? null;
    this.firstWord.value = firstWord;
    firstWord?.begin();
  }

  confirm = (): void => this.see((seen) => withSlideSeen(seen, this.slide.value));
  skip = (): void => this.see(withAllSlidesSeen);

  private see(change: (seen: readonly boolean[]) => readonly boolean[]): void {
    const { learner, onEnd } = this.context;
    this.seenHere = change(this.seen);
    const seen = slides.format(this.seenHere)!;
    learner.kept.set(slides.key, seen);
    if (this.showNext()) return;
    learner.updateDatabase(slides.field, seen);
    onEnd();
  }
}
