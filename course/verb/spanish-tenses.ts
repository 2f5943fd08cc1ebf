import type { Conjugation } from "../spanish/conjugate.ts";

export const tableTenses = ["present", "preterite", "imperfect", "future", "conditional"] as const;
export type TableTense = (typeof tableTenses)[number];

export type Tense = Exclude<keyof Conjugation, "gerund" | "participle"> | "present progressive" | "present perfect" | "immediate future";
