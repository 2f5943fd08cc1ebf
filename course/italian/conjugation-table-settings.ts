/*
 * Supplies the Italian data for conjugation tables: the key verbs and their English, the English
 * wording of some tenses, and the lesson numbers that match those of the Spanish course. Lessons
 * stand in strings as numbers and ranges with spaces between them. They are the verb lesson
 * numbers of italianCourseMap, so a shift there must be repeated here.
 */
import type { ConjugationTableSettings } from "../verb/conjugation-tables-of-translated-courses.ts";
import { conjugationRules } from "./conjugate.ts";

/**
 * Both sides of a pair in spanishCounterparts span equally many lessons: in "132-135=141-144", 133
 * lines up with 142. No lesson is in two wordings of the same tense.
 */
export const conjugationTableSettings: ConjugationTableSettings = {
  conjugationRules,
  spanishCounterparts:
    "1-3=4-6 4-6=7-9 7-9=10-12 10-12=13-15 13-15=16-18 16-18=19-21 19=22 132-135=141-144 136-138=158-160 139-151=145-157 152-157=161-166",
  keyVerbs: {
    "1-3": ["essere", "be"],
    "4-6": ["avere", "have"],
    "7-9": ["andare", "go"],
    "10-12": ["volere", "want"],
    "13-15": ["potere", "be able to"],
    "16-19": ["dovere", "have to"],
    20: ["stare per", "be"],
    21: ["stare", "be"],
  },
  otherTenses: { past: { "present perfect": "1 3 9 20 21" } },
  wordings: {
    present: {
      both: "7-9",
      progressive:
        "23 28-32 34-35 39 41-42 46 48-51 53 55 60 65 67 70 74 76 80-81 87-90 93-94 96 99-100 104-105 107 109 112 134-135",
    },
    past: { perfect: "2 11 36 45 54 58 66 90" },
    imperfect: {
      "used to": "5 8 20-22 25-26 33 35 39 41 52 54 58-59 62 65-66 69 71 74-75 86-89 91-93 103 106-107 111",
      simple: "2 11 72",
      "was able to": "13 15",
    },
  },
  englishByLesson: {
    2: { imperfect: "was" },
    5: { past: "got" },
    "13 15": { present: "can", past: "could" },
    14: { present: "can", past: "was able to", imperfect: "could" },
    17: { imperfect: "was supposed to" },
    19: { conditional: "should" },
    20: { present: "am about to" },
  },
};
