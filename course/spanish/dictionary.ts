/*
 * Gives the Spanish rules of a dictionary: patterns that tell the kind of a word by its ending or
 * article, functions that fit a noun into a sentence and strip a word's endings, and templates for
 * whole English phrases. Each phrase pairs an English pattern with the part to look up, a test for
 * the Spanish word and a function that builds the result. The index from `places` picks the helper
 * verb, so "she is not eating" becomes "no está" with the gerund.
 */
import type { DictionaryLanguage } from "../dictionary-language.ts";

const indefinite: Record<string, string> = { el: "un", la: "una", los: "unos", las: "unas" };

const who = "(i|you|he|she|it|we|they)";
const am = "(?:am|is|are)";
const said = (text: string) => new RegExp(`^${text}$`);

const estar = ["estoy", "estás", "está", "estamos", "están"];
const haber = ["he", "has", "ha", "hemos", "han"];
const ir = ["voy a", "vas a", "va a", "vamos a", "van a"];
const places: Record<string, number> = { i: 0, you: 1, he: 2, she: 2, it: 2, we: 3, they: 4 };
const of = (forms: readonly string[], person = "") => forms[places[person]!];
const not = (word?: string) => (word ? "no " : "");

const numbers = Object.fromEntries(
  "two dos,three tres,four cuatro,five cinco,six seis,seven siete,eight ocho,nine nueve,ten diez"
    .split(",")
    .map((number) => number.split(" ") as [string, string]),
);

const otherWords =
  "anteayer ayer cualquier escolar familiar hogar mar militar mujer nuclear particular popular regular similar";
/**
 * The `$` in the lookahead excludes only the bare word, so "mar" is no verb but "marcar" is. A
 * space or the end must follow the ending, which lets "darse cuenta de" through.
 */
const infinitive = new RegExp(`^(?!(?:${otherWords.replaceAll(" ", "|")})$)\\S+[aeií]r(?:se)?(?: |$)`);
const gerund = /ndo(?:se)?$/;
const participle = /(?:[ai]do|ído|to|cho)$/;
/** Nouns have their article, and verbs are told by their end. */
const adjective = /^(?!el |la |los |las )\S+$/;

export const dictionary: DictionaryLanguage = {
  infinitive,

  noun: new RegExp(`^(?:el|la|los|las|${Object.values(numbers).join("|")}) `),

  withNoun(sentence, noun) {
    const [, article = "", name = noun] = /^(el|la|los|las) (.+)$/.exec(noun) ?? [];
    const isPlural = article.endsWith("s");
    // The longer placeholders go first, as "…" alone would also match inside "un …" and "el …".
    // The contraction comes last because it needs the article in place: "a el perro" becomes "al
    // perro".
    return sentence
      .replace(/\((\w+)\)/g, isPlural ? "$1" : "")
      .replace("un …", isPlural ? name : `${indefinite[article] ?? "un"} ${name}`)
      .replace("el …", noun)
      .replace("…", name)
      .replace(/(?<!\S)(a|de) el(?!\S)/, (_, before) => (before === "a" ? "al" : "del"));
  },

  adverb: /^(?:ahora|anoche|aquí|ayer|con|hoy|mañana|nunca|pero|sin|también|y)$/,

  /** "Cansadas" is "cansado", "luces" is "luz". */
  simplerForms: (word) =>
    [
      [/(?:as?|os)$/, "o"],
      [/s$/, ""],
      [/es$/, ""],
      [/ces$/, "z"],
      [/it([oa])s?$/, "$1"],
    ].flatMap(([end, other]) => {
      const form = word.replace(end as RegExp, other as string);
      // Each ending is tried on the word itself, and an unchanged word means that the ending
      // didn't fit. "Luces" gives "luce", "luc" and "luz", in this order.
      return form === word ? [] : form;
    }),

  phrases: [
    [
      said(`${who} ${am} (not )?going to (.+)`),
      "$3",
      infinitive,
      (verb, one, no) => `${not(no)}${of(ir, one)} ${verb}`,
    ],
    [
      said(`${who} ${am} (not )?(\\w+ing)`),
      "$3",
      gerund,
      (verb, one, no) => `${not(no)}${of(estar, one)} ${verb}`,
    ],
    [said(`${am} ${who} (\\w+ing)`), "$2", gerund, (verb, one) => `¿${of(estar, one)} ${verb}?`],
    [
      said(`${who} ha(?:ve|s) (not )?(\\w+)`),
      "$3",
      participle,
      (verb, one, no) => `${not(no)}${of(haber, one)} ${verb}`,
    ],
    [
      said(`ha(?:ve|s) ${who} (?:ever )?(\\w+)`),
      "$2",
      participle,
      (verb, one) => `¿${of(haber, one)} ${verb}?`,
    ],
    [said("(i|you|we|they) do not (.+)"), "$1 $2", /^/, (verb) => `no ${verb}`],
    [said("do (i|you|we|they) (.+)"), "$1 $2", /^/, (verb) => `¿${verb}?`],
    [
      said(`(${Object.keys(numbers).join("|")}) (.+)`),
      "$2",
      /^l[ao]s /,
      (noun, number) => noun.replace(/^l[ao]s/, numbers[number!]!),
    ],
    [said("(\\w+)er"), "$1", adjective, (word) => `más ${word}`],
    [said("(\\w+)est"), "$1", adjective, (word) => `el más ${word}`],
    [said("(\\w+)ly"), "$1", adjective, (word) => `${word.replace(/o$/, "a")}mente`],
  ],
};
