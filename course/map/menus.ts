/*
 * Joins the course map's rows with the lessons they name, giving menu rows whose items hold a
 * lesson and its caption. Module menus go through rowsOf and keep the map's own captions. The path
 * menus go through pathRow and, like the menu by infinitive, take theirs from captionWithVerb,
 * since their row titles need not name the verb. The menus are constants built while the module
 * loads, so the order of declarations matters. captionLanguages judges a finished item and depends
 * on the shapes that captionWithVerb produces.
 */
import { courseLanguageCode } from "../course-language.ts";
import {
  individualVerbRows,
  type Lesson,
  type LessonCaption,
  type LessonKey,
  lessonWithKey,
} from "../lessons.ts";
import { travelStoryRowTitle } from "./course-map-format.ts";
import { courseMap } from "./current-map.ts";
import { groupByFirstLetter } from "./group-by-first-letter.ts";
import { type CourseMapRow, parseLessonKeys } from "./lesson-keys-and-rows.ts";
import { type PathRow, practiceBreak } from "./recommended-paths.ts";

export interface MenuItem {
  lesson: Lesson;
  caption: LessonCaption;
}

export interface MenuRow {
  title: string;
  subtitle?: string;
  items: readonly MenuItem[];
  /** The lessons whose exercises the row's button opens. Default: the lessons in the row. */
  exercises?: readonly LessonKey[];
  isTravelStory?: true;
}

/**
 * Has to stand above the menus: rowsOf reads it as they are built, while the module loads.
 */
const pairedExercisePages = courseMap.pairedExercisePages.map(parseLessonKeys);

/**
 * Lesson numbers come from the position of a caption: a verb row from 117 with five captions
 * yields verb117 to verb121. Inserting a caption moves the ones after it to other lessons.
 */
function rowsOf(module: Lesson["module"], rows: readonly CourseMapRow[]): MenuRow[] {
  return rows.map(({ title, subtitle, from, captions }) => {
    const items = captions.map((caption, index) => ({
      lesson: lessonWithKey(`${module}${from + index}`),
      caption,
    }));
    // One shared lesson is enough: the row then gets the whole list, including pages that belong
    // to another row.
    const exercises = pairedExercisePages.find((pair) =>
      items.some(({ lesson }) => pair.includes(lesson.key)),
    );
    return { title, items, ...(subtitle && { subtitle }), ...(exercises && { exercises }) };
  });
}

export const blockMenu = rowsOf("block", courseMap.block);
export const vocabMenu = rowsOf("vocab", courseMap.vocab);
export const convoMenu = rowsOf("convo", courseMap.convo).map((row) =>
  row.title === travelStoryRowTitle ? { ...row, isTravelStory: true as const } : row,
);
export const keyVerbMenu = rowsOf("verb", courseMap.keyVerbs);
export const individualVerbMenu = rowsOf("verb", individualVerbRows);
export const verbEndingMenu = rowsOf("verb", courseMap.endings);
export const expressVerbMenu = rowsOf("verb", courseMap.express);
export const moreExamplesMenu = rowsOf("verb", courseMap.moreExamples);

/**
 * The number is taken before sorting, because it depends on the place in the map: with a start of
 * 23, the fourth verb is verb26 wherever it lands in the alphabet.
 */
const byInfinitive = courseMap.individual.verbs
  .map(([infinitive], index) => ({
    infinitive,
    lesson: lessonWithKey(`verb${courseMap.individual.from + index}`),
  }))
  .sort((one, other) => one.infinitive.localeCompare(other.infinitive, courseLanguageCode));

/**
 * NFD splits an accented letter into the plain letter and a mark, so the first character of a verb
 * that began with "É" would be "E".
 */
export const verbsByInfinitiveMenu: MenuRow[] = groupByFirstLetter(byInfinitive, ({ infinitive }) =>
  infinitive.normalize("NFD"),
).map(({ title, items }) => ({
  title,
  items: items.map(({ lesson }) => ({ lesson, caption: captionWithVerb(lesson) })),
}));

function pathRow({ title, lessons, exercises, isTravelStory }: PathRow): MenuRow {
  const items = lessons.map(lessonWithKey).map((lesson) => ({ lesson, caption: captionWithVerb(lesson) }));
  return { title, items, ...(exercises && { exercises }), ...(isTravelStory && { isTravelStory }) };
}

export const verbPathMenu: MenuRow[] = courseMap.verbPath.map(pathRow);
export const recommendedPathMenu: (MenuRow | typeof practiceBreak)[] = courseMap.recommendedPath.map(
  (entry) => (entry === practiceBreak ? practiceBreak : pathRow(entry)),
);

/** Changes "POSSESSIVE PRONOUNS" to "Possessive pronouns". */
const withSmallLetters = (title: string) =>
  title.replace(/^[A-Z ]+/, (words) => words[0] + words.slice(1).toLowerCase());

/**
 * Returns a caption for a lesson that is shown alone, such as in a progress tile. For an exercise page, it names the
 * topic: "Exercises, Possessive pronouns".
 */
export function standaloneCaption(key: LessonKey): LessonCaption {
  const lesson = lessonWithKey(key);
  if (lesson.parts === "quizOnly") return ["Exercises", withSmallLetters(lesson.row)];
  const [first, second] = captionWithVerb(lesson);
  // "(to open)" becomes "To open"; other second lines, such as "(wishes)", stay as they are.
  return [first, second?.replace(/^\(t(o .+)\)$/, "T$1")];
}

/** Adds the verb that menus show as the row's title: "Estar, Present", not "Present". */
export function captionWithVerb({ group, number, row, caption }: Lesson): LessonCaption {
  const [first, second] = caption;
  if (group === "Key") return [row[0] + row.slice(1).toLowerCase(), first];
  if (group === "Indi") {
    const [infinitive, english] = courseMap.individual.verbs[number - courseMap.individual.from]!;
    return [infinitive, `(to ${english})`];
  }
  if (group === "Endings") {
    // Ending rows come in two shapes. Row "AR" with "Preterite (past)" gives "Preterite, AR
    // Endings"; row "Progressive Present" with "ER" gives "Present Progressive, ER Endings".
    const byClass = /^[A-Z, &]+$/.test(first);
    const tense = byClass
      ? row.replace("Progressive Present", "Present Progressive")
      : first.replace(" (past)", "");
    return [tense, `${byClass ? first : row} Endings`];
  }
  if (group !== "Extra") return caption;
  if (number >= courseMap.moreExamples[0]!.from) return captionOfMoreExamples(first, second!);
  // "Simple Future II" splits into tense and part, and ends as "More Examples II, Simple Future".
  // Without a numeral the whole line is the tense.
  const [, tense = first, part = ""] = /^(.+) ([IV]+)$/.exec(first) ?? [];
  if (tense === "Subjunctive") return caption;
  if (tense === "Present Perfect") return [tense, `Examples ${part}`];
  if (tense === "Present Progressive") return [tense, `More Examples ${part}`];
  return [`More Examples ${part}`, tense];
}

function captionOfMoreExamples(verbs: string, tenseAndPart: string): LessonCaption {
  if (verbs.startsWith("Irregular")) return [verbs, tenseAndPart.replace("Future", "Simple Future")];
  // The part keeps its leading space for the joining below: "Regular AR Verbs" with "Present II"
  // becomes "Present, AR Verbs II".
  const [, tense = "", part = ""] = /^(.+?)( [IV]+)?$/.exec(tenseAndPart)!;
  return [tense, verbs.replace("Regular ", "") + part];
}

/** Returns the `lang` attributes for the two lines of a caption. English lines have none. */
export function captionLanguages({
  lesson,
  caption: [, second],
}: MenuItem): [first?: string, second?: string] {
  const { module, group, parts } = lesson;
  if (parts === "quizOnly") return [];
  if (module === "vocab") return [undefined, courseLanguageCode];
  // A verb comes before its tense or translation: "Estar, Present", "Abrir, (to open)".
  const beginsWithVerb = group === "Key" ? second !== undefined : second?.startsWith("(to ");
  return module === "block" || beginsWithVerb ? [courseLanguageCode] : [];
}
