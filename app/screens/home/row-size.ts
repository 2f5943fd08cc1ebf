import type { MenuItem } from "../../../course/map/menus.ts";

/** The height of a line in the size of the page's letters, as the style sheet has it. */
const titleLine = 1.2;
const subtitleLine = 1.1;

/** How many letters surely fit a line of a card. */
const phoneCard = { title: 14, subtitle: 18 };
const wideCard = { title: 16, subtitle: 22 };

/** What the height of a row follows from, also before its lessons are there. */
export function rowSize(items: readonly Pick<MenuItem, "caption">[]) {
  return {
    "--count": items.length,
    "--phone-caption": longestCaption(items, phoneCard),
    "--wide-caption": longestCaption(items, wideCard),
  };
}

function longestCaption(items: readonly Pick<MenuItem, "caption">[], card: typeof phoneCard): number {
  const heights = items.map(
    ({ caption: [first, second = ""] }) =>
      linesOf(first, card.title) * titleLine + linesOf(second, card.subtitle) * subtitleLine,
  );
  return Math.max(0, ...heights);
}

/** Words stay whole; a line may also end after a slash. */
function linesOf(text: string, letters: number): number {
  let lines = 0;
  let room = 0;
  for (const word of text.match(/[^\s/]+\/?|\//g) ?? []) {
    if (word.length > room) {
      lines++;
      room = letters;
    }
    room -= word.length + 1;
  }
  return lines;
}
