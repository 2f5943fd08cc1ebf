import { render } from "preact";
import { browserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { Search } from "./search.ts";
import { SearchScreen } from "./search-screen.tsx";

render(<SearchScreen search={new Search(browserPlatform())} />, document.body);
