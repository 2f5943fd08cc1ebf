import { render } from "preact";
import { config } from "../../config.ts";
import { browserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import "./start.css";

const showForMs = 1000;

const { lifeCycle, pages, scope } = browserPlatform();

render(
  <main class="start">
    <img src="/icon.svg" alt="" width="112" height="112" />
    <h1>Tavlo {config.lessonLanguage} Prelma</h1>
    <span class="start-line" aria-hidden="true" />
  </main>,
  document.body,
);

lifeCycle.onReady(() => {
  scope.after("log in", showForMs, () => pages.open({ screen: "init" }));
});
