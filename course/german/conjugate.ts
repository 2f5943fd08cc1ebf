import type { Tense, VerbSystem } from "../verb/tenses.ts";
import { irregularitiesOf } from "./irregular-verbs.ts";

// Makes the forms of a German verb from its infinitive, in the order ich, du, er, wir, ihr, Sie, sie.

type Forms = string[];

const presentOf: Record<string, string> = {
  sein: "bin bist ist sind seid sind sind",
  werden: "werde wirst wird werden werdet werden werden",
  haben: "habe hast hat haben habt haben haben",
  wissen: "weiß weißt weiß wissen wisst wissen wissen",
  tun: "tue tust tut tun tut tun tun",
};
const isModal = (verb: string) => /^(?:dürfen|können|mögen|müssen|sollen|wollen)$/.test(verb);

/** "du arbeitest", "du öffnest": between such sounds nobody can do without the "e". */
const needsE = (stem: string) => /[dt]$|[^aeiouäöülrhmn][mn]$|chn$/.test(stem);
const stemOf = (verb: string) => verb.replace(/e?n$/, "");

function present(verb: string): Forms {
  const fixed = presentOf[verb];
  if (fixed) return fixed.split(" ");
  const stem = stemOf(verb);
  const { irregular, before } = irregularitiesOf(verb);
  const e = needsE(stem) ? "e" : "";
  const they = verb;
  if (isModal(verb)) {
    const now = irregular!.now;
    return [now, `${now}${/s$/.test(now) ? "t" : "st"}`, now, they, `${stem}t`, they, they];
  }
  const changed = irregular && irregular.now !== "-" ? before + irregular.now : null;
  const he = changed ?? `${stem}${e}t`;
  const base = changed ? stemIn(changed, stem) : stem + e;
  // "du liest", "du sitzt": the stem has its "s" already.
  const you = base + (/(?:s|ß|z|x)$/.test(base) ? "t" : "st");
  const i = /el[n]$/.test(verb) ? `${stem.slice(0, -2)}le` : `${stem}e`;
  return [i, you, he, they, `${stem}${e}t`, they, they];
}

/** "er fährt", "du fährst"; "er hält", "du hältst". */
const stemIn = (he: string, stem: string) => (/t$/.test(stem) ? he : he.slice(0, -1));

/** "ich fuhr", "du fuhrst": strong forms have no ending for "ich" and "er". */
function past(verb: string): Forms {
  const { irregular, before } = irregularitiesOf(verb);
  const stem = stemOf(verb);
  const i = irregular ? before + irregular.then : `${stem}${needsE(stem) ? "e" : ""}te`;
  if (i.endsWith("e")) return [i, `${i}st`, i, `${i}n`, `${i}t`, `${i}n`, `${i}n`];
  const e = /[dt]$/.test(i) ? "e" : "";
  const you = `${i}${/(?:s|ß|z)$/.test(i) ? "e" : e}st`;
  const they = i.endsWith("ie") ? `${i}n` : `${i}en`;
  return [i, you, i, they, `${i}${e}t`, they, they];
}

export function participleOf(verb: string): string {
  const { irregular, before } = irregularitiesOf(verb);
  if (irregular) return before ? before + irregular.participle.replace(/^ge/, "") : irregular.participle;
  const stem = stemOf(verb);
  const ending = needsE(stem) ? "et" : "t";
  return `${before || verb.endsWith("ieren") ? "" : "ge"}${stem}${ending}`;
}

/** They have a form of their own beside "würde", and everybody uses it. */
const subjunctive: Record<string, Forms> = {
  können: "könnte könntest könnte könnten könntet könnten könnten".split(" "),
  mögen: "möchte möchtest möchte möchten möchtet möchten möchten".split(" "),
};
const would = "würde würdest würde würden würdet würden würden".split(" ");

/** With every prefix: "aufwachen", "umziehen" and "einschlafen" have no other. */
const goesWithBeing = new Set(
  "begegnen bleiben eilen explodieren fahren fallen fliegen fliehen folgen gehen gelingen geschehen klettern kommen entkommen laufen passieren platzen reisen rennen sein erscheinen verschwinden schlafen schwimmen sinken spazieren springen stehen steigen sterben treten wachen wachsen wandern werden ziehen".split(
    " ",
  ),
);
const goesWithHaving = new Set(
  "anziehen ausziehen durchfahren schlafen ausschlafen stehen ziehen abziehen vorziehen wachen".split(" "),
);

const subjects = ["ich", "du", "er", "wir", "ihr", "Sie", "sie"];
const pleased = ["mir", "dir", "ihm", "uns", "euch", "Ihnen", "ihnen"];
const reflexive = ["mich", "dich", "sich", "uns", "euch", "sich", "sich"];
const prefixes =
  /^(?:ab|an|auf|aus|bei|durch|ein|fern|fest|fort|her(?:aus|ein|unter|um)?|hin(?:auf|aus|ein|unter|zu)?|los|mit|nach|sicher|statt|teil|um|vor(?:an|aus|bei)?|weg|weiter|zu(?:rück|sammen)?)(?=.{5}|üben|tun)/;
/** They only look as if a prefix came off. */
const whole = /^(?:abonnier|antwort|durchquer|durchsuch|herrsch|hinter|umarm|umgeb)/;
const prefixOf = (verb: string) => (whole.test(verb) ? "" : (prefixes.exec(verb)?.[0] ?? ""));

/** What stands before a verb keeps its capital only as a noun: "Angst haben", "Nicht mögen". */
const isNoun = (word: string) =>
  /^(?:Abend|Angst|Bett|Glück|Hunger|Mittag|Ordnung|Recht|Spaß|Unrecht|Zeit)$/.test(word);

/** "Sich anziehen", "Ins Bett gehen": a verb, its prefix, and what stands before it. */
function partsOf(infinitive: string) {
  const words = infinitive.split(" ");
  const isReflexive = /^sich$/i.test(words[0]!);
  const infinitiveOnly = words.at(-1)!.toLowerCase();
  const phrase = words
    .slice(isReflexive ? 1 : 0, -1)
    .map((word) => (isNoun(word) ? word : word.toLowerCase()));
  const prefix = prefixOf(infinitiveOnly);
  const verb = infinitiveOnly.slice(prefix.length);
  return { isReflexive, before: phrase.join(" "), prefix, verb, infinitive: infinitiveOnly };
}

const join = (...words: string[]) => words.filter(Boolean).join(" ");

function formsIn(infinitive: string, tense: Tense): string[] {
  // "Liegen / Lügen" are two, and the lesson is about the second.
  const parts = partsOf(infinitive.split(" / ").at(-1)!);
  if (tense === "imperative") return orders(parts);
  const { isReflexive, before, prefix, verb, infinitive: bare } = parts;
  const pronoun = (person: number) => (isReflexive ? reflexive[person]! : "");
  const isOfBeing = !isReflexive && !goesWithHaving.has(bare) && goesWithBeing.has(verb);
  const auxiliary = isOfBeing ? "sein" : "haben";
  const done = prefix + participleOf(verb);
  const simple = (forms: Forms) => forms.map((form, person) => join(form, pronoun(person), before, prefix));
  const compound = (forms: Forms, last: string) =>
    forms.map((form, person) => join(form, pronoun(person), before, last));
  const said = {
    present: () => simple(present(verb)),
    imperfect: () => simple(past(verb)),
    past: () => compound(present(auxiliary), done),
    "past perfect": () => compound(past(auxiliary), done),
    future: () => compound(present("werden"), bare),
    conditional: () => compound(would, bare),
    // "Ich könnte", "ich möchte"
    subjunctive: () => simple(subjunctive[verb]!),
    // Beside another verb: "ich habe arbeiten müssen"
    "present perfect": () => compound(present("haben"), bare),
  }[tense as "present"]();
  // What one likes does the doing, and there may be one thing or several: "mir gefällt", "mir gefallen".
  if (verb === "gefallen") return pleased.map((one) => `${one} ${said[2]} / ${said[6]}`);
  const rows = said.map((form, person) => `${subjects[person]} ${form}`);
  return /^(?:regnen|schneien)$/.test(verb) ? [rows[2]!, rows[6]!] : rows;
}

/** To a friend, to oneself with others, to several, to somebody one is polite with. */
function orders({ isReflexive, before, prefix, verb }: ReturnType<typeof partsOf>): string[] {
  const stem = stemOf(verb);
  const { irregular, before: fixed } = irregularitiesOf(verb);
  const changes =
    irregular &&
    /^(?:gibt|hilft|isst|liest|misst|nimmt|sieht|spricht|stiehlt|stirbt|tritt|trifft|vergisst|wirft|bricht|empfiehlt|befiehlt|frisst|verdirbt|erschrickt)$/.test(
      irregular.now,
    );
  const you = changes
    ? fixed + irregular.now.replace(/t$/, "").replace(/^trit$/, "tritt")
    : stem + (needsE(stem) || /(?:[^e]ig|[^aeiou]el|er)$/.test(stem) ? "e" : "");
  const they = verb === "sein" ? "seien" : verb;
  const several = present(verb)[4]!;
  const own = (pronoun: string) => (isReflexive ? pronoun : "");
  return [
    join(verb === "sein" ? "sei" : you, own("dich"), before, prefix),
    join(they, "wir", own("uns"), before, prefix),
    join(several, own("euch"), before, prefix),
    join(they, "Sie", own("sich"), before, prefix),
  ].map((order) => `${order}!`);
}

export const verbs: VerbSystem = {
  persons: ["I", "you", "he", "we", "you", "you", "they"],
  formsIn,
  orders: ["", "let's", "", ""],
};
