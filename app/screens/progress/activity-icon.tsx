/*
 * Draws the small icon of one activity in its accent color, with the class fullOpacity added when
 * it is on.
 */
import { Icon } from "../../ui/icon.tsx";
import { type ActivityName, activityNames, activityStyles } from "./calendar-activities.ts";
import "./activity-icon.css";

export function ActivityIcon({ name, isOn }: { name: ActivityName; isOn: boolean }) {
  const { accent, icon } = activityStyles[name];
  // The class number is the position in activityNames plus 1, so reordering that list changes the
  // classes.
  const classes = `iconGoal iGoal${activityNames.indexOf(name) + 1}`;
  return (
    <span class={isOn ? `${classes} fullOpacity` : classes} style={`--accent: var(${accent})`}>
      <Icon name={icon} size={16} />
    </span>
  );
}
