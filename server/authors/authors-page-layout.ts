import { readFileSync } from "node:fs";
import { Html, html } from "../pages/html-template.ts";

const read = (path: string) => readFileSync(new URL(path, import.meta.url), "utf8");
const style = read("../../app/ui/tokens.css") + read("authors.css");

export const renderAuthorsPage = (title: string, content: Html): string =>
  html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${new Html(style)}</style>
</head>
<body>
${content}
</body>
</html>`.text;
