/*
 * Draws the checklist in which a learner ticks practice outside the course for one date. The list
 * of activities, their wording and the ticks come from three places: externalActivities,
 * externalActivityStyles and the screen. A click calls toggleActivity at once, so DONE has nothing
 * to save and does the same as closing the panel.
 */
import { courseLanguage } from "../../../course/course-language.ts";
import { externalActivities } from "../../progress/activity-calendar.ts";
import { Icon } from "../../ui/icon.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { relativeDayText } from "./calendar.ts";
import { externalActivityStyles } from "./calendar-activities.ts";
import type { ProgressScreen } from "./progress-screen.ts";
import "./external-activity-checklist.css";

export function ExternalActivityChecklist({ date, screen }: { date: Date; screen: ProgressScreen }) {
  // Gives a title ending in "today?", "yesterday?" or for example "on March 5?".
  const day = relativeDayText(date, screen.today.value);
  return (
    <ModalPanel
      id="goalCont"
      class="goalCont"
      title={`How did you practice ${courseLanguage} ${day}?`}
      onClose={screen.closePanel}
    >
      <div class="goal-list">
        {externalActivities.map((name, index) => {
          const { title, statement, icon, accent } = externalActivityStyles[name];
          // Asked for this very date, which may be an earlier day than today.
          const isTicked = screen.isTicked(date, name);
          // The ids goal1, goal2 and so on follow the order of externalActivities. The class,
          // aria-pressed and the check mark show the same tick and must stay in agreement.
          return (
            <button
              key={name}
              id={`goal${index + 1}`}
              type="button"
              class={isTicked ? "goals goalActive" : "goals"}
              style={`--accent: var(${accent})`}
              aria-pressed={isTicked}
              onClick={() => screen.toggleActivity(date, name)}
            >
              <span class="emblem">
                <Icon name={icon} />
              </span>
              <span class="goal-text">
                <strong>{title}</strong>
                {statement}
              </span>
              <span class="checkGoal">{isTicked && <Icon name="check" size={20} />}</span>
            </button>
          );
        })}
      </div>
      <button type="button" class="button closeWin" onClick={screen.closePanel}>
        DONE
      </button>
    </ModalPanel>
  );
}
