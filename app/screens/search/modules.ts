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
import { taught } from "../../../course/map/taught.ts";
import type { Caption, Lesson } from "../../../course/map.ts";
import { groups, type LessonGroup } from "../../../course/modules.ts";
import type { IconName } from "../../ui/icon.tsx";
import type { Opener } from "../home/lesson-menus.ts";

// Every lesson as the search lists it: module by module, in the groups of the menus.

export interface Module {
  /** Begins the names of its elements. */
  key: string;
  title: string;
  /** The home menu that its lessons lead back to. */
  opener: Opener;
  icon: IconName;
  accent: `--${string}`;
  groups: readonly Group[];
}

export interface Group {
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
const places: Record<
  LessonGroup,
  Pick<Module, "key" | "opener"> & { rows: readonly MenuRow[]; called?: string }
> = {
  Block: { key: "bl", opener: "blockSection", rows: blockMenu, called: "grammar" },
  Vocab: { key: "vo", opener: "vocabSection", rows: vocabMenu, called: "vocabulary" },
  Key: { key: "ke", opener: "verbSection2", rows: keyMenu },
  Indi: { key: "in", opener: "verbSection1", rows: individualMenu },
  Endings: { key: "en", opener: "verbSection4", rows: endingMenu, called: "verb endings" },
  Extra: {
    key: "ex",
    opener: "verbSection5",
    rows: [
      ...expressMenu,
      ...moreExamplesMenu.map((row) => ({ ...row, title: `More examples: ${row.title}` })),
    ],
  },
  Convo: { key: "co", opener: "convoSection", rows: convoMenu, called: "conversations, dialogues" },
};

export const modules: readonly Module[] = (Object.keys(places) as LessonGroup[]).map((group) => {
  const { rows, called = "", ...place } = places[group];
  return { ...place, ...groups[group], groups: rows.map((row) => groupOf(row, called)) };
});

/** `called` is what people name the whole module. */
function groupOf({ title, subtitle, items }: MenuRow, called: string): Group {
  return {
    title: subtitle ? `${title}: ${subtitle}` : title,
    items: items.map(({ lesson }) => {
      if (lesson.kind === "quizOnly") return { lesson, title: "Category Exercises", keywords: "" };
      const [first, second] = captionOf(lesson);
      const keywords = [called, title, subtitle, ...captionInPath(lesson)].filter(Boolean).join(" ");
      return { lesson, title: first, detail: second, keywords };
    }),
  };
}

/** Found lessons stand there without their groups: a title must do on its own. */
function captionOf(lesson: Lesson): Caption {
  const { group, number, caption } = lesson;
  if (group === "Indi") {
    const [infinitive, english] = taught.individual.verbs[number - taught.individual.from]!;
    return [`To ${english}`, infinitive];
  }
  const isExpress = group === "Extra" && number < moreExamplesMenu[0]!.items[0]!.lesson.number;
  return isExpress ? [caption[0], caption[1] ?? "Six verbs"] : captionInPath(lesson);
}
