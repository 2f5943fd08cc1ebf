import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { chromiumPath } from "../../desktop/installed-browser.ts";
import { newLearner, openHome } from "../../journeys/test-learner.ts";
import type { RunningApp } from "../../journeys/test-server.ts";

/** Functions that are handed to a page have been compiled, and ask for this. */
const namesFunctions = "globalThis.__name = (named) => named";

/** The running app and a browser with a learner who is logged in. */
export class Bench {
  private constructor(
    readonly app: RunningApp,
    private readonly browser: Browser,
    readonly context: BrowserContext,
    readonly page: Page,
  ) {}

  static async open(app: RunningApp): Promise<Bench> {
    const browser = await chromium.launch({ executablePath: chromiumPath() });
    const context = await browser.newContext({
      baseURL: app.address,
      viewport: { width: 390, height: 844 },
      // What a file on board saves must not hide what a page loads.
      serviceWorkers: "block",
    });
    await context.addInitScript(namesFunctions);
    const page = await context.newPage();
    await openHome(page, await newLearner(app.dataDir));
    return new Bench(app, browser, context, page);
  }

  /** Without recordings and pictures, which take their room before they are there. */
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
    await context.addInitScript(namesFunctions);
    return context;
  }

  close(): Promise<void> {
    return this.browser.close();
  }

  /** Runs a step on a processor slowed down by a factor. */
  async slowed<Result>(factor: number, step: () => Promise<Result>): Promise<Result> {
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
   * The longest task in ms that keeps the page from answering during a step. Counted is the processor's time, so
   * that a busy machine gives the same.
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

/** The machine may be busy with something else: the best of a few tries counts. */
export async function bestOf(tries: number, measure: () => Promise<number>): Promise<number> {
  let best = Number.POSITIVE_INFINITY;
  for (let turn = 0; turn < tries; turn++) best = Math.min(best, await measure());
  return best;
}
