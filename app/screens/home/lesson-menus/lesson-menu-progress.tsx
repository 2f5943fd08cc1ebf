import { useEffect, useState } from "preact/hooks";
import { lessonGroups, modules } from "../../../../course/modules.ts";
import { averageScoreText, type TotalsGroup } from "../../../progress/medal-and-star-totals.ts";
import { Icon } from "../../../ui/icon.tsx";
import { Medal } from "../../../ui/medal.tsx";
import { MedalCounts, PercentageBar, StarCount } from "../../medals-and-stars.tsx";
import type { HomeState } from "../home-state.ts";
import type { LessonMenu } from "./lesson-menus.ts";
import "./lesson-menu-progress.css";

const groupTitles = { ...lessonGroups, All: { title: "Program" }, AllVerb: modules.verb };
const titleOf = (group: TotalsGroup) => `${groupTitles[group].title} progress`.toUpperCase();

const names = { All: "All", AllVerb: "verbs" };
const classOf = (group: TotalsGroup) =>
  `progMenu${names[group as keyof typeof names] ?? group.toLowerCase()}`;

interface LessonMenuProgressProps {
  menu: LessonMenu;
  home: HomeState;
  isOpen: boolean;
}

export function LessonMenuProgress({ menu, home, isOpen }: LessonMenuProgressProps) {
  const [isShown, setShown] = useState(isOpen);
  useEffect(() => setShown(isOpen), [isOpen]);
  const medals = home.progress.medalTotals.value[menu.progress];
  const stars = home.progress.starTotals.value[menu.progress];
  return (
    <aside
      id={`progMenu${menu.number === 7 ? 5 : menu.number}`}
      class={`progress-panel ${classOf(menu.progress)} ${isShown ? "" : "progStored"}`}
    >
      <button type="button" aria-expanded={isShown} onClick={() => setShown(!isShown)}>
        <span>{titleOf(menu.progress)}</span>
        {medals.bronze > 0 && (
          <span class="medals-won">
            <Medal kind="bronze" size={24} />
            <b>{medals.bronze}</b> <span>won</span>
          </span>
        )}
        <strong class="scoreNum">{averageScoreText(medals)}</strong>
        <Icon name="down" size={20} />
        <PercentageBar name="scoreMeter" percentage={medals.percentage} />
      </button>
      <div inert={!isShown}>
        <MedalCounts totals={medals} />
        <StarCount totals={stars} />
      </div>
    </aside>
  );
}
