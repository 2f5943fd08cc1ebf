import type { ComponentChildren } from "preact";
import { Icon, type IconName } from "../ui/icon.tsx";
import { Panel } from "../ui/panel.tsx";
import type { MenuEntry, MenuEntryName } from "./menu.ts";
import "./panels.css";

const menuIcons: Record<MenuEntryName, IconName> = {
  restart: "repeat",
  previous: "back",
  next: "next",
  exercises: "practice",
  module: "menu",
  home: "home",
};

interface NavigationMenuProps {
  entries: Record<MenuEntryName, MenuEntry>;
  actions: Record<MenuEntryName, () => void>;
  onClose(): void;
  children?: ComponentChildren;
}

/** The ways from a lesson, or from what is practiced of it. */
export function NavigationMenu({ entries, actions, onClose, children }: NavigationMenuProps) {
  return (
    <Panel id="menuWrap" title="MENU & NAVIGATION" onClose={onClose}>
      <div class="menu-tiles">
        {(Object.keys(entries) as MenuEntryName[]).map((name) => (
          <button
            type="button"
            key={name}
            class={entries[name].isWayOn ? "way-on" : undefined}
            disabled={entries[name].dimmed}
            onClick={actions[name]}
          >
            <Icon name={menuIcons[name]} />
            {entries[name].label}
          </button>
        ))}
      </div>
      {children}
    </Panel>
  );
}
