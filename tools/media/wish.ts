// A wish says what a media file holds. The same wish always gives the same bytes, so files are kept by wish.

import type { Voice } from "./speech/voices.ts";

export type { Voice };
export type Language = "es" | "en";
/** `text` may hold parts in the other language in square brackets: "The word [casa] means house." */
export interface SpeechWish {
  kind: "speech";
  language: Language;
  text: string;
  voice: Voice;
  speed: "fast" | "slow";
}

/** `line` is one line of picture data, as authors write it beside a sentence. */
export interface PictureWish {
  kind: "picture";
  line: string;
  /**
   * Tiles stand on the home screen; slides explain how lessons work. Speakers of a conversation are cut out and
   * look to the other one: the first to the right.
   */
  use:
    | "lesson"
    | "thumbnail"
    | "background"
    | "place"
    | "tile"
    | "slide"
    | "narrowSlide"
    | "speaker1"
    | "speaker2";
}

interface EffectWish {
  kind: "effect";
  name: string;
}

interface MusicWish {
  kind: "music";
  name: string;
}

export type Wish = SpeechWish | PictureWish | EffectWish | MusicWish;
