// Defines the recipes of media files: what to say, draw or play. The same recipe always gives the same bytes, so
// files are cached by recipe.

import type { Voice } from "./speech/voices.ts";

export type { Voice };
export type Language = "es" | "en";
/** `text` may contain words of the other language in square brackets: "The word [casa] means house." */
export interface SpeechRecipe {
  kind: "speech";
  language: Language;
  text: string;
  voice: Voice;
  speed: "fast" | "slow";
}

/** `line` describes the picture in one line, as authors write it beside a sentence: "ana:eat+apple | kitchen". */
export interface PictureRecipe {
  kind: "picture";
  line: string;
  /**
   * What the picture is for, which decides its size and format. A tile is for the home screen, a slide explains how
   * lessons work. `speaker1` and `speaker2` are cut-out people of a conversation who face each other; the first looks
   * to the right.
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

interface EffectRecipe {
  kind: "effect";
  name: string;
}

interface MusicRecipe {
  kind: "music";
  name: string;
}

export type MediaRecipe = SpeechRecipe | PictureRecipe | EffectRecipe | MusicRecipe;
