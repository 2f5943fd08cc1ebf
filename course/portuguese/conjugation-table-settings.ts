/*
 * Tells the conjugation tables what is particular to Portuguese: the rules that make the forms,
 * the key verb of each range of lessons, and the lessons that need another tense or English
 * wording. Apart from the imported rules it is plain data, with lessons given by number, singly or
 * in ranges such as "29-31".
 */
import type { ConjugationTableSettings } from "../verb/conjugation-tables-of-translated-courses.ts";
import { conjugationRules } from "./conjugate.ts";

/**
 * Used twice below, the second time with six more lessons, so a change here affects both lists.
 */
const progressive =
  "29-31 33 35-36 40 42-43 47 49 52 54 56 62 67 69 72 76 78 82-83 90 92-93 96-97 99 101-103 107-108 112 115";

export const conjugationTableSettings: ConjugationTableSettings = {
  conjugationRules,
  spanishCounterparts: "1-22=1-22 141-166=141-166",
  keyVerbs: {
    "1-3": ["estar", "be"],
    "4-6": ["ser", "be"],
    "7-9": ["ter", "have"],
    "10-12": ["ir", "go"],
    "13-15": ["querer", "want"],
    "16-18": ["poder", "be able to"],
    "19-21": ["ter que", "have to"],
    22: ["dever", "have to"],
  },
  otherTenses: { present: { "present progressive": progressive } },
  wordings: {
    present: { progressive: `${progressive} 24 32 50-51 89 110` },
    past: { perfect: "2 5 14 37 46 55 60 68 93" },
    imperfect: {
      "used to":
        "11-12 23 26-27 34 36 39-40 42 53 55 57 60-61 64 66-68 71 73 76-77 88-90 92 94-96 98 106 109-110 114",
      simple: "8 14 74",
    },
  },
  englishByLesson: {
    "2 5": { imperfect: "was" },
    16: { present: "can", past: "could", imperfect: "was able to" },
    17: { present: "can", past: "was able to", imperfect: "could" },
    18: { present: "can", past: "was able to", imperfect: "could", conditional: "could" },
    20: { imperfect: "was supposed to" },
    "22 57": { conditional: "should" },
  },
};
