/*
 * Describes the menus of lessons in one table, from which screens take a menu's title, color,
 * chapters and progress group. The rows themselves come from the course map, and a chapter may mix
 * them with practice breaks. Code that needs only the real rows goes through the two functions at
 * the end, the second of which builds on the first. The table is constant, so both give the same
 * result at every call.
 */
import { courseLanguage } from "../../../../course/course-language.ts";
import {
  blockMenu,
  convoMenu,
  expressVerbMenu,
  individualVerbMenu,
  keyVerbMenu,
  type MenuRow,
  moreExamplesMenu,
  recommendedPathMenu,
  verbEndingMenu,
  verbPathMenu,
  verbsByInfinitiveMenu,
  vocabMenu,
} from "../../../../course/map/menus.ts";
import { practiceBreak } from "../../../../course/map/recommended-paths.ts";
import { type ModuleKey, modules } from "../../../../course/modules.ts";
import type { MenuName } from "../../../progress/last-menu.ts";
import type { TotalsGroup } from "../../../progress/medal-and-star-totals.ts";

export interface LessonMenu {
  /** The menu's position in the stored list of scroll positions, counted from 1. It must never change. */
  number: number;
  title: string;
  subtitle?: string;
  /**
   * The name of a CSS custom property, not a color value: "--path", for example.
   */
  accent: `--${string}`;
  chapters: readonly Chapter[];
  /**
   * Menus can share a group. Both orders of the individual verbs use "Indi", so they show the same
   * totals.
   */
  progress: TotalsGroup;
  /** Undefined if the menu has lessons of several modules. */
  module?: ModuleKey;
  /**
   * Independent of `module`: it is empty for conversations and verb endings, which do have a
   * module, and lists three modules for the guided path, which has none.
   */
  combined: readonly ModuleKey[];
  /**
   * The same lessons in another order. The two menus of individual verbs point at each other, so
   * renaming one means changing the other.
   */
  otherOrder?: { menu: MenuName; name: string };
  /**
   * Takes precedence over `module` when the notes above the rows are chosen. The verb path has
   * both and gets the notes for paths.
   */
  isPath?: true;
}

interface Chapter {
  title?: string;
  subtitle?: string;
  /**
   * A practice break only marks a place between rows. It has no items, so code that reads lessons
   * must skip it.
   */
  rows: readonly (MenuRow | typeof practiceBreak)[];
}

/**
 * Spread first in each verb menu, so that a menu can override a value, as the verb endings do with
 * an empty `combined`. Without `as const`, "verb" would widen to a string and no longer fit
 * `ModuleKey`.
 */
const verbs = { accent: modules.verb.accent, module: "verb", combined: ["verb"] } as const;

export const lessonMenus: Record<MenuName, LessonMenu> = {
  blockSection: {
    number: 1,
    title: "Building Blocks",
    accent: modules.block.accent,
    chapters: [{ rows: blockMenu }],
    progress: "Block",
    module: "block",
    combined: ["block"],
  },
  vocabSection: {
    number: 2,
    title: "VOCABULARY & PHRASES",
    accent: modules.vocab.accent,
    chapters: [{ rows: vocabMenu }],
    progress: "Vocab",
    module: "vocab",
    combined: ["vocab"],
  },
  convoSection: {
    number: 3,
    title: "CONVERSATIONS",
    accent: modules.convo.accent,
    chapters: [{ rows: convoMenu }],
    progress: "Convo",
    module: "convo",
    combined: [],
  },
  verbSection1: {
    ...verbs,
    number: 5,
    title: "INDIVIDUAL VERBS",
    subtitle: "(English order)",
    chapters: [{ rows: individualVerbMenu }],
    progress: "Indi",
    otherOrder: { menu: "verbSection3", name: courseLanguage },
  },
  verbSection2: {
    ...verbs,
    number: 6,
    title: "KEY VERBS",
    chapters: [{ rows: keyVerbMenu }],
    progress: "Key",
  },
  verbSection3: {
    ...verbs,
    number: 7,
    title: "INDIVIDUAL VERBS",
    subtitle: `(${courseLanguage} order)`,
    chapters: [{ rows: verbsByInfinitiveMenu }],
    progress: "Indi",
    otherOrder: { menu: "verbSection1", name: "English" },
  },
  verbSection4: {
    ...verbs,
    number: 8,
    title: "VERB ENDINGS",
    chapters: [{ rows: verbEndingMenu }],
    progress: "Endings",
    combined: [],
  },
  guidedSection: {
    number: 9,
    title: "RECOMMENDED LEARNING\u00a0PATH",
    accent: "--path",
    chapters: [{ rows: recommendedPathMenu }],
    progress: "All",
    combined: ["block", "verb", "vocab"],
    isPath: true,
  },
  verbSection5: {
    ...verbs,
    number: 10,
    title: "EXPRESS VERBS",
    chapters: [
      { rows: expressVerbMenu },
      {
        title: "MORE EXAMPLES",
        subtitle: "(reorganized from individual verbs)",
        rows: moreExamplesMenu,
      },
    ],
    progress: "Extra",
  },
  verbSection: {
    ...verbs,
    number: 11,
    title: "VERBS & CONJUGATION",
    subtitle: "Recommended Verb Path",
    chapters: [{ rows: verbPathMenu }],
    progress: "AllVerb",
    isPath: true,
  },
};

/**
 * Joins the chapters in their order: for the express verbs, first their own rows, then those of
 * "MORE EXAMPLES".
 */
export function rowsOfMenu({ chapters }: LessonMenu): MenuRow[] {
  return chapters.flatMap(({ rows }) => rows.filter((row) => row !== practiceBreak));
}

/**
 * Goes by the menus' numbers, not by their place in the table, so gaps do no harm: for number 5 it
 * adds up the rows of 1, 2 and 3. Practice breaks don't count. A row added to one menu raises the
 * result for all menus with higher numbers.
 */
export function countRowsOfEarlierMenus({ number }: LessonMenu): number {
  return Object.values(lessonMenus)
    .filter((menu) => menu.number < number)
    .reduce((count, menu) => count + rowsOfMenu(menu).length, 0);
}
