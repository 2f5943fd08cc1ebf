/*
 * Calls two page-wide guards, then renders the search view into the body with one screen object
 * built on the browser platform.
 */
import { render } from "preact";
import { createBrowserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { ignoreSecondClick } from "../../ui/double-click-guard.ts";
import { restoreLostFocus } from "../../ui/lost-focus-guard.ts";
import { SearchScreen } from "./search-screen.ts";
import { SearchView } from "./search-view.tsx";

ignoreSecondClick();
restoreLostFocus();
render(<SearchView screen={new SearchScreen(createBrowserPlatform())} />, document.body);
