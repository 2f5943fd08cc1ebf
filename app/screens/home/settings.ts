import { signal } from "@preact/signals";
import { type ModuleKey, moduleKeys } from "../../../course/modules.ts";
import type { Learner } from "../../progress/learner.ts";
import {
  formatOptions,
  keepOptions,
  type ModuleOptions,
  type OptionName,
  readOptions,
} from "../../progress/presentation-options.ts";
import type { HomeMusic } from "./music.ts";

/** The lesson settings of one module, or of all at once. */
export class Settings {
  /** Null: what is changed holds for all modules. */
  readonly module = signal<ModuleKey | null>(null);
  /** What the panel shows. For all modules together it goes on from what it showed last. */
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
    // Music is one setting for all modules: any lesson that starts brings them together.
    const module = name === "music" ? null : this.module.value;
    const changed = module ? [module] : moduleKeys;
    this.options.value = { ...this.options.value, ...change };
    for (const key of changed) keepOptions(this.learner, key, change);
    if (name === "music") this.music.set(value === "on");
    // Each module goes on as it was in all that was not changed.
    for (const key of changed)
      this.learner.updateDatabase(`${key}Options`, formatOptions(readOptions(this.learner, key)));
  };
}
