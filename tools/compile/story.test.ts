/*
 * Checks the stories from list entry to text, pictures and recordings, and then the cutting of
 * teasers alone. The first two tests read the course's own stories, so their fixed numbers and
 * sentences depend on that content. The last one uses made-up strings of known length.
 */
import { expect, it } from "vitest";
import { languagePracticeSentences } from "../course-wide-files.ts";
import { mediaRecipeAt } from "../lesson-content-and-media.ts";
import { storyContent, storyList } from "../stories.ts";
import { storyTeaser } from "./story.ts";

it("lists the stories with their opening, and has the text and the pictures of each", async () => {
  const stories = await storyList();
  expect(stories.slice(0, 5).map(({ number }) => number)).toEqual([2, 4, 7, 1, 8]);
  expect(stories.find(({ number }) => number === 21)).toMatchObject({ level: 2, length: "Short", steps: 22 });
  for (const { number, teaser, steps } of stories) {
    const text = (await storyContent(number))!;
    // The title is entry 0 of the text and counts as a step, which is why the teaser is compared
    // with entry 1 below.
    expect(text).toHaveLength(steps);
    expect(teaser.length).toBeGreaterThanOrEqual(180);
    expect(teaser.length).toBeLessThanOrEqual(241);
    expect(teaser.startsWith(text[1]![1].slice(0, 20))).toBe(true);
    for (const picture of [`thumb${number}.jpg`, `story${number}.png`, `storyB${number}.jpg`])
      expect(await mediaRecipeAt(`extra/story/${picture}`), picture).toMatchObject({ kind: "picture" });
  }
  expect([await storyContent(999), await mediaRecipeAt("extra/story/thumb999.jpg")]).toEqual([null, null]);
});

it("lends the language practice the lines that are understood alone, each in the voice of who tells it", async () => {
  const { 22: story = [], ...others } = (await languagePracticeSentences()).story!;
  expect(Object.keys(others).length).toBeGreaterThan(40);
  const { foreign, fast, slow, picture } = story[0]!;
  expect(foreign).toBe("Tengo seis años, pero no soy tonto. Mi dinosaurio y yo miramos por la ventana.");
  const said = { kind: "speech", text: foreign, voice: "mateo" };
  // Content addresses begin with a slash and media addresses don't, so it is cut off before the
  // lookup.
  expect(await mediaRecipeAt(fast.slice(1))).toMatchObject({ ...said, speed: "fast" });
  expect(await mediaRecipeAt(slow.slice(1))).toMatchObject({ ...said, speed: "slow" });
  expect(await mediaRecipeAt(picture.slice(1))).toMatchObject({ kind: "picture", use: "lesson" });
});

// The cut is at the last space up to index 238. In the first row that space is at 234, and the
// comma before it goes too. In the third it is at 231, and the exclamation mark stays.
it.each([
  [`${"word ".repeat(46)}end, ${"more ".repeat(9)}`, `${"word ".repeat(46)}end...`],
  [`${"w".repeat(200)}. “Ten ${"more ".repeat(20)}`, `${"w".repeat(200)}. “Ten${" more".repeat(6)}...`],
  [`${"w".repeat(230)}! “Longer ${"more ".repeat(20)}`, `${"w".repeat(230)}!...`],
])("cuts a teaser after a whole word", (text, teaser) => {
  expect(storyTeaser(text)).toBe(teaser);
});
