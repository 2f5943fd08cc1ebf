// Turns Latin American Spanish words into phonemes. Spelling decides nearly all of them.

interface Sound {
  sound: string;
  vowel?: boolean;
  accented?: boolean;
  /** Spanish calls a, e, o and all accented vowels strong. Each has a syllable of its own. */
  strong?: boolean;
  /** Set for an i or u that joins a neighboring vowel: "bien", "hay". */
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
    pizza: "pˈitsa",
    pizzas: "pˈitsas",
    jeans: "ʤˈins",
    jazz: "ʤˈas",
    hockey: "xˈoki",
    surf: "sˈurf",
    wafle: "wˈafle",
    web: "wˈeb",
  }),
);
/** Names in which x sounds like j: México, Texas, Oaxaca. */
const oldX = /^(m[eé]x)(?=ic)|^(tex)(?=a[sn])|^(oax)(?=aca)/;

const isVowel = (letter: string) => letter !== "" && "aeiouáéíóúü".includes(letter);
const isFrontVowel = (letter: string) => letter !== "" && "eiéí".includes(letter);

export function spanishPhonemes(written: string): string {
  const text = written.toLowerCase().replace(oldX, (start) => `${start.slice(0, -1)}j`);
  const irregular = irregularWords.get(text);
  if (irregular) return irregular;
  const sounds = soundsOf(text);
  const syllables = vowelsWithOwnSyllable(sounds);
  const spoken = sounds.map((_, at) => soundInContext(sounds, at));
  if (!unstressed.has(text)) {
    const stressed = stressedSyllable(text, syllables, sounds);
    syllables.forEach((at, syllable) => {
      if (syllable === stressed) spoken[at] = `ˈ${spoken[at]}`;
      else if (syllable < stressed - 1 && syllable % 2 === 0) spoken[at] = `ˌ${spoken[at]}`;
    });
  }
  return spoken.join("").replace(/ai(?![ˈˌ])/g, "I");
}

function soundsOf(word: string): Sound[] {
  const sounds: Sound[] = [];
  for (let i = 0; i < word.length; ) {
    const letter = word[i]!;
    if (isVowel(letter) || (letter === "y" && !isVowel(word[i + 1] ?? ""))) {
      const sound = letter === "y" ? "i" : (withoutAccent[letter] ?? letter);
      const accented = "áéíóú".includes(letter);
      sounds.push({ sound, vowel: true, accented, strong: accented || "aeo".includes(sound) });
      i += 1;
    } else {
      const [spoken, length] = consonantAt(word, i);
      for (const sound of spoken) sounds.push({ sound });
      i += length;
    }
  }
  return sounds;
}

function consonantAt(word: string, at: number): [sounds: string, letters: number] {
  const [letter, next, third] = [word[at]!, word[at + 1] ?? "", word[at + 2] ?? ""];
  if (letter + next === "ch") return ["ʧ", 2];
  if (letter + next === "sh") return ["ʃ", 2];
  if (letter + next === "ll") return ["j", 2];
  if (letter + next === "rr") return ["r", 2];
  if ((letter === "s" || letter === "x") && next === "c" && isFrontVowel(third))
    return [letter === "x" ? "ks" : "s", 2];
  if (letter === "c") return [isFrontVowel(next) ? "s" : "k", 1];
  if (letter === "q") return ["k", next === "u" ? 2 : 1];
  if (letter === "g" && next === "u" && isFrontVowel(third)) return ["ɡ", 2];
  if (letter === "g") return [isFrontVowel(next) ? "x" : "ɡ", 1];
  if (letter === "r") return [at === 0 || "nls".includes(word[at - 1]!) ? "r" : "ɾ", 1];
  if (letter === "x") return [at === 0 ? "s" : "ks", 1];
  const sound = { z: "s", j: "x", ñ: "ɲ", v: "b", y: "j", h: "" }[letter];
  return [sound ?? (/[a-z]/.test(letter) ? letter : ""), letter === next ? 2 : 1]; // a double letter is one sound, as in "Emma"
}

/** Returns indexes in `sounds`, one for each syllable. */
function vowelsWithOwnSyllable(sounds: Sound[]): number[] {
  return sounds.flatMap((one, at) => {
    if (!one.vowel) return [];
    const [before, after] = [sounds[at - 1], sounds[at + 1]];
    if (!one.strong && after?.vowel && after.sound !== one.sound) one.sharesSyllableWith = "next";
    else if (!one.strong && before?.vowel && before.sharesSyllableWith !== "next")
      one.sharesSyllableWith = "previous";
    return one.sharesSyllableWith ? [] : [at];
  });
}

function stressedSyllable(word: string, syllables: number[], sounds: Sound[]): number {
  const accented = syllables.findIndex((at) => sounds[at]!.accented);
  if (accented >= 0) return accented;
  const isBeforeLast = /[aeiouns]$/.test(word) && !/[aeiou]y$/.test(word);
  return Math.max(0, syllables.length - (isBeforeLast ? 2 : 1));
}

function soundInContext(sounds: Sound[], at: number): string {
  const { sound, sharesSyllableWith } = sounds[at]!;
  const [before, after] = [sounds[at - 1]?.sound, sounds[at + 1]?.sound];
  if (sharesSyllableWith === "next") return sound === "i" ? "j" : "w";
  // Within a word, b, d and g are soft: "lado", "abuela", "amigo". After m and n they are hard.
  const isSoftened = before && !"mn".includes(before) && !(sound === "d" && before === "l");
  if (isSoftened && "bdɡ".includes(sound) && (sound !== "d" || after))
    return { b: "β", d: "ð", ɡ: "ɣ" }[sound]!;
  if (sound === "n" && after && "kɡx".includes(after)) return "ŋ";
  if (sound === "n" && after && "bfpm".includes(after)) return "m";
  return sound;
}
