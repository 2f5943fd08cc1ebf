import { signal } from "@preact/signals";
import { type ModuleKey, moduleKeys } from "../../../course/modules.ts";
import type { Learner } from "../../progress/learner.ts";
import {
  formatOptions,
  type ModuleOptions,
  type OptionName,
  readOptions,
  storeOptions,
} from "../../progress/presentation-options.ts";
import type { HomeMusic } from "./music.ts";

export class Settings {
  /** The module whose settings are shown. If null, changes apply to all modules. */
  readonly module = signal<ModuleKey | null>(null);
  /** The values that the settings panel shows. For all modules it starts with the values shown last. */
  readonly options = signal<ModuleOptions>({} as ModuleOptions);

  constructor(
    private readonly learner: Learner,
    private readonly music: HomeMusic,
  ) {
    this.options.value = readOptions(learner, "block");
  }

  show(module: ModuleKey | null): void {
    this.module.value = module;
    if (module) this.options.value = readOptions(this.learner, module);
  }

  change = (name: OptionName, value: string): void => {
    const change = { [name]: value } as Partial<ModuleOptions>;
    // The music setting is always the same in all modules.
    const module = name === "music" ? null : this.module.value;
    const changed = module ? [module] : moduleKeys;
    this.options.value = { ...this.options.value, ...change };
    for (const key of changed) storeOptions(this.learner, key, change);
    if (name === "music") this.music.set(value === "on");
    // The account stores all settings of a module as one text, so the unchanged ones are sent too.
    for (const key of changed)
      this.learner.updateDatabase(`${key}Options`, formatOptions(readOptions(this.learner, key)));
  };
}
