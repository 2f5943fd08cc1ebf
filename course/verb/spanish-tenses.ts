import type { Conjugation } from "../spanish/conjugate.ts";

export const spanishTableTenses = ["present", "preterite", "imperfect", "future", "conditional"] as const;
export type SpanishTableTense = (typeof spanishTableTenses)[number];

export type SpanishTense = Exclude<keyof Conjugation, "gerund" | "participle"> | "present progressive" | "present perfect" | "immediate future";
