// A wish says what a media file holds. The same wish always gives the same bytes, so files are kept by wish.

export type Language = "es" | "en";
export type Voice = "man" | "woman";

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
  /** Tiles stand on the home screen; slides explain how lessons work. */
  use: "lesson" | "thumbnail" | "background" | "tile" | "slide" | "narrowSlide";
}

export interface EffectWish {
  kind: "effect";
  name: string;
}

export interface MusicWish {
  kind: "music";
  name: string;
}

export type Wish = SpeechWish | PictureWish | EffectWish | MusicWish;
