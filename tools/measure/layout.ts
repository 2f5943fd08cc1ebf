import { setTimeout } from "node:timers/promises";
import type { Page } from "playwright-core";
import { sharedField } from "../../app/progress/account-fields.ts";
import { plainText } from "../../app/ui/course-text.tsx";
import type { Item, Texts } from "../../course/records.ts";
import { newLearner, openHome } from "../../journeys/test-learner.ts";
import { lessonContent } from "../course-content.ts";
import { writtenLessons } from "../written-lessons.ts";
import type { Budget } from "./budget.ts";
import { lookForFaults } from "./layout-faults.ts";
import { screenRoutes } from "./screen-routes.ts";
import type { Bench } from "./test-browser.ts";

/** Phones with their browser's bars, a tablet, laptops and a large screen, then windows with large text. */
const windows = [
  ...["360x640", "390x664", "375x667", "768x1024", "1024x640", "1366x650", "1920x1080"],
  ...["390x844 130%", "390x844 200%", "1440x900 200%"],
];
/** Each keeps a processor busy. */
const windowsAtOnce = 3;
/** A picture has slid in, a question has come. */
const momentMs = 900;
const patienceMs = 8000;

/** What to look at; the whole course takes hours, and can be gone through in parts. */
interface LayoutChoice {
  all: boolean;
  /** Sizes like "360x640", or all of them. */
  windows?: string;
  /** Beginnings of addresses like "verb/1", or every lesson and all other screens. */
  lessons?: string;
}

export const layoutBudget = (choice: LayoutChoice): Budget => ({
  name: `layout: texts and buttons that don't fit, ${choice.all ? "whole course" : "longest lesson of each kind"}`,
  limit: 0,
  unit: "faults",
  async measure(bench) {
    const beginnings = choice.lessons?.split(",") ?? [""];
    const lessons = (await lessonsOfEachKind(choice.all)).filter((address) =>
      beginnings.some((beginning) => address.startsWith(beginning)),
    );
    const ways = choice.lessons ? [] : screenRoutes;
    const waiting = choice.windows?.split(",") ?? [...windows];
    let found = 0;
    const goThroughWindows = async () => {
      for (let size = waiting.shift(); size; size = waiting.shift()) {
        // Not in one step: others count while this one waits.
        const faults = await new Window(bench, size, choice.all).faults(ways, lessons);
        found += faults;
      }
    };
    await Promise.all(Array.from({ length: windowsAtOnce }, goThroughWindows));
    return found;
  },
});

/** Addresses of lessons: all, or of each kind the one with the longest sentence. */
async function lessonsOfEachKind(all: boolean): Promise<string[]> {
  const longest = new Map<string, { address: string; length: number }>();
  const lessons = writtenLessons().filter(([, number]) => number > 0);
  for (const [module, number] of lessons) {
    const content = await lessonContent(module, number);
    if (!content || !("items" in content || "taught" in content)) continue;
    const isExercisePage = module === "block" && !("sections" in content);
    const kind =
      "taught" in content ? "ending" : "kind" in content ? content.kind : `${module}${isExercisePage}`;
    const texts: readonly Texts[] =
      "taught" in content ? content.taught.flatMap(({ persons }) => persons) : (content.items as Item[]);
    const length = Math.max(0, ...texts.map(({ foreign, english }) => plainText(foreign + english).length));
    const address = `${module}/${number}`;
    if (length >= (longest.get(all ? address : kind)?.length ?? 0))
      longest.set(all ? address : kind, { address, length });
  }
  return [...longest.values()].map(({ address }) => address);
}

/**
 * Runs in the page: goes on in a lesson, to the next step or to the next one that says more than a length. Answers with
 * its length, and at the end of the lesson with 0.
 */
async function toNextStep(longest: number): Promise<number> {
  const textLength = () => document.querySelector(".tavloContent")?.textContent.length ?? 0;
  for (;;) {
    const before = textLength();
    const arrow = document.querySelector<HTMLButtonElement>(".rightArrow");
    if (!arrow || arrow.disabled) return 0;
    arrow.click();
    // The clock stands still: what is drawn comes with promises.
    for (let turn = 0; turn < 10; turn++) await Promise.resolve();
    const length = textLength();
    // The end of a lesson comes with time.
    if (length > longest || length === before) return Math.max(length, longest);
  }
}

/** A learner's window of one size, with all that is opened in it. */
class Window {
  private readonly seen = new Set<string>();
  private page!: Page;

  constructor(
    private readonly bench: Bench,
    private readonly size: string,
    /** Of each lesson only the texts that are longer than those before them: the others fit where these do. */
    private readonly isHasty: boolean,
  ) {}

  async faults(ways: typeof screenRoutes, lessons: readonly string[]): Promise<number> {
    const [pixels, textSize = "100%"] = this.size.split(" ") as [string, string?];
    const [width, height] = pixels.split("x").map(Number) as [number, number];
    const context = await this.bench.newWindow({ width, height });
    this.page = await context.newPage();
    const devtools = await context.newCDPSession(this.page);
    await devtools.send("Emulation.setEmulatedOSTextScale", { scale: Number.parseInt(textSize, 10) / 100 });
    const slides = sharedField("slides")!;
    await openHome(
      this.page,
      await newLearner(this.bench.app.dataDir, {
        [slides.at]: slides.start.replaceAll("0", "1"),
        [sharedField("cards")!.at]: "70|1|d",
      }),
    );
    this.page.setDefaultTimeout(patienceMs);
    await this.page.clock.install();
    for (const [address, ...taps] of ways) await this.follow(address, taps);
    for (const address of lessons) {
      // One that hangs is a fault too, and no reason to leave out those after it.
      await this.goThrough(address).catch((fault: Error) => this.note(`${address}: ${fault.message}`));
    }
    await context.close();
    return this.seen.size;
  }

  /** Goes somewhere by taps, and looks at every stop. */
  private async follow(address: string, taps: readonly string[]): Promise<void> {
    await this.open(address);
    await this.look(address);
    for (const tap of taps) {
      const where = `${address} ${tap}`;
      try {
        await this.tap(tap);
        await this.look(where);
      } catch (fault) {
        throw new Error(`${this.size} ${where}`, { cause: fault });
      }
    }
  }

  /** Every step of a lesson with the arrow, then its exercises: the menu, each start and each first question. */
  private async goThrough(lesson: string): Promise<void> {
    const { page } = this;
    const cover = `${lesson}/index`;
    await this.open(cover);
    if (await page.locator(".wrapBtn2").isVisible()) {
      await this.follow(cover, [".wrapBtn2"]);
      for (let longest = 0; ; ) {
        longest = await page.evaluate(toNextStep, this.isHasty ? longest : 0);
        if (!longest) break;
        await page.clock.runFor(momentMs);
        await this.look(lesson);
        // What extra examples are is told at the first one.
        if (await page.locator("dialog[open]").isVisible()) await page.keyboard.press("Escape");
      }
      await this.open(cover);
      // Those of a category have a page of their own.
      if (!(await page.getByText("TAKE EXERCISES").isVisible())) return;
      await this.tap("#quizStartBtn");
    }
    await this.waitFor("#quizMenu");
    await this.look(`${lesson} exercises`);
    const exercises = await page
      .locator("[id^=quizBtn]")
      .evaluateAll((buttons) => buttons.map(({ id }) => `#${id}`));
    for (const exercise of exercises) {
      await this.tap(exercise);
      await this.look(`${lesson} ${exercise}`);
      await this.tap("#quizPreloadStart");
      await this.waitFor("#quizItself");
      await this.look(`${lesson} ${exercise} question`);
      await this.tap("#backBtn");
      await this.waitFor("#quizMenu");
    }
  }

  private async open(address: string): Promise<void> {
    await this.page.goto(address);
    await this.page.locator("body > *").first().waitFor();
    await this.page.clock.runFor(momentMs);
  }

  private async tap(selector: string): Promise<void> {
    await this.waitFor(selector);
    await this.page.locator(selector).first().click();
    await this.page.clock.runFor(momentMs);
  }

  private async waitFor(selector: string): Promise<void> {
    const target = this.page.locator(selector).first();
    // The server answers in real time: were the clock of the page much faster, requests would seem to fail.
    for (let wait = 0; wait < 80 && !(await target.isVisible()); wait++) {
      await setTimeout(50);
      await this.page.clock.runFor(200);
    }
    await target.waitFor();
  }

  private async look(where: string): Promise<void> {
    // Texts are fitted as a frame is drawn, and the page's own clock draws none.
    await this.page.evaluate(
      () => new Promise((drawn) => new ResizeObserver(drawn).observe(document.documentElement)),
    );
    for (const fault of await this.page.evaluate<string[]>(lookForFaults)) this.note(fault, where);
  }

  private note(fault: string, where = ""): void {
    if (this.seen.has(fault)) return;
    this.seen.add(fault);
    console.log(`  ${this.size} ${where}: ${fault}`);
  }
}
