/*
 * Tests the dictionary as a whole, from the course's material to the answers that the app gives.
 * The real compilers run once before all tests, and their output stays in memory, where the app's
 * own look-up class reads it as if it were loading files. The tests share that output and the one
 * look-up object. They compare exact translations in both directions, check that no word of the
 * material gets lost, and limit how much work a look-up may take.
 */
import { beforeAll, expect, it, vi } from "vitest";
import { DictionaryLookUp } from "../../app/screens/dict/dictionary-look-up.ts";
import { LoadedDictionary } from "../../app/screens/dict/loaded-dictionary.ts";
import type { DictionarySide } from "../../course/dictionary-normalization.ts";
import { editDistance } from "../../course/edit-distance.ts";
import type { DictionaryPart } from "../../course/lesson-content.ts";
import { collectDictionaryMaterial, courseWideFileCompilers } from "../course-wide-files.ts";

// Keeps the real function but records its calls, which the last test counts. Replacing it by a
// stub would break the correction of typos in the other tests.
vi.mock("../../course/edit-distance.ts", { spy: true });

/**
 * Compiled content by address. The contents have different shapes, so readers have to cast them.
 */
const files: Record<string, unknown> = {};
/**
 * Set before the first test runs, so use it only inside tests and not while the tables of cases
 * are built.
 */
let lookUp: DictionaryLookUp;

beforeAll(async () => {
  // Compiles only the files of the dictionary. If the look-up starts to read an address with
  // another beginning, this pattern has to include it, or the read below returns undefined.
  for (const { address, compile } of courseWideFileCompilers)
    if (/^\/dict\/(?:words|spelling|sentences)/.test(address)) files[address] = await compile();
  // The cast isn't checked: an address that wasn't compiled gives undefined instead of an error.
  lookUp = new DictionaryLookUp({ read: async <Content>(address: string) => files[address] as Content });
});

// Sentences without a translation must stay untranslated: the app then explains them word by word.
const everydaySentences = `
isn't = no es (by nature) / no está (how or where)
no nuts please = sin nueces, por favor
no peanuts = sin maní
water with no ice please = agua sin hielo, por favor
coffee without sugar please = café sin azúcar, por favor
I would like the soup without onions = quisiera la sopa sin cebollas
I'd like a hamburger without cheese = quisiera una hamburguesa sin queso
I don't want sugar = no quiero azúcar
I don't eat fish or meat = no como pescado ni carne
I can't eat peanuts = no puedo comer maní
my son can't eat eggs = mi hijo no puede comer huevos
I'm allergic to peanuts = soy alérgico al maní
my daughter is allergic to eggs and milk = mi hija es alérgica a los huevos y a la leche
does the soup have nuts? = ¿tiene nueces la sopa?
can I have a glass of water, please? = ¿me da un vaso de agua, por favor?
could we have the menu, please? = ¿nos da el menú, por favor?
can you bring us more bread? = ¿nos trae más pan?
another beer please = otra cerveza, por favor
the soup is cold = la sopa está fría
we didn't order dessert = no pedimos postre
there is no hot water = no hay agua caliente
there are no towels in my room = no hay toallas en mi cuarto
the window doesn't open = la ventana no abre
we need a bigger room = necesitamos un cuarto más grande
I want another room = quiero otro cuarto
I want to see a doctor = quiero ver a un doctor
call a doctor please = llama a un doctor, por favor
sit down please = siéntate, por favor
don't call the police = no llames a la policía
my foot hurts = me duele el pie
my legs hurt = me duelen las piernas
my son has a fever = mi hijo tiene fiebre
my wife is pregnant = mi esposa está embarazada
the baby is sleeping = el bebé está durmiendo
do I need a prescription? = ¿necesito una receta médica?
I need to call home = necesito llamar a casa
I need medicine for my son = necesito medicina para mi hijo
should I call him? = ¿debería llamarlo?
you should not drink the water = no deberías beber el agua
where is the hospital? = ¿dónde está el hospital?
where can I buy water? = ¿dónde puedo comprar agua?
what time does the train leave? = ¿a qué hora sale el tren?
how much does the ticket cost? = ¿cuánto cuesta el boleto?
how old is your son? = ¿cuántos años tiene tu hijo?
is your brother at home? = ¿está en casa tu hermano?
did you see my phone? = ¿viste mi teléfono?
where did you buy it? = ¿dónde lo compraste?
where do you want to go? = ¿adónde quieres ir?
will you come tomorrow? = ¿vendrás mañana?
are you coming with us? = ¿vienes con nosotros?
let's go to the movies = vamos al cine
most of the water = la mayor parte del agua
good idea = buena idea
peppers = los pimientos
is it cold today? = ¿hace frío hoy?
I want to leave = quiero irme
I will call back = devolveré la llamada
would you like to dance? = ¿te gustaría bailar?
my friend's house is big = la casa de mi amigo es grande
my sister's husband is tired = el esposo de mi hermana está cansado
my children's school = la escuela de mis hijos
the party is at my house = la fiesta es en mi casa
he is a friend = es un amigo
the boy is short = el niño es bajo
I don't like fish = no me gusta el pescado
I'm going to call the doctor = voy a llamar al doctor
I bought a ring for my wife = compré un anillo para mi esposa
it was cold yesterday = hacía frío ayer
I called the hotel = llamé al hotel
my name is john = me llamo John
I went shopping = fui de compras
I broke my arm = me rompí el brazo
you shouldn't drive = no deberías manejar
the old ax is in the garden = el hacha vieja está en el jardín
the party is on Saturday = la fiesta es el sábado
the class is at ten = la clase es a las diez
wash your face = lávate la cara
my brother is tall and I am short = mi hermano es alto y yo soy bajo
without a doubt = sin duda
our kids are tired = nuestros hijos están cansados
I slept late = dormí hasta tarde
are you brothers? =
the sky is gray today =
I went to the movies with my friends =
she has brown hair =
how is he doing? =
how do I look? =
he bought her flowers =
I rest on the weekend =
we bought a gift for Grandma =
are you allergic to any food? =
she changed her mind =
he is on his way =
my son's head hurts =
I want you =
yes, I am =
I'm good =
no children =
we have to go now =
my car is broken =
I feel bad =
the trip was long =
you must not drink the water =
can you watch my bag? =
come in please = pasa, por favor
stop please =
open please =
yes, come in = sí, pasa
at the end of the street =
the back of the car =
she paints her nails =
I write letters =
I'd like the soup but no bread =`;

it.each(
  everydaySentences
    .trim()
    .split("\n")
    .map((line) => line.split(/ = ?/)),
)("%s = %s", async (english, spanish) => {
  // Even a sentence without translations needs a result, because the language is compared too.
  // Joining an empty list gives the empty text that such a line expects.
  const { translations, typedIn } = (await lookUp.find(english!, "english"))!;
  expect([translations.join(" / "), typedIn]).toEqual([spanish, "english"]);
});

// The order of alternatives counts, since they are compared as one joined text. Some entries lack
// their accents on purpose of the case, such as "imagenes", and must still be found. Others could
// be mistaken for something else: "perlas" ends like "verlas" but is a noun. An empty text means
// that the look-up must not offer a translation of the whole phrase.
it.each([
  ["verlas", "to see them"],
  ["comprarlo", "to buy it"],
  ["ayudándolos", "helping them"],
  ["dáselo", "give it to him/her/them!"],
  ["esperarte", "to wait for you"],
  ["mi hermano trabaja en un banco", "my brother works in a bank"],
  ["quisiera una mesa para dos", "I would like a table for two"],
  ["somos amigos", "we are friends"],
  ["es mi mamá", "she is my mom"],
  ["va a llover", "it is going to rain"],
  ["es lunes", "it is Monday"],
  ["ayer trabajamos", "yesterday we worked"],
  ["la vida es corta", "life is short"],
  ["¿qué buscas?", "what are you looking for?"],
  ["voy a la escuela", "I am going to school"],
  ["me lavo los dientes", "I brush my teeth"],
  ["abre la boca", "open your mouth! / he/she/it opens his/her mouth"],
  ["come tu sopa", "eat your soup!"],
  ["la necesito", "I need her/it"],
  ["medianos", "medium"],
  ["demas", "the others / the rest"],
  ["vieja", "old / old woman"],
  ["imagenes", "images"],
  ["cinco pesos", "five pesos"],
  ["pedimos la cuenta", "we ask for the check"],
  ["toco la guitarra", "I play the guitar"],
  ["la banda toca aquí", ""],
  ["los miércoles es gratis", ""],
  ["¿me llamas?", ""],
  ["¿me ayudas?", ""],
  ["te ayudo", ""],
  ["¿qué va a tomar?", ""],
  ["¿quieres salir conmigo?", ""],
  ["¿a qué hora nos vemos?", ""],
  ["llamó tu hermana", ""],
  ["mi hermano no me habla", ""],
  ["tiene los ojos azules", ""],
  ["los domingos voy a la iglesia", ""],
  ["este camino va al lago", ""],
  ["el baño está ocupado", ""],
  ["es la una y media", ""],
  ["¿está tu mamá?", ""],
  ["como una flor", ""],
  ["perlas", "pearls"],
  ["adorando", "adoring"],
  ["lava", "he/she/it washes / lava"],
  ["tú decides", "you decide / it's up to you"],
])("%s = %s", async (spanish, english) => {
  expect((await lookUp.find(spanish, "foreign"))!.translations.join(" / ")).toBe(english);
});

it("warns of vulgar words, and prefers others", async () => {
  const translationsOf = async (text: string, side: DictionarySide) =>
    (await lookUp.find(text, side))!.translations;
  // Only the first translation is compared, so further meanings may follow. The warning is part of
  // the translation's text.
  expect((await translationsOf("cojo", "foreign"))[0]).toBe("I take (vulgar in Latin America)");
  expect(await translationsOf("I take", "english")).not.toContain(expect.stringMatching(/^cojo/));
  // Here the vulgar word is the only translation. It must be returned nevertheless, together with
  // its warning.
  expect(await translationsOf("I have sex", "english")).toEqual(["cojo (vulgar in Latin America)"]);
});

// Compares the material with the compiled parts. Compiling leaves out entries that can be derived
// from verbs, so this also shows whether the dictionary can derive them again.
it("finds every word and form by its own texts", async () => {
  const lists = Object.entries(files).flatMap(([address, content]) => {
    // Only addresses of word lists contain a part number, so the spelling and sentence files drop
    // out. The number is still a string here, which keeps a part "0": as a string it is truthy.
    const [, number] = /words\/(\d+)/.exec(address) ?? [];
    return number ? [[Number(number), content as DictionaryPart] as const] : [];
  });
  // Holds all parts at once, so a text is found here whichever part it is in.
  const finder = new LoadedDictionary(new Map(lists));
  const { words, verbs } = await collectDictionaryMaterial();
  // Alternatives are looked up one by one. English texts first lose a hint at the end, and a
  // shared subject is reduced to one: "he/she/it washes" is looked up as "she washes". The slashes
  // in that subject have no spaces around them, so splitting leaves it whole.
  const lost = [...words, ...verbs.flatMap(({ forms }) => forms)].flatMap(([foreign, english]) => [
    ...foreign.split(" / ").filter((text) => !finder.translationsOf(text, "foreign").length),
    ...english
      .split(" / ")
      .map((text) => text.replace(/ \([^()]*\)$/, "").replace(/^he\/she(?:\/it)? /, "she "))
      .filter((text) => !finder.translationsOf(text, "english").length),
  ]);
  // Comparing sets instead of counting makes a failure list the lost texts, each of them once.
  expect(new Set(lost)).toEqual(new Set());
});

// Inputs that could cause many steps: several typos at once, a long sentence of common words, and
// texts of about 500 characters that consist of separators, repeated accents, a single long word
// or many unknown words.
it.each([
  "resturant kitchin wendsday beautifull tommorow elefant gramar langage",
  "i want to go to the beach with my brother tomorrow morning",
  "the man and the woman and the dog and the cat and the",
  "a/".repeat(250),
  "e\u0301\u0301".repeat(160),
  "abcdefghij".repeat(50),
  "zzz ".repeat(125),
])("looks up %.60j in few steps", async (text) => {
  // Spying on the prototype counts the calls of every instance, so the test needs no access to the
  // one inside the look-up. The real method still runs. Clearing removes the calls of earlier
  // cases.
  const translations = vi.spyOn(LoadedDictionary.prototype, "translationsOfNormalized").mockClear();
  // This spy has recorded calls since the file started, including those of the tests above, so it
  // has to be cleared as well.
  const compared = vi.mocked(editDistance).mockClear();
  await lookUp.find(text, "english");
  // Counts steps instead of measuring time, so the result doesn't depend on the speed of the
  // machine. Both kinds of steps share one limit: 200 look-ups and 99 comparisons pass, but one
  // more of either fails.
  expect(translations.mock.calls.length + compared.mock.calls.length).toBeLessThan(300);
});
