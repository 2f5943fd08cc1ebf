import type { ComponentChildren } from "preact";
import { Icon, type IconName } from "../ui/icon.tsx";
import { ModalPanel } from "../ui/modal-panel.tsx";
import type { MenuEntry, MenuEntryName } from "./navigation-menu-entries.ts";
import "./panels.css";

const looks: Record<MenuEntryName, [id: string, icon: IconName]> = {
  restart: ["menuRestart", "repeat"],
  previous: ["menuPrevious", "back"],
  next: ["menuNext", "next"],
  exercises: ["menuQuiz", "practice"],
  module: ["menuMain", "menu"],
  home: ["menuHome", "home"],
};

interface NavigationMenuProps {
  entries: Record<MenuEntryName, MenuEntry>;
  actions: Record<MenuEntryName, () => void>;
  onClose(): void;
  children?: ComponentChildren;
}

export function NavigationMenu({ entries, actions, onClose, children }: NavigationMenuProps) {
  return (
    <ModalPanel id="menuWrap" title="MENU & NAVIGATION" onClose={onClose}>
      <div class="menu-tiles">
        {(Object.keys(entries) as MenuEntryName[]).map((name) => {
          const { label, disabled, isRecommended } = entries[name];
          const [id, icon] = looks[name];
          return (
            <button
              type="button"
              key={name}
              id={id}
              class={isRecommended ? "menuBox way-on" : "menuBox"}
              disabled={disabled}
              onClick={actions[name]}
            >
              <Icon name={icon} />
              <span id={name === "module" ? "menuTitleSection" : undefined}>{label}</span>
            </button>
          );
        })}
      </div>
      {children}
    </ModalPanel>
  );
}
