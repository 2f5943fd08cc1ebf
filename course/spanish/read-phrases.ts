import { englishVerb, presentOf } from "../english/conjugate.ts";
import { wordTable } from "../word-list.ts";
import { infinitive } from "./word-kinds.ts";

// Puts simple Spanish into English where no list has it as a whole: "vamos a comer en la playa", "mi hermano está cansado".

/** What the dictionary says of a word or phrase, the commonest first; nothing where it has none. */
type Known = (spanish: string) => readonly string[];

const beforeNouns = wordTable(`el = the
la = the
los = the
las = the
un = a
una = a
unos = some
unas = some
mi = my
mis = my
tu = your
tus = your
su = his/her
sus = his/her
nuestro = our
nuestra = our
nuestros = our
nuestras = our
este = this
esta = this
estos = these
estas = these
ese = that
esa = that
esos = those
esas = those
mucho = a lot of
mucha = a lot of
muchos = many
muchas = many
pocos = few
pocas = few
otro = another
otra = another
cada = each
todos = all
todas = all`);
const betweenWords = wordTable(`a = to
al = to the
con = with
de = of
del = of the
en = in
para = for
pero = but
por = for
porque = because
sin = without
y = and`);
/** Their places differ: "lo quiero". */
const objects = /^(?:me|te|lo|la|le|nos|los|las|les|se)$/;
const placeless =
  /^(?:ahora|aquí|allí|ayer|bien|hoy|mañana|mucho|muy|nunca|siempre|también|dos|tres|cuatro|cinco|seis|siete|ocho|nueve|diez)$/;
/** "Un vaso de agua" is no water glass. */
const holding = /^(?:bottle|box|cup|glass|kilo|liter|piece|plate|slice|wine glass)$/;
const person = /^(?:I|you|he\/she\/it|he\/she|he|she|it|we|they|there) /;

type Kind = "determiner" | "thing" | "link" | "verb" | "other";
interface Part {
  text: string;
  kind: Kind;
}
const longest = 4;

const having: Record<string, string> = {
  tengo: "am",
  tienes: "are",
  tiene: "is",
  tenemos: "are",
  tienen: "are",
};

export function readPhrase(spanish: string, known: Known): string | null {
  // "My sister has ten years"
  const [, who = "", has = "", years = ""] =
    /^(.*? ?)(ten(?:go|emos)|tienen?|tienes) (\S+) años$/.exec(spanish) ?? [];
  if (has && known(has).length) {
    const subject = who ? readPhrase(who.trim(), known) : /^\S+/.exec(known(has)[0]!)![0];
    const age = /^\d+$/.test(years) ? years : known(years)[0];
    return subject && age ? `${subject} ${having[has]} ${age} years old` : null;
  }
  const words = spanish.split(" ");
  const parts: Part[] = [];
  for (let at = 0; at < words.length; ) {
    const length = phraseLength(words.slice(at), known);
    const part =
      length > 1
        ? { text: known(words.slice(at, at + length).join(" "))[0]!, kind: "other" as const }
        : partOf(words, at, known);
    if (!part) return null;
    add(parts, person.test(part.text) ? { ...part, kind: "verb" } : part);
    at += length;
  }
  return parts.map(({ text }) => text).join(" ");
}

/** How many words the phrase has that they begin with, if the dictionary has it as a whole. */
function phraseLength(words: readonly string[], known: Known): number {
  for (let length = Math.min(longest, words.length); length > 1; length--)
    if (!beforeNouns[words[0]!] && known(words.slice(0, length).join(" ")).length) return length;
  return 1;
}

function partOf(words: readonly string[], at: number, known: Known): Part | null {
  const [word = "", next = ""] = words.slice(at);
  const isBeforeNoun = beforeNouns[word] && next && !person.test(known(next)[0] ?? "");
  if (isBeforeNoun) return { text: beforeNouns[word]!, kind: "determiner" };
  if (betweenWords[word]) return { text: betweenWords[word], kind: "link" };
  const [text] = known(word);
  if (!text || objects.test(word)) return null;
  return { text, kind: placeless.test(word) || infinitive.test(word) ? "other" : "thing" };
}

/** Puts what comes next where English has it. */
function add(parts: Part[], part: Part): void {
  const last = parts.at(-1);
  const before = parts.at(-2);
  const { text, kind } = part;
  // "No como" is "I don't eat".
  if (kind === "verb" && last?.text === "no") parts.splice(-1, 1, { text: negative(text), kind });
  // "My brother he eats"
  else if (kind === "verb" && last?.kind === "thing") parts.push({ text: text.replace(person, ""), kind });
  // "El gato negro" is the black cat, and "zumo de naranja" orange juice.
  else if (kind === "thing" && last?.kind === "thing") parts.splice(-1, 1, { text, kind: "other" }, last);
  else if (kind === "thing" && last?.text === "of" && before?.kind === "thing" && !holding.test(before.text))
    parts.splice(-2, 2, { text, kind: "other" }, before);
  else if (text === "the" && /\b(?:like|love)$/.test(last?.text ?? "")) return;
  else parts.push({ text: text.startsWith("to ") ? afterWord(text, last?.text) : text, kind });
}

function negative(text: string): string {
  const [, who = "", verb = "", after = ""] = /^(\S+) (\S+)(.*)$/.exec(text) ?? [];
  if (/^(?:am|is|are|was|were|can|could|will|would|must|should)$/.test(verb))
    return `${who} ${verb} not${after}`;
  const present = presentOf(verb);
  if (present && present !== verb) return `${who} didn't ${present}${after}`;
  const isHis = who.startsWith("he") && /s$/.test(verb);
  const plain = verb === "has" ? "have" : verb.replace(/ies$/, "y").replace(/(?<=[sxzo]|[sc]h)es$|s$/, "");
  return isHis ? `${who} doesn't ${plain}${after}` : `${who} don't ${verb}${after}`;
}

/** "I feel like sleeping", "I have just eaten" */
function afterWord(infinitive: string, before = ""): string {
  const { ing, participle } = englishVerb(infinitive.slice(3));
  if (/\bjust$/.test(before)) return participle;
  return /\b(?:like|of|without|before|after)$/.test(before) ? ing : infinitive;
}
