import { SettingsForm, SettingsTitle } from "../../../lesson/settings-form.tsx";
import { ModalPanel } from "../../../ui/modal-panel.tsx";
import type { HomeState } from "../home-state.ts";

export function SettingsPanel({ home }: { home: HomeState }) {
  const { settings } = home;
  const module = settings.module.value;
  const title = module ? (
    <SettingsTitle module={module} />
  ) : (
    <span class="sentence-case">
      GLOBAL SETTINGS <em class="quiet">(updates all modules)</em>
    </span>
  );
  return (
    <ModalPanel
      id="optionWrap"
      title={<span id="foreignText2">{title}</span>}
      onClose={() => home.togglePanel("none")}
    >
      <SettingsForm settings={settings.moduleSettings.value} change={settings.change} />
    </ModalPanel>
  );
}
