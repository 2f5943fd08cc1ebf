// Menu rows of the verb lessons: key verbs, individual verbs, endings, express verbs and more examples.

import { type Caption, type ModuleRow, row } from "./menu-rows.ts";

/**
 * One lesson per caption: a verb starting at 1 fills 1 to 3, and the next can start at 4.
 */
const threeTenses: Caption[] = [["Present"], ["Past"], ["Future/Conditional"]];

function keyVerb(title: string, subtitle: string, from: number, captions = threeTenses): ModuleRow {
  return { ...row(title, from, ...captions), subtitle };
}

/**
 * The rows run without a gap from 1 to 22, where "DEBER" has a single lesson. "HABER" is apart
 * from them at 167 to 169, between the express verbs, which end at 166, and the further examples,
 * which begin at 170.
 */
export const keyVerbRows = [
  keyVerb("ESTAR", "to be (currently)", 1),
  keyVerb("SER", "to be (by nature)", 4),
  keyVerb("TENER", "to have", 7),
  keyVerb("IR", "to go", 10),
  keyVerb("QUERER", "to want", 13, [["Present"], ["Past"], ["Future"]]),
  keyVerb("PODER", "can, to be able to", 16),
  keyVerb("TENER QUE", "to have to", 19, [["Present"], ["Past"], ["Future"]]),
  keyVerb("DEBER", "should", 22, [["Conditional"]]),
  keyVerb("HABER", "to have (auxiliary)", 167),
];

/**
 * The place in the list decides the lesson: start plus index, so "Aceptar" is 23 and the last of
 * the 94, "Gritar", is 116, right before the endings at 117. Inserting a verb or sorting again
 * would give lessons to other verbs. An infinitive is no key, for some occur twice with different
 * English: "Hacer" is 38 ("do") and 72 ("make").
 */
export const individualVerbs = {
  from: 23,
  /** The individual verbs: infinitive and English without "to", sorted by the English. */
  verbs: [
    ["Aceptar", "accept"],
    ["Acusar", "accuse"],
    ["Contestar", "answer"],
    ["Llegar", "arrive"],
    ["Pedir", "ask"],
    ["Llevar", "bring"],
    ["Comprar", "buy"],
    ["Llamar", "call"],
    ["Atrapar", "catch"],
    ["Escoger", "choose"],
    ["Cerrar", "close"],
    ["Venir", "come"],
    ["Llorar", "cry"],
    ["Bailar", "dance"],
    ["Decidir", "decide"],
    ["Hacer", "do"],
    ["Soñar", "dream"],
    ["Beber", "drink"],
    ["Manejar", "drive"],
    ["Comer", "eat"],
    ["Entrar", "enter"],
    ["Caerse", "fall"],
    ["Encontrar", "find"],
    ["Terminar", "finish"],
    ["Volar", "fly"],
    ["Olvidar", "forget"],
    ["Vestirse", "get dressed"],
    ["Salir", "get out"],
    ["Dar", "give"],
    ["Bajar", "go down"],
    ["Acostarse", "go to bed"],
    ["Subir", "go up"],
    ["Odiar", "hate"],
    ["Divertirse", "have fun"],
    ["Deber", "have to"],
    ["Oír", "hear"],
    ["Saltar", "jump"],
    ["Conocer", "know"],
    ["Saber", "know"],
    ["Reírse", "laugh"],
    ["Aprender", "learn"],
    ["Irse", "leave"],
    ["Mentir", "lie"],
    ["Gustar", "like"],
    ["Escuchar", "listen"],
    ["Vivir", "live"],
    ["Mirar", "look / watch"],
    ["Perder", "lose"],
    ["Encantar", "love"],
    ["Hacer", "make"],
    ["Encontrar", "meet"],
    ["Necesitar", "need"],
    ["Abrir", "open"],
    ["Pagar", "pay"],
    ["Jugar", "play"],
    ["Leer", "read"],
    ["Rechazar", "refuse"],
    ["Acordarse", "remember"],
    ["Alquilar", "rent"],
    ["Reparar", "repair / fix"],
    ["Descansar", "rest"],
    ["Correr", "run"],
    ["Decir", "say / tell"],
    ["Ver", "see"],
    ["Vender", "sell"],
    ["Cantar", "sing"],
    ["Sentarse", "sit"],
    ["Dormir", "sleep"],
    ["Oler", "smell"],
    ["Sonreír", "smile"],
    ["Empezar", "start / begin"],
    ["Quedarse", "stay"],
    ["Robar", "steal"],
    ["Parar", "stop"],
    ["Nadar", "swim"],
    ["Tomar", "take"],
    ["Hablar", "talk / speak"],
    ["Enseñar", "teach"],
    ["Pensar", "think"],
    ["Lanzar", "throw"],
    ["Atar", "tie"],
    ["Viajar", "travel"],
    ["Tratar", "try"],
    ["Comprender", "understand"],
    ["Utilizar", "use"],
    ["Esperar", "wait"],
    ["Despertarse", "wake up"],
    ["Caminar", "walk"],
    ["Lavar", "wash"],
    ["Llevar", "wear"],
    ["Ganar", "win"],
    ["Trabajar", "work"],
    ["Escribir", "write"],
    ["Gritar", "yell / scream"],
  ] as const,
};

/**
 * Shared by the three class rows below, which therefore lie five numbers apart: 117, 122 and 127.
 * A tense has the same offset in each, so the future is 120, 125 and 130.
 */
const fiveTenses: Caption[] = [
  ["Present"],
  ["Preterite (past)"],
  ["Imperfect (past)"],
  ["Future"],
  ["Conditional"],
];
const threeClasses: Caption[] = [["AR"], ["ER"], ["IR"]];

/**
 * Two shapes of row: the first three name a class and list tenses, the last three name a tense or
 * mood and list classes. Together they fill 117 to 140, and captionWithVerb tells them apart by
 * the capitals in the caption.
 */
export const endingRows = [
  row("AR", 117, ...fiveTenses),
  row("ER", 122, ...fiveTenses),
  row("IR", 127, ...fiveTenses),
  row("Progressive Present", 132, ...threeClasses),
  row("Subjunctive", 135, ...threeClasses),
  row("Imperative", 138, ...threeClasses),
];

/**
 * Fills 141 to 166 without a gap. The Roman numeral after the last space is the part, which
 * captionWithVerb splits off; the subjunctive's captions also carry a theme in a second line and
 * stay whole.
 */
export const expressVerbRows = [
  row("PRESENT", 141, ["Present I"], ["Present II"]),
  row("PRESENT PROGRESSIVE", 143, ["Present Progressive I"], ["Present Progressive II"]),
  row("PRETERITE", 145, ["Preterite I"], ["Preterite II"]),
  row("IMPERFECT", 147, ["Imperfect I"], ["Imperfect II"]),
  row("PRESENT PERFECT", 149, ["Present Perfect I"], ["Present Perfect II"], ["Present Perfect III"]),
  row(
    "SUBJUNCTIVE",
    152,
    ["Subjunctive I", "(wishes)"],
    ["Subjunctive II", "(emotions)"],
    ["Subjunctive III", "(expressions)"],
    ["Subjunctive IV", "(recommendations)"],
    ["Subjunctive V", "(doubt / denial)"],
    ["Subjunctive VI", "(ojalá)"],
  ),
  row("IMMEDIATE FUTURE", 158, ["Immediate Future I"], ["Immediate Future II"], ["Immediate Future III"]),
  row("SIMPLE FUTURE", 161, ["Simple Future I"], ["Simple Future II"]),
  row("CONDITIONAL", 163, ["Conditional I"], ["Conditional II"]),
  row("IMPERATIVE", 165, ["Imperative I"], ["Imperative II"]),
];

/**
 * Order matters, as the numbers follow it: for the preterite, from 177, the regular AR verbs get
 * 177 to 180, the irregular ones 181, ER 182 and IR 183. The present has three regular parts
 * instead of four, so its row is written out. The second lines must be there, since
 * captionWithVerb takes the tense from them.
 */
function fourRegularGroups(tense: string): Caption[] {
  return [
    ["Regular AR Verbs", `${tense} I`],
    ["Regular AR Verbs", `${tense} II`],
    ["Regular AR Verbs", `${tense} III`],
    ["Regular AR Verbs", `${tense} IV`],
    ["Irregular AR Verbs", tense],
    ["ER Verbs", tense],
    ["IR Verbs", tense],
  ];
}

/** Lessons that collect sentences of individual verbs in one tense. */
export const moreExampleRows = [
  row(
    "Present",
    170,
    ["Regular AR Verbs", "Present I"],
    ["Regular AR Verbs", "Present II"],
    ["Regular AR Verbs", "Present III"],
    ["Irregular AR Verbs", "Present"],
    ["ER Verbs", "Present"],
    ["IR Verbs", "Present"],
  ),
  row("Present Progressive", 176, ["Verbs", "Present Progressive"]),
  row("Preterite", 177, ...fourRegularGroups("Preterite")),
  row("Imperfect", 184, ...fourRegularGroups("Imperfect")),
  row("Future", 191, ...fourRegularGroups("Future")),
  row("Conditional", 198, ...fourRegularGroups("Conditional")),
];
