/** Markup whose inserted texts can't become markup. */
export class Html {
  constructor(readonly text: string) {}
}

type Inserted = string | number | Html | readonly Html[];

export function html(parts: TemplateStringsArray, ...inserted: Inserted[]): Html {
  return new Html(parts.reduce((text, part, index) => text + markupOf(inserted[index - 1]!) + part));
}

function markupOf(inserted: Inserted): string {
  if (inserted instanceof Html) return inserted.text;
  if (typeof inserted === "object") return inserted.map(markupOf).join("");
  return String(inserted).replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}

export function page(title: string, content: Html): string {
  return html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
body { max-width: 42rem; margin: 0 auto; padding: 2rem 1rem; font: 1.0625rem/1.5 system-ui, sans-serif; color: #1f2933; background: #fbfaf7; }
h1 { font-size: 1.75rem; } h2 { margin-top: 2.5rem; font-size: 1.25rem; }
pre { padding: 1rem; white-space: pre-wrap; background: #fff; border: 1px solid #d9dee3; border-radius: .5rem; }
label { display: block; margin: .75rem 0; } select, input, button { display: block; min-height: 2.5rem; font: inherit; }
</style>
</head>
<body>
<h1>${title}</h1>
${content}
</body>
</html>`.text;
}
