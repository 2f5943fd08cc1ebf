import { AudioElementChannel } from "./audio-element-channel.ts";
import type { MusicPlayer } from "./music-player.ts";
import { preloadSound } from "./preloaded-sounds.ts";

/**
 * Plays one sound at a time. Every sound ends: a missing file, a refused play and a recording that never
 * loads all report `ended` after a short wait, so that no lesson or exercise can hang.
 */
export interface SoundChannel {
  /**
   * Sets the sound to play. `events.ready` is called once, when the sound can start or is known to be
   * missing.
   */
  load(path: string, events?: SoundEvents): void;
  /** Starts the sound, or resumes it after a pause. */
  play(): void;
  pause(): void;
  /** Goes back to the start of the sound without playing it. */
  rewind(): void;
  /** Stops the sound, and removes its event handlers. */
  stop(): void;
  volume: number;
  /** Whether a sound is playing. Views that read this are updated. */
  readonly playing: boolean;
  /** Whether the last sound couldn't be loaded, or not in time. Views that read this are updated. */
  readonly missing: boolean;
  /** The path of the loaded sound, or "" if none is loaded. */
  readonly path: string;
  /** The length of the sound in seconds. 0 while it is unknown. */
  readonly duration: number;
  position: number;
}

export interface SoundEvents {
  ready?(): void;
  /** Called at the end of the sound. `wasHeard` is false if it couldn't play. */
  ended?(wasHeard: boolean): void;
  /**
   * Called when the system interrupts the sound: headphones were unplugged, or another app plays something.
   * `play` resumes it. Without this handler the sound counts as ended.
   */
  interrupted?(): void;
  /** Called a few times a second while the sound plays, with the position in seconds. */
  progress?(position: number): void;
}

/** Plays one tune in a loop. */
export type Music = Pick<SoundChannel, "play" | "pause" | "stop" | "volume"> & { load(path: string): void };

export interface SoundChannels {
  speech: SoundChannel;
  music: Music;
  effects: SoundChannel;
  /** Loads sounds that will soon play, so that they start at once. Returns false if some can't be loaded. */
  prepare(paths: readonly string[]): Promise<boolean>;
}

export function browserSoundChannels(): SoundChannels {
  return {
    prepare: async (paths) => (await Promise.all(paths.map(preloadSound))).every(Boolean),
    speech: new AudioElementChannel(new Audio()),
    music: lazyMusic(),
    effects: new AudioElementChannel(new Audio()),
  };
}

/**
 * Loads the code of the music player when music is first needed. Speech is more urgent, and a tune is as
 * large as all the speech of a lesson.
 */
function lazyMusic(): Music {
  let player: Promise<MusicPlayer> | undefined;
  let volume = 1;
  const withPlayer = (step: (player: MusicPlayer) => void) => void player?.then(step, () => {});
  return {
    load(path) {
      player ??= import("./music-player.ts").then(({ MusicPlayer }) => new MusicPlayer());
      player.catch(() => {
        player = undefined; // ignored: a lesson works without music, and the next `load` tries again
      });
      withPlayer((player) => player.load(path));
    },
    play: () => withPlayer((player) => player.play()),
    pause: () => withPlayer((player) => player.pause()),
    stop: () => withPlayer((player) => player.stop()),
    get volume() {
      return volume;
    },
    set volume(wanted) {
      volume = wanted;
      withPlayer((player) => {
        player.volume = wanted;
      });
    },
  };
}

/** A sound channel for tests: sounds are ready at once, and end when the test says so. */
export class FakeChannel implements SoundChannel {
  path = "";
  playing = false;
  missing = false;
  volume = 1;
  duration = 1;
  position = 0;
  /** The paths of all sounds that were started, oldest first. */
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
