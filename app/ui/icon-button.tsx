import type { ButtonHTMLAttributes } from "preact";
import { Icon, type IconName } from "./icon.tsx";

interface IconButtonProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  icon: IconName;
  size?: number;
  label: string;
}

export function IconButton({ icon, size, label, class: look, ...attributes }: IconButtonProps) {
  return (
    <button
      type="button"
      class={look ? `icon-button ${look}` : "icon-button"}
      aria-label={label}
      {...attributes}
    >
      <Icon name={icon} size={size} />
    </button>
  );
}
