import { useState } from "preact/hooks";
import { Icon } from "./icon.tsx";
import "./volume-slider.css";

interface VolumeSliderProps {
  id: string;
  inputId?: string;
  label: string;
  initialVolume: number;
  change(volume: number): void;
}

export function VolumeSlider({ id, inputId, label, initialVolume, change }: VolumeSliderProps) {
  const [volume, setVolume] = useState(initialVolume);
  return (
    <label id={id} class="volume-slider">
      <Icon name="speaker" size={20} />
      <input
        type="range"
        id={inputId}
        aria-label={label}
        min={0}
        max={1}
        step={0.1}
        value={volume}
        onInput={({ currentTarget }) => {
          setVolume(currentTarget.valueAsNumber);
          change(currentTarget.valueAsNumber);
        }}
      />
    </label>
  );
}
