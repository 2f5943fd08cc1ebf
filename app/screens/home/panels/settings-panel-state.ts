import { type Signal, signal } from "@preact/signals";
import { type ModuleKey, moduleKeys } from "../../../../course/modules.ts";
import type { Learner } from "../../../progress/learner.ts";
import {
  formatModuleSettings,
  type ModuleSettings,
  readModuleSettings,
  type SettingName,
  storeModuleSettings,
} from "../../../progress/module-settings.ts";
import type { HomeMusic } from "../home-music.ts";

export class SettingsPanelState {
  /** The module whose settings are open. Null if changes apply to all modules. */
  readonly module = signal<ModuleKey | null>(null);
  /**
   * The values shown in the settings panel. Modules can differ, so the panel for all modules shows those of
   * the module opened last.
   */
  readonly moduleSettings: Signal<ModuleSettings>;
  private lastModule: ModuleKey = "block";

  constructor(
    private readonly learner: Learner,
    private readonly music: HomeMusic,
  ) {
    this.moduleSettings = signal(readModuleSettings(learner, this.lastModule));
  }

  show(module: ModuleKey | null): void {
    this.module.value = module;
    this.lastModule = module ?? this.lastModule;
    // Reads the settings at each opening, because the home screen's music button, other windows and other devices may
    // have changed them.
    this.moduleSettings.value = readModuleSettings(this.learner, this.lastModule);
  }

  change = (name: SettingName, value: string): void => {
    const change = { [name]: value } as Partial<ModuleSettings>;
    // Music is always switched for all modules.
    const module = name === "music" ? null : this.module.value;
    const changed = module ? [module] : moduleKeys;
    this.moduleSettings.value = { ...this.moduleSettings.value, ...change };
    for (const key of changed) storeModuleSettings(this.learner, key, change);
    if (name === "music") this.music.set(value === "on");
    // Sends all settings of a module together, because the account stores them as one text.
    for (const key of changed)
      this.learner.sendField(`${key}Options`, formatModuleSettings(readModuleSettings(this.learner, key)));
  };
}
