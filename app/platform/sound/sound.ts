import { AudioElementChannel } from "./audio-element-channel.ts";
import type { MusicPlayer } from "./music-player.ts";
import { preloadSound } from "./sound-preloader.ts";

/** Plays one sound at a time. A sound that can't play also reports `ended`, so that no lesson hangs. */
export interface SoundChannel {
  /** Loads a sound without playing it. Calls `events.ready` when the sound can start, or can't be loaded. */
  load(address: string, events?: SoundEventHandlers): void;
  play(): void;
  pause(): void;
  stop(): void;
  volume: number;
  readonly playing: boolean;
  readonly failed: boolean;
  readonly address: string;
  /** In seconds. 0 while it is unknown. */
  readonly duration: number;
  position: number;
}

export interface SoundEventHandlers {
  ready?(): void;
  /** `wasHeard` is false if the sound couldn't play. */
  ended?(wasHeard: boolean): void;
  /** Called when the phone paused the sound, for example because headphones were unplugged. Default: calls `ended`. */
  interrupted?(): void;
  /** Called a few times a second, with the position in seconds. */
  progress?(position: number): void;
}

export type MusicChannel = Pick<SoundChannel, "play" | "pause" | "stop" | "volume"> & {
  load(address: string): void;
};

export interface SoundChannels {
  speech: SoundChannel;
  music: MusicChannel;
  effects: SoundChannel;
  /** Loads sounds that will soon play. Returns false if some can't be loaded. */
  prepare(addresses: readonly string[]): Promise<boolean>;
}

export function createBrowserSoundChannels(): SoundChannels {
  return {
    prepare: async (addresses) => (await Promise.all(addresses.map(preloadSound))).every(Boolean),
    speech: new AudioElementChannel(new Audio()),
    music: lazyMusic(),
    effects: new AudioElementChannel(new Audio()),
  };
}

function lazyMusic(): MusicChannel {
  let player: Promise<MusicPlayer> | undefined;
  let volume = 1;
  const withPlayer = (step: (player: MusicPlayer) => void) => void player?.then(step, () => {});
  return {
    load(address) {
      player ??= import("./music-player.ts").then(({ MusicPlayer }) => new MusicPlayer());
      player.catch(() => {
        player = undefined; // ignored: a lesson works without music, and the next `load` tries again
      });
      withPlayer((player) => player.load(address));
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

export class FakeSoundChannel implements SoundChannel {
  address = "";
  playing = false;
  failed = false;
  volume = 1;
  duration = 1;
  position = 0;
  readonly played: string[] = [];
  private events: SoundEventHandlers = {};

  load(address: string, events: SoundEventHandlers = {}): void {
    this.address = address;
    this.events = events;
    this.playing = false;
    events.ready?.();
  }
  play(): void {
    if (!this.playing && this.address) this.played.push(this.address);
    this.playing = this.address !== "";
  }
  pause(): void {
    this.playing = false;
  }
  stop(): void {
    this.playing = false;
    this.position = 0;
    this.address = "";
    this.events = {};
  }
  end(wasHeard = true): void {
    if (!this.playing) return;
    this.playing = false;
    this.events.ended?.(wasHeard);
  }
  interrupt(): void {
    this.playing = false;
    this.events.interrupted?.();
  }
}
