import type { Face } from "./look.ts";

/** The faces that authors can write after ~, with their synonyms. */
export const FACES: Record<Face, { also: string }> = {
  smile: { also: "friendly" },
  open: { also: "happy glad" },
  laugh: { also: "laughing" },
  love: { also: "in-love" },
  kiss: { also: "" },
  calm: { also: "serious neutral" },
  asleep: { also: "sleeping" },
  tired: { also: "sleepy" },
  bored: { also: "" },
  sad: { also: "unhappy" },
  cry: { also: "crying" },
  pain: { also: "hurt" },
  angry: { also: "mad furious" },
  surprise: { also: "surprised" },
  afraid: { also: "scared worried nervous" },
  sick: { also: "ill" },
  disgust: { also: "" },
  shy: { also: "embarrassed" },
  wink: { also: "" },
  proud: { also: "" },
};
