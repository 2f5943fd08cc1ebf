import { config } from "../../config.ts";
import { Icon, type IconName } from "../../ui/icon.tsx";
import type { Home } from "./home.ts";
import "./menu-bar.css";

export function MenuBar({ home }: { home: Home }) {
  const view = home.view.value;
  const isStart = view === "start";
  return (
    <header class="menuBar">
      {!isStart && view !== "tiles" && (
        <BarButton id="backBtn" icon="back" label="GO BACK" onClick={home.goBack} />
      )}
      <button id="menuMain2" type="button" aria-label="Home menu" title="HOME MENU" onClick={home.homeMenu}>
        <img src="/icon.svg" alt="" width="36" height="36" />
      </button>
      <p class="menuTitleContainer">Tavlo {config.lessonLanguage} Prelma</p>
      <nav>
        <BarButton
          id="searchBtn"
          icon="search"
          label="SEARCH WITH KEYWORD"
          disabled={isStart}
          onClick={() => home.togglePanel("search")}
        />
        <BarButton
          id="tutorialBtn"
          icon="help"
          label="TUTORIALS (HOW TO USE THE PROGRAM)"
          disabled={isStart}
          onClick={() => home.togglePanel("tutorials")}
        />
        <BarButton
          id="userBtn"
          icon="user"
          label="USER MENU"
          disabled={isStart}
          onClick={() => home.togglePanel("user")}
        />
        <BarButton
          id="optionBtn"
          icon="settings"
          label="SETTINGS"
          disabled={isStart}
          onClick={() => home.openSettings()}
        />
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

function BarButton({ id, icon, label, disabled, onClick }: BarButtonProps) {
  const name = label[0] + label.slice(1).toLowerCase();
  return (
    <button
      id={id}
      type="button"
      class="icon-button"
      title={label}
      aria-label={name}
      disabled={disabled}
      onClick={onClick}
    >
      <Icon name={icon} />
    </button>
  );
}
