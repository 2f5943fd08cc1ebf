import { signal } from "@preact/signals";
import { atFirstTap } from "./first-tap.ts";
import { LoopingChannel } from "./looping-channel.ts";
import { madeFile } from "./made-files.ts";
import { programVolume } from "./program-volume.ts";
import { browserClock, type Clock } from "./time.ts";

/**
 * One player of the screen. Sound always ends: a missing file, a refused play and a recording that never gets
 * ready all report "ended" after a short wait, so that no lesson and no exercise can hang.
 */
export interface SoundChannel {
  /** Sets the sound to play. `ready` comes once, when it can start (or is known to be missing). */
  load(path: string, events?: SoundEvents): void;
  /** Starts, or goes on after a pause. */
  play(): void;
  pause(): void;
  /** Back to the start, without starting. */
  rewind(): void;
  /** Forgets the sound and its events. */
  stop(): void;
  volume: number;
  /** A view that reads it follows it. */
  readonly playing: boolean;
  /** The loaded path, or "". */
  readonly path: string;
  /** Seconds; 0 while unknown. */
  readonly duration: number;
  position: number;
}

export interface SoundEvents {
  ready?(): void;
  ended?(): void;
  /**
   * The device took the sound away: headphones were pulled out, or something else speaks. `play` goes on with it. Where
   * nobody listens to this, the sound has ended.
   */
  taken?(): void;
  /** A few times a second while the sound plays. */
  progress?(position: number): void;
}

export interface Sound {
  speech: SoundChannel;
  /** Loops. */
  music: SoundChannel;
  effects: SoundChannel;
  /** Loads sounds that will soon play, so that they start at once. False: some can't be had. */
  prepare(paths: readonly string[]): Promise<boolean>;
}

/** How long a sound may take to load, and then to get ready, before it counts as missing. */
const patienceMs = 6000;
/** A sound that can't play counts as ended after this wait. */
const silentLengthMs = 600;

/** A phone that shows something else takes the sound first and hides the page next: then the page rests as a whole. */
const takenAfterMs = 500;

/** Prepared sounds are small; those of a few steps ahead and back are enough. */
const mostPrepared = 24;
/** Addresses to play them from. */
const prepared = new Map<string, string>();
const preparing = new Map<string, Promise<boolean>>();

function prepare(path: string): Promise<boolean> {
  if (prepared.has(path)) return Promise.resolve(true);
  const loading = preparing.get(path) ?? load(path).finally(() => preparing.delete(path));
  preparing.set(path, loading);
  return loading;
}

async function load(path: string): Promise<boolean> {
  const sound = await madeFile(path, patienceMs);
  if (!sound) return false;
  prepared.set(path, URL.createObjectURL(sound));
  for (const [oldest, address] of prepared) {
    if (prepared.size <= mostPrepared) break;
    prepared.delete(oldest);
    URL.revokeObjectURL(address);
  }
  return true;
}

export function browserSound(): Sound {
  return {
    prepare: async (paths) => (await Promise.all(paths.map(prepare))).every(Boolean),
    speech: new ElementChannel(new Audio()),
    music: new LoopingChannel(),
    effects: new ElementChannel(new Audio()),
  };
}

class ElementChannel implements SoundChannel {
  path = "";
  private readonly isPlaying = signal(false);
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

  load(path: string, events: SoundEvents = {}): void {
    this.stop();
    this.path = path;
    this.events = events;
    this.state = "loading";
    if (prepared.has(path)) this.open(path);
    else {
      // Phones let an element play by itself once it has loaded in a tap: the sound may come too late for that.
      this.element.removeAttribute("src");
      this.element.load();
      prepare(path).then((isThere) => {
        if (this.events !== events) return;
        if (isThere) this.open(path);
        else this.settle("missing");
      });
    }
  }

  private open(path: string): void {
    this.waiting = this.clock.set(() => this.settle("missing"), patienceMs);
    this.element.src = prepared.get(path) ?? path;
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
    this.pause();
    this.clock.clear(this.waiting);
    this.events = {};
    this.state = "empty";
    this.path = "";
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
    this.events.ready?.();
    if (this.playing) this.play();
  }

  private begin(): void {
    const path = this.path;
    this.element.play().catch((reason: unknown) => {
      if (this.path !== path || !this.playing) return;
      const refused = reason instanceof DOMException && reason.name === "NotAllowedError";
      // Before the first tap browsers keep pages silent: the tap makes the sound good.
      if (refused) atFirstTap(() => this.path === path && this.playing && this.begin());
      else this.endSoon();
    });
  }

  private endSoon(): void {
    this.clock.clear(this.waiting);
    this.waiting = this.clock.set(() => this.finish(), silentLengthMs);
  }

  /** Whatever the app itself stops isn't `playing` any more. */
  private noticeTaken(): void {
    if (!this.playing || this.state !== "ready" || !this.element.paused || this.element.ended) return;
    if (this.events.taken) {
      this.playing = false;
      this.events.taken();
    } else this.finish();
  }

  private finish(): void {
    if (!this.playing) return;
    this.playing = false;
    this.events.ended?.();
  }
}

/** For tests: sounds that are ready at once and end when the test says so. */
export class FakeChannel implements SoundChannel {
  path = "";
  playing = false;
  volume = 1;
  duration = 1;
  position = 0;
  /** Every path that was started, oldest first. */
  readonly played: string[] = [];
  private events: SoundEvents = {};

  load(path: string, events: SoundEvents = {}): void {
    this.path = path;
    this.events = events;
    this.playing = false;
    events.ready?.();
  }
  play(): void {
    if (!this.playing && this.path) this.played.push(this.path);
    this.playing = this.path !== "";
  }
  pause(): void {
    this.playing = false;
  }
  rewind(): void {
    this.position = 0;
  }
  stop(): void {
    this.playing = false;
    this.path = "";
    this.events = {};
  }
  end(): void {
    if (!this.playing) return;
    this.playing = false;
    this.events.ended?.();
  }
}
