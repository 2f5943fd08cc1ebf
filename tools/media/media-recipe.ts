// A recipe says what to speak, draw or play.

import type { Voice } from "./speech/voices.ts";

export type { Voice };
export type Language = "es" | "en";
export interface SpeechRecipe {
  kind: "speech";
  language: Language;
  /** May contain words of the other language in square brackets: "The word [casa] means house." */
  text: string;
  voice: Voice;
  speed: "fast" | "slow";
}

export interface PictureRecipe {
  kind: "picture";
  /** Describes the picture, as authors write it beside a sentence: "ana:eat+apple | kitchen". */
  line: string;
  /**
   * Decides the size and format. "speaker1" and "speaker2" are cut-out people who face each other in a conversation.
   */
  use:
    | "lesson"
    | "thumbnail"
    | "background"
    | "fullScreen"
    | "tile"
    | "slide"
    | "narrowSlide"
    | "speaker1"
    | "speaker2";
}

interface EffectRecipe {
  kind: "effect";
  name: string;
}

interface MusicRecipe {
  kind: "music";
  name: string;
}

export type MediaRecipe = SpeechRecipe | PictureRecipe | EffectRecipe | MusicRecipe;
