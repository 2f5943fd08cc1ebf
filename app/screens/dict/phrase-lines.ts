import { removeAccent } from "../../../course/plain-letters.ts";

/** Many short texts, in which a word is found at once. */
export class Lines {
  private readonly text: string;
  /** Where each of them begins. */
  private readonly starts: number[] = [];

  constructor(lines: readonly string[]) {
    this.text = `${removeAccent(lines.join("\n").toLowerCase())}\n`;
    for (let at = 0; at < this.text.length; at = this.text.indexOf("\n", at) + 1) this.starts.push(at);
  }

  /** Numbers of the lines that hold the letters, which have no accents and capitals. */
  holding(letters: string): number[] {
    const found: number[] = [];
    let at = letters ? this.text.indexOf(letters) : -1;
    while (at >= 0) {
      const line = this.lineAt(at);
      found.push(line);
      const next = this.starts[line + 1];
      at = next === undefined ? -1 : this.text.indexOf(letters, next);
    }
    return found;
  }

  private lineAt(place: number): number {
    let [low, high] = [0, this.starts.length];
    while (high - low > 1) {
      const middle = (low + high) >> 1;
      if (this.starts[middle]! <= place) low = middle;
      else high = middle;
    }
    return low;
  }

  words(): Set<string> {
    return new Set(this.text.match(/[a-z]+/g));
  }
}
