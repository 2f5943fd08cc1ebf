import { config } from "../config.ts";
import { type ModuleOptions, type OptionName, optionValues } from "../progress/options.ts";
import { playbackOrders } from "../progress/playback.ts";

interface Field<Name extends OptionName> {
  id: string;
  label: string;
  textOf(value: ModuleOptions[Name]): string;
}

const texts = { both: "Both", foreign: config.lessonLanguage, english: "English", none: "None" };

const fields: { [Name in OptionName]: Field<Name> } = {
  music: { id: "selectSound", label: "Music", textOf: (value) => value.toUpperCase() },
  playback: {
    id: "selectPlayback",
    label: "Recordings of a sentence",
    textOf: (mode) => playbackOrders[mode].label,
  },
  interval: {
    id: "selectInterval",
    label: "Time between recordings",
    textOf: (seconds) => (seconds === "1" ? "1 second" : `${seconds} seconds`),
  },
  text: { id: "selectText", label: "Text you see", textOf: (value) => texts[value] },
};

interface SettingsFormProps {
  options: ModuleOptions;
  change(name: OptionName, value: string): void;
  without?: OptionName;
}

/** How lessons are presented: the same choices on a lesson page and for whole modules. */
export function SettingsForm({ options, change, without }: SettingsFormProps) {
  const names = (Object.keys(fields) as OptionName[]).filter((name) => name !== without);
  return names.map((name) => {
    const { id, label, textOf } = fields[name] as Field<OptionName>;
    return (
      <label key={name} class="field">
        {label}
        <select
          id={id}
          value={options[name]}
          onChange={({ currentTarget }) => change(name, currentTarget.value)}
        >
          {optionValues[name].map((value) => (
            <option key={value} value={value}>
              {textOf(value)}
            </option>
          ))}
        </select>
      </label>
    );
  });
}
