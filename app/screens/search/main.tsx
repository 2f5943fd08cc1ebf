import { render } from "preact";
import { createBrowserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { SearchScreen } from "./search-screen.ts";
import { SearchView } from "./search-view.tsx";

render(<SearchView screen={new SearchScreen(createBrowserPlatform())} />, document.body);
