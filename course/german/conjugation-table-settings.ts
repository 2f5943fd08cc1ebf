/*
 * Combines the German conjugation rules with settings for the tables, most of them keyed or listed
 * by lesson numbers. Ranges such as "1-3" are strings, while single lessons can be bare numbers.
 * JavaScript enumerates integer keys first, so 27 comes before "1-3" in keyVerbs whatever the
 * written order.
 */
import type { ConjugationTableSettings } from "../verb/conjugation-tables-of-translated-courses.ts";
import { conjugationRules } from "./conjugate.ts";

/**
 * The subjunctive is listed for 21 and 26, which fall in the ranges of "können" and "mögen". Those
 * are the two verbs with subjunctive forms in conjugate.ts; for another verb, formsIn would throw.
 */
export const conjugationTableSettings: ConjugationTableSettings = {
  conjugationRules,
  spanishCounterparts:
    "1-3=4-6 4-6=7-9 7-9=10-12 13-15=13-15 16-18=19-21 19-21=16-18 132-135=141-144 136=157 137-138=147-148 139=152 140-141=145-146 142-143=153-154 144-146=149-151 147-148=161-162 149-150=158-159 151-152=163-164 153=160 154-155=155-156 156-157=165-166",
  keyVerbs: {
    "1-3": ["sein", "be"],
    "4-6": ["haben", "have"],
    "7-9": ["gehen", "go"],
    "10-12": ["fahren", "go"],
    "13-15": ["wollen", "want"],
    "16-18": ["müssen", "have to"],
    "19-21": ["können", "be able to"],
    "22-23": ["sollen", "be supposed to"],
    "24-26": ["mögen", "like"],
    27: ["mögen", "like to"],
    "28-29": ["dürfen", "be allowed to"],
  },
  otherTenses: {
    past: { "present perfect": "17 20 23" },
    conditional: { subjunctive: "21 26" },
  },
  wordings: {
    present: {
      progressive:
        "31 36-40 43 45 49 51-53 56 58-60 67 72 77 81 83 88 95-97 100-101 106 110-111 113 115 118 134-135",
    },
    past: { perfect: "46 55 62 65-66 73 97" },
    imperfect: { "used to": "62-63 65-66 71 93 95-96 98-100 109", simple: "4-6 13-18 24-27 79" },
  },
  englishByLesson: {
    "1-3": { past: "have been", imperfect: "was" },
    "19-20": { present: "can", imperfect: "could" },
    21: { present: "can", imperfect: "could", conditional: "could" },
    26: { conditional: "would like" },
    "28-29": { present: "may" },
  },
};
