import { setTimeout } from "node:timers/promises";
import type { BrowserWindow } from "./webdriver.ts";

const timeoutMs = 60_000;
const pollEveryMs = 100;

/** Does what a learner does in a window. What they see or tap is named by its text or a selector. */
export class SimulatedUser {
  constructor(readonly window: BrowserWindow) {}

  async see(name: string): Promise<void> {
    await this.until(name, `return ${elementOf(name)} != null`);
  }

  /** Once it stands still and nothing lies over it. */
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

  /** Waits until a script, the body of a function, answers with something. */
  async until<Answer>(what: string, script: string): Promise<Answer> {
    const begun = Date.now();
    while (Date.now() - begun < timeoutMs) {
      // Between two pages there is nobody to ask.
      const answer = await this.window.run<Answer | null>(script).catch(() => null);
      if (answer) return answer;
      await setTimeout(pollEveryMs);
    }
    const shown = await this.window.run('return location.pathname + ": " + document.body.innerText');
    throw new Error(`${what} never came. The page shows ${shown}`);
  }
}

/** The innermost one with the text. */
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
