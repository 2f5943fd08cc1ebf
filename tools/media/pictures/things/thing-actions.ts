/**
 * Describes how an action changes the drawing of the thing that does it. Each key of the table is
 * an action's main word, and its synonyms are separated by spaces, so a phrase needs hyphens to
 * stay one word. An action without other fields, such as `eat`, asks for no change.
 */
export interface ThingAction {
  synonyms: string;
  lift?: number;
  /** One of the `EFFECT_ADJECTIVES`: a dog that runs is drawn like a fast dog. */
  effect?: string;
  symbolAbove?: string;
  /**
   * Maps a thing to the drawing that replaces it. It covers only the things listed: `sit` has a
   * drawing for a dog, but none for a cat.
   */
  drawn?: Record<string, string>;
  inWater?: boolean;
}

export const THING_ACTIONS: Record<string, ThingAction> = {
  run: { synonyms: "walk go move drive chase come leave arrive roll", effect: "fast" },
  swim: { synonyms: "dive", inWater: true },
  jump: { synonyms: "hop bounce", lift: 60 },
  fly: { synonyms: "float take-off rise", lift: 130 },
  fall: { synonyms: "drop", lift: 110, effect: "falling" },
  sleep: {
    synonyms: "rest dream lie",
    symbolAbove: "zzz",
    drawn: { cat: "sleeping-cat", dog: "sleeping-dog", baby: "sleeping-baby" },
  },
  cry: { synonyms: "weep", drawn: { baby: "crying-baby" } },
  bark: { synonyms: "talk sing meow ring shout sound play", effect: "calling" },
  eat: { synonyms: "drink hold carry have bite want" },
  love: { synonyms: "like happy", symbolAbove: "red-heart" },
  hate: { synonyms: "angry bite-somebody attack", symbolAbove: "anger-symbol" },
  break: { synonyms: "crash stop-working", effect: "broken" },
  burn: { synonyms: "be-on-fire", effect: "burning" },
  shine: { synonyms: "glow", effect: "clean" },
  sit: { synonyms: "wait", drawn: { dog: "sitting-dog" } },
  stand: { synonyms: "be stay" },
};
