// Turns Latin American Spanish words into phonemes. Spelling decides nearly all of them.

interface Phoneme {
  symbol: string;
  vowel?: boolean;
  accented?: boolean;
  /** True for a, e, o and all vowels with an accent. Each has a syllable of its own. */
  strong?: boolean;
  /** Set for an i or u in one syllable with the vowel beside it: "bien", "hay". */
  sharesSyllableWith?: "next" | "previous";
}

const withoutAccent: Record<string, string> = { á: "a", é: "e", í: "i", ó: "o", ú: "u", ü: "u" };
const unstressed = new Set(
  "el la los las lo le les me te se nos de del al a y e o u en con por que si mi mis tu tus su sus un ni sin tan".split(
    " ",
  ),
);
const irregularWords = new Map(
  Object.entries({
    muy: "mˈuj",
    uy: "ˈuj",
    pizza: "pˈitsa",
    pizzas: "pˈitsas",
    pizzería: "pˌitseɾˈia",
    jeans: "ʤˈins",
    jazz: "ʤˈas",
    hockey: "xˈoki",
    surf: "sˈurf",
    wafle: "wˈafle",
    web: "wˈeb",
  }),
);
/** Names in which x sounds like a Spanish j: México, Texas, Oaxaca. */
const oldX = /^(m[eé]x)(?=ic)|^(tex)(?=a[sn])|^(oax)(?=aca)/;

const isVowel = (letter: string) => letter !== "" && "aeiouáéíóúü".includes(letter);
const isFrontVowel = (letter: string) => letter !== "" && "eiéí".includes(letter);

export function spanishWordPhonemes(written: string): string {
  const text = written.toLowerCase().replace(oldX, (start) => `${start.slice(0, -1)}j`);
  const irregular = irregularWords.get(text);
  if (irregular) return irregular;
  const [, adjective] = /^(.{4,})mente$/.exec(text) ?? [];
  if (adjective) return `${spanishWordPhonemes(adjective)}mˈente`; // keeps the stress of "completa" in "completamente"
  const phonemes = phonemesOf(text);
  const syllables = vowelsWithOwnSyllable(phonemes);
  const spoken = phonemes.map((_, at) => symbolInContext(phonemes, at));
  if (!unstressed.has(text)) {
    const stressed = stressedSyllable(text, syllables, phonemes);
    syllables.forEach((at, syllable) => {
      if (syllable === stressed) spoken[at] = `ˈ${spoken[at]}`;
      else if (syllable < stressed - 1 && syllable % 2 === 0) spoken[at] = `ˌ${spoken[at]}`;
    });
  }
  return spoken.join("").replace(/ai(?![ˈˌ])/g, "I");
}

function phonemesOf(word: string): Phoneme[] {
  const phonemes: Phoneme[] = [];
  for (let i = 0; i < word.length; ) {
    const letter = word[i]!;
    if (isVowel(letter) || (letter === "y" && !isVowel(word[i + 1] ?? ""))) {
      const symbol = letter === "y" ? "i" : (withoutAccent[letter] ?? letter);
      const accented = "áéíóú".includes(letter);
      phonemes.push({ symbol, vowel: true, accented, strong: accented || "aeo".includes(symbol) });
      i += 1;
    } else {
      const [spoken, length] = consonantAt(word, i);
      for (const symbol of spoken) phonemes.push({ symbol });
      i += length;
    }
  }
  return phonemes;
}

function consonantAt(word: string, at: number): [phonemes: string, letters: number] {
  const [letter, next, third] = [word[at]!, word[at + 1] ?? "", word[at + 2] ?? ""];
  if (letter + next === "ch") return ["ʧ", 2];
  if (letter + next === "sh") return ["ʃ", 2];
  if (letter + next === "ll") return ["j", 2];
  if (letter + next === "rr") return ["r", 2];
  if ((letter === "s" || letter === "x") && next === "c" && isFrontVowel(third))
    return [letter === "x" ? "ks" : "s", 2];
  if (letter + next === "ck") return ["k", 2];
  if (letter === "c") return [isFrontVowel(next) ? "s" : "k", 1];
  if (letter === "q") return ["k", next === "u" ? 2 : 1];
  if (letter === "g" && next === "u" && isFrontVowel(third)) return ["ɡ", 2];
  if (letter === "g") return [isFrontVowel(next) ? "x" : "ɡ", 1];
  if (letter === "r") return [at === 0 || "nls".includes(word[at - 1]!) ? "r" : "ɾ", 1];
  if (letter === "x") return [at === 0 ? "s" : "ks", 1];
  const symbol = { z: "s", j: "x", ñ: "ɲ", v: "b", y: "j", h: "" }[letter];
  return [symbol ?? (/[a-z]/.test(letter) ? letter : ""), letter === next ? 2 : 1]; // a double letter is one sound, as in "Emma"
}

/** Returns the index of each syllable's main vowel. Sets `sharesSyllableWith` on all other vowels. */
function vowelsWithOwnSyllable(phonemes: Phoneme[]): number[] {
  return phonemes.flatMap((one, at) => {
    if (!one.vowel) return [];
    const [before, after] = [phonemes[at - 1], phonemes[at + 1]];
    if (!one.strong && after?.vowel && after.symbol !== one.symbol) one.sharesSyllableWith = "next";
    else if (!one.strong && before?.vowel && before.sharesSyllableWith !== "next")
      one.sharesSyllableWith = "previous";
    return one.sharesSyllableWith ? [] : [at];
  });
}

function stressedSyllable(word: string, syllables: number[], phonemes: Phoneme[]): number {
  const accented = syllables.findIndex((at) => phonemes[at]!.accented);
  if (accented >= 0) return accented;
  const isBeforeLast = /[aeiouns]$/.test(word) && !/[aeiou]y$/.test(word);
  return Math.max(0, syllables.length - (isBeforeLast ? 2 : 1));
}

function symbolInContext(phonemes: Phoneme[], at: number): string {
  const { symbol, sharesSyllableWith } = phonemes[at]!;
  const [before, after] = [phonemes[at - 1]?.symbol, phonemes[at + 1]?.symbol];
  if (sharesSyllableWith === "next") return symbol === "i" ? "j" : "w";
  // Within a word, b, d and g are soft: "lado", "abuela", "amigo". They are hard after m and n. The d is also hard
  // after l and at the end of a word.
  const isSoftened = before && !"mn".includes(before) && !(symbol === "d" && before === "l");
  if (isSoftened && "bdɡ".includes(symbol) && (symbol !== "d" || after))
    return { b: "β", d: "ð", ɡ: "ɣ" }[symbol]!;
  if (symbol === "n" && after && "kɡx".includes(after)) return "ŋ";
  if (symbol === "n" && after && "bfpm".includes(after)) return "m";
  return symbol;
}
