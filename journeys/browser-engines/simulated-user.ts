import { setTimeout } from "node:timers/promises";
import type { BrowserWindow } from "./webdriver.ts";

const timeoutMs = 60_000;
const pollEveryMs = 100;

export class SimulatedUser {
  constructor(readonly window: BrowserWindow) {}

  async see(name: string): Promise<void> {
    await this.until(name, `return ${elementOf(name)} != null`);
  }

  /** Waits until the element doesn't move and isn't covered. */
  async tap(name: string): Promise<void> {
    let before = "";
    for (;;) {
      const place = await this.until<[number, number]>(name, middleOf(name));
      if (String(place) === before) return this.window.click(...place);
      before = String(place);
      await setTimeout(pollEveryMs);
    }
  }

  async type(field: string, text: string): Promise<void> {
    await this.tap(field);
    await this.window.type(text);
  }

  /** `script` is the body of a function. It runs repeatedly until it returns a value. */
  async until<Answer>(what: string, script: string): Promise<Answer> {
    const begun = Date.now();
    while (Date.now() - begun < timeoutMs) {
      // Scripts fail while the next page loads.
      const answer = await this.window.run<Answer | null>(script).catch(() => null);
      if (answer) return answer;
      await setTimeout(pollEveryMs);
    }
    const shown = await this.window.run('return location.pathname + ": " + document.body.innerText');
    throw new Error(`${what} never came. The page shows ${shown}`);
  }
}

/**
 * Returns a script that finds an element by its selector or its text. If nested elements contain the text, it finds
 * the innermost one.
 */
const elementOf = (name: string) =>
  /^[#.]/.test(name)
    ? `document.querySelector(${JSON.stringify(name)})`
    : `[...document.querySelectorAll("body *")].findLast((one) => one.textContent.includes(${JSON.stringify(name)}))`;

const middleOf = (name: string) => `
  const element = ${elementOf(name)};
  element.scrollIntoView({ block: "nearest" });
  const { left, top, width, height } = element.getBoundingClientRect();
  const middle = [Math.round(left + width / 2), Math.round(top + height / 2)];
  return element.contains(document.elementFromPoint(...middle)) ? middle : null;`;
