import { signal } from "@preact/signals";
import { atFirstTap } from "./first-tap.ts";
import type { LoopingChannel } from "./looping-channel.ts";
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
  /** What was to be heard last can't be had, or not in time. A view that reads it follows it. */
  readonly missing: boolean;
  /** The loaded path, or "". */
  readonly path: string;
  /** Seconds; 0 while unknown. */
  readonly duration: number;
  position: number;
}

export interface SoundEvents {
  ready?(): void;
  /** `wasHeard` is false for a sound that could not play. */
  ended?(wasHeard: boolean): void;
  /**
   * The device took the sound away: headphones were pulled out, or something else speaks. `play` goes on with it. Where
   * nobody listens to this, the sound has ended.
   */
  taken?(): void;
  /** A few times a second while the sound plays. */
  progress?(position: number): void;
}

/** Plays one tune over and over. */
export type Music = Pick<SoundChannel, "play" | "pause" | "stop" | "volume"> & { load(path: string): void };

export interface Sound {
  speech: SoundChannel;
  music: Music;
  effects: SoundChannel;
  /** Loads sounds that will soon play, so that they start at once. False: some can't be had. */
  prepare(paths: readonly string[]): Promise<boolean>;
}

/** A sound counts as missing when nothing of it has come for so long, or when it doesn't get ready in this time. */
const patienceMs = 6000;
/** It may still come, and is there when it is asked for again. */
const longPatienceMs = 30_000;
/** A sound that can't play counts as ended after this wait. */
const silentLengthMs = 600;

/** A phone that shows something else takes the sound first and hides the page next: then the page rests as a whole. */
const takenAfterMs = 500;

/** Prepared sounds are small; those of a few steps ahead and back are enough. */
const mostPrepared = 24;
/** Addresses to play them from. */
const prepared = new Map<string, string>();
const preparing = new Map<string, Coming>();

/** A sound on its way. */
interface Coming {
  isThere: Promise<boolean>;
  /** When it was asked for, or a part of it came. */
  movedAt: number;
}

function bring(path: string): Coming {
  const known = preparing.get(path);
  // Who asks again long after nothing came asks anew.
  if (known && Date.now() - known.movedAt < 2 * patienceMs) return known;
  const coming: Coming = { isThere: Promise.resolve(true), movedAt: Date.now() };
  if (prepared.has(path)) return coming;
  preparing.set(path, coming);
  const moves = () => {
    coming.movedAt = Date.now();
  };
  coming.isThere = load(path, moves).finally(() => preparing.get(path) === coming && preparing.delete(path));
  return coming;
}

/** False as well when nothing of it comes for a while. */
const prepare = (path: string): Promise<boolean> => {
  const coming = bring(path);
  return Promise.race([coming.isThere, standsStill(coming)]);
};

async function standsStill(coming: Coming): Promise<false> {
  const since = Date.now();
  for (let restMs = patienceMs; restMs > 0; ) {
    await new Promise((done) => setTimeout(done, restMs));
    restMs = Math.max(coming.movedAt, since) + patienceMs - Date.now();
  }
  return false;
}

async function load(path: string, moves: () => void): Promise<boolean> {
  const sound = await madeFile(path, { patienceMs: longPatienceMs, moves });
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
    music: laterMusic(),
    effects: new ElementChannel(new Audio()),
  };
}

/** A tune weighs as much as the words of a lesson, and nobody waits for it: it comes after them, and so does its player. */
function laterMusic(): Music {
  let player: Promise<LoopingChannel> | undefined;
  let volume = 1;
  const recordings = () => Promise.all([...preparing.values()].map(({ isThere }) => isThere));
  const tell = (step: (player: LoopingChannel) => void) => void player?.then(step, () => {});
  return {
    load(path) {
      player ??= import("./looping-channel.ts").then(({ LoopingChannel }) => new LoopingChannel(recordings));
      player.catch(() => {
        player = undefined; // without its music a lesson is still a lesson; the next time may go well
      });
      tell((player) => player.load(path));
    },
    play: () => tell((player) => player.play()),
    pause: () => tell((player) => player.pause()),
    stop: () => tell((player) => player.stop()),
    get volume() {
      return volume;
    },
    set volume(wanted) {
      volume = wanted;
      tell((player) => {
        player.volume = wanted;
      });
    },
  };
}

class ElementChannel implements SoundChannel {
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
    if (prepared.has(path)) this.open(path);
    else
      prepare(path).then((isThere) => {
        if (this.events !== events) return;
        if (isThere) this.open(path);
        else this.settle("missing");
      });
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
      if (refused) atFirstTap(() => this.path === path && this.playing && this.begin());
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

/** For tests: sounds that are ready at once and end when the test says so. */
export class FakeChannel implements SoundChannel {
  path = "";
  playing = false;
  missing = false;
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
  end(wasHeard = true): void {
    if (!this.playing) return;
    this.playing = false;
    this.events.ended?.(wasHeard);
  }
}
