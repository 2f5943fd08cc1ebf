/*
 * Draws the month calendar of the progress screen: a header for changing the month, a table of day
 * buttons and the number of days per activity. The month arrives fully worked out in
 * screen.calendar, so nothing is counted here. Clicks go back to the screen, either through
 * changeMonth or by setting panel, which holds "explanation" for the help or the Date of the
 * chosen day.
 */
import { dayKey, monthNames } from "../../progress/activity-calendar.ts";
import { IconButton } from "../../ui/icon-button.tsx";
import { ActivityIcon } from "./activity-icon.tsx";
import type { CalendarDay } from "./calendar.ts";
import { activityNames, activityStyles } from "./calendar-activities.ts";
import type { ProgressScreen } from "./progress-screen.ts";
import "./calendar-view.css";

/**
 * Sunday comes first, as in the weeks of the calendar; the position of a cell in its week picks
 * the name here.
 */
const weekdays = ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"];

export function CalendarView({ screen }: { screen: ProgressScreen }) {
  // changeMonth is called without the screen in front of it, so it has to work without "this" from
  // the call.
  const { calendar, month, panel, changeMonth } = screen;
  const { counts, hasPrevious, hasNext } = calendar.value;
  // The no-break space keeps month and year on one line.
  const title = `${monthNames[month.value.getMonth()]}\u00a0${month.value.getFullYear()}`;
  // The title is also the key of Days. A different month therefore gets a new table instead of
  // reusing the old buttons, whose ids repeat from month to month.
  return (
    <section class="calendar card">
      <header>
        <IconButton
          icon="back"
          class="calPrev"
          label="Previous month"
          disabled={!hasPrevious}
          onClick={() => changeMonth(-1)}
        />
        <h2 id="calMonth">{title}</h2>
        <IconButton
          icon="help"
          class="quesBtn"
          label="About the calendar"
          onClick={() => {
            panel.value = "explanation";
          }}
        />
        <IconButton
          icon="next"
          class="calNext"
          label="Next month"
          disabled={!hasNext}
          onClick={() => changeMonth(1)}
        />
      </header>
      <Days key={title} screen={screen} />
      <ul id="calProg">
        {activityNames.map((name) => (
          <li key={name}>
            <ActivityIcon name={name} isOn />
            <span>
              {activityStyles[name].title}:&nbsp;<strong>{counts[name]}</strong>
            </span>
          </li>
        ))}
      </ul>
    </section>
  );
}

function Days({ screen: { calendar, panel } }: { screen: ProgressScreen }) {
  // A null day leaves its cell empty, but the cell itself must stay so that the other days keep
  // their columns.
  return (
    <table class="calendar-table" aria-labelledby="calMonth">
      <thead>
        <tr>
          {weekdays.map((weekday) => (
            <th key={weekday} class="calendar-header-day">
              {weekday}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {calendar.value.weeks.map((week, row) => (
          <tr key={row}>
            {week.map((day, weekday) => (
              <td key={weekdays[weekday]}>
                {day && (
                  <DayButton
                    day={day}
                    onClick={() => {
                      panel.value = day.date;
                    }}
                  />
                )}
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  );
}

function DayButton({ day, onClick }: { day: CalendarDay; onClick(): void }) {
  const { date, state, marks } = day;
  // The text for screen readers, such as "March 5: Reading, Tavlo". Without marks this is empty,
  // and the label below then leaves out the colon too.
  const done = marks.map((name) => activityStyles[name].title).join(", ");
  // The id holds just the day of the month, while data-day identifies the full date. Days after
  // today or before the first use can't be opened.
  return (
    <button
      type="button"
      id={`calDay${date.getDate()}`}
      class={state === "today" ? "calendar-day today" : "calendar-day"}
      disabled={state === "after today" || state === "before first use"}
      aria-current={state === "today" ? "date" : undefined}
      aria-label={`${monthNames[date.getMonth()]} ${date.getDate()}${done && `: ${done}`}`}
      data-day={dayKey(date)}
      onClick={onClick}
    >
      <b>{date.getDate()}</b>
      <span class="signs">
        {activityNames.map((name) => (
          <ActivityIcon key={name} name={name} isOn={marks.includes(name)} />
        ))}
      </span>
    </button>
  );
}
