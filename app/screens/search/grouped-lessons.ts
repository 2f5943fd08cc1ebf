import type { Lesson, LessonCaption } from "../../../course/lessons.ts";
import { courseMap } from "../../../course/map/current-map.ts";
import {
  blockMenu,
  captionWithVerb,
  convoMenu,
  expressVerbMenu,
  individualVerbMenu,
  keyVerbMenu,
  type MenuRow,
  moreExamplesMenu,
  verbEndingMenu,
  vocabMenu,
} from "../../../course/map/menus.ts";
import { type LessonGroupName, lessonGroups } from "../../../course/modules.ts";
import type { MenuName } from "../../progress/last-menu.ts";
import type { IconName } from "../../ui/icon.tsx";

export interface ListedGroup {
  classPrefix: string;
  title: string;
  /** The home menu that opens when the learner returns from a lesson of this group. */
  menu: MenuName;
  icon: IconName;
  accent: `--${string}`;
  rows: readonly ListedRow[];
}

interface ListedRow {
  title: string;
  items: readonly ListedLesson[];
}

export interface ListedLesson {
  lesson: Lesson;
  title: string;
  /** The second line of a search result: the title in the other language, or a tense. */
  detail?: string;
  hiddenKeywords: string;
}

const groupFacts: Record<
  LessonGroupName,
  Pick<ListedGroup, "classPrefix" | "menu"> & { rows: readonly MenuRow[]; synonyms?: string }
> = {
  Block: { classPrefix: "bl", menu: "blockSection", rows: blockMenu, synonyms: "grammar" },
  Vocab: { classPrefix: "vo", menu: "vocabSection", rows: vocabMenu, synonyms: "vocabulary" },
  Key: { classPrefix: "ke", menu: "verbSection2", rows: keyVerbMenu },
  Indi: { classPrefix: "in", menu: "verbSection1", rows: individualVerbMenu },
  Endings: { classPrefix: "en", menu: "verbSection4", rows: verbEndingMenu, synonyms: "verb endings" },
  Extra: {
    classPrefix: "ex",
    menu: "verbSection5",
    rows: [
      ...expressVerbMenu,
      ...moreExamplesMenu.map((row) => ({ ...row, title: `More examples: ${row.title}` })),
    ],
  },
  Convo: { classPrefix: "co", menu: "convoSection", rows: convoMenu, synonyms: "conversations, dialogues" },
};

export const groupedLessons: readonly ListedGroup[] = (Object.keys(groupFacts) as LessonGroupName[]).map(
  (group) => {
    const { rows, synonyms = "", ...rest } = groupFacts[group];
    return { ...rest, ...lessonGroups[group], rows: rows.map((row) => rowOf(row, synonyms)) };
  },
);

/**
 * Returns a row of lessons with the keywords by which the search finds them. `synonyms` are other words for their
 * whole group, such as "grammar".
 */
function rowOf({ title, subtitle, items }: MenuRow, synonyms: string): ListedRow {
  return {
    title: subtitle ? `${title}: ${subtitle}` : title,
    items: items.map(({ lesson }) => {
      if (lesson.parts === "quizOnly") return { lesson, title: "Category Exercises", hiddenKeywords: "" };
      const [first, second] = captionOf(lesson);
      const hiddenKeywords = [synonyms, title, subtitle, ...captionWithVerb(lesson)]
        .filter(Boolean)
        .join(" ");
      return { lesson, title: first, detail: second, hiddenKeywords };
    }),
  };
}

/** Returns a caption that is clear without the title of the lesson's row. Some results don't show that title. */
function captionOf(lesson: Lesson): LessonCaption {
  const { group, number, caption } = lesson;
  if (group === "Indi") {
    const [infinitive, english] = courseMap.individual.verbs[number - courseMap.individual.from]!;
    return [`To ${english}`, infinitive];
  }
  const isExpress = group === "Extra" && number < moreExamplesMenu[0]!.items[0]!.lesson.number;
  return isExpress ? [caption[0], caption[1] ?? "Six verbs"] : captionWithVerb(lesson);
}
