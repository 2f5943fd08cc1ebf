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
const plainVowels: Record<string, string> = { á: "a", é: "e", í: "i", ó: "o", ú: "u" };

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
  for (const ending of [/^(\S{2,})(me|te|nos|se)(l[ao]s?)$/, /^(\S{2,})(me|te|nos|se|les?|l[ao]s?)$/]) {
    const [, form = "", first = "", second] = ending.exec(word) ?? [];
    const object = second
      ? ` ${second.endsWith("s") ? "them" : "it"} to ${englishObjects[first]}`
      : first === "se"
        ? ""
        : ` ${englishObjects[first]}`;
    // Also looks up the verb without its accent: "disfrútelo" comes from "disfrute".
    for (const base of [form, form.replace(/[áéíóú]/g, (vowel) => plainVowels[vowel]!)]) {
      // Leaves out "say", "do" and "count", which can't have a person as object. Other meanings of the verb can: "tell
      // me", "make me".
      const meanings = (known.get(base)?.split(" / ") ?? []).filter(
        (one) => /^l[ao]/.test(first) || !/\b(?:say|do|count)(?:ing)?\b/.test(one),
      );
      const order = meanings.find((meaning) => meaning.includes("!"));
      if (order) {
        // Leaves out the "te" of a command: "imagínate" is "imagine!", not "imagine you!".
        const objectOfOrder = first === "te" ? object.replace(/ (?:to )?you$/, "") : object;
        return withoutPersonAfterDo(order.replace("!", `${objectOfOrder}!`));
      }
      const doing = /[aeií]r$/.test(base) ? /^to / : /ndo$/.test(base) && /ing\b/;
      const meaning = doing && meanings.find((one) => doing.test(one));
      if (meaning) return withoutPersonAfterDo(meaning.replace(/(?= \(|$)/, object));
    }
  }
  return null;
}

/** Only things are done or said: "hacerlo" is "to do it", not "to do him/it". */
const withoutPersonAfterDo = (english: string) =>
  english.replace(/(?<=\b(?:do|say)(?:ing)? )(?:him|her)\/it\b/, "it");
