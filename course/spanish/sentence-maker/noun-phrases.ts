import { feminineWithEl } from "../nouns.ts";
import {
  agreeing,
  isBodyPart,
  isEvent,
  isLanguage,
  isPerson,
  isPet,
  isQuality,
  isTime,
} from "./word-kinds.ts";
import {
  alone,
  determiners,
  felt,
  isDone,
  isFigurative,
  nounLinks,
  numbers,
  possessors,
  prepositions,
  takesPeopleWithA,
  type VerbKind,
  withWhom,
} from "./word-tables.ts";

// Puts things, places and times into Spanish: "my two brothers", "in the garden", "at seven". Sentences consist of them.

/** What the dictionary says of a word or phrase, the commonest first; nothing where it has none. */
export type Known = (english: string) => readonly string[];
/** Null where something can't be said for sure. */
export type Made = string | null;

export const joined = (...parts: readonly Made[]): Made =>
  parts.includes(null)
    ? null
    : parts
        .filter(Boolean)
        .join(" ")
        .replace(/(?<!\S)(a|de) el(?!\S)/g, (_, word) => (word === "a" ? "al" : "del"));

/** In two parts, the first of which is as long as possible. The second may be empty. */
export function splits(text: string): [string, string][] {
  const words = text.split(" ");
  return words.map((_, last) => {
    const at = words.length - last;
    return [words.slice(0, at).join(" "), words.slice(at).join(" ")];
  });
}

export function firstOf<Item, Found>(
  items: readonly Item[],
  find: (item: Item) => Found | null,
): Found | null {
  for (const item of items) {
    const found = find(item);
    if (found !== null) return found;
  }
  return null;
}

const day = "(?:mon|tues|wednes|thurs|fri|satur|sun)day";
/** The end of a sentence that says when or how. The dictionary has most of them as a whole. */
export const circumstance = new RegExp(
  `^(.*?) ?\\b(today|tonight|tomorrow(?: morning| night)?|yesterday|now|last (?:night|week|month|year)|next (?:week|month|year)|this (?:morning|afternoon|evening|week)|every day|in the (?:morning|afternoon|evening)|at night|at home|near here|nearby|here|there|a lot|again|very well|well|early|on ${day}|at (?:one|${Object.keys(numbers).join("|")}))$`,
);
const determiner =
  /^(?:(the|a lot of|a|some|any|my|your|his|her|our|their|this|that|these|those|another|many|much|more) )?(.*)$/;

/** What they are made of stands before them in English: "chicken soup". */
const dishes = /^(.+) (cake|ice cream|jam|juice|omelet|pie|salad|sandwich|sauce|soup)$/;
/** English leaves out the article: "at work". */
const institutions = /^(?:bed|church|class|school|university|work)$/;

export interface Thing {
  text: string;
  isFeminine: boolean;
  isPlural: boolean;
  isPerson: boolean;
  isPet: boolean;
  isTime: boolean;
  isEvent: boolean;
  /** "The house", "my house", but not "a house" */
  isCertain: boolean;
  /** Nothing stands before it: "milk". */
  isBare: boolean;
}

const withoutHint = (answer: string) => answer.replace(/ \(.+\)$/, "");
const withoutArticle = (noun: string) => noun.replace(/^(?:el|la|los|las) /, "");

/** Says the things of one sentence. Its parts are tried in many ways, so each is put into Spanish only once. */
export class Things {
  private readonly things = new Map<string, Thing | null>();
  private readonly rests = new Map<string, Made>();
  private readonly senses: readonly string[];

  constructor(
    english: string,
    private readonly entriesOf: Known,
    private readonly isName: (word: string) => boolean,
  ) {
    // Other words of the sentence tell what is meant: chicken that is eaten is food, and a bill that is paid is a restaurant's.
    this.senses = [
      /\b(?:ate|cook|eat|eating|like|order|prefer|soup|sauce|without|no)\b/.test(english) ? "(food)" : [],
      /\bglass(?:es)? of\b/.test(english) ? "(to drink)" : [],
      /\b(?:bring|have|pay)\b/.test(english) ? "(restaurant)" : [],
    ].flat();
  }

  /** "The doctor s office" has an entry. */
  private known = (text: string) => this.entriesOf(text.replaceAll(" s ", "s "));

  first = (text: string): Made => this.known(text).map(withoutHint)[0] ?? null;

  /** The only answer that the dictionary has. */
  only = (text: string): Made => (this.known(text).length === 1 ? this.first(text) : null);

  /** Of several things or qualities that are called the same none is sure: "la carta (mail), la letra (alphabet)". */
  private sureOf(text: string, isKind: (answer: string) => boolean): Made {
    const answers = this.known(text).filter((answer) => isKind(withoutHint(answer)));
    const [first = ""] = answers;
    const meant = answers.find((answer) => this.senses.some((sense) => answer.endsWith(sense)));
    const sure = meant ?? (answers.length > 1 && first.endsWith(")") ? "" : first);
    return sure ? withoutHint(sure) : null;
  }

  /** `areCounted`: "people" is "la gente", but "two people" are "dos personas". */
  private nounOf(text: string, areCounted = false): Made {
    const isNoun = areCounted ? /^(?:los|las) [^,]+$/ : /^(?:el|la|los|las) [^,]+$/;
    if (this.known(text).length) return this.sureOf(text, (answer) => isNoun.test(answer));
    const [, part, dish] = dishes.exec(text) ?? [];
    const made = part ? this.first(part) : null;
    return made && dish ? joined(this.nounOf(dish), "de", withoutArticle(made)) : null;
  }

  /** "Red" is "rojo", and "bigger" or "biggest" "más grande". */
  qualityOf(text: string): Made {
    const [, stem = ""] = /^(\w+)(?:er|est)$/.exec(text) ?? [];
    const stems = stem ? [stem, `${stem}e`, stem.replace(/i$/, "y"), stem.replace(/(.)\1$/, "$1")] : [];
    return (
      this.sureOf(text, isQuality) ??
      joined(
        "más",
        firstOf(stems, (stem) => this.sureOf(stem, isQuality)),
      )
    );
  }

  nameOf(text: string): Made {
    const known = this.known(text).find((answer) => /^\p{Lu}\p{L}+$/u.test(answer));
    if (known) return known;
    return /^[a-z]{3,}$/.test(text) && this.isName(text) ? text[0]!.toUpperCase() + text.slice(1) : null;
  }

  /** "A big house", "my two brothers", "coffee with milk", "my friend's house" */
  thing(text: string): Thing | null {
    if (isFigurative(text)) return null;
    if (!this.things.has(text))
      this.things.set(text, this.linked(text) ?? this.plainThing(text) ?? this.owned(text));
    return this.things.get(text)!;
  }

  private linked(text: string): Thing | null {
    const [, head = "", link = "", part = ""] =
      /^(.+?) (with|without|(?<!lot )of|for|to) (.+)$/.exec(text) ?? [];
    const whole = link ? this.thing(head) : null;
    // "Un cuarto sin ventana"
    const linked = link === "without" ? part.replace(/^an? /, "") : part;
    const after = whole && joined(nounLinks[link]!, this.somewhere(linked, true));
    return whole && after ? { ...whole, text: `${whole.text} ${after}` } : null;
  }

  /** An owner has "'s", which stands as a word of its own here: "my friend s house". */
  private owned(text: string): Thing | null {
    const [, owner = "", what = ""] = /^(.+) s (.+)$/.exec(text) ?? [];
    if (!what) return null;
    const whole = this.plainThing(`the ${what}`);
    const whose = this.certain(owner)?.text ?? this.nameOf(owner);
    return whole && whose ? { ...whole, text: joined(whole.text, "de", whose)! } : null;
  }

  private plainThing(text: string): Thing | null {
    if (/ (?:with|without) /.test(text)) return null;
    const [, before = "", rest = ""] = determiner.exec(text)!;
    const words = rest.split(" ");
    const number = numbers[words[0]!];
    if (number) words.shift();
    // "Good luck" is said to somebody, and no thing.
    const whole = words.join(" ");
    if (words.length > 1 && this.known(whole).length && !this.nounOf(whole, number !== undefined))
      return null;
    return firstOf([...words.keys()], (from) => {
      const noun = this.nounOf(words.slice(from).join(" "), number !== undefined);
      const qualities = words.slice(0, from).map((word) => this.qualityOf(word));
      return noun && !qualities.includes(null)
        ? described(before, number, noun, qualities as string[])
        : null;
    });
  }

  /** "The house", "my house" */
  certain(text: string): Thing | null {
    const found = this.thing(text);
    return found?.isCertain ? found : null;
  }

  /** What may stand after a preposition. Only some need nothing before them: "with milk", but "in the garden". */
  private somewhere(text: string, isBareEnough: boolean): Made {
    const what = this.thing(institutions.test(text) ? `the ${text}` : text);
    return what && !what.isTime && (isBareEnough || !what.isBare) ? what.text : this.nameOf(text);
  }

  /** "In the garden", "with my brother", "in Madrid" */
  placeOf = (text: string): Made =>
    firstOf(Object.keys(prepositions), (word) => {
      if (!text.startsWith(`${word} `)) return null;
      const rest = text.slice(word.length + 1);
      if (word === "with" && withWhom[rest]) return withWhom[rest];
      // "At the doctor" is in a house.
      if (/^(?:at|in|on)$/.test(word) && this.thing(rest)?.isPerson) return null;
      if (word === "on" && rest.endsWith("phone")) return null;
      return joined(prepositions[word]!, this.somewhere(rest, word.startsWith("with")));
    });

  circumstanceOf(text: string): Made {
    const [, on, at] = /^on (\w+)$|^at (?!home|night)(\w+)$/.exec(text) ?? [];
    if (on) return this.nounOf(on);
    if (at) return at === "one" ? "a la una" : `a las ${numbers[at]}`;
    return this.first(text);
  }

  /**
   * What stands after a verb of this kind, or after one in particular. "Having" is without "a": "tengo un hermano", "hay
   * dos niños".
   */
  following(text: string, kind: VerbKind | "having", verb = ""): Made {
    if (!text) return "";
    const key = `${kind} ${verb}: ${text}`;
    if (!this.rests.has(key)) this.rests.set(key, this.followingNow(text, kind, verb));
    return this.rests.get(key)!;
  }

  private followingNow(text: string, kind: VerbKind | "having", verb: string): Made {
    const [, before = "", when = ""] = circumstance.exec(text) ?? [];
    if (when) return joined(this.following(before, kind, verb), this.circumstanceOf(when));
    if (kind === "going" && text === "home") return "a casa";
    const [, place] = /^to (.+)$/.exec(text) ?? [];
    if (kind === "going") return place ? joined("a", this.somewhere(place, false)) : null;
    const where = this.placeOf(text);
    if (kind === "withoutThings" || where) return where;
    return firstOf(splits(text), ([what, rest]) =>
      joined(this.objectOf(what, kind, verb), this.following(rest, "withoutThings")),
    );
  }

  /** "(I speak) a little Spanish" */
  private languageOf(text: string): Made {
    const [, much = "", language = ""] = /^(?:(a little|much|a lot of) )?(\w+)$/.exec(text) ?? [];
    const spanish = this.known(language).find(isLanguage) ?? null;
    return joined(much === "a little" ? "un poco de" : much && "mucho", spanish);
  }

  private objectOf(text: string, kind: VerbKind | "having", verb: string): Made {
    const [, one, link, other] = /^(.+) (and|or) (.+)$/.exec(text) ?? [];
    if (one && other)
      return joined(
        this.objectOf(one, kind, verb),
        link === "and" ? "y" : "o",
        this.objectOf(other, kind, verb),
      );
    const what = this.thing(text);
    if (!what || what.isTime) return alone[text] ?? this.languageOf(text);
    // "He eats breakfast" is "desayuna".
    if (what.isBare && isDone(text)) return null;
    // "I have doctor", "I have hunger"
    if (what.isBare && ((what.isPerson && !what.isPlural) || Object.values(felt).includes(what.text)))
      return null;
    // "She broke her arm" is "se rompió el brazo".
    if (isBodyPart(what.text) && possessors[text.split(" ")[0]!]) return null;
    // "I need a doctor", but "call a doctor" is "llama a un médico".
    const isMeant = what.isCertain || (!what.isBare && what.isPerson && takesPeopleWithA.has(verb));
    // "Llamo al hotel"
    const takesA = (what.isPerson || what.isPet || verb === "llamar") && isMeant && kind !== "having";
    return joined(takesA ? "a" : "", what.text);
  }
}

/** The noun with what stands before it and its qualities, all of which agree with it. */
function described(
  before: string,
  number: string | undefined,
  noun: string,
  qualities: readonly string[],
): Thing {
  const [article = "", ...name] = (possessors[before] ? noun.replace(/ niñ/, " hij") : noun).split(" ");
  const isPlural = article.endsWith("s");
  const isFeminine = article.startsWith("la") || feminineWithEl.test(noun);
  const own = possessors[before] && possessors[before] + (isPlural ? "s" : "");
  const agreed = determiners[before] && agreeing(determiners[before], isFeminine, isPlural);
  const one = article === "la" ? "una" : "un";
  const plain = before === "the" ? article : before === "a" && !isPlural ? one : "";
  const how = qualities.map((quality) => agreeing(quality, isFeminine, isPlural));
  // "Una buena idea", "un mal día"
  const isFirst = (quality: string) => /^(?:buen|mal)[ao]s?$/.test(quality);
  const early = how.filter(isFirst).map((quality) => (isPlural ? quality : quality.replace(/o$/, "")));
  const late = how.filter((quality) => !isFirst(quality));
  return {
    text: joined(own ?? agreed ?? plain, number ?? "", ...early, ...name, ...late)!,
    isFeminine,
    isPlural,
    isPerson: isPerson(noun),
    isPet: isPet(noun),
    isTime: isTime(noun),
    isEvent: isEvent(noun),
    isCertain: /^(?:the|my|your|his|her|our|their|this|that|these|those)$/.test(before),
    isBare: !before && !number,
  };
}
