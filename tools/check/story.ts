/*
 * Finds faults in the texts of a story and adds them to the list that the caller passes in. One
 * check goes through the title and all lines in both languages, first with the general rules for
 * Spanish and English, then with the signs and lengths that stories allow. The other looks at the
 * lines that the language practice uses on their own, outside the story. Neither returns anything
 * or stops at the first faulty line.
 */
import { standaloneSentences } from "../../app/exercise/language-practice-sentences.ts";
import { wordsForTiles } from "../../app/screens/language-practice/word-order.ts";
import type { StoryLevel } from "../../course/lesson-content.ts";
import type { Story } from "../../course/lesson-format.ts";
import { storyLevelOf } from "../../course/map/story-levels.ts";
import { standaloneLines, storyTitleAndLines } from "../compile/story.ts";
import { speakerFigureFault } from "../media/pictures/speaker-of-figure.ts";
import type { Faults } from "./faults.ts";
import { checkEnglish, checkSpanish } from "./text-rules.ts";

/**
 * The patterns are tested against one sign at a time. In the quotes, the first character opens and
 * the second closes; checkSigns takes them apart in that order.
 */
const signs = {
  Spanish: { allowed: / |[.,;:…()¿?¡!«»]/, quotes: "«»" },
  English: { allowed: / |[.,;:…()?!“”’]/, quotes: "“”" },
};

/**
 * In characters, by the level of the story. The limit holds for the title as well, and for each
 * language separately.
 */
const maxLineLength: Readonly<Record<StoryLevel, number>> = { 1: 90, 2: 200, 3: 200 };

/**
 * Longest sentence, in words, that the language practice can use. It shows each word as a tile, and a phone has no room
 * for more.
 */
const maxWordsInSentence = 17;

export function checkStory(faults: Faults, number: number, story: Story): void {
  const most = maxLineLength[storyLevelOf(number)];
  const pairs = storyTitleAndLines(story);
  for (const [index, [foreign, english]] of pairs.entries()) {
    // The title is the first pair, so the index of any later pair is also its line number, counted
    // from 1.
    const where = index ? `line ${index}` : "title";
    checkSpanish(faults, where, foreign);
    checkEnglish(faults, where, english);
    for (const [language, text] of [
      ["Spanish", foreign],
      ["English", english],
    ] as const) {
      checkSigns(faults, where, language, text);
      if (!text) faults.add(where, `the ${language} text is missing`);
      if (text.length > most)
        faults.add(where, `must have ${most} characters at most, not ${text.length}: "${text}"`);
    }
  }
}

export function checkStandaloneLines(faults: Faults, number: number, story: Story): void {
  // A story without a voice passes. If the voice has a fault, the lines aren't checked, so the
  // voice is the one thing reported.
  const fault = story.voice && speakerFigureFault(story.voice);
  if (fault) faults.add("voice", `"${story.voice}" ${fault}`);
  for (const { sentence } of fault ? [] : standaloneLines(number, story)) {
    const { foreign } = sentence;
    const words = wordsForTiles(foreign).length;
    if (words > maxWordsInSentence || foreign.includes("«") || standaloneSentences([sentence]).length === 0)
      faults.add(
        "alone",
        `must be a sentence of ${maxWordsInSentence} words at most, without quotes: "${foreign}"`,
      );
  }
}

function checkSigns(faults: Faults, where: string, language: keyof typeof signs, text: string): void {
  const { allowed, quotes } = signs[language];
  // Removes letters, digits and hyphens between them, so that only signs remain. "bien-estar"
  // leaves nothing, while the hyphen in "bien - estar" stays and is reported.
  const rest = text.replace(/(?<=[\p{L}\d])-(?=[\p{L}\d])|[\p{L}\d]/gu, "");
  const unknown = [...new Set(rest)].filter((sign) => !allowed.test(sign));
  if (unknown.length)
    faults.add(where, `no ${unknown.join(" ")} in the ${language} (quotes are ${quotes}): "${text}"`);
  const [opening, closing] = quotes;
  // Splitting gives one piece more than there are signs, so equal lengths mean equal numbers. The
  // order of the signs isn't compared.
  if (text.split(opening!).length !== text.split(closing!).length)
    faults.add(where, `${opening} and ${closing} must come in pairs: "${text}"`);
  // Finds a single full stop before the closing quote, as in "fin.»". Three dots in that place are
  // allowed.
  if (/[^.…]\.»/.test(text)) faults.add(where, `the full stop stands after the »: "${text}"`);
}
