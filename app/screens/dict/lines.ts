import { removeAccent } from "../../../course/plain-letters.ts";

/** They are often a part of another word: "don't", "I'm". */
const shortened = new Set(
  "am are can could did do does had has have is not should was were will would".split(" "),
);

/** Many short texts, among which those with the same words are found at once. */
export class Lines {
  private readonly places = new Map<string, number[]>();

  constructor(texts: readonly string[]) {
    for (const [place, text] of texts.entries())
      for (const word of wordsIn(text)) {
        const places = this.places.get(word);
        if (!places) this.places.set(word, [place]);
        else if (places.at(-1) !== place) places.push(place);
      }
  }

  /** The numbers of those that may hold the text: those with its rarest word. */
  like(text: string): readonly number[] {
    const words = wordsIn(text);
    const telling = words.filter((word) => !shortened.has(word));
    const lists = (telling.length ? telling : words).map((word) => this.places.get(word) ?? []);
    return lists.reduce((one, other) => (other.length < one.length ? other : one), lists[0] ?? []);
  }
}

const wordsIn = (text: string) => removeAccent(text.toLowerCase()).match(/[a-z0-9]+/g) ?? [];
