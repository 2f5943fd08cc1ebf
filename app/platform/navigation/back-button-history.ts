import { effect } from "@preact/signals";
import { addressOf, parametersOf, parentAddressOf, placeFromPath } from "../../screen-addresses.ts";
import type { TextStore } from "../storage/text-store.ts";
import type { BackButtonHandler } from "./back-button.ts";

interface HistoryState {
  /** Addresses of the app's earlier history entries, oldest first. */
  below: readonly string[];
  /** How many of the last addresses in `below` belong to the current page. Each open panel or inner view adds one. */
  stepsInside: number;
}

const firstEntry: HistoryState = { below: [], stepsInside: 0 };

/**
 * `at` is the index of the history entry to go back to or to replace. 0 is the oldest entry, and the highest index is
 * the current page.
 */
export type HistoryChange = { way: "add" } | { way: "go back" | "replace"; at: number };

/**
 * Returns how the browser's history changes when a page opens. Afterwards, the browser's Back leads to the same
 * screen as the back arrow in the app's bar.
 */
export function historyChangeWhenPageOpens(
  address: string,
  current: string,
  earlier: readonly string[],
): HistoryChange {
  const last = earlier.findLastIndex((page) => isSamePage(page, address));
  // If the page is already in the history, goes back to it. If its parameters are new, it must load again, and replaces
  // its old entry.
  if (last >= 0 && (earlier[last] === address || !address.includes("?"))) return { way: "go back", at: last };
  if (last >= 0) return { way: "replace", at: earlier.findIndex((page) => isSamePage(page, address)) };
  const parent = parentAddressOf(address);
  if (parent === null) return { way: "replace", at: 0 };
  if (isSamePage(current, parent) || isSamePage(current, "home")) return { way: "add" };
  const parentAt = earlier.findLastIndex((page) => isSamePage(page, parent));
  return { way: "replace", at: parentAt < 0 ? earlier.length : parentAt + 1 };
}

const isSamePage = (one: string, other: string) => one.split("?")[0] === other.split("?")[0];

/** What a page passes on to the next one, through `sessionStorage`. */
interface Handover {
  to: string;
  below: readonly string[];
  /** If set, the next page opens this address at once, and isn't shown itself. */
  redirectTo?: string;
}

const handoverKey = "trail";
/** If the browser hasn't gone back after this time, the page is opened anyway. */
const timeoutMs = 10_000;

/**
 * Makes the browser's Back do the same as the back arrow in the app's bar. Each step forward adds one history entry,
 * and each step back returns to an existing one. An entry is added only when the learner opens something, never in
 * advance: browsers skip entries that were added without a tap.
 */
export class BackButtonHistory {
  private pendingStep: Promise<void> | null = null;
  private isLeaving = false;

  /** `view` is the window whose history changes. For a screen in a frame it is the window around it. */
  constructor(
    private readonly session: TextStore,
    private readonly view: Window = window,
  ) {}

  begin(): void {
    const { history } = this.view;
    // Turns off the browser's scrolling after Back, because screens restore their scroll position themselves.
    history.scrollRestoration = "manual";
    const left = this.session.get(handoverKey);
    this.session.remove(handoverKey);
    const handover: Handover | null = left && JSON.parse(left);
    const isForThisPage = handover?.to === this.here;
    if (isForThisPage && handover.redirectTo) this.replaceWith(handover.redirectTo, handover.below);
    else if (!history.state)
      history.replaceState({ ...firstEntry, ...(isForThisPage && { below: handover.below }) }, "");
  }

  private get state(): HistoryState {
    return this.view.history.state ?? firstEntry;
  }

  private get here(): string {
    const { pathname, search } = this.view.location;
    return addressOf(placeFromPath(pathname) ?? { screen: "index" }, parametersOf(search));
  }

  async open(address: string): Promise<void> {
    this.isLeaving = true;
    await this.pendingStep;
    if (this.here === "init") this.turnIntoHome();
    const { here } = this;
    const { below, stepsInside } = this.state;
    const earlierPages = below.slice(0, below.length - stepsInside);
    const change = historyChangeWhenPageOpens(address, here, earlierPages);
    if (change.way === "add") {
      this.handOver({ to: address, below: [...below, here] });
      this.view.location.assign(`/${address}`);
    } else if (change.at === earlierPages.length) {
      if (stepsInside > 0) await this.step(-stepsInside);
      this.replaceWith(address, earlierPages);
    } else {
      if (change.way === "replace")
        this.handOver({
          to: earlierPages[change.at]!,
          below: earlierPages.slice(0, change.at),
          redirectTo: address,
        });
      this.view.history.go(change.at - below.length);
      const timer = setTimeout(() => this.replaceWith(address, []), timeoutMs);
      // Stops the timer when the page is left. Browsers may keep the page in memory and show it again, and the timer
      // would then open `address` once more.
      this.view.addEventListener("pagehide", () => clearTimeout(timer), { once: true });
    }
  }

  /** Replaces the login by the home screen in the history, so that Back doesn't lead to the login. */
  private turnIntoHome(): void {
    const { history } = this.view;
    history.replaceState(this.state, "", "/home");
    // The home screen gets two entries: one for its tiles, and one for the lesson menu that a tile opens. Back from a
    // lesson leads to the menu first.
    this.addStep();
  }

  replaceWith(address: string, below: readonly string[] = this.state.below): void {
    this.handOver({ to: address, below });
    this.view.location.replace(`/${address}`);
  }

  private handOver(handover: Handover): void {
    this.session.set(handoverKey, JSON.stringify(handover));
  }

  /**
   * Keeps one history entry for each open panel and inner view of the page (`backStepsInPage`), and closes the last one
   * at the browser's Back.
   */
  follow(handler: BackButtonHandler): void {
    const adjustEntries = async (): Promise<void> => {
      if (this.pendingStep || this.isLeaving) return;
      const missing = handler.backStepsInPage - this.state.stepsInside;
      if (missing > 0) {
        this.addStep();
        adjustEntries();
      } else if (missing < 0) {
        await this.step(missing);
        adjustEntries();
      }
    };
    effect(() => {
      void handler.backStepsInPage;
      // Waits for a moment, because often one panel closes as another opens.
      queueMicrotask(adjustEntries);
    });
    this.view.addEventListener("popstate", () => {
      if (this.pendingStep) return;
      // If another page was loading, Back has stopped it, and the learner stays on this one.
      this.isLeaving = false;
      if (handler.backStepsInPage > this.state.stepsInside) handler.goBack();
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
        clearTimeout(timer);
        this.pendingStep = null;
        done();
      };
      const timer = setTimeout(arrive, timeoutMs);
      this.view.addEventListener("popstate", arrive, { once: true });
    });
    this.view.history.go(by);
    return this.pendingStep;
  }
}
