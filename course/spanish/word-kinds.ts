import { wordTable } from "../word-list.ts";

// Kinds of Spanish words by how they look or what they mean, and the small words that hold sentences together: what
// phrases are made with.

// Verbs are told by their end, nouns by their article.
const notVerbs =
  "anteayer|ayer|cualquier|escolar|familiar|hogar|mar|militar|mujer|nuclear|particular|popular|regular|similar";
export const infinitive = new RegExp(`^(?!(?:${notVerbs})$)\\S*[aeií]r(?:se)?(?: |$)`);
export const gerund = /ndo(?:se)?$/;
export const participle = /(?:[ai]do|ído|to|cho)$/;
export const withArticle = /^(el|la|los|las) ([^¿?¡!]+)$/;
export const adjective = {
  test: (text: string) => /^(?!(?:el|la|los|las|un|una) )[^\s¿?¡!]+$/.test(text) && !infinitive.test(text),
};
export const anything = /^[^¿?¡!]+$/;
export const name = /^\p{Lu}/u;
/** Says when, where or how. */
export const adverb =
  /^(?:ahora|anoche|antes|aquí|allí|ayer|bien|cerca|despacio|después|hoy|juntos|lejos|mal|mañana|mucho|nunca|pronto|rápido|siempre|solo|tarde|temprano|también|(?:a|al|con|de|en|esta|este|hace|otra|pasado|por|todos) .+|(?:inglés|español|francés|alemán|italiano|portugués|chino|japonés))$/;
export const time =
  /(?:day|week|weekend|month|year|morning|afternoon|evening|night|spring|summer|autumn|winter)$/;
/** How something is now, and not by nature. */
export const passing =
  /^(?:abiert|asustad|borrach|caliente|cansad|casad|cerrad|content|delicios|despiert|disponible|dormid|embarazad|enferm|enojad|feliz|frí|list|llen|mojad|muert|nervios|ocupad|perdid|preocupad|rot|suci|triste|vací)/;

/** No part of a thing's name. */
export const betweenThings =
  /(?<!\S)(?:a|am|and|are|at|because|but|by|do|does|from|he|her|his|how|i|if|in|is|it|my|not|on|or|our|she|so|that|the|their|they|this|to|too|very|was|we|were|what|when|where|which|who|why|you|your)(?!\S)/;

export const possessors = wordTable("my = mi\nyour = tu\nhis = su\nher = su\ntheir = su");
export const numbers = wordTable(
  "two = dos\nthree = tres\nfour = cuatro\nfive = cinco\nsix = seis\nseven = siete\neight = ocho\nnine = nueve\nten = diez",
);
export const determiners = wordTable(
  "this = este\nthese = este\nthat = ese\nthose = ese\nanother = otro\nmany = mucho\nfew = poco\nmore = más\nour = nuestro",
);
export const prepositions = wordTable(
  "next to = al lado de\nin front of = delante de\nbehind = detrás de\nunder = debajo de\nnear = cerca de\nwithout = sin\nfrom = de\nwith = con\nfor = para\nto = a\nin = en\non = en\nat = en\nby = en\nof = de",
);
/** "Help me", "I saw him" */
export const objects = wordTable("me = me\nyou = te\nhim = lo\nher = la\nit = lo\nus = nos\nthem = los");
/** They need no noun: "I want this". */
export const alone = wordTable(
  "this = esto\nthat = eso\nthese = estos\nthose = esos\nsomething = algo\nanything = algo\neverything = todo\nnothing = nada\nsomeone = alguien",
);
/** "Taller than me" */
export const compared = wordTable("me = yo\nyou = tú\nhim = él\nher = ella\nus = nosotros\nthem = ellos");
/** "With me" */
export const afterPrepositions = wordTable(
  "me = mí\nyou = ti\nhim = él\nher = ella\nit = eso\nus = nosotros\nthem = ellos",
);
export const degrees = wordTable("very = muy\ntoo = demasiado\nso = tan\nmore = más");
export const weathers = wordTable("hot = calor\ncold = frío\nsunny = sol\nwindy = viento");
export const questionWords = wordTable(
  "what = qué\nwho = quién\nwhen = cuándo\nwhere = dónde\nwhy = por qué\nhow = cómo",
);
export const links = wordTable("and = y\nbut = pero\nbecause = porque");

export const someone = "(i|you|he|she|it|we|they)";
export const persons: Record<string, number> = { i: 0, you: 1, he: 2, she: 2, it: 2, we: 3, they: 4 };
export const verbs = {
  ser: "soy eres es somos son",
  era: "era eras era éramos eran",
  estar: "estoy estás está estamos están",
  estaba: "estaba estabas estaba estábamos estaban",
  haber: "he has ha hemos han",
  ir: "voy vas va vamos van",
  llegar: "llego llegas llega llegamos llegan",
  tener: "tengo tienes tiene tenemos tienen",
  poder: "puedo puedes puede podemos pueden",
};
export const inForm = (verb: keyof typeof verbs, person: number) => verbs[verb].split(" ")[person]!;

export interface Noun {
  /** Names and counted things have none: "Madrid", "dos perros". */
  article: string;
  name: string;
  isPlural: boolean;
}

export interface Subject {
  /** Pronouns are left out. */
  text: string;
  person: number;
  isFeminine: boolean;
}

export const isFeminine = ({ article }: Noun) => /^las?$/.test(article);

/** "Barato" of a house is "barata", of two "baratas"; "este" is "esta" and "estas". */
export function agreeing(word: string, isFeminine: boolean, isPlural: boolean): string {
  const one = isFeminine ? word.replace(/(?<=^(?:est|es))e$|o$/, "a") : word;
  if (!isPlural || word === "más") return one;
  return one.replace(/(?<=^(?:est|es))e$/, "o").replace(/z$/, "c") + (/[aeo]$/.test(one) ? "s" : "es");
}

/** Of a word without accents. Who has only heard it writes "grasias" and "desalluno". */
export const soundOf = (word: string): string =>
  word
    .replace(/ch/g, "x")
    .replace(/h/g, "")
    .replace(/ll/g, "y")
    .replace(/v/g, "b")
    .replace(/qu(?=[ei])|k/g, "c")
    .replace(/c(?=[ei])|z/g, "s")
    .replace(/g(?=[ei])/g, "j");
