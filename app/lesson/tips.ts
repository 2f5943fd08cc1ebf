import { signal } from "@preact/signals";
import { tipMarks } from "../../course/tip-marks.ts";
import type { Learner } from "../account/learner.ts";
import { commonSound, playEffect } from "../platform/common-sounds.ts";
import type { Platform } from "../platform/platform.ts";
import { readKept } from "../progress/list.ts";
import { nextSlide, slides, withAllSlidesSeen, withSlideSeen } from "../progress/slides.ts";
import { FirstWord } from "./first-word.ts";
import type { Player } from "./player.ts";
import type { Presentation } from "./presentation.ts";

interface Surroundings {
  platform: Platform;
  learner: Learner;
  player: Player;
  presentation: Presentation;
  /** The last one is seen. */
  onEnd(): void;
}

/** The tips before the first lesson of a kind. */
export class Tips {
  /** The one that shows. */
  readonly slide = signal(0);
  /** How often the one that is spoken has come to its end: the "Okay" button pulses then. */
  readonly heard = signal(0);
  /** Follows the first tip, where the lesson has words. */
  readonly firstWord = signal<FirstWord | null>(null);

  /** The tips seen on this page: a full device keeps none. */
  private seenHere: readonly boolean[] = [];

  constructor(private readonly around: Surroundings) {}

  private get seen(): readonly boolean[] {
    return readKept(this.around.learner, slides).map(
      (isSeen, slide) => isSeen || this.seenHere[slide] === true,
    );
  }

  /** Shows the first one that is still to be seen; false when there is none. */
  showNext(): boolean {
    const { player, presentation } = this.around;
    const slide = nextSlide(this.seen, player.tipSlides);
    this.slide.value = slide ?? 0;
    this.firstWord.value = null;
    if (slide === null) return false;
    presentation.say(commonSound(`tips${slide}`) + (tipMarks[slide] ?? ""), (wasHeard) => {
      this.heard.value += 1;
      // A tip without its recording stays until it is read.
      if (wasHeard && slide === player.tipSlides[0]) this.tryFirstWord();
    });
    return true;
  }

  private tryFirstWord(): void {
    const { platform, player, presentation } = this.around;
    if (!player.wordsToTry) return;
    const [word, other] = player.wordsToTry;
    const { scope, random } = platform;
    const effect = (name: string) => playEffect(platform, name);
    const firstWord = new FirstWord(word, other, { presentation, scope, random, playEffect: effect });
    this.firstWord.value = firstWord;
    firstWord.begin();
  }

  confirm = (): void => this.see((seen) => withSlideSeen(seen, this.slide.value));
  skip = (): void => this.see(withAllSlidesSeen);

  private see(change: (seen: readonly boolean[]) => readonly boolean[]): void {
    const { learner, onEnd } = this.around;
    this.seenHere = change(this.seen);
    const seen = slides.format(this.seenHere)!;
    learner.kept.set(slides.key, seen);
    if (this.showNext()) return;
    learner.updateDatabase(slides.field, seen);
    onEnd();
  }
}
