/*
 * Runs translateSentence on a table of English sentences and compares each result with the exact
 * Spanish expected, or with null where no translation may come out. The sentences share one small
 * dictionary and one short verb list, neither of which changes during the run, so the cases don't
 * depend on each other's order. Both are handed over through callbacks, and a result therefore
 * rests on these fixtures together with the translator's own tables. A changed entry can alter
 * several rows at once, including rows that expect null.
 */
import { expect, it } from "vitest";
import { parseTranslations } from "../../parse-translations.ts";
import { translateSentence } from "./sentence-translator.ts";

/**
 * Splitting at " / " gives each English key a list of answers, with the notes in parentheses still
 * attached: "glass" becomes "el vaso (to drink)" and "el vidrio (material)". That is why "my
 * glass" expects both answers with their notes, while "i have a letter" expects null. If a key
 * stood here twice, the Map would keep only the later pair.
 */
const dictionary = new Map(
  parseTranslations(`cat = el gato
chicken = el pollo (food) / la gallina (alive)
letter = la carta (mail) / la letra (alphabet)
paper = el papel / el periódico (to read)
soup = la sopa
phone = el teléfono
teacher = el maestro
nice = simpático (a person) / bonito (to look at)
spanish = español
house = la casa
houses = las casas
window = la ventana
brother = el hermano
brothers = los hermanos
people = la gente / las personas
sister = la hermana
feet = los pies
wine = el vino
glass = el vaso (to drink) / el vidrio (material)
next = próximo
salty = salado
hands = las manos
bread = el pan
milk = la leche
museum = el museo
beach = la playa
black = negro
big = grande
tired = cansado
sad = triste
breakfast = el desayuno
expensive = caro
good = bueno
good evening = buenas noches
evening = la noche
quick = rápido
here = aquí
yesterday = ayer
at home = en casa
on the right = a la derecha
in the morning = por la mañana
tomorrow = mañana
monday = el lunes`).map(([english, spanish]) => [english, spanish.split(" / ")]),
);
/**
 * The infinitive comes first here, whereas the dictionary puts the English first. Common verbs
 * needn't be listed: "i never eat chicken" expects "como", although "comer" stands neither here
 * nor in the dictionary.
 */
const verbs: (readonly [infinitive: string, english: string])[] = [
  ["tomar", "take"],
  ["sentarse", "sit"],
  ["estar de acuerdo", "agree"],
  ["irse", "go away"],
  ["importar", "care"],
  ["pescar", "fish"],
  ["hervir", "boil"],
  ["salir", "go out"],
  ["parecerse", "look like"],
  ["ser", "be"],
];
/**
 * An unknown word gives an empty list, never undefined. Because the lookup goes through a Map,
 * "constructor" finds nothing, where a plain object would return an inherited property; two rows
 * below use that word. Keys must match exactly, so "houses" needs an entry of its own beside
 * "house".
 */
const known = (english: string) => dictionary.get(english) ?? [];

// The sentences are lower case, without punctuation or contractions, the form the patterns match.
// Several rows pin down steps that are easy to break. For "tomorrow i am working", the day is
// first moved to the end, giving "trabajo mañana", then cut there and put in front: "mañana
// trabajo". For "he eats bread and she eats chicken", the two pronouns differ, so "él" and "ella"
// are spoken; "i speak spanish and i want bread" repeats its pronoun and leaves it out. In "where
// is my cat please", ", por favor" goes before the closing question mark.
it.each([
  ["a black cat", "un gato negro"],
  ["the expensive houses", "las casas caras"],
  ["a glass of wine", "un vaso de vino"],
  ["chicken soup", "la sopa de pollo"],
  ["black soup", "la sopa negra"],
  ["my spanish teacher", "mi maestro de español"],
  ["the biggest house", "la casa más grande"],
  ["this house", "esta casa"],
  ["my two brothers", "mis dos hermanos"],
  ["two people", "dos personas"],
  ["she is hungry", "tiene hambre"],
  ["my brother is a teacher", "mi hermano es maestro"],
  ["i get up at seven", "me levanto a las siete"],
  ["i am working on monday", "trabajo el lunes"],
  ["my phone does not work", "mi teléfono no funciona"],
  ["it starts at seven", "empieza a las siete"],
  ["i never eat chicken", "nunca como pollo"],
  ["i see my sister", "veo a mi hermana"],
  ["i speak spanish and i want bread", "hablo español y quiero pan"],
  ["my sister is tired", "mi hermana está cansada"],
  ["the houses are very expensive", "las casas son muy caras"],
  ["she is buying bread and milk", "está comprando pan y leche"],
  ["we are going to the beach", "vamos a la playa"],
  ["he has already eaten bread", "ya ha comido pan"],
  ["he does not have a phone", "no tiene teléfono"],
  ["i like wine and milk", "me gustan el vino y la leche"],
  ["on monday", "el lunes"],
  ["they are going to buy a house", "van a comprar una casa"],
  ["i have bought wine", "he comprado vino"],
  ["my brother does not work here", "mi hermano no trabaja aquí"],
  ["he does not work here", "no trabaja aquí"],
  ["my brother works at home", "mi hermano trabaja en casa"],
  ["yesterday i went to the beach with my brother", "ayer fui a la playa con mi hermano"],
  ["i like the houses", "me gustan las casas"],
  ["i went to london", "fui a London"],
  ["can you close the window", "¿puedes cerrar la ventana?"],
  ["where is my cat please", "¿dónde está mi gato, por favor?"],
  ["please close the window", "cierra la ventana, por favor"],
  ["no milk please", "sin leche, por favor"],
  ["no milk", "sin leche"],
  ["what time does the museum open", "¿a qué hora abre el museo?"],
  ["is there a museum here", "¿hay un museo aquí?"],
  ["does your sister like wine", "¿le gusta el vino a tu hermana?"],
  ["i would like a glass of milk", "quisiera un vaso de leche"],
  ["i want to buy a house", "quiero comprar una casa"],
  ["where did you buy it", "¿dónde lo compraste?"],
  ["can you help me", "¿puedes ayudarme?"],
  ["he is looking for my cat", "está buscando a mi gato"],
  ["my feet hurt", "me duelen los pies"],
  ["it is very cold here", "hace mucho frío aquí"],
  ["bigger", "más grande"],
  ["the most expensive", "el más caro"],
  ["too tired", "demasiado cansado"],
  ["so expensive", "tan caro"],
  ["he reads the paper", "lee el periódico"],
  ["a little bread", "un poco de pan"],
  ["little milk", "poca leche"],
  ["the house is on the right", "la casa está a la derecha"],
  ["i get up at seven in the morning", "me levanto a las siete de la mañana"],
  ["he eats bread and she eats chicken", "él come pan y ella come pollo"],
  ["tomorrow we are going to the museum", "mañana vamos al museo"],
  ["the cat is already tired", "el gato ya está cansado"],
  ["i had to work", "tuve que trabajar"],
  ["i have been to the museum", "he estado en el museo"],
  ["see you on monday", "nos vemos el lunes"],
  ["yes they do", null],
  ["i have a letter", null],
  ["i washed my feet", "me lavé los pies"],
  ["i have a good time", null],
  ["the house is nice", null],
  ["my phone does not start", null],
  ["my phone is playing", null],
  ["i want to fry a ball", null],
  ["a purple cat", null],
  ["good evening to my sister", null],
  ["my sister can swim", "mi hermana sabe nadar"],
  ["can i swim", null],
  ["they have taken", "han tomado"],
  ["she gave me a cat", "me dio un gato"],
  ["i want to give him the bread", "quiero darle el pan"],
  ["she washes her hands", "se lava las manos"],
  ["do not touch it", "no lo toques"],
  ["call her", "llámala"],
  ["he is bigger than me", "es más grande que yo"],
  ["she is a teacher", "es maestra"],
  ["i go to bed at ten", "me acuesto a las diez"],
  ["i am learning to swim", "estoy aprendiendo a nadar"],
  ["i would never eat meat", null],
  ["i would never eat chicken", "nunca comería pollo"],
  ["a cat and a house", "un gato y una casa"],
  ["it is monday", "es lunes"],
  ["the soup is salty", null],
  ["the salty soup", "la sopa salada"],
  ["she is sitting", "está sentada"],
  ["i do not agree", "no estoy de acuerdo"],
  ["we used to live here", "vivíamos aquí"],
  ["he has left", "se ha ido"],
  ["i have to go", "tengo que irme"],
  ["my glass", "mi vaso (to drink) / mi vidrio (material)"],
  ["the next house", "la próxima casa"],
  ["some houses", "algunas casas"],
  ["i do not care", null],
  ["the milk is boiling", null],
  ["i like fish", null],
  ["can you swim here", "¿puedes nadar aquí?"],
  ["i am constructor", null],
  ["constructor is black", null],
  ["yesterday i read the paper", "ayer leí el periódico"],
  ["tomorrow i am working", "mañana trabajo"],
  ["we go to the beach in the morning", "vamos a la playa por la mañana"],
  ["my sister wants to be a teacher", "mi hermana quiere ser maestra"],
  ["my phone has to work", "mi teléfono tiene que funcionar"],
  ["my cat has to work", "mi gato tiene que trabajar"],
  ["i want to go out", "quiero salir"],
  ["do not go out", "no salgas"],
  ["bread for breakfast", "el pan para el desayuno"],
  ["the house was sad", null],
  ["they arrived at the museum", null],
  ["when are you eating", null],
  ["where are you from london", null],
  ["where have you been", null],
  ["what does he look like", null],
])("puts %o into Spanish: %o", (english, spanish) => {
  // The comparison is strict: accents, commas and "¿" count, and undefined or an empty string
  // would fail where null is expected. The third argument accepts "london" alone, which lets "i
  // went to london" become "fui a London" without a dictionary entry. The last one returns the
  // whole verb list whatever it is called with.
  expect(
    translateSentence(
      english,
      known,
      (word) => word === "london",
      () => verbs,
    ),
  ).toBe(spanish);
});
