// Stores how the lessons of a module are presented. The server has one text for each module, with all its options:
// "on:fastFirst:4:both".

import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import type { Learner, StoredTexts } from "./learner.ts";
import { playbackOrderKeys } from "./playback-order.ts";
import { setOrRemoveText } from "./stored-list.ts";

/**
 * The options in the order of the text on the server. Add new ones only at the end, because accounts have texts in this
 * order.
 */
export const presentationOptionValues = {
  music: ["on", "off"],
  playback: playbackOrderKeys,
  interval: ["1", "2", "3", "4", "5", "6", "7", "8", "9"],
  text: ["both", "foreign", "english", "none"],
} as const;

export type OptionName = keyof typeof presentationOptionValues;
export type ModuleOptions = { [Name in OptionName]: (typeof presentationOptionValues)[Name][number] };

const optionNames = Object.keys(presentationOptionValues) as OptionName[];
const defaults: ModuleOptions = { music: "on", playback: "fastFirst", interval: "4", text: "both" };

export function readModuleOptions(learner: Learner, module: ModuleKey): ModuleOptions {
  const chosen = optionNames.map((name) => {
    const stored = learner.storedTexts.get(keyOf(name, module));
    return [name, presentationOptionValues[name].find((value) => value === stored) ?? defaults[name]];
  });
  return Object.fromEntries(chosen);
}

export function storeModuleOptions(
  learner: Learner,
  module: ModuleKey,
  changes: Partial<ModuleOptions>,
): void {
  for (const name of optionNames) {
    const value = changes[name];
    if (value) learner.storedTexts.set(keyOf(name, module), value);
  }
}

/**
 * Switches the music on or off in the whole course. Each module stores its own options, so all of them are
 * changed.
 */
export function switchMusicOnOrOff(learner: Learner, music: ModuleOptions["music"]): void {
  for (const module of moduleKeys) storeModuleOptions(learner, module, { music });
  learner.storedTexts.set("musicSTOREprogram", music === "on" ? "ON" : "OFF");
  for (const module of moduleKeys)
    learner.sendField(`${module}Options`, readOptionsText(learner.storedTexts, module));
}

export function formatModuleOptions(options: ModuleOptions): string {
  return optionNames.map((name) => options[name]).join(":");
}

/**
 * Returns the options as the server stores them: "on:fastFirst:4:both". `unset` is the text for options that the
 * learner has never changed.
 */
export function readOptionsText(
  storedTexts: StoredTexts,
  module: ModuleKey,
  unset: "null" | "" = "null",
): string {
  return optionNames.map((name) => storedTexts.get(keyOf(name, module)) ?? unset).join(":");
}

/**
 * Stores a module's options from the server's text. If an option is missing there, its default applies. Returns false
 * if the device's storage is full.
 */
export function storeOptionsText(storedTexts: StoredTexts, module: ModuleKey, text: string): boolean {
  const parts = text.split(":");
  return optionNames
    .map((name, index) => setOrRemoveText(storedTexts, keyOf(name, module), parts[index] || null))
    .every(Boolean);
}

function keyOf(name: OptionName, module: ModuleKey): string {
  return `${name}STORE${module}`;
}
