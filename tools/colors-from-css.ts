import { readFileSync } from "node:fs";

const tokens = readFileSync(new URL("../app/ui/tokens.css", import.meta.url), "utf8");
const colorToken = (name: string): string => new RegExp(`--${name}: (#\\w+)`).exec(tokens)![1]!;

/** Phones and computers also show this color around a page. */
export const pageBackgroundColor = colorToken("paper");
export const iconBackgroundColor = colorToken("dark");
