import { signal } from "@preact/signals";
import { mediaAddress } from "../file-loader.ts";
import { phoneAppBridge } from "../phone-app-bridge.ts";
import { appVolume } from "./app-volume.ts";

/**
 * Plays long sounds while the phone is locked. Phones allow this only for a single file in one `<audio>`
 * element.
 */
export interface LockScreenPlayer {
  /** `sound` is an MP3 file in pieces. */
  play(sound: readonly Uint8Array[], events?: LockScreenPlayerEventHandlers): void;
  resume(): void;
  stop(): void;
  /** True while the sound is paused, for example by a call or by a button on the lock screen. */
  readonly isPaused: boolean;
  readonly position: number;
  showOnLockScreen(content: LockScreenContent, buttons: PhoneButtons): void;
}

interface LockScreenPlayerEventHandlers {
  progress?(position: number): void;
  ended?(): void;
}

interface LockScreenContent {
  title: string;
  collection: string;
  picture: string;
}

interface PhoneButtons {
  nexttrack(): void;
  previoustrack(): void;
  seekbackward(): void;
}

export function createBrowserLockScreenPlayer(): LockScreenPlayer {
  const element = new Audio();
  appVolume.subscribe((volume) => {
    element.volume = volume;
  });
  const isPaused = signal(false);
  let address = "";
  let events: LockScreenPlayerEventHandlers = {};
  const updatePaused = () => {
    isPaused.value = address !== "" && element.paused && !element.ended;
  };
  const start = () => void element.play().catch(updatePaused);
  element.addEventListener("play", updatePaused);
  element.addEventListener("pause", updatePaused);
  element.addEventListener("timeupdate", () => events.progress?.(element.currentTime));
  element.addEventListener("ended", () => events.ended?.());
  // Leaving the screen ends the sound without calling `stop`.
  addEventListener("pagehide", () => phoneAppBridge.playInBackground?.(false));

  const replace = (next: string, nextEvents: LockScreenPlayerEventHandlers) => {
    if (address) URL.revokeObjectURL(address);
    address = next;
    events = nextEvents;
  };
  return {
    play(sound, nextEvents = {}) {
      replace(URL.createObjectURL(new Blob([...sound] as BlobPart[], { type: "audio/mpeg" })), nextEvents);
      element.src = address;
      phoneAppBridge.playInBackground?.(true);
      start();
    },
    resume: start,
    stop() {
      element.pause();
      // Removes the source, so that the phone's play button can't resume a stopped sound.
      element.removeAttribute("src");
      element.load();
      phoneAppBridge.playInBackground?.(false);
      replace("", {});
      isPaused.value = false;
    },
    get isPaused() {
      return isPaused.value;
    },
    get position() {
      return element.currentTime;
    },
    showOnLockScreen({ title, collection, picture }, buttons) {
      if (!("mediaSession" in navigator)) return;
      const artwork = [{ src: mediaAddress(picture), sizes: "320x200", type: "image/jpeg" }];
      navigator.mediaSession.metadata = new MediaMetadata({ title, artist: collection, artwork });
      const allButtons = { ...buttons, play: start, pause: () => element.pause() };
      for (const [button, onPress] of Object.entries(allButtons))
        navigator.mediaSession.setActionHandler(button as MediaSessionAction, onPress);
    },
  };
}

export class FakeLockScreenPlayer implements LockScreenPlayer {
  sound: readonly Uint8Array[] = [];
  isPaused = false;
  position = 0;
  title = "";
  buttons: PhoneButtons | null = null;
  private events: LockScreenPlayerEventHandlers = {};

  play(sound: readonly Uint8Array[], events: LockScreenPlayerEventHandlers = {}): void {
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
  showOnLockScreen({ title }: LockScreenContent, buttons: PhoneButtons): void {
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
