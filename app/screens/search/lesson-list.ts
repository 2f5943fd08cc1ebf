import { courseMap } from "../../../course/map/current-map.ts";
import {
  blockMenu,
  captionInPath,
  convoMenu,
  endingMenu,
  expressMenu,
  individualMenu,
  keyMenu,
  type MenuRow,
  moreExamplesMenu,
  vocabMenu,
} from "../../../course/map/menus.ts";
import type { Caption, Lesson } from "../../../course/map.ts";
import { type LessonGroup, groups as lessonGroups } from "../../../course/modules.ts";
import type { MenuName } from "../../progress/last-menu.ts";
import type { IconName } from "../../ui/icon.tsx";

// Every lesson as the search lists it: group by group, in the rows of the menus.

export interface Group {
  /** Begins the names of its elements. */
  key: string;
  title: string;
  /** The home menu that its lessons lead back to. */
  menu: MenuName;
  icon: IconName;
  accent: `--${string}`;
  rows: readonly Row[];
}

export interface Row {
  title: string;
  items: readonly Item[];
}

export interface Item {
  lesson: Lesson;
  title: string;
  /** The title's other half: its English, its Spanish or its tense. */
  detail?: string;
  /** Found, but not shown. */
  keywords: string;
}

/** In the order of the list. */
const groupFacts: Record<
  LessonGroup,
  Pick<Group, "key" | "menu"> & { rows: readonly MenuRow[]; synonyms?: string }
> = {
  Block: { key: "bl", menu: "blockSection", rows: blockMenu, synonyms: "grammar" },
  Vocab: { key: "vo", menu: "vocabSection", rows: vocabMenu, synonyms: "vocabulary" },
  Key: { key: "ke", menu: "verbSection2", rows: keyMenu },
  Indi: { key: "in", menu: "verbSection1", rows: individualMenu },
  Endings: { key: "en", menu: "verbSection4", rows: endingMenu, synonyms: "verb endings" },
  Extra: {
    key: "ex",
    menu: "verbSection5",
    rows: [
      ...expressMenu,
      ...moreExamplesMenu.map((row) => ({ ...row, title: `More examples: ${row.title}` })),
    ],
  },
  Convo: { key: "co", menu: "convoSection", rows: convoMenu, synonyms: "conversations, dialogues" },
};

export const groups: readonly Group[] = (Object.keys(groupFacts) as LessonGroup[]).map((group) => {
  const { rows, synonyms = "", ...place } = groupFacts[group];
  return { ...place, ...lessonGroups[group], rows: rows.map((row) => rowOf(row, synonyms)) };
});

/** `called` is what people name the whole group. */
function rowOf({ title, subtitle, items }: MenuRow, synonyms: string): Row {
  return {
    title: subtitle ? `${title}: ${subtitle}` : title,
    items: items.map(({ lesson }) => {
      if (lesson.kind === "quizOnly") return { lesson, title: "Category Exercises", keywords: "" };
      const [first, second] = captionOf(lesson);
      const keywords = [synonyms, title, subtitle, ...captionInPath(lesson)].filter(Boolean).join(" ");
      return { lesson, title: first, detail: second, keywords };
    }),
  };
}

/** Found lessons stand there without their rows: a title must do on its own. */
function captionOf(lesson: Lesson): Caption {
  const { group, number, caption } = lesson;
  if (group === "Indi") {
    const [infinitive, english] = courseMap.individual.verbs[number - courseMap.individual.from]!;
    return [`To ${english}`, infinitive];
  }
  const isExpress = group === "Extra" && number < moreExamplesMenu[0]!.items[0]!.lesson.number;
  return isExpress ? [caption[0], caption[1] ?? "Six verbs"] : captionInPath(lesson);
}
