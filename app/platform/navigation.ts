import { addressOf, type Parameters, type Place, parametersOf, placeOf } from "../screen-addresses.ts";
import type { BackNavigation } from "./back-navigation.ts";
import { BrowserHistory } from "./browser-history.ts";
import type { TextStore } from "./text-store.ts";

/** The document that this screen stands in, and the way to others. */
export interface Pages {
  readonly place: Place;
  readonly parameters: Parameters;
  open(place: Place, parameters?: Parameters): void;
  /** One step back then leads past this page. */
  openInPlace(place: Place): void;
  /** Opens it in place of the screen that shows this one in a frame, if there is one. */
  openInParentWindow(place: Place): void;
  /** Opens an address that `checkedStoredAddress` admitted. */
  openStored(address: string): void;
  /** The browser's back key takes the steps of the page's own way back. */
  follow(wayBack: BackNavigation): void;
}

export function browserPages(session: TextStore): Pages {
  const trail = new BrowserHistory(session);
  // Without a frame a window is its own parent.
  if (parent === window) trail.begin();
  // Going back, a browser may show the page again as it was left: its screen has to begin anew.
  window.addEventListener("pageshow", ({ persisted }) => persisted && location.reload());
  return {
    place: placeOf(location.pathname) ?? { screen: "index" },
    parameters: parametersOf(location.search),
    open: (place, parameters) => void trail.open(addressOf(place, parameters)),
    openInPlace: (place) => trail.replaceWith(addressOf(place)),
    openInParentWindow: (place) => void new BrowserHistory(session, parent).open(addressOf(place)),
    openStored(address) {
      const [path = "", query = ""] = address.split("?");
      void trail.open(addressOf(placeOf(path)!, parametersOf(query)));
    },
    follow: (wayBack) => trail.follow(wayBack),
  };
}

export class FakePages implements Pages {
  readonly opened: string[] = [];
  constructor(
    readonly place: Place = { screen: "home" },
    readonly parameters: Parameters = {},
  ) {}
  open(place: Place, parameters?: Parameters): void {
    this.opened.push(addressOf(place, parameters));
  }
  openInPlace(place: Place): void {
    this.open(place);
  }
  openInParentWindow(place: Place): void {
    this.opened.push(`around: ${addressOf(place)}`);
  }
  openStored(address: string): void {
    this.opened.push(address);
  }
  follow(): void {}
}
