import { courseLanguage } from "../../course/course-language.ts";
import { type ModuleKey, modules } from "../../course/modules.ts";
import { type ModuleSettings, type SettingName, settingValues } from "../progress/module-settings.ts";
import { playbackOrders } from "../progress/playback-order.ts";
import "./settings-form.css";

interface Field<Name extends SettingName> {
  id: string;
  label: string;
  explanation: string;
  textOf(value: ModuleSettings[Name]): string;
}

const texts = { both: "Both", foreign: courseLanguage, english: "English", none: "None" };

const fields: { [Name in SettingName]: Field<Name> } = {
  music: {
    id: "selectSound",
    label: "Music options",
    explanation: "Turn the music On\u00a0/\u00a0Off.",
    textOf: (value) => value.toUpperCase(),
  },
  playback: {
    id: "selectPlayback",
    label: "Playback options",
    explanation: "Select the pronunciation speed.",
    textOf: (order) => playbackOrders[order].label,
  },
  interval: {
    id: "selectInterval",
    label: "Example time interval",
    explanation: "Select time between examples.",
    textOf: (seconds) => (seconds === "1" ? "1 second" : `${seconds} seconds`),
  },
  text: {
    id: "selectText",
    label: "Text & subtitle display",
    explanation: "Select text shown in the lesson.",
    textOf: (value) => texts[value],
  },
};

/** The title is stored in capitals. Shows the module's name as everywhere else: "Building Blocks settings". */
export function SettingsTitle({ module }: { module: ModuleKey }) {
  const parts = `${modules[module].shortTitle.toUpperCase()} SETTINGS`.split(/( )(?!SETTINGS)/);
  return parts.map((part) =>
    part === " " ? (
      part
    ) : (
      <span key={part} class="sentence-case">
        {part}
      </span>
    ),
  );
}

interface SettingsFormProps {
  settings: ModuleSettings;
  change(name: SettingName, value: string): void;
  without?: readonly SettingName[];
}

export function SettingsForm({ settings, change, without = [] }: SettingsFormProps) {
  const names = (Object.keys(fields) as SettingName[]).filter((name) => !without.includes(name));
  return names.map((name) => {
    const { id, label, explanation, textOf } = fields[name] as Field<SettingName>;
    return (
      <label key={name} class="field setting">
        <span>
          <b>{label}</b>
          <small>{explanation}</small>
        </span>
        <select
          id={id}
          class="selectOptions"
          value={settings[name]}
          onChange={({ currentTarget }) => change(name, currentTarget.value)}
        >
          {settingValues[name].map((value) => (
            <option key={value} id={value === "foreign" ? "foreignText" : undefined} value={value}>
              {textOf(value)}
            </option>
          ))}
        </select>
      </label>
    );
  });
}
