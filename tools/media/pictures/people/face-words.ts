import type { FacialExpression } from "./look.ts";

/** The faces that authors can write after ~, as in "luis~sad". */
export const SYNONYMS_BY_FACE: Record<FacialExpression, { synonyms: string }> = {
  smile: { synonyms: "friendly" },
  open: { synonyms: "happy glad" },
  laugh: { synonyms: "laughing" },
  love: { synonyms: "in-love" },
  kiss: { synonyms: "" },
  calm: { synonyms: "serious neutral" },
  asleep: { synonyms: "sleeping" },
  tired: { synonyms: "sleepy" },
  bored: { synonyms: "" },
  sad: { synonyms: "unhappy" },
  cry: { synonyms: "crying" },
  pain: { synonyms: "hurt" },
  angry: { synonyms: "mad furious" },
  surprise: { synonyms: "surprised" },
  afraid: { synonyms: "scared worried nervous" },
  sick: { synonyms: "ill" },
  disgust: { synonyms: "" },
  shy: { synonyms: "embarrassed" },
  wink: { synonyms: "" },
  proud: { synonyms: "" },
};
