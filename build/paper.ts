import { readFileSync } from "node:fs";

/** The color of the pages, for what systems draw around them. */
export const paper = /--paper: (#\w+)/.exec(
  readFileSync(new URL("../app/ui/tokens.css", import.meta.url), "utf8"),
)![1]!;
