import { courseLanguage } from "../../../course/config.ts";
import { ComputerControls } from "../../ui/computer-controls.tsx";
import { Icon, type IconName } from "../../ui/icon.tsx";
import type { HomeState } from "./home-state.ts";
import "./menu-bar.css";

const buttons: [id: string, icon: IconName, label: string, action: (home: HomeState) => void][] = [
  ["searchBtn", "search", "SEARCH WITH KEYWORD", (home) => home.openSearch()],
  ["tutorialBtn", "help", "TUTORIALS (HOW TO USE THE PROGRAM)", (home) => home.togglePanel("tutorials")],
  ["userBtn", "user", "USER MENU", (home) => home.togglePanel("user")],
  ["optionBtn", "settings", "SETTINGS", (home) => home.openSettings()],
];

export function MenuBar({ home }: { home: HomeState }) {
  const view = home.view.value;
  return (
    <header class="menuBar">
      {view !== "start" && view !== "tiles" && (
        <BarButton id="backBtn" icon="back" label="GO BACK" onClick={home.goBack} />
      )}
      <button id="menuMain2" class="smallLogo" type="button" title="HOME MENU" onClick={home.homeMenu}>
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
  disabled?: boolean;
  onClick(): void;
}

/** Without an `aria-label`, because screen readers would read it and the title. */
function BarButton({ id, icon, label, disabled, onClick }: BarButtonProps) {
  return (
    <button
      type="button"
      id={id}
      class="icon-button smallIcon"
      title={label}
      disabled={disabled}
      onClick={onClick}
    >
      <Icon name={icon} />
    </button>
  );
}
