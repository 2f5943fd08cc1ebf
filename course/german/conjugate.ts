import type { ConjugationRules, TranslatedTense } from "../verb/conjugation-rules-of-translated-courses.ts";
import { irregularFormsOf } from "./irregular-verbs.ts";

/** Verb forms in the order ich, du, er, wir, ihr, Sie, sie. */
type Forms = string[];

const irregularPresents: Record<string, string> = {
  sein: "bin bist ist sind seid sind sind",
  werden: "werde wirst wird werden werdet werden werden",
  haben: "habe hast hat haben habt haben haben",
  wissen: "weiß weißt weiß wissen wisst wissen wissen",
  tun: "tue tust tut tun tut tun tun",
};
const isModal = (verb: string) => /^(?:dürfen|können|mögen|müssen|sollen|wollen)$/.test(verb);

/** Whether an "e" goes between stem and ending: "du arbeitest", "du öffnest". */
const endingNeedsE = (stem: string) => /[dt]$|[^aeiouäöülrhmn][mn]$|chn$/.test(stem);
const stemOf = (verb: string) => verb.replace(/e?n$/, "");

function presentForms(verb: string): Forms {
  const fixed = irregularPresents[verb];
  if (fixed) return fixed.split(" ");
  const stem = stemOf(verb);
  const { irregular, before } = irregularFormsOf(verb);
  const e = endingNeedsE(stem) ? "e" : "";
  const they = verb;
  if (isModal(verb)) {
    const now = irregular!.presentOfEr;
    return [now, `${now}${/s$/.test(now) ? "t" : "st"}`, now, they, `${stem}t`, they, they];
  }
  const changed = irregular && irregular.presentOfEr !== "-" ? before + irregular.presentOfEr : null;
  const he = changed ?? `${stem}${e}t`;
  const base = changed ? irregularStem(changed, stem) : stem + e;
  // Stems that end in an "s" sound only add "t" for "du": "du liest", "du sitzt".
  const you = base + (/(?:s|ß|z|x)$/.test(base) ? "t" : "st");
  const i = /el[n]$/.test(verb) ? `${stem.slice(0, -2)}le` : `${stem}e`;
  return [i, you, he, they, `${stem}${e}t`, they, they];
}

/**
 * Changes "fährt" to "fähr", the stem of "du fährst". "Hält" keeps its "t", because it belongs to the stem of "halten".
 */
const irregularStem = (he: string, stem: string) => (/t$/.test(stem) ? he : he.slice(0, -1));

/** Returns the simple past: "ich machte". In strong verbs the forms for "ich" and "er" have no ending: "ich fuhr". */
function pastForms(verb: string): Forms {
  const { irregular, before } = irregularFormsOf(verb);
  const stem = stemOf(verb);
  const i = irregular ? before + irregular.pastOfEr : `${stem}${endingNeedsE(stem) ? "e" : ""}te`;
  if (i.endsWith("e")) return [i, `${i}st`, i, `${i}n`, `${i}t`, `${i}n`, `${i}n`];
  const e = /[dt]$/.test(i) ? "e" : "";
  const you = `${i}${/(?:s|ß|z)$/.test(i) ? "e" : e}st`;
  const they = i.endsWith("ie") ? `${i}n` : `${i}en`;
  return [i, you, i, they, `${i}${e}t`, they, they];
}

function participleOf(verb: string): string {
  const { irregular, before } = irregularFormsOf(verb);
  if (irregular) return before ? before + irregular.participle.replace(/^ge/, "") : irregular.participle;
  const stem = stemOf(verb);
  const ending = endingNeedsE(stem) ? "et" : "t";
  return `${before || verb.endsWith("ieren") ? "" : "ge"}${stem}${ending}`;
}

/**
 * The subjunctive of two modal verbs: "ich könnte", "ich möchte". Some tables show it in place of "ich würde können",
 * which is less common.
 */
const subjunctive: Record<string, Forms> = {
  können: "könnte könntest könnte könnten könntet könnten könnten".split(" "),
  mögen: "möchte möchtest möchte möchten möchtet möchten möchten".split(" "),
};
const formsOfWürde = "würde würdest würde würden würdet würden würden".split(" ");

/**
 * Verbs whose past has "sein", not "haben": "ich bin gefahren". The same is true with a separable prefix ("abfahren"),
 * except for the verbs in `usesHaben`.
 */
const usesSein = new Set(
  "begegnen bleiben eilen explodieren fahren fallen fliegen fliehen folgen gehen gelingen geschehen klettern kommen entkommen laufen passieren platzen reisen rennen sein erscheinen verschwinden schlafen schwimmen sinken spazieren springen stehen steigen sterben treten wachen wachsen wandern werden ziehen".split(
    " ",
  ),
);
const usesHaben = new Set(
  "anziehen ausziehen durchfahren schlafen ausschlafen stehen ziehen abziehen vorziehen wachen".split(" "),
);

const subjects = ["ich", "du", "er", "wir", "ihr", "Sie", "sie"];
const dativePronouns = ["mir", "dir", "ihm", "uns", "euch", "Ihnen", "ihnen"];
const reflexivePronouns = ["mich", "dich", "sich", "uns", "euch", "sich", "sich"];
const separablePrefixes =
  /^(?:ab|an|auf|aus|bei|durch|ein|fern|fest|fort|her(?:aus|ein|unter|um)?|hin(?:auf|aus|ein|unter|zu)?|los|mit|nach|sicher|statt|teil|um|vor(?:an|aus|bei)?|weg|weiter|zu(?:rück|sammen)?)(?=.{5}|üben|tun)/;
/** Verbs whose first letters look like a separable prefix, but aren't one: the "an" of "antworten". */
const withoutSeparablePrefix = /^(?:abonnier|antwort|durchquer|durchsuch|herrsch|hinter|umarm|umgeb)/;
const separablePrefixOf = (verb: string) =>
  withoutSeparablePrefix.test(verb) ? "" : (separablePrefixes.exec(verb)?.[0] ?? "");

/** Whether a word before a verb is a noun. Nouns keep their capital: "Angst haben". */
const isNoun = (word: string) =>
  /^(?:Abend|Angst|Bett|Glück|Hunger|Mittag|Ordnung|Recht|Spaß|Unrecht|Zeit)$/.test(word);

/**
 * Splits an infinitive such as "Sich anziehen" or "Ins Bett gehen" into verb, separable prefix and the words
 * before.
 */
function parseInfinitive(infinitive: string) {
  const words = infinitive.split(" ");
  const isReflexive = /^sich$/i.test(words[0]!);
  const infinitiveOnly = words.at(-1)!.toLowerCase();
  const phrase = words
    .slice(isReflexive ? 1 : 0, -1)
    .map((word) => (isNoun(word) ? word : word.toLowerCase()));
  const prefix = separablePrefixOf(infinitiveOnly);
  const verb = infinitiveOnly.slice(prefix.length);
  return { isReflexive, before: phrase.join(" "), prefix, verb, infinitive: infinitiveOnly };
}

const joinWords = (...words: string[]) => words.filter(Boolean).join(" ");

function formsIn(infinitive: string, tense: TranslatedTense): string[] {
  // If a lesson's title names two verbs, the lesson is about the last one: "lügen" in "Liegen / Lügen".
  const parts = parseInfinitive(infinitive.split(" / ").at(-1)!);
  if (tense === "imperative") return imperativeForms(parts);
  const { isReflexive, before, prefix, verb, infinitive: bare } = parts;
  const pronoun = (person: number) => (isReflexive ? reflexivePronouns[person]! : "");
  const takesSein = !isReflexive && !usesHaben.has(bare) && usesSein.has(verb);
  const auxiliary = takesSein ? "sein" : "haben";
  const done = prefix + participleOf(verb);
  const simple = (forms: Forms) =>
    forms.map((form, person) => joinWords(form, pronoun(person), before, prefix));
  const compound = (forms: Forms, last: string) =>
    forms.map((form, person) => joinWords(form, pronoun(person), before, last));
  const said = {
    present: () => simple(presentForms(verb)),
    imperfect: () => simple(pastForms(verb)),
    past: () => compound(presentForms(auxiliary), done),
    "past perfect": () => compound(pastForms(auxiliary), done),
    future: () => compound(presentForms("werden"), bare),
    conditional: () => compound(formsOfWürde, bare),
    subjunctive: () => simple(subjunctive[verb]!),
    // In the perfect, a modal verb stays an infinitive if another verb is with it: "ich habe arbeiten müssen", not
    // "gemusst".
    "present perfect": () => compound(presentForms("haben"), bare),
  }[tense as "present"]();
  // The subject of "gefallen" is the thing that somebody likes: "mir gefällt / gefallen".
  if (verb === "gefallen") return dativePronouns.map((one) => `${one} ${said[2]} / ${said[6]}`);
  const rows = said.map((form, person) => `${subjects[person]} ${form}`);
  return /^(?:regnen|schneien)$/.test(verb) ? [rows[2]!, rows[6]!] : rows;
}

/** Returns the forms for du, wir, ihr and Sie. */
function imperativeForms({
  isReflexive,
  before,
  prefix,
  verb,
}: ReturnType<typeof parseInfinitive>): string[] {
  const stem = stemOf(verb);
  const { irregular, before: fixed } = irregularFormsOf(verb);
  const changes =
    irregular &&
    /^(?:gibt|hilft|isst|liest|misst|nimmt|sieht|spricht|stiehlt|stirbt|tritt|trifft|vergisst|wirft|bricht|empfiehlt|befiehlt|frisst|verdirbt|erschrickt)$/.test(
      irregular.presentOfEr,
    );
  const you = changes
    ? fixed + irregular.presentOfEr.replace(/t$/, "").replace(/^trit$/, "tritt")
    : stem + (endingNeedsE(stem) || /(?:[^e]ig|[^aeiou]el|er)$/.test(stem) ? "e" : "");
  const they = verb === "sein" ? "seien" : verb;
  const several = presentForms(verb)[4]!;
  const own = (pronoun: string) => (isReflexive ? pronoun : "");
  return [
    joinWords(verb === "sein" ? "sei" : you, own("dich"), before, prefix),
    joinWords(they, "wir", own("uns"), before, prefix),
    joinWords(several, own("euch"), before, prefix),
    joinWords(they, "Sie", own("sich"), before, prefix),
  ].map((order) => `${order}!`);
}

export const conjugationRules: ConjugationRules = {
  persons: ["I", "you", "he", "we", "you", "you", "they"],
  formsIn,
  imperativeEnglish: ["", "Let's", "", ""],
};
