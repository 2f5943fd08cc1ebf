// English words with their Spanish, for the sentence translator. Words with several translations are missing: "to know"
// is "saber" or "conocer".

import { parseTranslationTable } from "../../parse-translations.ts";

export const verbTranslationsByComplement = {
  withThings: parseTranslationTable(`book = reservar
believe = creer
bring = traer
buy = comprar
call = llamar
cancel = cancelar
celebrate = celebrar
choose = elegir
clean = limpiar
close = cerrar
cook = cocinar
cut = cortar
describe = describir
draw = dibujar
drink = beber
eat = comer
explain = explicar
find = encontrar
finish = terminar
fix = arreglar
forget = olvidar
hear = oír
help = ayudar
invite = invitar
learn = aprender
listen to = escuchar
look for = buscar
lose = perder
need = necesitar
open = abrir
order = pedir
paint = pintar
park = estacionar
pay = pagar
prefer = preferir
read = leer
repeat = repetir
receive = recibir
rent = alquilar
see = ver
sell = vender
send = enviar
share = compartir
sign = firmar
speak = hablar
study = estudiar
touch = tocar
translate = traducir
try = probar
understand = entender
use = usar
visit = visitar
wait for = esperar
want = querer
wash = lavar
wear = llevar
win = ganar
write = escribir`),
  withoutThings: parseTranslationTable(`arrive = llegar
cry = llorar
come = venir
dance = bailar
drive = manejar
eat breakfast = desayunar
eat dinner = cenar
eat lunch = almorzar
get dressed = vestirse
get up = levantarse
go to bed = acostarse
have breakfast = desayunar
have dinner = cenar
have lunch = almorzar
leave = salir
live = vivir
laugh = reírse
play = jugar
rest = descansar
run = correr
sing = cantar
sit = sentarse
sleep = dormir
smile = sonreír
smoke = fumar
start = empezar
stay = quedarse
swim = nadar
wake up = despertarse
walk = caminar
work = trabajar`),
  going: parseTranslationTable("go = ir\ntravel = viajar"),
  withVerbs: parseTranslationTable(
    "decide to = decidir\nforget to = olvidar\nhave to = tener que\nhope to = esperar\nlearn to = aprender a\nneed to = necesitar\nprefer to = preferir\nstart to = empezar a\ntry to = intentar\nwant to = querer",
  ),
};
export type VerbComplementKind = keyof typeof verbTranslationsByComplement;
/**
 * Spanish verbs that are another one if nothing follows them and the subject is a person: a train that leaves "sale", but
 * people "se van".
 */
export const verbsOfPeopleAlone: Readonly<Record<string, string>> = { probar: "intentar", salir: "irse" };
/** Spanish verbs that are another one if the subject is a thing: a phone that works "funciona". */
export const verbsOfThings: Readonly<Record<string, string>> = { trabajar: "funcionar" };
/** Verbs with a person and a thing: "give me the book" is "dame el libro". */
export const verbsOfGiving = parseTranslationTable(
  "bring = traer\nbuy = comprar\ngive = dar\nlend = prestar\nsend = enviar\nshow = mostrar\nwrite = escribir",
);
export const receivers = parseTranslationTable("me = me\nyou = te\nhim = le\nher = le\nus = nos\nthem = les");
/** What people do to their own body, with a reflexive pronoun: "me lavo las manos". */
export const verbsOnOwnBody = parseTranslationTable(
  "break = romper\nbrush = cepillar\nburn = quemar\ncomb = peinar\ndry = secar\nwash = lavar",
);
/**
 * Verbs that take "a" before every person: "llama a un médico". Others take it only before a certain one: "necesito un
 * médico", but "necesito a mi médico".
 */
export const verbsAlwaysWithPersonalA: ReadonlySet<string> = new Set(
  "ayudar entender escuchar esperar invitar llamar ver visitar".split(" "),
);
/** Whether "have" and this noun are one verb in Spanish: "have breakfast" is "desayunar". */
export const isOneSpanishVerbWithHave = (thing: string) =>
  /\b(?:bath|breakfast|break|dinner|drink|fun|look|lunch|nap|party|rest|shower|swim|(?:good|great|nice) time|walk)\b/.test(
    thing,
  );
export const isSkill = (action: string) =>
  /^(?:cook|dance|drive|read|sing|speak \w+|swim|write)$/.test(action);
/** Whether a phrase can't be translated word by word: "on my way", "brown hair", "the poor man". */
export const isFigurative = (english: string) =>
  /\b(?:diet|mind|way|weather|each other|a thing|(?:bad|good|my|the) time|(?:brown|gray|red) hair)$|\bpoor \w+$/.test(
    english,
  );
/** Whether a place or time can't be translated word by word: "in the rain" is "bajo la lluvia". */
export const isFigurativePlaceOrTime = (english: string) =>
  /^(?:at the (?:end|beginning)\b|in the (?:rain|sun)\b|on .*phone$|on .*weekends?$)/.test(english);
/**
 * English objects that can't be translated word by word after a Spanish verb: "draw a picture" is "hacer un dibujo", and
 * "finish work" is "salir del trabajo".
 */
export const figurativeObjects: Readonly<Record<string, RegExp>> = {
  dibujar: /\bpictures?$/,
  terminar: /^work$/,
};
/**
 * The hint of the translation that fits a sentence with certain words. In a sentence with "eat", chicken is "el pollo
 * (food)", not "la gallina (alive)".
 */
export const hintsByWordsInSentence: readonly (readonly [words: RegExp, hint: string])[] = [
  [/\b(?:ate|cook|eats?|eating|like|order|prefer|soup|sauce|without|no)\b/, "(food)"],
  [/\bglass(?:es)? of\b/, "(to drink)"],
  [/\b(?:bring|have|pay)\b/, "(restaurant)"],
  [/\bread(?:s|ing)?\b/, "(to read)"],
  [/\bstud(?:y|ies|ied|ying)\b/, "(to study)"],
];
/**
 * Spanish adjectives that don't suit a person, or don't suit a thing: a short boy is "bajo", not "corto". Sentences
 * with them are not translated.
 */
export const adjectivesWrongForPeopleOrThings = {
  person: ["abierto", "bueno", "cerrado", "corto", "largo"],
  thing: ["ocupado"],
};
/** Whether a verb means a lasting state. The past of such verbs is the imperfect: "quería", not "quise". */
export const isStateVerb = (infinitive: string) =>
  /^(?:necesitar|odiar|preferir|querer|saber|tener)/.test(infinitive);

export const degreeAdverbs = parseTranslationTable("very = muy\ntoo = demasiado\nso = tan");
export const possessives = parseTranslationTable("my = mi\nyour = tu\nhis = su\nher = su\ntheir = su");
export const determiners = parseTranslationTable(
  "this = este\nthese = este\nthat = ese\nthose = ese\nanother = otro\nmany = mucho\nmuch = mucho\nmore = más\na lot of = mucho\nour = nuestro",
);
export const numbers = parseTranslationTable(
  "two = dos\nthree = tres\nfour = cuatro\nfive = cinco\nsix = seis\nseven = siete\neight = ocho\nnine = nueve\nten = diez\neleven = once\ntwelve = doce",
);
/** Feelings that take "tener" in Spanish, not "to be": "tengo hambre". */
export const feelings = parseTranslationTable(
  "hungry = hambre\nthirsty = sed\nsleepy = sueño\ncold = frío\nhot = calor\nafraid = miedo\nscared = miedo\nright = razón\nlucky = suerte\nin a hurry = prisa",
);
/** Whether a noun is an illness that has no article after "tener": "tengo fiebre". */
export const isIllness = (thing: string) => /^una? (?:diarrea|fiebre|gripe|tos)$/.test(thing);
/** "She is sitting" is "está sentada". "Se está sentando" would mean that she sits down. */
export const postures = parseTranslationTable(
  "kneeling = arrodillado\nlying = acostado\nsitting = sentado\nstanding = parado",
);
export const weather = parseTranslationTable("hot = calor\ncold = frío\nsunny = sol\nwindy = viento");
export const objectPronouns = parseTranslationTable(
  "me = me\nyou = te\nhim = lo\nher = la\nit = lo\nus = nos\nthem = los",
);
export const pronounsAfterThan = parseTranslationTable(
  "me = yo\ni = yo\nyou = tú\nhim = él\nhe = él\nher = ella\nshe = ella\nus = nosotros\nthem = ellos",
);
export const pronounsAfterWith = parseTranslationTable(
  "me = conmigo\nyou = contigo\nhim = con él\nher = con ella\nus = con nosotros\nthem = con ellos",
);
export const prepositions = parseTranslationTable(
  "next to = al lado de\nin front of = delante de\nbehind = detrás de\nunder = debajo de\nnear = cerca de\nwithout = sin\nwith = con\nin = en\non = en\nat = en",
);
export const prepositionsAfterNouns = parseTranslationTable(
  "with = con\nwithout = sin\nof = de\nfor = para\nto = a",
);
export const standalonePronouns = parseTranslationTable(
  "this = esto\nthat = eso\nsomething = algo\neverything = todo\nmore = más",
);
export const questionWords = parseTranslationTable(
  "what time = a qué hora\nwhat = qué\nwhen = cuándo\nwhere to = adónde\nwhere = dónde\nwhy = por qué\nhow = cómo",
);
export const conjunctions = parseTranslationTable("and = y\nbut = pero\nbecause = porque");
export const frequencyAdverbs = parseTranslationTable(
  "always = siempre\nnever = nunca\nsometimes = a veces\noften = a menudo\nusually = normalmente",
);
