import { render } from "preact";
import { browserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { SearchScreen } from "./search-screen.ts";
import { SearchView } from "./search-view.tsx";

render(<SearchView screen={new SearchScreen(browserPlatform())} />, document.body);
