import { readFileSync } from "node:fs";

const tokens = readFileSync(new URL("../app/ui/tokens.css", import.meta.url), "utf8");
const named = (name: string): string => new RegExp(`--${name}: (#\\w+)`).exec(tokens)![1]!;

/** The color of the pages, for what systems draw around them. */
export const paper = named("paper");
/** That of the app's icon. */
export const dark = named("dark");
