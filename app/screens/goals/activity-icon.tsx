import { Icon } from "../../ui/icon.tsx";
import { type ActivityName, activities, activityNames } from "./calendar-activities.ts";
import "./activity-icon.css";

/**
 * The icon of an activity in the calendar. It is nearly invisible if the learner didn't do the activity on
 * that day.
 */
export function ActivityIcon({ name, isOn }: { name: ActivityName; isOn: boolean }) {
  const { accent, icon } = activities[name];
  const place = `iconGoal iGoal${activityNames.indexOf(name) + 1}`;
  return (
    <span class={isOn ? `${place} fullOpacity` : place} style={`--accent: var(${accent})`}>
      <Icon name={icon} size={16} />
    </span>
  );
}
