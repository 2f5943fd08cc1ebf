import { render } from "preact";
import { courseLanguage } from "../../course/course-language.ts";
import { config } from "../config.ts";
import "./computers-only-page.css";

const title = `Tavlo ${courseLanguage} for your phone`;
const noPhoneApp = `Tavlo ${courseLanguage} is made for computers`;

export function showComputersOnlyPage(): void {
  const { phoneAppUrl } = config;
  const reminder = `mailto:?subject=Tavlo%20${courseLanguage}&body=${encodeURIComponent(location.origin)}`;
  render(
    <main id="mobilePopup">
      <img src="/icon.svg" alt="" width="96" height="96" />
      <h1>{phoneAppUrl ? title : noPhoneApp}</h1>
      <p>
        {phoneAppUrl
          ? "This web app is made for computers. On your phone the course has an app of its own, with the same account."
          : `Open ${location.host} on a computer, and log in there with the same account.`}
      </p>
      <a class="button" href={phoneAppUrl || reminder}>
        {phoneAppUrl ? "Get the App" : "Mail Me the Address"}
      </a>
    </main>,
    document.body,
  );
}
