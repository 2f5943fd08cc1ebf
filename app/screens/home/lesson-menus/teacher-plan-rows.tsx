/*
 * Renders a teacher's plan part by part, in the order of the plan: rows of lessons, notes and
 * links. Lessons go through the same row component as in ordinary menus, with negative scroll keys
 * that mark them as part of a plan.
 */
import { buildSpecificFunctions } from "../../../account/build-specific-functions.ts";
import { FormattedText } from "../../../ui/formatted-text.tsx";
import { PictureWithPlaceholder } from "../../../ui/picture-with-placeholder.tsx";
import type { HomeState } from "../home-state.ts";
import { LessonsRow } from "./lessons-row.tsx";
import type { PlanPart, TeacherPlanMenu } from "./teacher-plan-menu.ts";

export function TeacherPlanRows({ plan, home }: { plan: TeacherPlanMenu; home: HomeState }) {
  return (
    <>
      {plan.parts.map((part, index) => (
        <PlanPartView key={`${part.kind}${index}`} part={part} index={index} home={home} />
      ))}
    </>
  );
}

function PlanPartView({ part, index, home }: { part: PlanPart; index: number; home: HomeState }) {
  if (part.kind === "lessons") {
    // In a teacher's plan, lessons that don't match the filter are transparent, not hidden.
    const fitting = home.filter.itemsOf(part.items);
    // The first part gets -1, the next -2, so that no key is 0 or positive. Notes and links count
    // too, so a part inserted above a row changes the key under which its scroll position is
    // stored. The opacity depends on `includes`, which compares by identity: the filter has to
    // return the same item objects, not copies.
    return (
      <LessonsRow
        row={part}
        items={part.items}
        scrollKey={-1 - index}
        home={home}
        opacityOf={home.filter.isOn ? (item) => (fitting.includes(item) ? 0.9 : 0.2) : undefined}
      />
    );
  }
  if (part.kind === "note") {
    return (
      <div class="teacherNote">
        <PictureWithPlaceholder path="common/note.jpg" placeholder="pencil" lazy />
        <p>
          <strong>Note: </strong>
          <FormattedText text={part.text} />
        </p>
      </div>
    );
  }
  // Only links are left here, which lets TypeScript accept `address`.
  const { address, text } = part;
  // A link whose text has no web address in bold still shows its text, but the button is disabled.
  return (
    <button
      type="button"
      class="teachLink"
      disabled={!address}
      onClick={() => address && buildSpecificFunctions.openInBrowser(home.platform, address)}
    >
      <PictureWithPlaceholder path="common/link.jpg" placeholder="next" lazy />
      <span>
        <FormattedText text={text} />
      </span>
    </button>
  );
}
