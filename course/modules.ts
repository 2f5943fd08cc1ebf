interface Appearance {
  title: string;
  icon: string;
  accent: `--${string}`;
  /**
   * The exercises from easy to hard: a good result also counts for the easier ones. The numbers are positions in stored
   * results, so they must never change.
   */
  exercises: Readonly<Record<string, number>>;
}

interface Module extends Appearance {
  /** The module's name on lesson covers and in settings. */
  shortTitle: string;
  /** Length of the score lists in a new account, enough for the course language with the most lessons. */
  newListLength: number;
  /**
   * Letters that stand for the module in stored lists: `cardLetter` in flash cards, `resumeLetter` in unfinished
   * lessons, `planLetter` in teachers' plans.
   */
  cardLetter: string;
  resumeLetter: string;
  planLetter: string;
  /** Whether the module has a "combined practice": exercises that mix all its lessons, stored as lesson 0. */
  hasCombinedPractice: boolean;
}

/** The keys must never change: addresses, stored data and accounts use them. */
export const modules = {
  block: {
    title: "Building Blocks",
    shortTitle: "Building Blocks",
    icon: "blocks",
    accent: "--block",
    exercises: { choose: 1, write: 2, sprint: 3 },
    newListLength: 113,
    cardLetter: "a",
    resumeLetter: "o",
    planLetter: "w",
    hasCombinedPractice: true,
  },
  vocab: {
    title: "Vocabulary",
    shortTitle: "Vocabulary",
    icon: "word",
    accent: "--vocab",
    exercises: { see: 1, listen: 2, write: 3, sprint: 4 },
    newListLength: 136,
    cardLetter: "c",
    resumeLetter: "c",
    planLetter: "x",
    hasCombinedPractice: true,
  },
  convo: {
    title: "Conversations",
    shortTitle: "Conversations",
    icon: "dialogue",
    accent: "--convo",
    exercises: { translate: 1, reply: 2 },
    newListLength: 85,
    cardLetter: "d",
    resumeLetter: "n",
    planLetter: "y",
    hasCombinedPractice: false,
  },
  verb: {
    title: "Verbs & Conjugation",
    shortTitle: "Verbs",
    icon: "run",
    accent: "--verb",
    exercises: { listen: 1, match: 2, books: 3, write: 4 },
    newListLength: 220,
    cardLetter: "b",
    resumeLetter: "r",
    planLetter: "z",
    hasCombinedPractice: true,
  },
} as const satisfies Record<string, Module>;

type Rows = typeof modules;
export type ModuleKey = keyof Rows;
type Exercises<Key extends ModuleKey> = Rows[Key]["exercises"];
type ExerciseName = { [Key in ModuleKey]: keyof Exercises<Key> }[ModuleKey];
/** Number of an exercise in the stored best scores of a lesson. */
export type ScoreSlot = { [Key in ModuleKey]: Exercises<Key>[keyof Exercises<Key>] }[ModuleKey];

/** Fails the type check if two modules have the same letter, because stored lists would mix them up. */
type NoSharedLetters = {
  [Key in ModuleKey]: {
    [Field in keyof Module]: Rows[Key][Field] extends string & Rows[Exclude<ModuleKey, Key>][Field]
      ? "something that no other row has"
      : unknown;
  };
};

export const moduleKeys = Object.keys(modules satisfies NoSharedLetters) as ModuleKey[];

export const valuesByModule = <Value>(of: (module: ModuleKey) => Value) =>
  Object.fromEntries(moduleKeys.map((module) => [module, of(module)])) as Record<ModuleKey, Value>;

export function moduleOfStoredLetter(
  letter: string | undefined,
  list: "cardLetter" | "resumeLetter" | "planLetter",
) {
  return moduleKeys.find((module) => modules[module][list] === letter);
}

export type CombinedPracticeModule = {
  [Key in ModuleKey]: Rows[Key]["hasCombinedPractice"] extends true ? Key : never;
}[ModuleKey];
export const hasCombinedPractice = (module: ModuleKey): module is CombinedPracticeModule =>
  modules[module].hasCombinedPractice;
export const combinedPracticeModules = moduleKeys.filter(hasCombinedPractice);
export const combinedPracticeTitle = (module: ModuleKey) => `${modules[module].shortTitle}: Extra Practice`;

export type CardModuleLetter = Rows[ModuleKey]["cardLetter"];

export const moduleOfCard = ({ category }: { category: CardModuleLetter }): ModuleKey =>
  moduleOfStoredLetter(category, "cardLetter")!;

/** Menus and progress divide the verb lessons into four groups. Each other module is one group. */
export type LessonGroupName = Capitalize<Exclude<ModuleKey, "verb">> | "Key" | "Indi" | "Endings" | "Extra";

const verb = { accent: "--verb", exercises: modules.verb.exercises } as const;
/**
 * In the exercise "books", learners sort the forms of a verb by tense. It is left out for lessons that teach only some
 * tenses.
 */
const { books, ...withoutBooks } = verb.exercises;
const inSomeTenses = { ...verb, exercises: withoutBooks } as const;

export const lessonGroups = {
  Block: modules.block,
  Vocab: modules.vocab,
  Convo: modules.convo,
  Key: { ...inSomeTenses, title: "Key Verbs", icon: "key" },
  Indi: { ...verb, title: "Individual Verbs", icon: "table" },
  Endings: { ...verb, title: "Verb Endings", icon: "puzzle", exercises: { match: 2, write: 3 } },
  Extra: { ...inSomeTenses, title: "Express Verbs", icon: "bolt" },
} as const satisfies Record<LessonGroupName, Appearance>;

export const scoreSlotsOfModule = (module: ModuleKey): readonly ScoreSlot[] =>
  Object.values(modules[module].exercises);

export const scoreSlotsOfGroup = (group: LessonGroupName): readonly ScoreSlot[] =>
  Object.values(lessonGroups[group].exercises);

/**
 * Whether an exercise offers choices. Once the learner has tried all that do, the app suggests the next lesson. The
 * others can wait for a later day.
 */
const isMultipleChoice: Readonly<Record<ExerciseName, boolean>> = {
  choose: true,
  see: true,
  listen: true,
  translate: true,
  reply: true,
  match: true,
  books: true,
  write: false,
  sprint: false,
};

export const multipleChoiceScoreSlotsOfGroup = (group: LessonGroupName): readonly ScoreSlot[] =>
  Object.entries(lessonGroups[group].exercises).flatMap(([name, slot]) =>
    isMultipleChoice[name as ExerciseName] ? slot : [],
  );
