/*
 * Checks `madePhrase` against a small dictionary, so that each expected text shows what is built
 * from single words and not looked up whole. Every row goes through the same call, and a row with
 * null expects that nothing is made.
 */
import { expect, it } from "vitest";
import { wordList } from "../word-list.ts";
import { madePhrase } from "./made-phrases.ts";

/**
 * "Purple" is left out, and the last row counts on that: with an entry for it, "a purple cat"
 * could be made.
 */
const dictionary = new Map(
  wordList(`cat = el gato
house = la casa
houses = las casas
window = la ventana
brother = el hermano
brothers = los hermanos
sister = la hermana
feet = los pies
wine = el vino
glass = el vaso
tennis = el tenis
ball = la pelota
bread = el pan
milk = la leche
museum = el museo
beach = la playa
black = negro
big = grande
tired = cansado
expensive = caro
good = bueno
quick = rápido
here = aquí
yesterday = ayer
at home = en casa
to close = cerrar
to buy = comprar
buying = comprando
bought = comprado
i want = quiero
i eat = como
i like = me gusta
i went = fui
he works = trabaja
he opens = abre
you bought = compraste
to help = ayudar
looking for = buscando
tell me = dime`),
);
/**
 * Always gives a list: "cat" gives one text, and an unknown word gives an empty list.
 */
const known = (english: string) => [dictionary.get(english) ?? []].flat();

// The English is in lower case and without signs, as `madePhrase` expects it. "London" must come
// back with its capital although the text has none.
it.each([
  // Things
  ["a black cat", "un gato negro"],
  ["the expensive houses", "las casas caras"],
  ["a glass of wine", "un vaso de vino"],
  ["tennis ball", "la pelota de tenis"],
  ["the biggest house", "la casa más grande"],
  ["this house", "esta casa"],
  ["my two brothers", "mis dos hermanos"],
  // What somebody is and does
  ["my sister is tired", "mi hermana está cansada"],
  ["the houses are very expensive", "las casas son muy caras"],
  ["she is buying bread and milk", "está comprando pan y leche"],
  ["we are going to the beach", "vamos a la playa"],
  ["they are going to buy a house", "van a comprar una casa"],
  ["i have bought wine", "he comprado vino"],
  ["my brother does not work here", "mi hermano no trabaja aquí"],
  ["he does not work here", "no trabaja aquí"],
  ["my brother works at home", "mi hermano trabaja en casa"],
  ["yesterday i went to the beach with my brother", "ayer fui a la playa con mi hermano"],
  ["i like the houses", "me gustan las casas"],
  ["i went to london", "fui a London"],
  // Questions and wishes
  ["can you close the window", "¿puede cerrar la ventana?"],
  ["where is my cat please", "¿dónde está mi gato, por favor?"],
  ["what time does the museum open", "¿a qué hora abre el museo?"],
  ["is there a museum near here", "¿hay un museo cerca?"],
  ["i would like a glass of milk", "quisiera un vaso de leche"],
  ["i want to buy a house", "quiero comprar una casa"],
  ["where did you buy it", "¿dónde lo compraste?"],
  ["can you help me", "¿puede ayudarme?"],
  ["he is looking for my cat", "está buscando mi gato"],
  ["my feet hurt", "me duelen los pies"],
  ["it is very cold here", "hace mucho frío aquí"],
  // Other words
  ["bigger", "más grande"],
  ["the most expensive", "el más caro"],
  ["quickly", "rápidamente"],
  // A word that it doesn't know
  ["i want to fry a ball", null],
  ["a purple cat", null],
])("puts %o into Spanish: %o", (english, spanish) => {
  // Only "london" counts as a name, so no other unknown word can get through as one.
  expect(madePhrase(english, known, (word) => word === "london")).toBe(spanish);
});
