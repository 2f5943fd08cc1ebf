import { effect } from "@preact/signals";
import { addressOf, parametersOf, parentScreenOf, placeOf } from "../screen-addresses.ts";
import type { BackNavigation } from "./back-navigation.ts";
import type { TextStore } from "./text-store.ts";

/** State that the browser stores with each entry of its history. */
interface HistoryState {
  /** Addresses of the app's earlier entries, oldest first. */
  below: readonly string[];
  /**
   * How many of the earlier entries, counted from the end, are steps inside the current page, such as an open
   * panel.
   */
  stepsInside: number;
}

const firstEntry: HistoryState = { below: [], stepsInside: 0 };

/**
 * How to open a page: add an entry, go back to entry `at`, or replace entry `at` and drop those after it.
 * `at` is an index in `below`; the index after its last one is the current page.
 */
export type HistoryChange = { way: "add" } | { way: "go back" | "replace"; at: number };

/** Decides how a page opens, so that the entry before it is the screen that its back button leads to. */
export function historyChangeFor(address: string, here: string, below: readonly string[]): HistoryChange {
  const opener = parentScreenOf(address);
  const last = below.findLastIndex((page) => isSamePage(page, address));
  // Goes back to an existing entry only if the page needs no new parameters. Otherwise the page has to load
  // again.
  if (last >= 0 && (below[last] === address || !address.includes("?"))) return { way: "go back", at: last };
  if (last >= 0) return { way: "replace", at: below.findIndex((page) => isSamePage(page, address)) };
  if (opener === null) return { way: "replace", at: 0 };
  if (isSamePage(here, opener) || isSamePage(here, "home")) return { way: "add" };
  const openerAt = below.findLastIndex((page) => isSamePage(page, opener));
  return { way: "replace", at: openerAt < 0 ? below.length : openerAt + 1 };
}

const isSamePage = (one: string, other: string) => one.split("?")[0] === other.split("?")[0];

/** What a page stores for the next one, which reads it when it starts. */
interface Handover {
  to: string;
  below: readonly string[];
  /** If set, the next page opens this address in its place. */
  instead?: string;
}

const handoverKey = "trail";
/**
 * How long to wait for the browser to go back. It may have dropped the entry to go back to; the page opens
 * anyway then.
 */
const timeoutMs = 10_000;

/**
 * Manages the app's entries in the browser's history, so that the Back key does the same as the screen's back
 * button. Browsers skip entries that were added without a tap. So each step into the app adds one entry, and
 * a way back returns to the existing entry instead of adding another. From the tiles of the home screen, Back
 * leaves the app.
 *
 * Example: while a learner takes an exercise of a lesson, the entries are home (its tiles), home (an open
 * menu), block/2/index (the lesson's cover), block/2/index (the list of exercises) and block/2/index (the
 * exercise). The last two are steps inside the lesson's page.
 */
export class BrowserHistory {
  /** Pending while the browser goes back or forward within the page because the app asked for it. */
  private pendingStep: Promise<void> | null = null;
  private isLeaving = false;

  /**
   * `view` is the window whose history is used: the parent window when a screen in a frame opens a page
   * there.
   */
  constructor(
    private readonly session: TextStore,
    private readonly view: Window = window,
  ) {}

  /** Sets up the page's history entry. Called once as the page starts. */
  begin(): void {
    const { history } = this.view;
    // Turns off the browser's own scrolling after Back, because the app's lists restore their position
    // themselves.
    history.scrollRestoration = "manual";
    const left = this.session.get(handoverKey);
    this.session.remove(handoverKey);
    const handover: Handover | null = left && JSON.parse(left);
    const isForThisPage = handover?.to === this.here;
    if (isForThisPage && handover.instead) this.replaceWith(handover.instead, handover.below);
    else if (!history.state)
      history.replaceState({ ...firstEntry, ...(isForThisPage && { below: handover.below }) }, "");
  }

  private get state(): HistoryState {
    return this.view.history.state ?? firstEntry;
  }

  private get here(): string {
    const { pathname, search } = this.view.location;
    return addressOf(placeOf(pathname) ?? { screen: "index" }, parametersOf(search));
  }

  async open(address: string): Promise<void> {
    this.isLeaving = true;
    await this.pendingStep;
    if (this.here === "init") this.turnIntoHome();
    const { here } = this;
    const { below, stepsInside } = this.state;
    const earlierPages = below.slice(0, below.length - stepsInside);
    const opening = historyChangeFor(address, here, earlierPages);
    if (opening.way === "add") {
      this.handOver({ to: address, below: [...below, here] });
      this.view.location.assign(`/${address}`);
    } else if (opening.at === earlierPages.length) {
      if (stepsInside > 0) await this.step(-stepsInside);
      this.replaceWith(address, earlierPages);
    } else {
      if (opening.way === "replace")
        this.handOver({
          to: earlierPages[opening.at]!,
          below: earlierPages.slice(0, opening.at),
          instead: address,
        });
      this.view.history.go(opening.at - below.length);
      const timer = setTimeout(() => this.replaceWith(address, []), timeoutMs);
      // Cancels the timer when the page is left. Browsers may keep the page in memory, with its timers
      // running.
      this.view.addEventListener("pagehide", () => clearTimeout(timer), { once: true });
    }
  }

  /**
   * Turns the history entry of the login into that of the home screen, so that Back doesn't lead to the
   * login.
   */
  private turnIntoHome(): void {
    const { history } = this.view;
    history.replaceState(this.state, "", "/home");
    // Adds a second history entry for the home screen, which uses one for its tiles and one for the open
    // lesson menu.
    this.addStep();
  }

  /** Opens another page in place of the current one, so that Back skips the current one. */
  replaceWith(address: string, below: readonly string[] = this.state.below): void {
    this.handOver({ to: address, below });
    this.view.location.replace(`/${address}`);
  }

  private handOver(handover: Handover): void {
    this.session.set(handoverKey, JSON.stringify(handover));
  }

  /**
   * Gives the page as many history entries as its back button has steps: an open panel adds one, and closing
   * the panel removes it.
   */
  follow(backNavigation: BackNavigation): void {
    const adjustEntries = async (): Promise<void> => {
      if (this.pendingStep || this.isLeaving) return;
      const missing = backNavigation.stepsInside - this.state.stepsInside;
      if (missing > 0) {
        this.addStep();
        adjustEntries();
      } else if (missing < 0) {
        await this.step(missing);
        adjustEntries();
      }
    };
    effect(() => {
      void backNavigation.stepsInside;
      // Waits until the current change is complete: often one panel closes as another opens.
      queueMicrotask(adjustEntries);
    });
    this.view.addEventListener("popstate", () => {
      if (this.pendingStep) return;
      if (backNavigation.stepsInside > this.state.stepsInside) backNavigation.goBack();
      else adjustEntries();
    });
  }

  private addStep(): void {
    const { below, stepsInside } = this.state;
    this.view.history.pushState({ below: [...below, this.here], stepsInside: stepsInside + 1 }, "");
  }

  private step(by: number): Promise<void> {
    this.pendingStep = new Promise((done) => {
      const arrive = () => {
        this.pendingStep = null;
        done();
      };
      this.view.addEventListener("popstate", arrive, { once: true });
    });
    this.view.history.go(by);
    return this.pendingStep;
  }
}
