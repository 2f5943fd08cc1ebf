import { readFileSync } from "node:fs";
import { type Html, htmlDocument } from "./html.ts";

const read = (path: string) => readFileSync(new URL(path, import.meta.url), "utf8");
const style = read("../app/ui/tokens.css") + read("authors.css");

/** What authors see of lessons and pictures has the colors of the app, and one style sheet. */
export const authorsPage = (title: string, content: Html): string => htmlDocument(title, style, content);
