import type { ComponentChildren } from "preact";
import { Icon } from "../../ui/icon.tsx";
import "./checkbox.css";

interface CheckboxProps {
  id: string;
  isOn: boolean;
  onToggle(): void;
  children: ComponentChildren;
}

export function Checkbox({ id, isOn, onToggle, children }: CheckboxProps) {
  return (
    <label class="tick">
      <input type="checkbox" id={id} checked={isOn} onChange={onToggle} />
      <span class="tick-box">
        <Icon name="check" size={18} />
      </span>
      {children}
    </label>
  );
}
