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

export function htmlDocument(title: string, style: string, content: Html): string {
  return html`<!doctype html>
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
}

/** A page with a heading, texts and forms. */
export const page = (title: string, content: Html): string =>
  htmlDocument(title, pageStyle, html`<h1>${title}</h1>\n${content}`);

const pageStyle = `
body { max-width: 42rem; margin: 0 auto; padding: 2rem 1rem; font: 1.0625rem/1.5 system-ui, sans-serif; color: #1f2933; background: #fbfaf7; }
h1 { font-size: 1.75rem; } h2 { margin-top: 2.5rem; font-size: 1.25rem; }
pre { padding: 1rem; white-space: pre-wrap; background: #fff; border: 1px solid #d9dee3; border-radius: .5rem; }
label { display: block; margin: .75rem 0; } select, input, button { display: block; min-height: 2.75rem; font: inherit; }
label > :is(input, select) { box-sizing: border-box; width: 100%; padding: 0 .75rem; border: 1px solid #b5bec7; border-radius: .5rem; background: #fff; }
button { padding: 0 1rem; border: 0; border-radius: .5rem; background: #0c56a8; color: #fff; font-weight: 600; cursor: pointer; }
.message { padding: .75rem 1rem; border-radius: .5rem; background: #fdf0d2; }
.plan { padding: 0; list-style: none; } .plan li { display: flex; gap: .5rem; align-items: center; margin: .25rem 0; }
.plan li > span { flex: 1; } .plan .section { margin-top: 1rem; font-weight: 700; } .plan button { min-width: 2.75rem; padding: 0; background: #e4ebf3; color: #0c56a8; }
.adds { margin-bottom: 1.5rem; } button:disabled { opacity: .35; }
dt { color: #5b6772; } dd { margin: 0 0 .75rem; font-weight: 600; }`;
