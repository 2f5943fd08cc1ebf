export const tapOrClick = globalThis.matchMedia?.("(pointer: coarse)").matches ? "tap" : "click";

export const capitalizedTapOrClick = tapOrClick === "tap" ? "Tap" : "Click";
