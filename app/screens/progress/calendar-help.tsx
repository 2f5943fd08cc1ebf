/*
 * Explains the calendar in a modal panel: how days get their badges and what the learner can tick.
 * It keeps no state; whoever shows it passes onClose and has to take it away when that is called.
 */
import { Icon } from "../../ui/icon.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { tapOrClick } from "../../ui/tap-or-click.ts";
import "./calendar-help.css";

export function CalendarHelp({ onClose }: { onClose(): void }) {
  // Both the panel and the block of text get the same onClose, so a click on the text closes the
  // help as well. The explicit space before tapOrClick is needed because JSX drops white space at
  // a line end.
  return (
    <ModalPanel title="Tavlo Calendar Information" onClose={onClose}>
      {/* biome-ignore lint/a11y: a tap anywhere closes it, for keys there is a button */}
      <div class="explanations" onClick={onClose}>
        <span class="emblem">
          <Icon name="calendar" size={40} />
        </span>
        <ul>
          <li>
            A language grows from two sides: a core method that teaches you step by step, as this course does,
            and outside sources that bring what you have learned to life.
          </li>
          <li>
            Every day on which you use Tavlo gets its badge by itself. Practice outside the course counts too:{" "}
            {tapOrClick} a day and tick what you did.
          </li>
          <li>
            Speaking, writing, listening, watching, reading: each can add a badge to the day. The more badges
            there are at the end of the month, the more progress you have made.
          </li>
          <li>
            A look at the month shows which skill could do with a little more time. Keep them in balance.
          </li>
        </ul>
      </div>
    </ModalPanel>
  );
}
