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

type ModuleLook = Omit<Module, "groups">;

const module = (look: ModuleLook, rows: readonly MenuRow[]): Module => ({
  ...look,
  groups: rows.map(groupOf),
});

const verb = { accent: "--verb" } as const;

export const modules: readonly Module[] = [
  module(
    { key: "bl", title: "Building Blocks", opener: "blockSection", icon: "book", accent: "--block" },
    blockMenu,
  ),
  module(
    { key: "vo", title: "Vocabulary", opener: "vocabSection", icon: "cards", accent: "--vocab" },
    vocabMenu,
  ),
  module({ key: "ke", title: "Key Verbs", opener: "verbSection2", icon: "star", ...verb }, keyMenu),
  module(
    { key: "in", title: "Individual Verbs", opener: "verbSection1", icon: "practice", ...verb },
    individualMenu,
  ),
  module({ key: "en", title: "Verb Endings", opener: "verbSection4", icon: "settings", ...verb }, endingMenu),
  module({ key: "ex", title: "Express Verbs", opener: "verbSection5", icon: "clock", ...verb }, [
    ...expressMenu,
    ...moreExamplesMenu.map((row) => ({ ...row, title: `More examples: ${row.title}` })),
  ]),
  module(
    { key: "co", title: "Conversations", opener: "convoSection", icon: "headphones", accent: "--convo" },
    convoMenu,
  ),
];

function groupOf({ title, subtitle, items }: MenuRow): Group {
  return {
    title: subtitle ? `${title}: ${subtitle}` : title,
    items: items.map(({ lesson }) => {
      if (lesson.kind === "quizOnly") return { lesson, title: "Category Exercises", keywords: "" };
      const [first, second] = captionOf(lesson);
      const keywords = [title, subtitle, ...captionInPath(lesson)].filter(Boolean).join(" ");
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
