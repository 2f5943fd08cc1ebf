import { readFileSync } from "node:fs";

const tokens = readFileSync(new URL("../app/ui/tokens.css", import.meta.url), "utf8");
const colorToken = (name: string): string => new RegExp(`--${name}: (#\\w+)`).exec(tokens)![1]!;

/** The background color of the app's pages. Phones and computers also show it around the page. */
export const pageBackgroundColor = colorToken("paper");
export const iconBackgroundColor = colorToken("dark");
