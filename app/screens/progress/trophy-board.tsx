import { Icon } from "../../ui/icon.tsx";
import type { ProgressScreen } from "./progress-screen.ts";
import type { TrophyState } from "./trophies.ts";
import "./trophy-board.css";

export function TrophyBoard({ screen }: { screen: ProgressScreen }) {
  return (
    <ul class="awards">
      {screen.trophies.value.map((trophy) => (
        <TrophyCell key={trophy.id} trophy={trophy} />
      ))}
    </ul>
  );
}

function TrophyCell({ trophy }: { trophy: TrophyState }) {
  const { id, label, value, accent, shown, rim } = trophy;
  return (
    <li
      id={id}
      class={shown > 0 ? (rim ?? undefined) : "locked"}
      style={`--accent: var(${accent}); --shown: ${shown}%`}
    >
      <span class="trophy">
        <Badge trophy={trophy} />
        <span class="outImg">
          <Badge trophy={trophy} />
        </span>
      </span>
      {shown > 0 ? (
        <>
          <strong>{label}</strong>
          <span>{value}</span>
        </>
      ) : (
        <span class="unseen">Locked trophy</span>
      )}
    </li>
  );
}

function Badge({ trophy }: { trophy: TrophyState }) {
  return (
    <span class="badge">
      <svg viewBox="0 0 64 64" aria-hidden="true">
        <path class="edge" d="M32 5l23 13.5v27L32 59 9 45.5v-27z" />
        <path class="face" d="M32 11l17.5 10.3v21.400L32 53 14.5 42.700V21.3z" />
        <path class="shine" d="M32 11l17.5 10.3L14.5 42.700V21.3z" />
      </svg>
      <Icon name={trophy.icon} size={32} />
    </span>
  );
}
