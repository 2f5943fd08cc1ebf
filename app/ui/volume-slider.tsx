import { useState } from "preact/hooks";
import { Icon } from "./icon.tsx";
import "./volume-slider.css";

interface VolumeSliderProps {
  label: string;
  /** From 0 to 1. */
  start: number;
  change(volume: number): void;
}

export function VolumeSlider({ label, start, change }: VolumeSliderProps) {
  const [volume, setVolume] = useState(start);
  return (
    <label id="volDiv" class="volume-slider">
      <Icon name="speaker" size={20} />
      <input
        type="range"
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
