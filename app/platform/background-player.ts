import { signal } from "@preact/signals";
import { phoneShell } from "./phone-shell.ts";
import { programVolume } from "./program-volume.ts";

/**
 * Plays long sounds to somebody who doesn't look at the page. They stand in one file and one player, which the phone
 * keeps up when it is locked, pauses for a call, and goes on with afterwards.
 */
export interface BackgroundPlayer {
  /** Plays a sound, given in pieces, in place of the one before. */
  play(sound: readonly Uint8Array[], events?: BackgroundPlayerEvents): void;
  /** Goes on after a pause. */
  resume(): void;
  stop(): void;
  /** By a call, by headphones that were pulled out, or by a button of the phone. A view that reads it follows it. */
  readonly isPaused: boolean;
  /** Seconds. */
  readonly position: number;
  /** What a locked phone shows, and what its buttons do. */
  present(shown: Presented, buttons: PhoneButtons): void;
}

interface BackgroundPlayerEvents {
  /** A few times a second. */
  progress?(position: number): void;
  ended?(): void;
}

interface Presented {
  title: string;
  collection: string;
  picture: string;
}

interface PhoneButtons {
  nexttrack(): void;
  previoustrack(): void;
  seekbackward(): void;
}

export function browserBackgroundPlayer(): BackgroundPlayer {
  const element = new Audio();
  programVolume.subscribe((volume) => {
    element.volume = volume;
  });
  const isPaused = signal(false);
  let address = "";
  let events: BackgroundPlayerEvents = {};
  const notice = () => {
    isPaused.value = address !== "" && element.paused && !element.ended;
  };
  const start = () => void element.play().catch(notice);
  element.addEventListener("play", notice);
  element.addEventListener("pause", notice);
  element.addEventListener("timeupdate", () => events.progress?.(element.currentTime));
  element.addEventListener("ended", () => events.ended?.());

  const replace = (next: string, itsEvents: BackgroundPlayerEvents) => {
    if (address) URL.revokeObjectURL(address);
    address = next;
    events = itsEvents;
  };
  return {
    play(sound, itsEvents = {}) {
      replace(URL.createObjectURL(new Blob([...sound] as BlobPart[], { type: "audio/mpeg" })), itsEvents);
      element.src = address;
      phoneShell.playInBackground?.(true);
      start();
    },
    resume: start,
    stop() {
      element.pause();
      // The phone's own buttons would let it go on.
      element.removeAttribute("src");
      element.load();
      phoneShell.playInBackground?.(false);
      replace("", {});
      isPaused.value = false;
    },
    get isPaused() {
      return isPaused.value;
    },
    get position() {
      return element.currentTime;
    },
    present({ title, collection, picture }, buttons) {
      if (!("mediaSession" in navigator)) return;
      const artwork = [{ src: picture, sizes: "320x200", type: "image/jpeg" }];
      navigator.mediaSession.metadata = new MediaMetadata({ title, artist: collection, artwork });
      const all = { ...buttons, play: start, pause: () => element.pause() };
      for (const [button, press] of Object.entries(all))
        navigator.mediaSession.setActionHandler(button as MediaSessionAction, press);
    },
  };
}

/** For tests, which say how far a sound has played. */
export class FakeBackgroundPlayer implements BackgroundPlayer {
  sound: readonly Uint8Array[] = [];
  isPaused = false;
  position = 0;
  title = "";
  buttons: PhoneButtons | null = null;
  private events: BackgroundPlayerEvents = {};

  play(sound: readonly Uint8Array[], events: BackgroundPlayerEvents = {}): void {
    this.sound = sound;
    this.events = events;
    this.position = 0;
  }
  resume(): void {
    this.isPaused = false;
  }
  stop(): void {
    this.play([]);
  }
  present({ title }: Presented, buttons: PhoneButtons): void {
    this.title = title;
    this.buttons = buttons;
  }
  reach(seconds: number): void {
    this.position = seconds;
    this.events.progress?.(seconds);
  }
  end(): void {
    this.events.ended?.();
  }
}
