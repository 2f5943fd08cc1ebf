import { removeAccents } from "../accent-removal.ts";
import { withAttachedPronoun } from "./conjugate.ts";

const englishObjects: Record<string, string> = {
  me: "me",
  te: "you",
  lo: "him/it",
  la: "her/it",
  los: "them",
  las: "them",
  le: "him/her",
  les: "them",
  nos: "us",
  se: "him/her/them",
};

/** These patterns split "dámelo" into a verb and two pronouns, and "verte" into a verb and one pronoun. */
const splittingPatterns = [/^(\S{2,})(me|te|nos|se)(l[ao]s?)$/, /^(\S{2,})(me|te|nos|se|les?|l[ao]s?)$/];

const splitVerb = (word: string): [form: string, first: string, second?: string][] =>
  splittingPatterns.flatMap((pattern) => {
    const [, form, first, second] = pattern.exec(word) ?? [];
    return form && first ? [[form, first, second]] : [];
  });

/**
 * Returns the ways to write a verb with pronouns that was typed without accents: "tráeme" for "traeme". `accented` returns
 * verb forms with their accents: "extrañar" for "extranar".
 */
export const accentedVerbsWithPronouns = (
  word: string,
  accented: (form: string) => readonly string[],
): string[] =>
  splitVerb(word).flatMap(([form, first, second = ""]) =>
    [form, ...accented(form)].map((verb) => withAttachedPronoun(verb, first + second)),
  );

/** Verbs with which "me" and "te" are usually another person than the one who acts: "llamarte" is "to call you". */
const usuallyWithObject = /^(?:abraz|bes|encontr|llam|llev|pregunt|present|ver(?=me|te|nos))/;

/**
 * Translates a verb with attached pronouns, such as "dámelo". Null for other words. `known` has verb forms with their
 * English.
 */
export function englishOfVerbWithPronouns(
  word: string,
  known: Pick<ReadonlyMap<string, string>, "get">,
): string | null {
  // Translates "preocuparte" like "preocuparse".
  const isReflexive = /(?:[aeií]r|ndo)(?:me|te|nos)$/.test(word) && !usuallyWithObject.test(word);
  const reflexive = isReflexive && known.get(word.replace(/(?:me|te|nos)$/, "se"));
  if (reflexive) return reflexive;
  for (const [form, first, second] of splitVerb(word)) {
    const isPerson = !/^l[ao]/.test(first);
    // Also looks up the verb without its accent: "disfrútelo" comes from "disfrute".
    for (const verb of [form, form.replace(/[áéíóú]/g, removeAccents)]) {
      const meanings = (known.get(verb)?.split(" / ") ?? []).filter(
        (meaning) => !withoutObject.test(meaning) && !(isPerson && onlyWithThings.test(meaning)),
      );
      const command = meanings.find((meaning) => meaning.includes("!"));
      const object = englishObject(verb, first, second);
      // "Imagínate" is "imagine!", not "imagine you!".
      if (command)
        return withObject(command, first === "te" ? object.replace(/ (?:to )?you$/, "") : object, isPerson);
      const englishForm = /[aeií]r$/.test(verb) ? /^to / : /ndo$/.test(verb) ? /ing\b/ : null;
      const meaning = englishForm && meanings.find((one) => englishForm.test(one));
      if (meaning) return withObject(meaning, object, isPerson);
    }
  }
  return null;
}

/** English verbs that have no object. Other meanings of the Spanish verb fit: "pásame" is "pass me", not "happen me". */
const withoutObject =
  /\b(?:becom(?:e|ing)|happen(?:ing)?|hop(?:e|ing)|wonder(?:ing)?|(?:have|having|take|taking) a|(?:come|coming|get|getting|go|going) \w+)\b/;
/** A person can't be the object of "say", "do" and "count". Other meanings of the verb fit: "tell me", "make me". */
const onlyWithThings = /\b(?:say|do|count)(?:ing)?\b/;
/** English verbs that need a preposition before an object. */
const prepositions = [
  [/\bwait(?:ing)?$/, " for"],
  [/\blook(?:ing)?$/, " at"],
  [/\blisten(?:ing)?$/, " to"],
  [/\bthink(?:ing)?$/, " about"],
] as const;
const toPeople = /\b(?:appeal|explain|lie|recommend|reply|respond|sing|speak|talk|writ)(?:e|ing)?$/;

/** Adds an object to an English verb: "wait!" and "me" make "wait for me!", and "turn off!" and "it" "turn it off!". */
function withObject(meaning: string, object: string, isPerson: boolean): string {
  if (!object) return meaning;
  const [, verb = "", particle = "", end = ""] =
    /^(.+?)( (?:away|back|down|in|off|on|out|up)|(?<=\blet(?:ting)?) know)?(!?(?: \(.*)?)$/.exec(meaning) ??
    [];
  // "Explain it to me" already has its preposition.
  const preposition = / (?:it|them) to /.test(object)
    ? ""
    : (prepositions.find(([verbs]) => verbs.test(verb))?.[1] ??
      (isPerson && toPeople.test(verb) ? " to" : ""));
  // "Ganarte" is "to beat you", not "to win you", and "pedirte" is "to ask you", not "to ask for you".
  const said = isPerson ? verb.replace(/\bwin$/, "beat").replace(/(?<=\bask(?:ing)?) for$/, "") : verb;
  return `${said}${preposition}${object}${particle}${end}`.replace(thingAfterVerb, "it");
}

/** Only things are done, said or eaten: "hacerlo" is "to do it", not "to do him/it". */
const thingAfterVerb =
  /(?<=\b(?:buy|clos|cook|do|drink|eat|explain|finish|open|order|pay|read|repeat|say|sell|sign|spend|turn|us|writ)(?:e|ing)? )(?:him|her)\/it\b/;

/** Verbs after which "se" or "me" is the person who acts, not another one: "comérselo" is "to eat it". */
const actsForOneself = /^(?:beb|com(?!pr)|cre|llev|pens|pon|prob|quit|tom)/;

/** Returns " you" for "te", and " it to you" for "te" and "lo". */
function englishObject(verb: string, first: string, second: string | undefined): string {
  if (!second) return first === "se" ? "" : ` ${englishObjects[first]}`;
  const thing = second.endsWith("s") ? " them" : " it";
  const isActing = actsForOneself.test(verb) && (first === "se" || /(?:r|ndo)$/.test(verb));
  return isActing ? thing : `${thing} to ${englishObjects[first]}`;
}
