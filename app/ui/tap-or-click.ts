export const tapOrClick = globalThis.matchMedia?.("(pointer: coarse)").matches ? "tap" : "click";

export const TapOrClick = tapOrClick === "tap" ? "Tap" : "Click";
