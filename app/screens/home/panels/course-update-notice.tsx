import { Icon } from "../../../ui/icon.tsx";
import type { HomeState } from "../home-state.ts";
import type { LessonMenu } from "../lesson-menus/lesson-menus.ts";

const notices = {
  "new lessons": {
    title: "NEW LESSONS ADDED!",
    text: "We have added new conversations throughout our Recommended Learning Path and at the end of the Conversations module.",
    menus: [3, 9],
  },
  "path changed": {
    title: "OUR RECOMMENDED PATH HAS CHANGED",
    text: "In version 4.0, we have optimized our recommended lesson plan. If you would like to go back to the legacy lesson plan used in version 3.0, please change the dial on the top-right corner of this menu.",
    menus: [9],
  },
};

export function CourseUpdateNotice({ menu, home }: { menu: LessonMenu; home: HomeState }) {
  const notice = home.paths.notice.value && notices[home.paths.notice.value];
  if (!notice?.menus.includes(menu.number)) return null;
  return (
    <button type="button" class="pathPrompt" onClick={home.paths.closeNotice}>
      <span>
        <strong>{notice.title}</strong>
        {notice.text}
      </span>
      <Icon name="close" />
    </button>
  );
}
