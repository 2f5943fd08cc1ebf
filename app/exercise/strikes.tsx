import { Icon } from "../ui/icon.tsx";
import "./strikes.css";

const tries = [1, 2, 3];

export function Strikes({ count, id }: { count: number; id: string }) {
  const used = Math.min(count, tries.length);
  return (
    <span class="strikes" role="img" aria-label={`${used} of 3 tries used`}>
      {tries.map((strike) => (
        <span key={strike} id={`${id}${strike}`} class={strike <= used ? "wrongLogo on" : "wrongLogo"}>
          <Icon name="close" size={20} />
        </span>
      ))}
    </span>
  );
}
