import { Icon } from "../../ui/icon.tsx";
import "./used-tries.css";

const tries = [1, 2, 3];

export function UsedTries({ count, id }: { count: number; id: string }) {
  const used = Math.min(count, tries.length);
  return (
    <span class="strikes" role="img" aria-label={`${used} of 3 tries used`}>
      {tries.map((number) => (
        <span key={number} id={`${id}${number}`} class={number <= used ? "wrongLogo on" : "wrongLogo"}>
          <Icon name="close" size={20} />
        </span>
      ))}
    </span>
  );
}
