import { signal } from "@preact/signals";
import { browserClock, type Clock } from "../timers.ts";
import { appVolume } from "./app-volume.ts";
import { onNextTap } from "./next-tap.ts";
import type { SoundChannel, SoundEventHandlers } from "./sound.ts";
import { preloadedSoundAddress, preloadSound } from "./sound-preloader.ts";

const loadTimeoutMs = 6000;
/** A sound that can't play is reported as ended after this time, so that the lesson goes on. */
const silentLengthMs = 600;

/**
 * When the phone pauses a sound, `interrupted` is called only after this time. If the phone hides the app meanwhile,
 * the lesson pauses anyway.
 */
const interruptionDelayMs = 500;

export class AudioElementChannel implements SoundChannel {
  address = "";
  private readonly isPlaying = signal(false);
  private readonly hasFailed = signal(false);
  private events: SoundEventHandlers = {};
  private state: "empty" | "loading" | "ready" | "failed" = "empty";
  private timer = 0;
  private ownVolume = 1;

  constructor(
    private readonly element: HTMLAudioElement,
    private readonly clock: Clock = browserClock,
  ) {
    element.preload = "auto";
    appVolume.subscribe(() => {
      this.volume = this.ownVolume;
    });
    element.addEventListener("canplay", () => this.finishLoading("ready"));
    element.addEventListener("error", () => this.finishLoading("failed"));
    element.addEventListener("ended", () => this.finish());
    element.addEventListener("pause", () =>
      this.clock.set(() => this.checkInterruption(), interruptionDelayMs),
    );
    element.addEventListener("timeupdate", () => this.events.progress?.(element.currentTime));
  }

  get playing(): boolean {
    return this.isPlaying.value;
  }
  private set playing(playing: boolean) {
    this.isPlaying.value = playing;
  }

  get failed(): boolean {
    return this.hasFailed.value;
  }

  load(address: string, events: SoundEventHandlers = {}): void {
    this.empty();
    this.address = address;
    this.events = events;
    this.state = "loading";
    if (preloadedSoundAddress(address)) this.open(address);
    else
      preloadSound(address).then((isThere) => {
        if (this.events !== events) return;
        if (isThere) this.open(address);
        else this.finishLoading("failed");
      });
  }

  private open(address: string): void {
    this.timer = this.clock.set(() => this.finishLoading("failed"), loadTimeoutMs);
    this.element.src = preloadedSoundAddress(address) ?? address;
    this.element.load();
  }

  play(): void {
    if (this.state === "empty") return;
    this.playing = true;
    if (this.state === "ready") this.begin();
    else if (this.state === "failed") this.endAfterSilence();
  }

  pause(): void {
    this.playing = false;
    if (this.state === "failed") this.clock.clear(this.timer);
    this.element.pause();
  }

  stop(): void {
    this.empty();
    this.hasFailed.value = false;
  }

  private empty(): void {
    this.pause();
    this.clock.clear(this.timer);
    this.events = {};
    this.state = "empty";
    this.address = "";
    // Empties the element. Because `load` runs during the learner's tap, browsers let the element play the next sound
    // without another tap.
    this.element.removeAttribute("src");
    this.element.load();
  }

  get volume(): number {
    return this.ownVolume;
  }
  set volume(volume: number) {
    this.ownVolume = Math.min(1, Math.max(0, volume));
    this.element.volume = this.ownVolume * appVolume.peek();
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

  private finishLoading(state: "ready" | "failed"): void {
    if (this.state !== "loading") return;
    this.clock.clear(this.timer);
    this.state = state;
    this.hasFailed.value = state === "failed";
    this.events.ready?.();
    if (this.playing) this.play();
  }

  private begin(): void {
    const address = this.address;
    this.element.play().catch((reason: unknown) => {
      if (this.address !== address || !this.playing) return;
      const errorName = reason instanceof DOMException ? reason.name : "";
      // An AbortError is no failure: the sound was paused or replaced while it was starting.
      if (errorName === "AbortError") return;
      console.log(`Playback failed because: ${reason}`);
      // Browsers refuse to play sound before the first tap on a page, so the sound starts at the next tap.
      if (errorName === "NotAllowedError")
        onNextTap(() => this.address === address && this.playing && this.begin());
      else this.endAfterSilence();
    });
  }

  private endAfterSilence(): void {
    this.clock.clear(this.timer);
    this.timer = this.clock.set(() => this.finish(false), silentLengthMs);
  }

  /**
   * Reports that the phone or the browser has paused the sound. If the app itself has paused it, `playing` is already
   * false.
   */
  private checkInterruption(): void {
    if (!this.playing || this.state !== "ready" || !this.element.paused || this.element.ended) return;
    if (this.events.interrupted) {
      this.playing = false;
      this.events.interrupted();
    } else this.finish();
  }

  private finish(wasHeard = true): void {
    if (!this.playing) return;
    this.playing = false;
    this.events.ended?.(wasHeard);
  }
}
