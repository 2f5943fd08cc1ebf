import { setTimeout } from "node:timers/promises";
import type { Page } from "playwright-core";
import { findSyncedField } from "../../app/progress/synced-fields.ts";
import { plainText } from "../../app/ui/formatted-text.tsx";
import type { BilingualText, ContentItem } from "../../course/lesson-content.ts";
import { logInToHome, newLearner } from "../../journeys/test-learner.ts";
import { compilableLessons } from "../compilable-lessons.ts";
import { lessonContent } from "../lesson-content-and-media.ts";
import type { Budget } from "./budget.ts";
import { layoutCheckTaps } from "./layout-check-taps.ts";
import { findLayoutFaultsScript } from "./layout-faults.ts";
import type { TestBrowser } from "./test-browser.ts";

/**
 * Phones (the part of the screen that the browser's bars leave free), a tablet, laptops and a large screen. The last
 * three sizes have larger text.
 */
const windowSizes = [
  ...["360x640", "390x664", "375x667", "768x1024", "1024x640", "1366x650", "1920x1080"],
  ...["390x844 130%", "390x844 200%", "1440x900 200%"],
];
const parallelWindows = 3;
/** How long to wait until pictures have moved into place and questions have appeared. */
const settleMs = 900;
const timeoutMs = 8000;

interface LayoutChoice {
  all: boolean;
  /** Window sizes, each with an optional text size: "360x640,390x844 200%". By default all sizes are checked. */
  windows?: string;
  /**
   * Beginnings of lesson addresses, joined by ",": "verb/1,convo". If given, only these lessons are checked, and no
   * other screens.
   */
  lessons?: string;
}

export const layoutBudget = (choice: LayoutChoice): Budget => ({
  name: `layout: texts and buttons that don't fit, ${choice.all ? "whole course" : "longest lesson of each kind"}`,
  limit: 0,
  unit: "faults",
  async measure(browser) {
    const beginnings = choice.lessons?.split(",") ?? [""];
    const lessons = (await lessonsOfEachKind(choice.all)).filter((address) =>
      beginnings.some((beginning) => address.startsWith(beginning)),
    );
    const routes = choice.lessons ? [] : layoutCheckTaps;
    const waiting = choice.windows?.split(",") ?? [...windowSizes];
    let found = 0;
    const checkWindows = async () => {
      for (let size = waiting.shift(); size; size = waiting.shift()) {
        // Don't shorten this to `found += await ...`: it would lose the faults that other windows add while it waits.
        const faults = await new WindowLayoutCheck(browser, size, choice.all).faults(routes, lessons);
        found += faults;
      }
    };
    await Promise.all(Array.from({ length: parallelWindows }, checkWindows));
    return found;
  },
});

/** Returns all lessons, or one lesson of each kind: the one with the longest sentence. */
async function lessonsOfEachKind(all: boolean): Promise<string[]> {
  const longest = new Map<string, { address: string; length: number }>();
  const lessons = compilableLessons().filter(([, number]) => number > 0);
  for (const [module, number] of lessons) {
    const content = await lessonContent(module, number);
    if (!content || !("items" in content || "taught" in content)) continue;
    const isExercisePage = module === "block" && !("sections" in content);
    const kind =
      "taught" in content ? "ending" : "kind" in content ? content.kind : `${module}${isExercisePage}`;
    const texts: readonly BilingualText[] =
      "taught" in content
        ? content.taught.flatMap(({ persons }) => persons)
        : (content.items as ContentItem[]);
    const length = Math.max(0, ...texts.map(({ foreign, english }) => plainText(foreign + english).length));
    const address = `${module}/${number}`;
    if (length >= (longest.get(all ? address : kind)?.length ?? 0))
      longest.set(all ? address : kind, { address, length });
  }
  return [...longest.values()].map(({ address }) => address);
}

/**
 * Runs in the page. Skips to the next text of the lesson that is longer than `longest`, and returns its
 * length. Returns 0 at the end of the lesson.
 */
async function showNextLongerText(longest: number): Promise<number> {
  const textLength = () => document.querySelector(".tavloContent")?.textContent.length ?? 0;
  for (;;) {
    const before = textLength();
    const arrow = document.querySelector<HTMLButtonElement>(".rightArrow");
    if (!arrow || arrow.disabled) return 0;
    arrow.click();
    // Gives the page time to draw the text. A timer would never end, because the page's clock is stopped.
    for (let round = 0; round < 10; round++) await Promise.resolve();
    const length = textLength();
    // At the end of the lesson, the text changes only after the caller has let the page's clock run.
    if (length > longest || length === before) return Math.max(length, longest);
  }
}

class WindowLayoutCheck {
  private readonly seen = new Set<string>();
  private page!: Page;

  constructor(
    private readonly browser: TestBrowser,
    private readonly size: string,
    /**
     * If true, skips texts that are shorter than one that was already checked. A short text fits where a longer one
     * does.
     */
    private readonly onlyLongerTexts: boolean,
  ) {}

  async faults(routes: typeof layoutCheckTaps, lessons: readonly string[]): Promise<number> {
    const [pixels, textSize = "100%"] = this.size.split(" ") as [string, string?];
    const [width, height] = pixels.split("x").map(Number) as [number, number];
    const context = await this.browser.newWindow({ width, height });
    this.page = await context.newPage();
    const devtools = await context.newCDPSession(this.page);
    await devtools.send("Emulation.setEmulatedOSTextScale", { scale: Number.parseInt(textSize, 10) / 100 });
    const slides = findSyncedField("slides")!;
    await logInToHome(
      this.page,
      await newLearner(this.browser.app.dataDir, {
        [slides.position]: slides.valueInNewAccount.replaceAll("0", "1"),
        [findSyncedField("cards")!.position]: "70|1|d",
      }),
    );
    this.page.setDefaultTimeout(timeoutMs);
    await this.page.clock.install();
    for (const [address, ...taps] of routes) await this.follow(address, taps);
    for (const address of lessons) {
      await this.checkLesson(address).catch((fault: Error) => this.note(`${address}: ${fault.message}`));
    }
    await context.close();
    return this.seen.size;
  }

  private async follow(address: string, taps: readonly string[]): Promise<void> {
    await this.open(address);
    await this.checkLayout(address);
    for (const tap of taps) {
      const where = `${address} ${tap}`;
      try {
        await this.tap(tap);
        await this.checkLayout(where);
      } catch (fault) {
        throw new Error(`${this.size} ${where}`, { cause: fault });
      }
    }
  }

  private async checkLesson(lesson: string): Promise<void> {
    const { page } = this;
    const cover = `${lesson}/index`;
    await this.open(cover);
    if (await page.locator(".wrapBtn2").isVisible()) {
      await this.follow(cover, [".wrapBtn2"]);
      for (let longest = 0; ; ) {
        longest = await page.evaluate(showNextLongerText, this.onlyLongerTexts ? longest : 0);
        if (!longest) break;
        await page.clock.runFor(settleMs);
        await this.checkLayout(lesson);
        if (await page.locator("dialog[open]").isVisible()) await page.keyboard.press("Escape");
      }
      await this.open(cover);
      // Does nothing for a lesson without exercises of its own. They are on the exercise page of its category.
      if (!(await page.getByText("TAKE EXERCISES").isVisible())) return;
      await this.tap("#quizStartBtn");
    }
    await this.waitFor("#quizMenu");
    await this.checkLayout(`${lesson} exercises`);
    const exercises = await page
      .locator("[id^=quizBtn]")
      .evaluateAll((buttons) => buttons.map(({ id }) => `#${id}`));
    for (const exercise of exercises) {
      await this.tap(exercise);
      await this.checkLayout(`${lesson} ${exercise}`);
      await this.tap("#quizPreloadStart");
      await this.waitFor("#quizItself");
      await this.checkLayout(`${lesson} ${exercise} question`);
      await this.tap("#backBtn");
      await this.waitFor("#quizMenu");
    }
  }

  private async open(address: string): Promise<void> {
    await this.page.goto(address);
    await this.page.locator("body > *").first().waitFor();
    await this.page.clock.runFor(settleMs);
  }

  private async tap(selector: string): Promise<void> {
    await this.waitFor(selector);
    await this.page.locator(selector).first().click();
    await this.page.clock.runFor(settleMs);
  }

  private async waitFor(selector: string): Promise<void> {
    const target = this.page.locator(selector).first();
    // Advances the page's clock in small steps, with pauses. The server answers in real time, so if the clock ran
    // ahead, requests would time out in the page.
    for (let wait = 0; wait < 80 && !(await target.isVisible()); wait++) {
      await setTimeout(50);
      await this.page.clock.runFor(200);
    }
    await target.waitFor();
  }

  private async checkLayout(where: string): Promise<void> {
    // Waits until the browser draws a frame, because texts are fitted to their places then. The stopped clock
    // draws no frame itself.
    await this.page.evaluate(
      () => new Promise((drawn) => new ResizeObserver(drawn).observe(document.documentElement)),
    );
    for (const fault of await this.page.evaluate<string[]>(findLayoutFaultsScript)) this.note(fault, where);
  }

  private note(fault: string, where = ""): void {
    if (this.seen.has(fault)) return;
    this.seen.add(fault);
    console.log(`  ${this.size} ${where}: ${fault}`);
  }
}
