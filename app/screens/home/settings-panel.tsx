import { config } from "../../config.ts";
import { type ModuleOptions, type OptionName, optionValues } from "../../progress/options.ts";
import { Panel } from "../../ui/panel.tsx";
import type { Home } from "./home.ts";

type Texts = { [Name in OptionName]: Record<ModuleOptions[Name], string> };

const texts: Texts = {
  music: { on: "ON", off: "OFF" },
  playback: {
    fastFirst: "Fast first",
    slowFirst: "Slow first",
    fastOnly: "Fast only",
    slowOnly: "Slow only",
    fastTwice: "Fast Twice",
    fastTwicePlus: "Fast 2x + Slow",
    fastSlowFast: "Fast+Slow+Fast",
  },
  interval: Object.fromEntries(
    optionValues.interval.map((seconds) => [seconds, seconds === "1" ? "1 second" : `${seconds} seconds`]),
  ) as Texts["interval"],
  text: { both: "Both", foreign: config.lessonLanguage, english: "English", none: "None" },
};

const fields: [name: OptionName, id: string, label: string][] = [
  ["music", "selectSound", "Music"],
  ["playback", "selectPlayback", "Playback"],
  ["interval", "selectInterval", "Time between examples"],
  ["text", "selectText", "Text"],
];

export function SettingsPanel({ home }: { home: Home }) {
  const { settings, menu } = home;
  const title = settings.module.value ? (
    `${menu?.section?.toUpperCase()} SETTINGS`
  ) : (
    <>
      GLOBAL SETTINGS <em class="quiet">(updates all modules)</em>
    </>
  );
  return (
    <Panel
      id="optionWrap"
      title={<span id="foreignText2">{title}</span>}
      onClose={() => home.togglePanel("none")}
    >
      {fields.map(([name, id, label]) => (
        <label key={name} class="field">
          {label}
          <select
            id={id}
            value={settings.options.value[name]}
            onChange={({ currentTarget }) => settings.change(name, currentTarget.value)}
          >
            {optionValues[name].map((value) => (
              <option key={value} value={value}>
                {(texts[name] as Record<string, string>)[value]}
              </option>
            ))}
          </select>
        </label>
      ))}
    </Panel>
  );
}
