// Words that are a form of a verb with its objects: "verte", "dámelo".

const objects: Record<string, string> = {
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

/** The English of such a word; null when it is none. `known` are the forms of verbs with their English. */
export function englishOfVerbWithPronouns(word: string, known: ReadonlyMap<string, string>): string | null {
  // "Preocuparte" says of you what "preocuparse" says of anybody.
  const reflexive = known.get(word.replace(/(?:me|te|nos)$/, "se"));
  if (reflexive) return reflexive;
  for (const ending of [/^(\S{2,})(me|te|nos|se)(l[ao]s?)$/, /^(\S{2,})(me|te|nos|se|les?|l[ao]s?)$/]) {
    const [, form = "", first = "", second] = ending.exec(word) ?? [];
    const object = second
      ? ` ${objects[second]} to ${objects[first]}`
      : first === "se"
        ? ""
        : ` ${objects[first]}`;
    // "Disfrute" takes an accent to become "disfrútelo".
    for (const base of [form, form.replace(/[áéíóú]/g, (vowel) => plainVowels[vowel]!)]) {
      // One says and does something, but tells somebody and makes them something.
      const meanings = (known.get(base)?.split(" / ") ?? []).filter(
        (one) => /^l[ao]/.test(first) || !/\b(?:say|do)(?:ing)?\b/.test(one),
      );
      const order = meanings.find((meaning) => meaning.includes("!"));
      // "Imagínate" asks nobody to imagine you.
      if (order) return first === "te" && !second ? order : order.replace("!", `${object}!`);
      const doing = /[aeií]r$/.test(base) ? /^to / : /ndo$/.test(base) && /ing\b/;
      const meaning = doing && meanings.find((one) => doing.test(one));
      if (meaning) return meaning + object;
    }
  }
  return null;
}
