import { effect } from "@preact/signals";
import { addressOf, parametersOf, parentScreenOf, placeOf } from "../screen-addresses.ts";
import type { BackNavigation } from "./back-navigation.ts";
import type { TextStore } from "./text-store.ts";

/** What the browser keeps with each entry of its history. */
interface Standing {
  /** Addresses of the app's entries below this one, the lowest first. */
  below: readonly string[];
  /** How many of them, the last ones, belong to this very page. */
  stepsInside: number;
}

const atBottom: Standing = { below: [], stepsInside: 0 };

/** `at` is a place in the list of entries below; right after its end stands the page itself. */
export type Opening = { way: "on top" } | { way: "return" | "in place"; at: number };

/** How a page opens, so that the one below it is the one that its own way back leads to. */
export function openingOf(address: string, here: string, below: readonly string[]): Opening {
  const opener = parentScreenOf(address);
  const last = below.findLastIndex((page) => isSamePage(page, address));
  // A page whose address tells it something has to begin anew.
  if (last >= 0 && (below[last] === address || !address.includes("?"))) return { way: "return", at: last };
  if (last >= 0) return { way: "in place", at: below.findIndex((page) => isSamePage(page, address)) };
  if (opener === null) return { way: "in place", at: 0 };
  if (isSamePage(here, opener) || isSamePage(here, "home")) return { way: "on top" };
  const openerAt = below.findLastIndex((page) => isSamePage(page, opener));
  return { way: "in place", at: openerAt < 0 ? below.length : openerAt + 1 };
}

const isSamePage = (one: string, other: string) => one.split("?")[0] === other.split("?")[0];

/** What one page leaves to the next one, which takes it over as it begins. */
interface Handover {
  to: string;
  below: readonly string[];
  /** The next one makes way for this one. */
  instead?: string;
}

const handoverKey = "trail";
/** A browser may have forgotten the entry below. Then the page opens after this wait all the same. */
const patienceMs = 10_000;

/**
 * The app's part of the browser's history. Browsers take their back key to the entry below, and pass over entries that
 * no tap has led to. So every step into the app is an entry, and a way back returns to the one that is there, in place
 * of piling up another: below the tiles of the home screen there is nothing of the app.
 *
 * Who takes an exercise of a lesson has the entries home, home, block/2/index, block/2/index and block/2/index: the tiles
 * and a menu of home, then the lesson's cover, its exercises and the one that runs. The last two are steps inside.
 */
export class BrowserHistory {
  /** Lasts while the browser takes steps inside of the page that the app asked for. */
  private moving: Promise<void> | null = null;
  private isLeaving = false;

  /** A screen in a frame opens others in the window around it. */
  constructor(
    private readonly session: TextStore,
    private readonly view: Window = window,
  ) {}

  /** The page takes its place in the history. */
  begin(): void {
    const { history } = this.view;
    // The app's own lists know where they were left.
    history.scrollRestoration = "manual";
    const left = this.session.get(handoverKey);
    this.session.remove(handoverKey);
    const handover: Handover | null = left && JSON.parse(left);
    const isMeant = handover?.to === this.here;
    if (isMeant && handover.instead) this.replaceWith(handover.instead, handover.below);
    else if (!history.state)
      history.replaceState({ ...atBottom, ...(isMeant && { below: handover.below }) }, "");
  }

  private get standing(): Standing {
    return this.view.history.state ?? atBottom;
  }

  private get here(): string {
    const { pathname, search } = this.view.location;
    return addressOf(placeOf(pathname) ?? { screen: "index" }, parametersOf(search));
  }

  async open(address: string): Promise<void> {
    this.isLeaving = true;
    await this.moving;
    if (this.here === "init") this.becomeHome();
    const { here } = this;
    const { below, stepsInside } = this.standing;
    const lower = below.slice(0, below.length - stepsInside);
    const opening = openingOf(address, here, lower);
    if (opening.way === "on top") {
      this.handOver({ to: address, below: [...below, here] });
      this.view.location.assign(`/${address}`);
    } else if (opening.at === lower.length) {
      if (stepsInside > 0) await this.step(-stepsInside);
      this.replaceWith(address, lower);
    } else {
      if (opening.way === "in place")
        this.handOver({ to: lower[opening.at]!, below: lower.slice(0, opening.at), instead: address });
      this.view.history.go(opening.at - below.length);
      const timer = setTimeout(() => this.replaceWith(address, []), patienceMs);
      // The browser may keep this page for its forward key. Its timers go on then.
      this.view.addEventListener("pagehide", () => clearTimeout(timer), { once: true });
    }
  }

  /** After a login the way back leads home, not to the login. */
  private becomeHome(): void {
    const { history } = this.view;
    history.replaceState(this.standing, "", "/home");
    // The menu that a lesson was opened from, with the tiles below it.
    this.addStep();
  }

  /** The next step back leads past this page. */
  replaceWith(address: string, below: readonly string[] = this.standing.below): void {
    this.handOver({ to: address, below });
    this.view.location.replace(`/${address}`);
  }

  private handOver(handover: Handover): void {
    this.session.set(handoverKey, JSON.stringify(handover));
  }

  /** The page has as many entries as its own way back has steps. */
  follow(wayBack: BackNavigation): void {
    const settle = async (): Promise<void> => {
      if (this.moving || this.isLeaving) return;
      const missing = wayBack.stepsInside - this.standing.stepsInside;
      if (missing > 0) {
        this.addStep();
        settle();
      } else if (missing < 0) {
        await this.step(missing);
        settle();
      }
    };
    effect(() => {
      void wayBack.stepsInside;
      // One thing often closes as another opens.
      queueMicrotask(settle);
    });
    this.view.addEventListener("popstate", () => {
      if (this.moving) return;
      if (wayBack.stepsInside > this.standing.stepsInside) wayBack.goBack();
      else settle();
    });
  }

  private addStep(): void {
    const { below, stepsInside } = this.standing;
    this.view.history.pushState({ below: [...below, this.here], stepsInside: stepsInside + 1 }, "");
  }

  private step(by: number): Promise<void> {
    this.moving = new Promise((done) => {
      const arrive = () => {
        this.moving = null;
        done();
      };
      this.view.addEventListener("popstate", arrive, { once: true });
    });
    this.view.history.go(by);
    return this.moving;
  }
}
