import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { findChromiumOrThrow } from "../../desktop/installed-browser.ts";
import { logInToHome, newLearner } from "../../journeys/test-learner.ts";
import type { AppUnderTest } from "../../journeys/test-server.ts";

/**
 * Defines `__name` in the pages. The compiler adds calls of it to all functions, also to those that run in a page.
 */
const defineNameScript = "globalThis.__name = (named) => named";

export class TestBrowser {
  private constructor(
    readonly app: AppUnderTest,
    private readonly browser: Browser,
    readonly context: BrowserContext,
    readonly page: Page,
  ) {}

  static async open(app: AppUnderTest): Promise<TestBrowser> {
    const browser = await chromium.launch({ executablePath: findChromiumOrThrow() });
    const context = await browser.newContext({
      baseURL: app.address,
      viewport: { width: 390, height: 844 },
      // Blocks the service worker, so that a page loads all its files and gets none from the worker's cache.
      serviceWorkers: "block",
    });
    await context.addInitScript(defineNameScript);
    const page = await context.newPage();
    await logInToHome(page, await newLearner(app.dataDir));
    return new TestBrowser(app, browser, context, page);
  }

  /**
   * Opens a window that loads no recordings and pictures. Screens reserve the space of pictures, so the layout stays
   * the same.
   */
  async newWindow(viewport: { width: number; height: number }): Promise<BrowserContext> {
    const context = await this.browser.newContext({
      baseURL: this.app.address,
      viewport,
      hasTouch: viewport.width < 800,
      reducedMotion: "reduce",
      serviceWorkers: "block",
    });
    await context.route(/\.(jpg|png|webp)(\?|$)/, (route) => route.abort());
    await context.route("**/*.mp3*", (route) =>
      route.fulfill({ contentType: "audio/mpeg", body: "silence" }),
    );
    await context.addInitScript(defineNameScript);
    return context;
  }

  close(): Promise<void> {
    return this.browser.close();
  }

  async withSlowProcessor<Result>(factor: number, step: () => Promise<Result>): Promise<Result> {
    const devtools = await this.context.newCDPSession(this.page);
    await devtools.send("Emulation.setCPUThrottlingRate", { rate: factor });
    try {
      return await step();
    } finally {
      await devtools.send("Emulation.setCPUThrottlingRate", { rate: 1 });
      await devtools.detach();
    }
  }

  /**
   * Returns the longest time in ms for which the page can't respond. Counts processor time, so that other
   * work on the machine makes no difference.
   */
  async longestTask(step: () => Promise<void>): Promise<number> {
    await this.browser.startTracing(this.page, { categories: ["toplevel", "__metadata"] });
    await step();
    const { traceEvents } = JSON.parse((await this.browser.stopTracing()).toString()) as Trace;
    const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
    const pages = traceEvents.filter(({ args }) => args.name === "CrRendererMain").map(threadOf);
    const tasks = traceEvents.filter(
      (event) => event.name.endsWith("RunTask") && pages.includes(threadOf(event)),
    );
    return tasks.reduce((longest, { tdur = 0 }) => Math.max(longest, tdur / 1000), 0);
  }
}

interface Trace {
  traceEvents: TraceEvent[];
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Processor time in microseconds. */
  tdur?: number;
  args: { name?: string };
}

/**
 * Measures several times and returns the lowest value, because other work on the machine only makes a measurement
 * higher.
 */
export async function lowestMeasurement(tries: number, measure: () => Promise<number>): Promise<number> {
  let best = Number.POSITIVE_INFINITY;
  for (let attempt = 0; attempt < tries; attempt++) best = Math.min(best, await measure());
  return best;
}
