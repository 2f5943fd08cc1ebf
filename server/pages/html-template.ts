/**
 * Markup that is safe to send. Make it with the template function `html`, which escapes all texts that are
 * inserted. `new Html(text)` escapes nothing.
 */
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
