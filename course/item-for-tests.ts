import type { ContentItem } from "./lesson-content.ts";

/** Returns an item whose media files are named after its text: "gato.jpg". */
export function itemForTests<More extends object>(
  foreign: string,
  english = foreign,
  more = {} as More,
): ContentItem & More {
  const name = foreign.replace(/<[^>]*>/g, "");
  return {
    kind: "sentence",
    foreign,
    english,
    picture: `${name}.jpg`,
    fast: `${name}.mp3`,
    slow: `${name} slowly.mp3`,
    ...more,
  };
}
