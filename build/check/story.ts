/*
 * Holds a story to its plan in the catalogue and tells its author what that plan asks. Both sides
 * read the same storyPlan, so the limits that are announced are those that are checked. The title
 * counts as the first pair of texts throughout, which is why the number of lines is one less than
 * the number of pairs.
 */
import type { Story } from "../../course/forms.ts";
import { storyPlan } from "../../course/story/catalogue.ts";
import { storySteps } from "../compile/story.ts";
import type { Complaints } from "./complaints.ts";
import { checkEnglish, checkSpanish } from "./texts.ts";

/** All that may stand in a story besides letters, digits and hyphens within words. */
const signs = {
  Spanish: { allowed: / |[.,;:…()¿?¡!«»]/, quotes: "«»" },
  English: { allowed: / |[.,;:…()?!“”’]/, quotes: "“”" },
};

/** Between the texts of a story in its record, and counted there. */
const separator = "**";

export function checkStory(complaints: Complaints, number: number, story: Story): void {
  const plan = storyPlan(number);
  const pairs = storySteps(story);
  complaints.expect("", "number of lines", story.lines.length, plan.pairs - 1);

  const [fewest, most] = plan.characters;
  // Counts both languages with the separators between them: 10 pairs are 20 texts with 19
  // separators, which add 38 characters to the texts themselves.
  const characters = pairs.flat().join(separator).length;
  if (characters < fewest || characters > most)
    complaints.add("", `must have ${fewest} to ${most} characters in both languages, not ${characters}`);

  // Pair 0 is the title, so index 1 is already the story's first line.
  for (const [index, [foreign, english]] of pairs.entries()) {
    const place = index ? `line ${index}` : "title";
    checkSpanish(complaints, place, foreign);
    checkEnglish(complaints, place, english);
    for (const [language, text] of [
      ["Spanish", foreign],
      ["English", english],
    ] as const) {
      checkSigns(complaints, place, language, text);
      if (!text) complaints.add(place, `the ${language} text is missing`);
      if (text.length > plan.longestText)
        complaints.add(
          place,
          `must have ${plan.longestText} characters at most, not ${text.length}: "${text}"`,
        );
    }
  }
}

function checkSigns(complaints: Complaints, place: string, language: keyof typeof signs, text: string): void {
  const { allowed, quotes } = signs[language];
  // Takes away letters, digits and the hyphens between them, so that only signs remain. "a-b"
  // leaves nothing, while the hyphen of "a - b" stays and is complained about.
  const rest = text.replace(/(?<=[\p{L}\d])-(?=[\p{L}\d])|[\p{L}\d]/gu, "");
  const strange = [...new Set(rest)].filter((sign) => !allowed.test(sign));
  if (strange.length)
    complaints.add(place, `no ${strange.join(" ")} in the ${language} (quotes are ${quotes}): "${text}"`);
  const [opening, closing] = quotes;
  // Splitting gives one piece more than the sign occurs, so equal lengths mean equally many
  // opening and closing quotes. An empty text passes too.
  if (text.split(opening!).length !== text.split(closing!).length)
    complaints.add(place, `${opening} and ${closing} must come in pairs: "${text}"`);
}

export function expectedStory(number: number): string[] {
  const { name, pairs, characters, longestText, usualText } = storyPlan(number);
  // Turns the bounds for the whole story into a rough length of one text: 1000 characters over 10
  // pairs are 50 for each text, less 2 for the separator, so 48.
  const [fewest, most] = characters.map((bound) => Math.round(bound / pairs / 2 - separator.length));
  return [
    `${name}: a title and ${pairs - 1} lines`,
    `${characters.join(" to ")} characters, title and both languages: ${fewest} to ${most} a text`,
    `a text usually has about ${usualText} characters, and ${longestText} at most`,
  ];
}
