import { addressOf, type PageParameters, type Place, parametersOf, placeOf } from "../screen-addresses.ts";
import type { BackNavigation } from "./back-navigation.ts";
import { BrowserHistory } from "./browser-history.ts";
import type { TextStore } from "./text-store.ts";

/** The address of the current page, and ways to open others. */
export interface Navigation {
  readonly place: Place;
  readonly parameters: PageParameters;
  open(place: Place, parameters?: PageParameters): void;
  /** Opens another page in place of the current one, so that Back skips the current one. */
  openInPlace(place: Place): void;
  /** Opens a page in the parent window if this screen is shown in a frame, otherwise in this window. */
  openInParentWindow(place: Place): void;
  /** Opens a stored address, which `checkedStoredAddress` must have checked before. */
  openStored(address: string): void;
  /** Makes the browser's Back key do the same as the screen's back button. */
  follow(backNavigation: BackNavigation): void;
}

export function browserNavigation(session: TextStore): Navigation {
  const history = new BrowserHistory(session);
  // Starts the history, but not in a frame. Outside of frames a window is its own parent.
  if (parent === window) history.begin();
  // Reloads a page that the browser restores as it was left, after Back: its screen has to start afresh.
  window.addEventListener("pageshow", ({ persisted }) => persisted && location.reload());
  return {
    place: placeOf(location.pathname) ?? { screen: "index" },
    parameters: parametersOf(location.search),
    open: (place, parameters) => void history.open(addressOf(place, parameters)),
    openInPlace: (place) => history.replaceWith(addressOf(place)),
    openInParentWindow: (place) => void new BrowserHistory(session, parent).open(addressOf(place)),
    openStored(address) {
      const [path = "", query = ""] = address.split("?");
      void history.open(addressOf(placeOf(path)!, parametersOf(query)));
    },
    follow: (backNavigation) => history.follow(backNavigation),
  };
}

export class FakeNavigation implements Navigation {
  readonly opened: string[] = [];
  constructor(
    readonly place: Place = { screen: "home" },
    readonly parameters: PageParameters = {},
  ) {}
  open(place: Place, parameters?: PageParameters): void {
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
