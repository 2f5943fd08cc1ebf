import { courseLanguage } from "../../../../course/course-language.ts";
import { Icon } from "../../../ui/icon.tsx";
import { PictureWithPlaceholder } from "../../../ui/picture-with-placeholder.tsx";
import type { HomeState } from "../home-state.ts";

const invitations = [
  ["Listening", "Take a break from lessons: listen to sentences and put their words in order."],
  ["Speaking", "Say it out loud: record yourself and compare."],
  ["Reading", `Read a short story in ${courseLanguage} and English.`],
  ["Writing", "How many sentences can you write without a mistake?"],
  ["Memory", "Turn what you have learned into a habit: five minutes are enough."],
] as const;

export function LanguagePracticeRow({ index, home }: { index: number; home: HomeState }) {
  const [skill, invitation] = invitations[index % invitations.length]!;
  return (
    <button type="button" class="extraPrac" onClick={() => home.opener.leaveFor({ screen: "extra" })}>
      <PictureWithPlaceholder path={`common/extra${skill}.jpg`} placeholder="practice" lazy />
      <span>
        <strong>EXTRA LANGUAGE PRACTICE</strong>
        {invitation}
      </span>
      <Icon name="next" />
    </button>
  );
}
