import { render } from "preact";
import { learnerOf } from "../../account/log-in-first.tsx";
import { browserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import { Home } from "./home.ts";
import { HomeScreen } from "./home-screen.tsx";

const platform = browserPlatform();
const learner = await learnerOf(platform, "home");
const home = new Home(platform, learner);
home.initiate();
render(<HomeScreen home={home} />, document.body);
