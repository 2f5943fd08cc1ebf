/*
 * Draws the bar at the top of the home screen: a back button where there is somewhere to go back
 * to, the logo that leads to the tiles, the title, and the buttons for search, help, user and
 * settings. The bar holds no state of its own. It follows the current view and passes clicks on to
 * the home state.
 */
import { courseLanguage } from "../../../course/course-language.ts";
import { ComputerControls } from "../../ui/computer-controls.tsx";
import type { IconName } from "../../ui/icon.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import { openAndFocusView } from "../../ui/lost-focus-guard.ts";
import type { HomeState } from "./home-state.ts";
import "./menu-bar.css";

/**
 * The order here is the order on the screen. The ids are also used as keys, so they must be
 * unique. Each action takes the home state as an argument, which lets the table exist once,
 * outside the component.
 */
const buttons: [id: string, icon: IconName, label: string, action: (home: HomeState) => void][] = [
  ["searchBtn", "search", "Search with keyword", (home) => home.openSearch()],
  ["tutorialBtn", "help", "Tutorials (how to use the program)", (home) => home.togglePanel("tutorials")],
  ["userBtn", "user", "User menu", (home) => home.togglePanel("user")],
  ["optionBtn", "settings", "Settings", (home) => home.openSettings()],
];

/**
 * In the "start" view the four buttons are disabled and the back button is absent, while the logo
 * still works. In the "tiles" view only the back button is missing.
 */
export function MenuBar({ home }: { home: HomeState }) {
  const view = home.view.value;
  return (
    <header class="menuBar">
      {view !== "start" && view !== "tiles" && (
        <BarButton id="backBtn" icon="back" label="Go back" onClick={openAndFocusView(home.goBack)} />
      )}
      <button
        id="menuMain2"
        class="smallLogo"
        type="button"
        aria-label="Home menu"
        onClick={openAndFocusView(home.homeMenu)}
      >
        <img src="/icon.svg" alt="" width="36" height="36" />
      </button>
      <p class="menuTitleContainer">Tavlo {courseLanguage} Prelma</p>
      <nav>
        {home.webApp && <home.webApp.InstallButton />}
        {buttons.map(([id, icon, label, action]) => (
          <BarButton
            key={id}
            id={id}
            icon={icon}
            label={label}
            disabled={view === "start"}
            onClick={() => action(home)}
          />
        ))}
        <ComputerControls platform={home.platform} />
      </nav>
    </header>
  );
}

interface BarButtonProps {
  id: string;
  icon: IconName;
  label: string;
  /**
   * Left out for the back button, which isn't rendered at all when it has no use.
   */
  disabled?: boolean;
  onClick(): void;
}

/**
 * Gives the back button and those of the table the same class, so that they look alike.
 */
function BarButton({ id, icon, label, disabled, onClick }: BarButtonProps) {
  return (
    <IconButton icon={icon} id={id} class="smallIcon" label={label} disabled={disabled} onClick={onClick} />
  );
}
