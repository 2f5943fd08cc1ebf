import { AudioElementChannel } from "./audio-element-channel.ts";
import type { MusicPlayer } from "./music-player.ts";
import { preloadSound } from "./preloaded-sounds.ts";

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

export function browserSound(): Sound {
  return {
    prepare: async (paths) => (await Promise.all(paths.map(preloadSound))).every(Boolean),
    speech: new AudioElementChannel(new Audio()),
    music: laterMusic(),
    effects: new AudioElementChannel(new Audio()),
  };
}

/** A tune weighs as much as the words of a lesson, and nobody waits for it: it comes after them, and so does its player. */
function laterMusic(): Music {
  let player: Promise<MusicPlayer> | undefined;
  let volume = 1;
  const tell = (step: (player: MusicPlayer) => void) => void player?.then(step, () => {});
  return {
    load(path) {
      player ??= import("./music-player.ts").then(({ MusicPlayer }) => new MusicPlayer());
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
