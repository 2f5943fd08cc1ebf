import { parseWordTable } from "../../parse-word-list.ts";

// The verbs and small words that sentences are put together with: those whose use is the same in English and in Spanish. A verb that needs another one here and there, like "to know", has no place in these lists.

/** By what may follow them. */
export const verbs = {
  /** Things and people: "I see the sea" */
  withThings: parseWordTable(`book = reservar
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
  withoutThings: parseWordTable(`arrive = llegar
cry = llorar
come = venir
dance = bailar
drive = manejar
get up = levantarse
leave = salir
live = vivir
laugh = reírse
play = jugar
rest = descansar
run = correr
sing = cantar
sleep = dormir
smoke = fumar
start = empezar
stay = quedarse
swim = nadar
wake up = despertarse
walk = caminar
work = trabajar`),
  /** To places */
  going: parseWordTable("go = ir\ntravel = viajar"),
  /** Other verbs */
  withVerbs: parseWordTable(
    "have to = tener que\nneed to = necesitar\nprefer to = preferir\nwant to = querer",
  ),
};
export type VerbKind = keyof typeof verbs;
/** "Llama a un médico", but "necesito un médico" */
export const takesPersonalA: ReadonlySet<string> = new Set(
  "ayudar entender escuchar esperar invitar llamar ver visitar".split(" "),
);
/** "Have breakfast" is something that one does, with a verb of its own: "desayunar". */
export const isActivity = (thing: string) =>
  /\b(?:bath|breakfast|break|dinner|drink|fun|look|lunch|nap|party|rest|shower|swim|(?:good|great|nice) time|walk)\b/.test(
    thing,
  );
/** What English says with them is rarely what they are: "on my way", "I changed my mind", "the time is right". */
export const isFigurative = (english: string) =>
  /\b(?:diet|mind|way|weather|the time|my time)$/.test(english);
/** Of people or things they need another word: a short boy is "bajo", a busy street "concurrida". */
export const misleadingAdjectives = { person: ["bueno", "corto", "largo"], thing: ["ocupado"] };
/** What they mean lasts: "quería", not "quise". */
export const isStateVerb = (infinitive: string) =>
  /^(?:necesitar|odiar|preferir|querer|tener)/.test(infinitive);

export const possessives = parseWordTable("my = mi\nyour = tu\nhis = su\nher = su\ntheir = su");
/** They agree with their noun. */
export const determiners = parseWordTable(
  "this = este\nthese = este\nthat = ese\nthose = ese\nanother = otro\nmany = mucho\nmuch = mucho\nmore = más\na lot of = mucho\nour = nuestro",
);
export const numbers = parseWordTable(
  "two = dos\nthree = tres\nfour = cuatro\nfive = cinco\nsix = seis\nseven = siete\neight = ocho\nnine = nueve\nten = diez\neleven = once\ntwelve = doce",
);
/** What English says people are, and Spanish that they have. */
export const feelings = parseWordTable(
  "hungry = hambre\nthirsty = sed\nsleepy = sueño\ncold = frío\nhot = calor\nafraid = miedo\nscared = miedo\nright = razón\nlucky = suerte",
);
/** "I have a fever" is "tengo fiebre", without "una". */
export const isIllness = (thing: string) => /^una? (?:diarrea|fiebre|gripe|tos)$/.test(thing);
export const weather = parseWordTable("hot = calor\ncold = frío\nsunny = sol\nwindy = viento");
/** "To see me" */
export const objectPronouns = parseWordTable(
  "me = me\nyou = te\nhim = lo\nher = la\nit = lo\nus = nos\nthem = los",
);
export const pronounsAfterWith = parseWordTable(
  "me = conmigo\nyou = contigo\nhim = con él\nher = con ella\nus = con nosotros\nthem = con ellos",
);
export const prepositions = parseWordTable(
  "next to = al lado de\nin front of = delante de\nbehind = detrás de\nunder = debajo de\nnear = cerca de\nwithout = sin\nwith = con\nin = en\non = en\nat = en",
);
/** "A map of Madrid" */
export const nounPrepositions = parseWordTable("with = con\nwithout = sin\nof = de\nfor = para\nto = a");
/** They need no noun: "I want this". */
export const standalonePronouns = parseWordTable(
  "this = esto\nthat = eso\nsomething = algo\neverything = todo\nmore = más",
);
export const questionWords = parseWordTable(
  "what time = a qué hora\nwhat = qué\nwhen = cuándo\nwhere = dónde\nwhy = por qué\nhow = cómo",
);
export const conjunctions = parseWordTable("and = y\nbut = pero\nbecause = porque");
/** They stand before the verb in both languages. */
export const frequencyAdverbs = parseWordTable(
  "always = siempre\nnever = nunca\nsometimes = a veces\noften = a menudo\nusually = normalmente",
);
