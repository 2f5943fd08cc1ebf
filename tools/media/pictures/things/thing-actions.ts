// Defines what animals and things can do: a dog runs, a bird flies, a telephone rings.
export interface ThingAction {
  also: string;
  /** How high above the ground the thing is drawn. */
  lift?: number;
  /** The name of an effect in adjectives.ts. */
  effect?: string;
  /** A small sign above the thing. */
  sign?: string;
  /** Special drawings of the action, by the name of the thing. */
  drawn?: Record<string, string>;
}

export const THING_ACTIONS: Record<string, ThingAction> = {
  run: { also: "walk go move drive chase come leave arrive roll swim", effect: "fast" },
  jump: { also: "hop bounce", lift: 60 },
  fly: { also: "float take-off rise", lift: 130 },
  fall: { also: "drop", lift: 110, effect: "falling" },
  sleep: {
    also: "rest dream lie",
    sign: "zzz",
    drawn: { cat: "sleeping-cat", dog: "sleeping-dog", baby: "sleeping-baby" },
  },
  bark: { also: "talk sing meow ring shout sound play", effect: "calling" },
  eat: { also: "drink hold carry have bite want" },
  love: { also: "like happy", sign: "red-heart" },
  hate: { also: "angry bite-somebody attack", sign: "anger-symbol" },
  break: { also: "crash stop-working", effect: "broken" },
  burn: { also: "be-on-fire", effect: "burning" },
  shine: { also: "glow", effect: "clean" },
  sit: { also: "wait", drawn: { dog: "sitting-dog" } },
  stand: { also: "be stay" },
};
