import {
  alone,
  determiners,
  felt,
  isDone,
  nounLinks,
  numbers,
  possessors,
  prepositions,
  type VerbKind,
  withWhom,
} from "./phrase-words.ts";
import { agreeing, isBodyPart, isLanguage, isPerson, isQuality, isTime } from "./word-kinds.ts";

// Puts things, places and times into Spanish: "my two brothers", "in the garden", "at seven". Sentences are made of them.

/** What the dictionary says of a word or phrase, the commonest first; nothing where it has none. */
export type Known = (english: string) => readonly string[];
/** Null where something can't be said. */
export type Made = string | null;

export const joined = (...parts: readonly Made[]): Made =>
  parts.includes(null)
    ? null
    : parts
        .filter(Boolean)
        .join(" ")
        .replace(/(?<!\S)(a|de) el(?!\S)/g, (_, word) => (word === "a" ? "al" : "del"));

export const asked = (...parts: readonly Made[]): Made => {
  const question = joined(...parts);
  return question && `¿${question}?`;
};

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

export interface Thing {
  text: string;
  isFeminine: boolean;
  isPlural: boolean;
  isPerson: boolean;
  isTime: boolean;
  /** "The house", "my house", but not "a house" */
  isCertain: boolean;
  /** Nothing stands before it: "milk". */
  isBare: boolean;
}

/** Long texts are tried in many ways, all of which share their parts. */
function once<Found>(find: (text: string) => Found): (text: string) => Found {
  const found = new Map<string, Found>();
  return (text) => {
    if (!found.has(text)) found.set(text, find(text));
    return found.get(text)!;
  };
}

/** English leaves out the article: "at work". */
const institutions = /^(?:bed|church|class|school|university|work)$/;

/** Says what stands in `english`, part by part. */
export function thingsIn(english: string, known: Known, isName: (word: string) => boolean) {
  const withoutHint = (answer: string) => answer.replace(/ \(.+\)$/, "");
  const first = (text: string): Made => known(text).map(withoutHint)[0] ?? null;

  /** Who eats means the chicken as food, a glass of milk is one to drink, and who pays the bill is in a restaurant. */
  const senses = [
    /\b(?:ate|cook|eat|eating|like|order|prefer|soup)\b/.test(english) ? "(food)" : [],
    /\bglass(?:es)? of\b/.test(english) ? "(to drink)" : [],
    /\b(?:bring|have|pay)\b/.test(english) ? "(restaurant)" : [],
  ].flat();

  /** Of several things or qualities that are called the same none is sure: "la carta (mail), la letra (alphabet)". */
  function sureOf(text: string, isKind: (answer: string) => boolean): Made {
    const answers = known(text).filter((answer) => isKind(withoutHint(answer)));
    const [first = ""] = answers;
    const meant = answers.find((answer) => senses.some((sense) => answer.endsWith(sense)));
    const sure = meant ?? (answers.length > 1 && first.endsWith(")") ? "" : first);
    return sure ? withoutHint(sure) : null;
  }

  /** `areCounted`: "people" is "la gente", but "two people" are "dos personas". */
  function nounOf(text: string, areCounted = false): Made {
    const [, part, dish] = known(text).length ? [] : (dishes.exec(text) ?? []);
    const isNoun = areCounted ? /^(?:los|las) [^,]+$/ : /^(?:el|la|los|las) [^,]+$/;
    return part && dish
      ? joined(nounOf(dish), "de", first(part)?.replace(/^(?:el|la|los|las) /, "") ?? null)
      : sureOf(text, (answer) => isNoun.test(answer));
  }

  /** "Red" is "rojo", and "bigger" or "biggest" "más grande". */
  function qualityOf(text: string): Made {
    const [, stem = ""] = /^(\w+)(?:er|est)$/.exec(text) ?? [];
    const stems = stem ? [stem, `${stem}e`, stem.replace(/i$/, "y"), stem.replace(/(.)\1$/, "$1")] : [];
    return (
      sureOf(text, isQuality) ??
      joined(
        "más",
        firstOf(stems, (stem) => sureOf(stem, isQuality)),
      )
    );
  }

  const nameOf = once(
    (text: string): Made =>
      known(text).find((answer) => /^\p{Lu}\p{L}+$/u.test(answer)) ??
      (/^[a-z]{3,}$/.test(text) && isName(text) ? text[0]!.toUpperCase() + text.slice(1) : null),
  );

  /** "A big house", "my two brothers", "coffee with milk" */
  const thing = once((text: string): Thing | null => {
    const [, head = "", link = "", part = ""] =
      /^(.+?) (with|without|(?<!lot )of|for|to) (.+)$/.exec(text) ?? [];
    if (link) {
      const whole = thing(head);
      const linked = joined(nounLinks[link]!, somewhere(part, true));
      return whole && linked ? { ...whole, text: `${whole.text} ${linked}` } : null;
    }
    const [, before = "", rest = ""] = determiner.exec(text)!;
    const words = rest.split(" ");
    const number = numbers[words[0]!];
    if (number) words.shift();
    return firstOf([...words.keys()], (from) => {
      const noun = nounOf(words.slice(from).join(" "), number !== undefined);
      const qualities = words.slice(0, from).map(qualityOf);
      if (!noun || qualities.includes(null)) return null;
      const [article = "", ...name] = (possessors[before] ? noun.replace(/ niñ/, " hij") : noun).split(" ");
      const isPlural = article.endsWith("s");
      const isFeminine = article.startsWith("la") || name[0] === "agua";
      const own = possessors[before] && possessors[before] + (isPlural ? "s" : "");
      const agreed = determiners[before] && agreeing(determiners[before], isFeminine, isPlural);
      const one = article === "la" ? "una" : "un";
      const plain = before === "the" ? article : before === "a" && !isPlural ? one : "";
      const how = qualities.map((quality) => agreeing(quality!, isFeminine, isPlural));
      // "Una buena idea", "un mal día"
      const isFirst = (quality: string) => /^(?:buen|mal)[ao]s?$/.test(quality);
      const early = how.filter(isFirst).map((quality) => (isPlural ? quality : quality.replace(/o$/, "")));
      const late = how.filter((quality) => !isFirst(quality));
      return {
        text: joined(own ?? agreed ?? plain, number ?? "", ...early, ...name, ...late)!,
        isFeminine,
        isPlural,
        isPerson: isPerson(noun),
        isTime: isTime(noun),
        isCertain: /^(?:the|my|your|his|her|our|their|this|that|these|those)$/.test(before),
        isBare: !before && !number,
      };
    });
  });

  function certain(text: string): Thing | null {
    const found = thing(text);
    return found?.isCertain ? found : null;
  }

  /** What may stand after a preposition. Only some need nothing before them: "with milk", but "in the garden". */
  function somewhere(text: string, isBareEnough: boolean): Made {
    const what = thing(institutions.test(text) ? `the ${text}` : text);
    return what && !what.isTime && (isBareEnough || !what.isBare) ? what.text : nameOf(text);
  }

  /** "In the garden", "with my brother", "in Madrid" */
  const placeOf = (text: string): Made =>
    firstOf(Object.keys(prepositions), (word) => {
      if (!text.startsWith(`${word} `)) return null;
      const rest = text.slice(word.length + 1);
      if (word === "with" && withWhom[rest]) return withWhom[rest];
      return joined(prepositions[word]!, somewhere(rest, word.startsWith("with")));
    });

  function circumstanceOf(text: string): Made {
    const [, on, at] = /^on (\w+)$|^at (?!home|night)(\w+)$/.exec(text) ?? [];
    if (on) return nounOf(on);
    if (at) return at === "one" ? "a la una" : `a las ${numbers[at]}`;
    return first(text);
  }

  /** What stands after a verb of this kind. "Having" is without "a": "tengo un hermano", "hay dos niños". */
  function following(text: string, kind: VerbKind | "having"): Made {
    if (!text) return "";
    const [, before = "", when = ""] = circumstance.exec(text) ?? [];
    if (when) return joined(following(before, kind), circumstanceOf(when));
    if (kind === "going" && text === "home") return "a casa";
    const [, place] = /^to (.+)$/.exec(text) ?? [];
    if (kind === "going") return place ? joined("a", somewhere(place, false)) : null;
    const where = placeOf(text);
    if (kind === "withoutThings" || where) return where;
    return firstOf(splits(text), ([what, rest]) =>
      joined(objectOf(what, kind), following(rest, "withoutThings")),
    );
  }

  /** "(I speak) a little Spanish" */
  function languageOf(text: string): Made {
    const [, much = "", language = ""] = /^(?:(a little|much|a lot of) )?(\w+)$/.exec(text) ?? [];
    const spanish = known(language).find(isLanguage) ?? null;
    return joined(much === "a little" ? "un poco de" : much && "mucho", spanish);
  }

  function objectOf(text: string, kind: VerbKind | "having"): Made {
    const [, one, other] = /^(.+) and (.+)$/.exec(text) ?? [];
    if (one && other) return joined(objectOf(one, kind), "y", objectOf(other, kind));
    const what = thing(text);
    if (!what || what.isTime) return alone[text] ?? languageOf(text);
    // "He eats breakfast" is "desayuna".
    if (what.isBare && isDone(text)) return null;
    // "I have doctor", "I have hunger"
    if (what.isBare && ((what.isPerson && !what.isPlural) || Object.values(felt).includes(what.text)))
      return null;
    // "She broke her arm" is "se rompió el brazo".
    if (isBodyPart(what.text) && possessors[text.split(" ")[0]!]) return null;
    return joined(what.isPerson && what.isCertain && kind !== "having" ? "a" : "", what.text);
  }

  return { first, thing, certain, qualityOf, nameOf, placeOf, circumstanceOf, following };
}
