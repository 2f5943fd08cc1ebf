import { render } from "preact";
import { courseLanguage } from "../../../course/course-language.ts";
import { createBrowserPlatform } from "../../platform/platform.ts";
import "../../ui/base.css";
import "./splash.css";

const showForMs = 1000;

const { appEvents, navigation, scope, store } = createBrowserPlatform();

render(
  <main class="start">
    <img src="/icon.svg" alt="" width="112" height="112" />
    <h1>Tavlo {courseLanguage} Prelma</h1>
    <span class="start-line" aria-hidden="true" />
  </main>,
  document.body,
);

appEvents.onReady(() => {
  // Identifies this device to programs around the app. The app itself never reads or sends it.
  if (!store.get("UUID")) store.set("UUID", crypto.randomUUID());
  scope.after("log in", showForMs, () => navigation.openInPlace({ screen: "init" }));
});
