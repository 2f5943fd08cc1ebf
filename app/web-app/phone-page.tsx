import { render } from "preact";
import { lessonLanguage } from "../../course/config.ts";
import { config } from "../config.ts";
import "./phone-page.css";

/** On phones the web app only shows the way to the app that was made for them. */
export function showPhonePage(): void {
  render(
    <main id="mobilePopup">
      <img src="/icon.svg" alt="" width="96" height="96" />
      <h1>Tavlo {lessonLanguage} for your phone</h1>
      <p>
        This web app is made for computers. On your phone the course has an app of its own, with the same
        account.
      </p>
      <a class="button" href={config.phoneAppUrl}>
        Get the App
      </a>
    </main>,
    document.body,
  );
}
