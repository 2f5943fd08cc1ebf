// Stores how the lessons of a module are presented. The server has one text for each module, with all its settings:
// "on:fastFirst:4:both".

import { type ModuleKey, moduleKeys } from "../../course/modules.ts";
import type { Learner, StoredTexts } from "./learner.ts";
import { playbackOrderKeys } from "./playback-order.ts";
import { setOrRemoveText } from "./stored-list.ts";

/**
 * The settings in the order of the text on the server. Add new ones only at the end, because accounts have texts in this
 * order.
 */
export const settingValues = {
  music: ["on", "off"],
  playback: playbackOrderKeys,
  interval: ["1", "2", "3", "4", "5", "6", "7", "8", "9"],
  text: ["both", "foreign", "english", "none"],
} as const;

export type SettingName = keyof typeof settingValues;
export type ModuleSettings = { [Name in SettingName]: (typeof settingValues)[Name][number] };

const settingNames = Object.keys(settingValues) as SettingName[];
const defaults: ModuleSettings = { music: "on", playback: "fastFirst", interval: "4", text: "both" };

export function readModuleSettings(learner: Learner, module: ModuleKey): ModuleSettings {
  const chosen = settingNames.map((name) => {
    const stored = learner.storedTexts.get(keyOf(name, module));
    return [name, settingValues[name].find((value) => value === stored) ?? defaults[name]];
  });
  return Object.fromEntries(chosen);
}

export function storeModuleSettings(
  learner: Learner,
  module: ModuleKey,
  changes: Partial<ModuleSettings>,
): void {
  for (const name of settingNames) {
    const value = changes[name];
    if (value) learner.storedTexts.set(keyOf(name, module), value);
  }
}

/**
 * Switches the music on or off in the whole course. Each module stores its own settings, so all of them are
 * changed.
 */
export function switchMusicOnOrOff(learner: Learner, music: ModuleSettings["music"]): void {
  for (const module of moduleKeys) storeModuleSettings(learner, module, { music });
  learner.storedTexts.set("musicSTOREprogram", music === "on" ? "ON" : "OFF");
  for (const module of moduleKeys)
    learner.sendField(`${module}Options`, readSettingsText(learner.storedTexts, module));
}

export function formatModuleSettings(settings: ModuleSettings): string {
  return settingNames.map((name) => settings[name]).join(":");
}

/**
 * Returns the settings as the server stores them: "on:fastFirst:4:both". `unset` is the text for settings that the
 * learner has never changed.
 */
export function readSettingsText(
  storedTexts: StoredTexts,
  module: ModuleKey,
  unset: "null" | "" = "null",
): string {
  return settingNames.map((name) => storedTexts.get(keyOf(name, module)) ?? unset).join(":");
}

/**
 * Stores a module's settings from the server's text. If one is missing there, its default applies. Returns false
 * if the device's storage is full.
 */
export function storeSettingsText(storedTexts: StoredTexts, module: ModuleKey, text: string): boolean {
  const parts = text.split(":");
  return settingNames
    .map((name, index) => setOrRemoveText(storedTexts, keyOf(name, module), parts[index] || null))
    .every(Boolean);
}

function keyOf(name: SettingName, module: ModuleKey): string {
  return `${name}STORE${module}`;
}
