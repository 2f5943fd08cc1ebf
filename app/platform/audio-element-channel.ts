import { signal } from "@preact/signals";
import { onNextTap } from "./next-tap.ts";
import { preloadedSound, preloadSound } from "./preloaded-sounds.ts";
import { programVolume } from "./program-volume.ts";
import type { SoundChannel, SoundEvents } from "./sound.ts";
import { browserClock, type Clock } from "./timers.ts";

/** A sound that doesn't get ready in this time counts as missing. */
const patienceMs = 6000;
/** One that can't play counts as ended after this wait. */
const silentLengthMs = 600;

/** A phone that shows something else takes the sound first and hides the page next: then the page rests as a whole. */
const takenAfterMs = 500;

/** Plays speech and effects with an element of the page. */
export class AudioElementChannel implements SoundChannel {
  path = "";
  private readonly isPlaying = signal(false);
  private readonly isMissing = signal(false);
  private events: SoundEvents = {};
  private state: "empty" | "loading" | "ready" | "missing" = "empty";
  private waiting = 0;
  private ownVolume = 1;

  constructor(
    private readonly element: HTMLAudioElement,
    private readonly clock: Clock = browserClock,
  ) {
    element.preload = "auto";
    programVolume.subscribe(() => {
      this.volume = this.ownVolume;
    });
    element.addEventListener("canplay", () => this.settle("ready"));
    element.addEventListener("error", () => this.settle("missing"));
    element.addEventListener("ended", () => this.finish());
    element.addEventListener("pause", () => this.clock.set(() => this.noticeTaken(), takenAfterMs));
    element.addEventListener("timeupdate", () => this.events.progress?.(element.currentTime));
  }

  get playing(): boolean {
    return this.isPlaying.value;
  }
  private set playing(playing: boolean) {
    this.isPlaying.value = playing;
  }

  get missing(): boolean {
    return this.isMissing.value;
  }

  load(path: string, events: SoundEvents = {}): void {
    this.empty();
    this.path = path;
    this.events = events;
    this.state = "loading";
    if (preloadedSound(path)) this.open(path);
    else
      preloadSound(path).then((isThere) => {
        if (this.events !== events) return;
        if (isThere) this.open(path);
        else this.settle("missing");
      });
  }

  private open(path: string): void {
    this.waiting = this.clock.set(() => this.settle("missing"), patienceMs);
    this.element.src = preloadedSound(path) ?? path;
    this.element.load();
  }

  play(): void {
    if (this.state === "empty") return;
    this.playing = true;
    if (this.state === "ready") this.begin();
    else if (this.state === "missing") this.endSoon();
  }

  pause(): void {
    this.playing = false;
    if (this.state === "missing") this.clock.clear(this.waiting);
    this.element.pause();
  }

  rewind(): void {
    if (this.state === "ready") this.element.currentTime = 0;
  }

  stop(): void {
    this.empty();
    this.isMissing.value = false;
  }

  private empty(): void {
    this.pause();
    this.clock.clear(this.waiting);
    this.events = {};
    this.state = "empty";
    this.path = "";
    // Phones let an element play by itself once it has loaded in a tap. The next sound may come too late for that.
    this.element.removeAttribute("src");
    this.element.load();
  }

  get volume(): number {
    return this.ownVolume;
  }
  set volume(volume: number) {
    this.ownVolume = Math.min(1, Math.max(0, volume));
    this.element.volume = this.ownVolume * programVolume.peek();
  }

  get duration(): number {
    return Number.isFinite(this.element.duration) ? this.element.duration : 0;
  }

  get position(): number {
    return this.element.currentTime;
  }
  set position(seconds: number) {
    if (this.state === "ready") this.element.currentTime = seconds;
  }

  private settle(state: "ready" | "missing"): void {
    if (this.state !== "loading") return;
    this.clock.clear(this.waiting);
    this.state = state;
    this.isMissing.value = state === "missing";
    this.events.ready?.();
    if (this.playing) this.play();
  }

  private begin(): void {
    const path = this.path;
    this.element.play().catch((reason: unknown) => {
      if (this.path !== path || !this.playing) return;
      const refused = reason instanceof DOMException && reason.name === "NotAllowedError";
      // Before the first tap browsers keep pages silent: the tap makes the sound good.
      if (refused) onNextTap(() => this.path === path && this.playing && this.begin());
      else this.endSoon();
    });
  }

  private endSoon(): void {
    this.clock.clear(this.waiting);
    this.waiting = this.clock.set(() => this.finish(false), silentLengthMs);
  }

  /** Whatever the app itself stops isn't `playing` any more. */
  private noticeTaken(): void {
    if (!this.playing || this.state !== "ready" || !this.element.paused || this.element.ended) return;
    if (this.events.taken) {
      this.playing = false;
      this.events.taken();
    } else this.finish();
  }

  private finish(wasHeard = true): void {
    if (!this.playing) return;
    this.playing = false;
    this.events.ended?.(wasHeard);
  }
}
