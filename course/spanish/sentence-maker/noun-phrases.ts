import { feminineWithEl } from "../nouns.ts";
import {
  agreeingForm,
  isAdjective,
  isBodyPart,
  isEvent,
  isLanguage,
  isPerson,
  isPet,
  isTime,
} from "./word-kinds.ts";
import {
  determiners,
  feelings,
  isActivity,
  isFigurative,
  nounPrepositions,
  numbers,
  possessives,
  prepositions,
  pronounsAfterWith,
  standalonePronouns,
  takesPersonalA,
  type VerbKind,
} from "./word-tables.ts";

// Puts things, places and times into Spanish: "my two brothers", "in the garden", "at seven". Sentences consist of them.

/** What the dictionary says of a word or phrase, the commonest first; nothing where it has none. */
export type LookUp = (english: string) => readonly string[];
/** Null where something can't be said for sure. */
export type MaybeSpanish = string | null;

export const joinParts = (...parts: readonly MaybeSpanish[]): MaybeSpanish =>
  parts.includes(null)
    ? null
    : parts
        .filter(Boolean)
        .join(" ")
        .replace(/(?<!\S)(a|de) el(?!\S)/g, (_, word) => (word === "a" ? "al" : "del"));

/** In two parts, the first of which is as long as possible. The second may be empty. */
export function splitsOf(text: string): [string, string][] {
  const words = text.split(" ");
  return words.map((_, last) => {
    const at = words.length - last;
    return [words.slice(0, at).join(" "), words.slice(at).join(" ")];
  });
}

export function firstFound<Item, Found>(
  items: readonly Item[],
  find: (item: Item) => Found | null,
): Found | null {
  for (const item of items) {
    const found = find(item);
    if (found !== null) return found;
  }
  return null;
}

const weekday = "(?:mon|tues|wednes|thurs|fri|satur|sun)day";
/** The end of a sentence that says when or how. The dictionary has most of them as a whole. */
export const timeOrPlaceAtEnd = new RegExp(
  `^(.*?) ?\\b(today|tonight|tomorrow(?: morning| night)?|yesterday|now|last (?:night|week|month|year)|next (?:week|month|year)|this (?:morning|afternoon|evening|week)|every day|in the (?:morning|afternoon|evening)|at night|at home|near here|nearby|here|there|a lot|again|very well|well|early|on ${weekday}|at (?:one|${Object.keys(numbers).join("|")}))$`,
);
const determiner =
  /^(?:(the|a lot of|a|some|any|my|your|his|her|our|their|this|that|these|those|another|many|much|more) )?(.*)$/;

/** What they are made of stands before them in English: "chicken soup". */
const dishes = /^(.+) (cake|ice cream|jam|juice|omelet|pie|salad|sandwich|sauce|soup)$/;
/** English leaves out the article: "at work". */
const institutions = /^(?:bed|church|class|school|university|work)$/;

export interface NounPhrase {
  text: string;
  isFeminine: boolean;
  isPlural: boolean;
  isPerson: boolean;
  isPet: boolean;
  isTime: boolean;
  isEvent: boolean;
  /** "The house", "my house", but not "a house" */
  isDefinite: boolean;
  /** Nothing stands before it: "milk". */
  isBare: boolean;
}

const withoutHint = (answer: string) => answer.replace(/ \(.+\)$/, "");
const withoutArticle = (noun: string) => noun.replace(/^(?:el|la|los|las) /, "");

/** Says the things of one sentence. Its parts are tried in many ways, so each is put into Spanish only once. */
export class NounPhrases {
  private readonly phraseCache = new Map<string, NounPhrase | null>();
  private readonly complementCache = new Map<string, MaybeSpanish>();
  private readonly hints: readonly string[];

  constructor(
    english: string,
    private readonly entriesOf: LookUp,
    private readonly isName: (word: string) => boolean,
  ) {
    // Other words of the sentence tell what is meant: chicken that is eaten is food, and a bill that is paid is a restaurant's.
    this.hints = [
      /\b(?:ate|cook|eat|eating|like|order|prefer|soup|sauce|without|no)\b/.test(english) ? "(food)" : [],
      /\bglass(?:es)? of\b/.test(english) ? "(to drink)" : [],
      /\b(?:bring|have|pay)\b/.test(english) ? "(restaurant)" : [],
    ].flat();
  }

  /** "The doctor s office" has an entry. */
  private lookUp = (text: string) => this.entriesOf(text.replaceAll(" s ", "s "));

  firstAnswer = (text: string): MaybeSpanish => this.lookUp(text).map(withoutHint)[0] ?? null;

  /** The only answer that the dictionary has. */
  onlyAnswer = (text: string): MaybeSpanish =>
    this.lookUp(text).length === 1 ? this.firstAnswer(text) : null;

  /** Of several things or qualities that are called the same none is sure: "la carta (mail), la letra (alphabet)". */
  private unambiguous(text: string, isKind: (answer: string) => boolean): MaybeSpanish {
    const answers = this.lookUp(text).filter((answer) => isKind(withoutHint(answer)));
    const [first = ""] = answers;
    const meant = answers.find((answer) => this.hints.some((sense) => answer.endsWith(sense)));
    const sure = meant ?? (answers.length > 1 && first.endsWith(")") ? "" : first);
    return sure ? withoutHint(sure) : null;
  }

  /** `areCounted`: "people" is "la gente", but "two people" are "dos personas". */
  private nounOf(text: string, areCounted = false): MaybeSpanish {
    const isNoun = areCounted ? /^(?:los|las) [^,]+$/ : /^(?:el|la|los|las) [^,]+$/;
    if (this.lookUp(text).length) return this.unambiguous(text, (answer) => isNoun.test(answer));
    const [, part, dish] = dishes.exec(text) ?? [];
    const made = part ? this.firstAnswer(part) : null;
    return made && dish ? joinParts(this.nounOf(dish), "de", withoutArticle(made)) : null;
  }

  /** "Red" is "rojo", and "bigger" or "biggest" "más grande". */
  adjectiveOf(text: string): MaybeSpanish {
    const [, stem = ""] = /^(\w+)(?:er|est)$/.exec(text) ?? [];
    const stems = stem ? [stem, `${stem}e`, stem.replace(/i$/, "y"), stem.replace(/(.)\1$/, "$1")] : [];
    return (
      this.unambiguous(text, isAdjective) ??
      joinParts(
        "más",
        firstFound(stems, (stem) => this.unambiguous(stem, isAdjective)),
      )
    );
  }

  nameOf(text: string): MaybeSpanish {
    const known = this.lookUp(text).find((answer) => /^\p{Lu}\p{L}+$/u.test(answer));
    if (known) return known;
    return /^[a-z]{3,}$/.test(text) && this.isName(text) ? text[0]!.toUpperCase() + text.slice(1) : null;
  }

  /** "A big house", "my two brothers", "coffee with milk", "my friend's house" */
  phrase(text: string): NounPhrase | null {
    if (isFigurative(text)) return null;
    if (!this.phraseCache.has(text))
      this.phraseCache.set(
        text,
        this.withPreposition(text) ?? this.simplePhrase(text) ?? this.withOwner(text),
      );
    return this.phraseCache.get(text)!;
  }

  private withPreposition(text: string): NounPhrase | null {
    const [, head = "", link = "", part = ""] =
      /^(.+?) (with|without|(?<!lot )of|for|to) (.+)$/.exec(text) ?? [];
    const whole = link ? this.phrase(head) : null;
    // "Un cuarto sin ventana"
    const linked = link === "without" ? part.replace(/^an? /, "") : part;
    const after = whole && joinParts(nounPrepositions[link]!, this.afterPreposition(linked, true));
    return whole && after ? { ...whole, text: `${whole.text} ${after}` } : null;
  }

  /** An owner has "'s", which stands as a word of its own here: "my friend s house". */
  private withOwner(text: string): NounPhrase | null {
    const [, owner = "", what = ""] = /^(.+) s (.+)$/.exec(text) ?? [];
    if (!what) return null;
    const whole = this.simplePhrase(`the ${what}`);
    const whose = this.definite(owner)?.text ?? this.nameOf(owner);
    return whole && whose ? { ...whole, text: joinParts(whole.text, "de", whose)! } : null;
  }

  private simplePhrase(text: string): NounPhrase | null {
    if (/ (?:with|without) /.test(text)) return null;
    const [, before = "", rest = ""] = determiner.exec(text)!;
    const words = rest.split(" ");
    const number = numbers[words[0]!];
    if (number) words.shift();
    // "Good luck" is said to somebody, and no thing.
    const whole = words.join(" ");
    if (words.length > 1 && this.lookUp(whole).length && !this.nounOf(whole, number !== undefined))
      return null;
    return firstFound([...words.keys()], (from) => {
      const noun = this.nounOf(words.slice(from).join(" "), number !== undefined);
      const qualities = words.slice(0, from).map((word) => this.adjectiveOf(word));
      return noun && !qualities.includes(null)
        ? withDeterminer(before, number, noun, qualities as string[])
        : null;
    });
  }

  /** "The house", "my house" */
  definite(text: string): NounPhrase | null {
    const found = this.phrase(text);
    return found?.isDefinite ? found : null;
  }

  /** What may stand after a preposition. Only some need nothing before them: "with milk", but "in the garden". */
  private afterPreposition(text: string, isBareEnough: boolean): MaybeSpanish {
    const what = this.phrase(institutions.test(text) ? `the ${text}` : text);
    return what && !what.isTime && (isBareEnough || !what.isBare) ? what.text : this.nameOf(text);
  }

  /** "In the garden", "with my brother", "in Madrid" */
  prepositionalPhrase = (text: string): MaybeSpanish =>
    firstFound(Object.keys(prepositions), (word) => {
      if (!text.startsWith(`${word} `)) return null;
      const rest = text.slice(word.length + 1);
      if (word === "with" && pronounsAfterWith[rest]) return pronounsAfterWith[rest];
      // "At the doctor" is in a house.
      if (/^(?:at|in|on)$/.test(word) && this.phrase(rest)?.isPerson) return null;
      if (word === "on" && rest.endsWith("phone")) return null;
      return joinParts(prepositions[word]!, this.afterPreposition(rest, word.startsWith("with")));
    });

  timeOrPlace(text: string): MaybeSpanish {
    const [, on, at] = /^on (\w+)$|^at (?!home|night)(\w+)$/.exec(text) ?? [];
    if (on) return this.nounOf(on);
    if (at) return at === "one" ? "a la una" : `a las ${numbers[at]}`;
    return this.firstAnswer(text);
  }

  /**
   * What stands after a verb of this kind, or after one in particular. "Having" is without "a": "tengo un hermano", "hay
   * dos niños".
   */
  complement(text: string, kind: VerbKind | "having", verb = ""): MaybeSpanish {
    if (!text) return "";
    const key = `${kind} ${verb}: ${text}`;
    if (!this.complementCache.has(key))
      this.complementCache.set(key, this.translateComplement(text, kind, verb));
    return this.complementCache.get(key)!;
  }

  private translateComplement(text: string, kind: VerbKind | "having", verb: string): MaybeSpanish {
    const [, before = "", when = ""] = timeOrPlaceAtEnd.exec(text) ?? [];
    if (when) return joinParts(this.complement(before, kind, verb), this.timeOrPlace(when));
    if (kind === "going" && text === "home") return "a casa";
    const [, place] = /^to (.+)$/.exec(text) ?? [];
    if (kind === "going") return place ? joinParts("a", this.afterPreposition(place, false)) : null;
    const where = this.prepositionalPhrase(text);
    if (kind === "withoutThings" || where) return where;
    return firstFound(splitsOf(text), ([what, rest]) =>
      joinParts(this.objectOf(what, kind, verb), this.complement(rest, "withoutThings")),
    );
  }

  /** "(I speak) a little Spanish" */
  private languageOf(text: string): MaybeSpanish {
    const [, much = "", language = ""] = /^(?:(a little|much|a lot of) )?(\w+)$/.exec(text) ?? [];
    const spanish = this.lookUp(language).find(isLanguage) ?? null;
    return joinParts(much === "a little" ? "un poco de" : much && "mucho", spanish);
  }

  private objectOf(text: string, kind: VerbKind | "having", verb: string): MaybeSpanish {
    const [, one, link, other] = /^(.+) (and|or) (.+)$/.exec(text) ?? [];
    if (one && other)
      return joinParts(
        this.objectOf(one, kind, verb),
        link === "and" ? "y" : "o",
        this.objectOf(other, kind, verb),
      );
    const what = this.phrase(text);
    if (!what || what.isTime) return standalonePronouns[text] ?? this.languageOf(text);
    // "He eats breakfast" is "desayuna".
    if (what.isBare && isActivity(text)) return null;
    // "I have doctor", "I have hunger"
    if (what.isBare && ((what.isPerson && !what.isPlural) || Object.values(feelings).includes(what.text)))
      return null;
    // "She broke her arm" is "se rompió el brazo".
    if (isBodyPart(what.text) && possessives[text.split(" ")[0]!]) return null;
    // "I need a doctor", but "call a doctor" is "llama a un médico".
    const isMeant = what.isDefinite || (!what.isBare && what.isPerson && takesPersonalA.has(verb));
    // "Llamo al hotel"
    const takesA = (what.isPerson || what.isPet || verb === "llamar") && isMeant && kind !== "having";
    return joinParts(takesA ? "a" : "", what.text);
  }
}

/** The noun with what stands before it and its qualities, all of which agree with it. */
function withDeterminer(
  before: string,
  number: string | undefined,
  noun: string,
  qualities: readonly string[],
): NounPhrase {
  const [article = "", ...name] = (possessives[before] ? noun.replace(/ niñ/, " hij") : noun).split(" ");
  const isPlural = article.endsWith("s");
  const isFeminine = article.startsWith("la") || feminineWithEl.test(noun);
  const own = possessives[before] && possessives[before] + (isPlural ? "s" : "");
  const agreed = determiners[before] && agreeingForm(determiners[before], isFeminine, isPlural);
  const one = article === "la" ? "una" : "un";
  const plain = before === "the" ? article : before === "a" && !isPlural ? one : "";
  const how = qualities.map((quality) => agreeingForm(quality, isFeminine, isPlural));
  // "Una buena idea", "un mal día"
  const isFirst = (quality: string) => /^(?:buen|mal)[ao]s?$/.test(quality);
  const early = how.filter(isFirst).map((quality) => (isPlural ? quality : quality.replace(/o$/, "")));
  const late = how.filter((quality) => !isFirst(quality));
  return {
    text: joinParts(own ?? agreed ?? plain, number ?? "", ...early, ...name, ...late)!,
    isFeminine,
    isPlural,
    isPerson: isPerson(noun),
    isPet: isPet(noun),
    isTime: isTime(noun),
    isEvent: isEvent(noun),
    isDefinite: /^(?:the|my|your|his|her|our|their|this|that|these|those)$/.test(before),
    isBare: !before && !number,
  };
}
