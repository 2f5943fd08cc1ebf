import { modules } from "../../../course/modules.ts";
import { SettingsForm } from "../../lesson/settings-form.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import type { HomeState } from "./home-state.ts";

export function SettingsPanel({ home }: { home: HomeState }) {
  const { settings } = home;
  const module = settings.module.value;
  const title = module ? (
    `${modules[module].section.toUpperCase()} SETTINGS`
  ) : (
    <>
      GLOBAL SETTINGS <em class="quiet">(updates all modules)</em>
    </>
  );
  return (
    <ModalPanel
      id="optionWrap"
      title={
        <span id="foreignText2" class="sentence-case">
          {title}
        </span>
      }
      onClose={() => home.togglePanel("none")}
    >
      <SettingsForm options={settings.options.value} change={settings.change} />
    </ModalPanel>
  );
}
