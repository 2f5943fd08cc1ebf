import type { MenuItem } from "../../../../course/map/menus.ts";

/** Heights of a line, relative to the font size. The style sheet has the same numbers. */
const titleLine = 1.2;
const subtitleLine = 1.1;

/** How many letters fit in one line of a lesson card, even if all of them are wide. */
const phoneCard = { title: 14, subtitle: 18 };
const wideCard = { title: 16, subtitle: 22 };

export function rowHeightVariables(items: readonly Pick<MenuItem, "caption">[]) {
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
