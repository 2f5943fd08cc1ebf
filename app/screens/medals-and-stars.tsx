/*
 * Draws medal and star totals as counts out of a highest number. MedalCounts and StarCount take
 * finished totals and add nothing up; the star count ends in a PercentageBar, which is exported
 * for use on its own too.
 */
import type { MedalTotals, StarTotals } from "../progress/medal-and-star-totals.ts";
import { Icon } from "../ui/icon.tsx";
import { Medal, type MedalKind } from "../ui/medal.tsx";
import "./medals-and-stars.css";

export function MedalCounts({ totals }: { totals: MedalTotals }) {
  // The order sets the classes medalNum0 to medalNum3. The perfect count appears under the kind
  // "fluency".
  const medals: [kind: MedalKind, count: number][] = [
    ["bronze", totals.bronze],
    ["silver", totals.silver],
    ["gold", totals.gold],
    ["fluency", totals.perfect],
  ];
  // The extra class begins at exactly 1000 exercises; 999 still goes without it.
  return (
    <ul class={totals.exercises < 1000 ? "medal-counts" : "medal-counts in-pairs"}>
      {medals.map(([kind, count], index) => (
        <li key={kind}>
          <Medal kind={kind} size={32} />
          <strong class={`medalNum${index}`}>{count}</strong>/
          <span class="medalTotal">{totals.exercises}</span>
        </li>
      ))}
    </ul>
  );
}

export function StarCount({ totals }: { totals: StarTotals }) {
  return (
    <p class="star-count">
      <span class="star-on" role="img" aria-label="Stars">
        <Icon name="star" size={22} />
      </span>
      <strong class="starNum">{totals.sum}</strong>/<span class="starTotal">{totals.highest}</span>
      <PercentageBar name="starMeter" percentage={totals.percentage} />
    </p>
  );
}

export function PercentageBar({ name, percentage }: { name: string; percentage: number }) {
  // The width stops at 100%, so a percentage of 120 still gives a full bar and no more.
  return (
    <span class="meter">
      <span class={name} style={`width: ${Math.min(100, percentage)}%`} />
    </span>
  );
}
