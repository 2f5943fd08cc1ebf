// The recommended path mixes all modules. The verb path has verbs and the grammar that they need.

import { type LessonKey, parseLessonKeys } from "./lesson-keys-and-rows.ts";

/**
 * A row of a path, before its lesson keys are turned into lessons and captions. Unlike a module's
 * row it may mix modules and skip numbers, so it lists its keys instead of a start.
 */
export interface PathRow {
  title: string;
  lessons: readonly LessonKey[];
  exercises?: readonly LessonKey[];
  isTravelStory?: true;
}

/**
 * Stands between rows in a path. As a const its type is the literal "practice", so comparing an
 * entry with it tells the compiler that what remains is a PathRow.
 */
export const practiceBreak = "practice";

function row(title: string, lessons: string): PathRow {
  return { title, lessons: parseLessonKeys(lessons) };
}

/**
 * The menu row gets its mark from the flag, not from the prefix in the title.
 */
function storyRow(title: string, lessons: string): PathRow {
  return { ...row(`TRAVEL STORY: ${title}`, lessons), isTravelStory: true };
}

/**
 * Gives one tense four rows. The AR, ER and IR rows share one list of exercises, so that the
 * button of each covers the three classes; the row of further examples gets none and keeps the
 * default.
 */
function tenseRows(
  name: string,
  lessons: { ar: string; er: string; ir: string; more: string },
  exercises?: string,
): PathRow[] {
  const together = exercises ? { exercises: parseLessonKeys(exercises) } : {};
  return [
    { ...row(`${name}: Regular AR Verbs`, lessons.ar), ...together },
    { ...row(`${name}: ER Verbs`, lessons.er), ...together },
    { ...row(`${name}: IR Verbs`, lessons.ir), ...together },
    row(`${name}: More Examples`, lessons.more),
  ];
}

/**
 * Each class begins with its lesson on endings (117, 122, 127), followed by its example lessons.
 * Lesson 173, the irregular AR verbs, goes with the further examples and is absent from the
 * exercises.
 */
const present = tenseRows(
  "Present",
  { ar: "verb117 verb170-172", er: "verb122 verb174", ir: "verb127 verb175", more: "verb173 verb141-142" },
  "verb170-172 verb174-175",
);
/**
 * The endings are one number further on than in the present: 118, 123 and 128. There are four
 * regular AR lessons here, 177 to 180, against three in the present.
 */
const preterite = tenseRows(
  "Preterite",
  { ar: "verb118 verb177-180", er: "verb123 verb182", ir: "verb128 verb183", more: "verb181 verb145-146" },
  "verb177-180 verb182-183",
);
const imperfect = tenseRows(
  "Imperfect",
  { ar: "verb119 verb184-187", er: "verb124 verb189", ir: "verb129 verb190", more: "verb188 verb147-148" },
  "verb184-187 verb189-190",
);
/**
 * Lessons 161 and 162 carry the title "Simple Future" in the verb rows; the immediate future, 158
 * to 160, has a row of its own in both paths.
 */
const future = tenseRows(
  "Future",
  { ar: "verb120 verb191-194", er: "verb125 verb196", ir: "verb130 verb197", more: "verb195 verb161-162" },
  "verb191-194 verb196-197",
);
/**
 * Kept as lists of lessons instead of finished rows, because the two paths differ: the verb path
 * passes shared exercises to tenseRows, the recommended path doesn't. There the AR button opens
 * 121 and 198 to 201.
 */
const conditional = {
  ar: "verb121 verb198-201",
  er: "verb126 verb203",
  ir: "verb131 verb204",
  more: "verb202 verb163-164",
};

/**
 * Key verbs with three tenses take three numbers apiece, so the lists go up in steps of three:
 * present from 1, past from 2, the rest from 3. Lesson 22 is added at the end because "DEBER" has
 * a single lesson, the conditional.
 */
const keyVerbs = {
  present: "verb1 verb4 verb7 verb10 verb13 verb16 verb19",
  past: "verb2 verb5 verb8 verb11 verb14 verb17 verb20",
  futureAndConditional: "verb3 verb6 verb9 verb12 verb15 verb18 verb21-22",
};
/**
 * The ten verbs in "-se" among the individual verbs, by number. Those start at lesson 23, so 44 is
 * the entry at index 21, "Caerse". If that list is renumbered, these have to follow.
 */
const reflexive = "verb44 verb49 verb53 verb56 verb62 verb64 verb80 verb89 verb94 verb109";

/**
 * A lesson may stand in more than one row: verb10 belongs to the present of the key verbs and to
 * the immediate future. This path has no practice breaks.
 */
export const verbPath: readonly PathRow[] = [
  row("Subject Pronouns", "block26-30"),
  row("What Verbs Do", "block70-71"),
  row("Most Important Verbs: Present Tense", keyVerbs.present),
  ...present,
  row("Present Progressive", "block78 verb132-134"),
  row("Present Progressive: More Examples", "verb176 verb143-144"),
  row("The Immediate Future", "block75 verb10 verb158-160"),
  row("Reflexive Verbs", `block39 ${reflexive}`),
  row("Past Tenses: An Overview", "block72-74"),
  row("Most Important Verbs: Past Tenses", keyVerbs.past),
  ...preterite,
  ...imperfect,
  row("Future and Conditional: An Overview", "block76-77"),
  row("Most Important Verbs: Future and Conditional", keyVerbs.futureAndConditional),
  ...future,
  ...tenseRows("Conditional", conditional, "verb198-201 verb203-204"),
  row(
    "Important Verbs in Multiple Tenses",
    "verb34 verb38 verb72 verb50-51 verb61 verb66 verb71 verb77 verb85-86 verb93",
  ),
  row("Present Perfect", "block79 verb167-169"),
  row("Present Perfect: More Examples", "verb149-151"),
  row("Subjunctive", "block80 verb135-137"),
  row("Subjunctive: More Examples", "verb152-157"),
  row("Imperative", "block81 verb138-140"),
  row("Imperative: More Examples", "verb165-166"),
];

/**
 * The tense groups are spread in, four rows at a time, and apart from the conditional they are the
 * same objects as in the verb path. The travel story runs through convo62 to convo78, so its rows
 * must keep their order.
 */
export const recommendedPath: readonly (PathRow | typeof practiceBreak)[] = [
  row("FIRST WORDS", "vocab1-3"),
  // Lesson 30 has the exercises for grammar lessons 26 to 29. Until then, short vocabulary lessons give learners
  // something to practice.
  row("I, WE & MEALS", "block26 vocab10"),
  row("YOU & DRINKS", "block27 vocab11"),
  row("HE, SHE & THEY", "block28-30"),
  row("MEETING PEOPLE", "convo1-2"),
  row("GENDER & ARTICLES", "block1-3"),
  practiceBreak,
  row("NUMBERS & COLORS", "vocab4-5 vocab7"),
  row("WHAT VERBS DO", "block70-71"),
  row("POWERFUL VERBS IN THE PRESENT", keyVerbs.present),
  row("AMONG FRIENDS", "convo3-4"),
  practiceBreak,
  row("FOOD & DRINK", "vocab12-16"),
  row("BASIC CONNECTION WORDS: Part I", "block4-8"),
  row("EATING OUT", "vocab41 convo8-10"),
  practiceBreak,
  ...present,
  practiceBreak,
  row("FAMILY & FRIENDS", "vocab47-48 convo11-13"),
  row("ANIMALS", "vocab17-22"),
  row("BASIC CONNECTION WORDS: Part II", "block9-13"),
  storyRow("The Arrival", "convo62-63"),
  practiceBreak,
  row("YES & NO", "block56 block52-55"),
  row("TIME", "vocab23-27"),
  row("THERE IS & IT IS", "block64-65"),
  row("AT THE HOTEL", "convo5-7"),
  practiceBreak,
  row("Present Progressive", "block78 verb132-134"),
  row("Present Progressive: More Examples", "verb176 verb143-144"),
  row("AROUND THE HOUSE", "vocab28-34"),
  row("AT HOME", "convo41-43"),
  practiceBreak,
  row("QUESTIONS: When, Where, Why & How", "block57-59"),
  row("QUESTIONS: Who, What & Which", "block60-63"),
  row("ANSWERING QUESTIONS", "vocab35-40"),
  storyRow("A New Friend", "convo64-66"),
  practiceBreak,
  row("Immediate Future", "block75 verb10 verb158-160"),
  row("GETTING AROUND", "vocab51-53 vocab56 convo24-25"),
  row("TAXIS & BREAKDOWNS", "convo26-28 convo47-48"),
  practiceBreak,
  row("POSSESSIVE ADJECTIVES", "block40-42"),
  row("CLOTHES & SHOPPING", "vocab70-71 convo33-35 convo45"),
  row("POSSESSIVE PRONOUNS", "block43-45"),
  storyRow("Sightseeing", "convo67-68"),
  practiceBreak,
  row("REFLEXIVE VERBS", `block39 ${reflexive}`),
  row("THE HUMAN BODY", "vocab73-75"),
  row("HEALTH", "vocab44 convo20-23"),
  practiceBreak,
  row("PAST TENSES: An Overview", "block72-74"),
  row("POWERFUL VERBS IN THE PAST", keyVerbs.past),
  row("HOW WAS YOUR DAY?", "convo52-54"),
  practiceBreak,
  ...preterite,
  row("WEATHER & NATURE", "vocab57-59 convo14"),
  practiceBreak,
  row("DEMONSTRATIVE ADJECTIVES", "block46-48"),
  row("DEMONSTRATIVE PRONOUNS", "block49-51"),
  row("DESCRIBING THINGS", "vocab8-9 vocab80-81"),
  storyRow("Over a Good Meal", "convo69-71"),
  practiceBreak,
  ...imperfect,
  row("PEOPLE & FEELINGS", "vocab46 vocab49-50"),
  practiceBreak,
  row("PRONOUNS AFTER PREPOSITIONS", "block31-34"),
  row("OBJECT PRONOUNS", "block35-38"),
  row("FREE TIME", "vocab60-63 convo44"),
  practiceBreak,
  row("INTERMEDIATE CONNECTION WORDS: Part I", "block14-17"),
  row("INTERMEDIATE CONNECTION WORDS: Part II", "block18-21"),
  row("PLACES IN TOWN", "vocab55 convo17-19 convo49-50"),
  practiceBreak,
  row("FUTURE & CONDITIONAL: An Overview", "block76-77"),
  row("POWERFUL VERBS IN THE FUTURE AND CONDITIONAL", keyVerbs.futureAndConditional),
  row("PLANES & TRAINS", "vocab42 convo29-32"),
  practiceBreak,
  ...future,
  storyRow("Sun & Languages", "convo72-73"),
  practiceBreak,
  row("COMPARISON", "block66-69"),
  row("SCHOOL & OFFICE", "vocab45 vocab68 convo15-16"),
  row("WORK", "vocab76 vocab86 convo36-38"),
  practiceBreak,
  ...tenseRows("Conditional", conditional),
  row("LOVE", "vocab77 convo39-40"),
  practiceBreak,
  row("COMPLEX CONNECTION WORDS", "block22-25"),
  row("EVERYDAY OBJECTS", "vocab64 vocab67 vocab69 vocab72"),
  row("COUNTRIES & LANGUAGES", "vocab54 vocab83"),
  storyRow("Saying Goodbye", "convo74-75"),
  practiceBreak,
  row(
    "IMPORTANT VERBS IN MULTIPLE TENSES",
    "verb34 verb38 verb72 verb50-51 verb61 verb66 verb71 verb77 verb85-86 verb93",
  ),
  row("MONEY & NUMBERS", "vocab43 vocab6"),
  practiceBreak,
  row("Present Perfect", "block79 verb167-169"),
  row("Present Perfect: More Examples", "verb149-151"),
  row("CELEBRATIONS", "vocab65-66 convo46"),
  row("HOW WAS YOUR TRIP?", "convo55-57"),
  practiceBreak,
  row("MORE IMPORTANT WORDS: Part I", "block82-85"),
  row("MORE IMPORTANT WORDS: Part II", "block86-88"),
  row("EVERYDAY WORDS", "vocab87-91"),
  practiceBreak,
  row("Subjunctive", "block80 verb135-137"),
  row("Subjunctive: More Examples", "verb152-157"),
  row("ADJECTIVES IN USE", "vocab92-94"),
  practiceBreak,
  row("Imperative", "block81 verb138-140"),
  row("Imperative: More Examples", "verb165-166"),
  row("EMERGENCIES", "vocab78 convo51"),
  storyRow("Home Again", "convo76-78"),
  practiceBreak,
  row("SOCIETY & STORIES", "vocab79 vocab82 vocab84-85"),
  row("LOOK-ALIKE WORDS", "vocab96-106"),
  row("LOOK-ALIKE VERBS", "vocab107-109"),
  practiceBreak,
  row("FINISHING TOUCHES", "block89 vocab95"),
  row("LEARNING SPANISH", "convo58-61"),
];

/**
 * A break has no lessons and adds nothing. Repeats stay in: verb10 comes out twice for either
 * path, so the length isn't a count of different lessons.
 */
export function lessonsOfPath(path: readonly (PathRow | typeof practiceBreak)[]): LessonKey[] {
  return path.flatMap((entry) => (entry === practiceBreak ? [] : entry.lessons));
}
