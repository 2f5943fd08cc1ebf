/** What a finger or a mouse does with a button, for texts that tell what to do. */
export const tapOrClick = globalThis.matchMedia?.("(pointer: coarse)").matches ? "tap" : "click";

/** At the beginning of a sentence. */
export const TapOrClick = tapOrClick === "tap" ? "Tap" : "Click";
