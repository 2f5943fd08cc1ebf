/*
 * Draws the panel that asks how the learner practiced on one date. There is a button for each name
 * in goalNames; its wording, icon and color come from activitiesOutsideCourse, and whether it is
 * pressed comes from the screen. A click hands the date and the name to screen.toggleGoal, so the
 * panel has no state of its own to keep in step.
 */
import { lessonLanguage } from "../../../course/config.ts";
import { goalNames } from "../../progress/goal-calendar.ts";
import { Icon } from "../../ui/icon.tsx";
import { Panel } from "../../ui/panel.tsx";
import { dayInWords } from "./calendar.ts";
import { activitiesOutsideCourse } from "./calendar-activities.ts";
import type { ProgressScreen } from "./progress-screen.ts";
import "./daily-goals-panel.css";

export function DailyGoalsPanel({ date, screen }: { date: Date; screen: ProgressScreen }) {
  const day = dayInWords(date, screen.today.value);
  // closePanel is passed on as a bare function, both to the panel and to DONE, so it can't depend
  // on being called on the screen.
  return (
    <Panel
      id="goalCont"
      class="goalCont"
      title={`How did you practice ${lessonLanguage} ${day}?`}
      onClose={screen.closePanel}
    >
      <div class="goal-list">
        {goalNames.map((name, index) => {
          const { title, statement, icon, accent } = activitiesOutsideCourse[name];
          const isMet = screen.isMet(date, name);
          // The pressed look, aria-pressed and the check mark all follow isMet and have to change
          // together.
          return (
            <button
              key={name}
              id={`goal${index + 1}`}
              type="button"
              class={isMet ? "goals goalActive" : "goals"}
              style={`--accent: var(${accent})`}
              aria-pressed={isMet}
              onClick={() => screen.toggleGoal(date, name)}
            >
              <span class="emblem">
                <Icon name={icon} />
              </span>
              <span class="goal-text">
                <strong>{title}</strong>
                {statement}
              </span>
              <span class="checkGoal">{isMet && <Icon name="check" size={20} />}</span>
            </button>
          );
        })}
      </div>
      <button type="button" class="button closeWin" onClick={screen.closePanel}>
        DONE
      </button>
    </Panel>
  );
}
