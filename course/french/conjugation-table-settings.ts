/*
 * Supplies the French part of the conjugation tables: the rules that build the forms, and what
 * differs from lesson to lesson. The ranges are numbers of verb lessons in the French course map,
 * where "être" starts at 1 and "devoir" at 16. They have to move along when lessons are renumbered
 * there.
 */
import type { ConjugationTableSettings } from "../verb/conjugation-tables-of-translated-courses.ts";
import { conjugationRules } from "./conjugate.ts";

/**
 * In lessons 16 to 18 the English for the conditional is "will have to", because those tables show
 * the future in its place. Lesson 19 has "should".
 */
export const conjugationTableSettings: ConjugationTableSettings = {
  conjugationRules,
  spanishCounterparts: "1-3=4-6 4-6=7-9 7-9=10-12 10-12=16-18 13-15=13-15 16-18=19-21 19=22 130-155=141-166",
  keyVerbs: {
    "1-3": ["être", "be"],
    "4-6": ["avoir", "have"],
    "7-9": ["aller", "go"],
    "10-12": ["pouvoir", "be able to"],
    "13-15": ["vouloir", "want"],
    "16-19": ["devoir", "have to"],
  },
  // The conditional of "devoir" ("devrais") is only taught in lesson 19. Tables of lessons 16 to 18 show the future
  // instead.
  otherTenses: { conditional: { future: "16-18" } },
  wordings: {
    present: {
      both: "7",
      progressive:
        "21 26-30 32-33 37 39-40 42 45 47-49 51 54 60 64 69 73 75 80 87 89-90 93-94 99-100 104-105 107 109 112 132-133",
    },
    past: { perfect: "34 44 53 58-59 65 90" },
    imperfect: { "used to": "53 55 58-59 85 87 89 91-93 103", simple: "4-6 13-15 71" },
  },
  englishByLesson: {
    "1-3": { past: "have been", imperfect: "was" },
    "10-12": { present: "can", imperfect: "could" },
    "16-18": { imperfect: "had to", conditional: "will have to" },
    19: { imperfect: "had to", conditional: "should" },
  },
};
