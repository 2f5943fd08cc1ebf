import {
  addressOf,
  type PageParameters,
  type Place,
  parametersOf,
  placeFromPath,
} from "../../screen-addresses.ts";
import type { TextStore } from "../storage/text-store.ts";
import type { BackButtonHandler } from "./back-button.ts";
import { BackButtonHistory } from "./back-button-history.ts";

export interface Navigation {
  readonly place: Place;
  readonly parameters: PageParameters;
  open(place: Place, parameters?: PageParameters): void;
  /** Opens another page in place of the current one, so that Back skips the current one. */
  openInPlace(place: Place): void;
  openInParentWindow(place: Place): void;
  /** Opens an address that was stored. Check it with `resumableAddress` first, or this may fail. */
  openStored(address: string): void;
  follow(handler: BackButtonHandler): void;
}

export function createBrowserNavigation(session: TextStore): Navigation {
  const history = new BackButtonHistory(session);
  if (parent === window) history.begin();
  // Reloads a page that the browser restores from memory after Back, because the page's state is outdated.
  window.addEventListener("pageshow", ({ persisted }) => persisted && location.reload());
  return {
    place: placeFromPath(location.pathname) ?? { screen: "index" },
    parameters: parametersOf(location.search),
    open: (place, parameters) => void history.open(addressOf(place, parameters)),
    openInPlace: (place) => history.replaceWith(addressOf(place)),
    openInParentWindow: (place) => void new BackButtonHistory(session, parent).open(addressOf(place)),
    openStored(address) {
      const [path = "", query = ""] = address.split("?");
      void history.open(addressOf(placeFromPath(path)!, parametersOf(query)));
    },
    follow: (handler) => history.follow(handler),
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
