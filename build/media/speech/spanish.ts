// The engine speaks the Spanish of Spain. Latin Americans say c before e and i, and z, like s: the words are
// respelled so that the engine says them that way.

const accented: Record<string, string> = { a: "á", e: "é", i: "í", o: "ó", u: "ú" };

export function respelledForLatinAmerica(text: string): string {
  return text.replace(/\p{L}+/gu, (word) =>
    stressKept(word)
      .replace(/sc(?=[eiéí])/gi, "s")
      .replace(/xc(?=[eiéí])/gi, "x")
      .replace(/[cz](?=[eiéí])|z/gi, (letter) => (letter === letter.toLowerCase() ? "s" : "S")),
  );
}

/** A word that ends in z is stressed at its end and one in s before: "feliz" needs the accent of "felís". */
function stressKept(word: string): string {
  const ending = /^(.*[aeiou][^aeiou]+(?:[iu](?=[aeo]))?)([aeiou])z$/i.exec(word);
  if (!ending || /[áéíóú]/i.test(word)) return word;
  return `${ending[1]}${accented[ending[2]!.toLowerCase()]}z`;
}
