/** The verb for instructions: "tap" on touch screens, "click" with a mouse. */
export const tapOrClick = globalThis.matchMedia?.("(pointer: coarse)").matches ? "tap" : "click";

/** For the start of a sentence. */
export const TapOrClick = tapOrClick === "tap" ? "Tap" : "Click";
