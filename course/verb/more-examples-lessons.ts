// Lessons that repeat the sentences of individual verbs in one tense. They have no lesson file, and appear when all
// lessons that they repeat are written.

export interface MoreExamplesLesson {
  title: string;
  /** 1 present, 2 preterite, 3 imperfect, 4 future, 5 conditional */
  tense: 1 | 2 | 3 | 4 | 5;
  lessons: number[];
}

const irregularAr = [76, 26, 47, 33, 45, 73, 101, 79, 107, 102, 39];

const groups: [title: string, part: string, lessons: number[]][] = [
  ["Regular AR Verbs", " I", [95, 97, 48, 67, 55, 52, 114, 104, 41, 99]],
  ["Regular AR Verbs", " II", [36, 81, 30, 98, 113, 110, 46, 31, 96, 82]],
  ["Regular AR Verbs", " III", [108, 69, 35, 29, 43, 83, 24, 103, 105, 116]],
  ["Regular AR Verbs", " IV", [74, 59, 88, 23, 25, 111, 28, 100]],
  ["Irregular AR Verbs", "", irregularAr],
  ["ER Verbs", "", [40, 57, 60, 87, 63, 106, 70, 78, 32, 91, 42, 84]],
  ["IR Verbs", "", [115, 54, 27, 37, 90, 75, 65, 68, 92]],
];
const tenses = [
  [2, "Preterite"],
  [3, "Imperfect"],
  [4, "Future"],
  [5, "Conditional"],
] as const;
const firstAfterPresent = 177;

export const moreExamplesLessons: Record<number, MoreExamplesLesson> = {
  170: {
    title: "Regular AR Verbs - Present I",
    tense: 1,
    lessons: [95, 97, 48, 55, 52, 114, 104, 41, 81, 98],
  },
  171: {
    title: "Regular AR Verbs - Present II",
    tense: 1,
    lessons: [113, 110, 46, 31, 96, 108, 29, 43, 83, 103],
  },
  172: {
    title: "Regular AR Verbs - Present III",
    tense: 1,
    lessons: [105, 116, 74, 59, 88, 23, 25, 111, 28, 100],
  },
  173: { title: "Irregular AR Verbs - Present", tense: 1, lessons: irregularAr },
  174: { title: "ER Verbs - Present", tense: 1, lessons: [40, 57, 60, 87, 63, 106, 70, 32, 91, 84] },
  175: { title: "IR Verbs - Present", tense: 1, lessons: [27, 37, 75, 65, 68, 58, 92] },
  176: {
    title: "Verbs - Present Progressive",
    tense: 1,
    lessons: [67, 99, 36, 30, 82, 69, 35, 24, 78, 42, 115, 54],
  },
  ...Object.fromEntries(
    tenses.flatMap(([tense, name]) =>
      groups.map(([title, part, lessons], group): [number, MoreExamplesLesson] => [firstAfterPresent + groups.length * (tense - 2) + group, { title: `${title} - ${name}${part}`, tense, lessons }]),
    ),
  ),
};
