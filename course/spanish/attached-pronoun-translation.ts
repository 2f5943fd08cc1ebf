import { removeAccents } from "../plain-letters.ts";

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

/** Split "dámelo" into the verb and two pronouns, and "verte" into the verb and one. */
const splittingPatterns = [/^(\S{2,})(me|te|nos|se)(l[ao]s?)$/, /^(\S{2,})(me|te|nos|se|les?|l[ao]s?)$/];

/**
 * Translates a verb with attached pronouns, such as "dámelo". Null for other words. `known` has verb forms with their
 * English.
 */
export function englishOfVerbWithPronouns(
  word: string,
  known: Pick<ReadonlyMap<string, string>, "get">,
): string | null {
  // Translates "preocuparte" like "preocuparse".
  const reflexive = known.get(word.replace(/(?:me|te|nos)$/, "se"));
  if (reflexive) return reflexive;
  for (const pattern of splittingPatterns) {
    const [, form = "", first = "", second] = pattern.exec(word) ?? [];
    const object = englishObject(first, second);
    // Also looks up the verb without its accent: "disfrútelo" comes from "disfrute".
    for (const verb of [form, form.replace(/[áéíóú]/g, removeAccents)]) {
      // A person can't be the object of "say", "do" and "count". Other meanings of the verb fit: "tell me", "make me".
      const meanings = (known.get(verb)?.split(" / ") ?? []).filter(
        (meaning) => /^l[ao]/.test(first) || !/\b(?:say|do|count)(?:ing)?\b/.test(meaning),
      );
      const command = meanings.find((meaning) => meaning.includes("!"));
      // "Imagínate" is "imagine!", not "imagine you!".
      const objectOfCommand = first === "te" ? object.replace(/ (?:to )?you$/, "") : object;
      if (command) return withoutPersonAfterDo(command.replace("!", `${objectOfCommand}!`));
      const englishForm = /[aeií]r$/.test(verb) ? /^to / : /ndo$/.test(verb) ? /ing\b/ : null;
      const meaning = englishForm && meanings.find((one) => englishForm.test(one));
      if (meaning) return withoutPersonAfterDo(meaning.replace(/(?= \(|$)/, object));
    }
  }
  return null;
}

/** Returns " you" for "te", and " it to you" for "te" and "lo". */
function englishObject(first: string, second: string | undefined): string {
  if (second) return ` ${second.endsWith("s") ? "them" : "it"} to ${englishObjects[first]}`;
  return first === "se" ? "" : ` ${englishObjects[first]}`;
}

/** Only things are done or said: "hacerlo" is "to do it", not "to do him/it". */
const withoutPersonAfterDo = (english: string) =>
  english.replace(/(?<=\b(?:do|say)(?:ing)? )(?:him|her)\/it\b/, "it");
