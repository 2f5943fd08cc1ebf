import { addressOf, type Parameters, type Place, parametersOf, placeOf } from "../addresses.ts";

/** The document that this screen stands in, and the way to others. */
export interface Pages {
  readonly place: Place;
  readonly parameters: Parameters;
  open(place: Place, parameters?: Parameters): void;
  /** One step back then leads past this page. */
  openInstead(place: Place): void;
  /** Opens it in place of the screen that shows this one in a frame, if there is one. */
  openAround(place: Place): void;
  /** Opens an address that `checkedStoredAddress` admitted. */
  openStored(address: string): void;
  back(): void;
}

export function browserPages(): Pages {
  // Going back, a browser may show the page again as it was left: its screen has to begin anew.
  window.addEventListener("pageshow", ({ persisted }) => persisted && location.reload());
  return {
    place: placeOf(location.pathname) ?? { screen: "index" },
    parameters: parametersOf(location.search),
    open: (place, parameters) => location.assign(`/${addressOf(place, parameters)}`),
    openInstead: (place) => location.replace(`/${addressOf(place)}`),
    // Without a frame a window is its own parent.
    openAround: (place) => window.parent.location.assign(`/${addressOf(place)}`),
    openStored: (address) => location.assign(`/${address}`),
    back: () => history.back(),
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
  openInstead(place: Place): void {
    this.open(place);
  }
  openAround(place: Place): void {
    this.opened.push(`around: ${addressOf(place)}`);
  }
  openStored(address: string): void {
    this.opened.push(address);
  }
  back(): void {
    this.opened.push("back");
  }
}
