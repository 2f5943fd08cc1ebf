/*
 * Runs translateIntoEnglish over a table of Spanish sentences and compares each result with the
 * exact English expected, or with null where the translator has to give up. A small dictionary and
 * a two-verb list are built once, and every row only reads them, so the rows don't depend on each
 * other's order. A row passes when the grammar rules and these few words together give the whole
 * sentence, which is why a new row may also need a new dictionary entry.
 */
import { expect, it } from "vitest";
import { parseTranslations } from "../../parse-translations.ts";
import { translateIntoEnglish } from "./into-english.ts";

/**
 * Each value becomes a list, split only at a slash with spaces around it: "vino" gives "he/she/it
 * came" and "wine". The order counts, because the translator takes the first entry that suits the
 * grammar. Adjectives stand in their base form, so "cansada" is found through "cansado".
 */
const dictionary = new Map(
  parseTranslations(`cerveza = beer
agua = water
huevo = egg
perro = dog
perros = dogs
hermana = sister
hermanos = brothers and sisters
madre = mother
playa = beach
puerta = door
tren = train
cuenta = check (restaurant) / account
pasaporte = passport
vino = he/she/it came / wine
abierto = open
grande = big
cansado = tired
aburrido = bored
café = coffee
tarde = late
lunes = Monday
veinte = twenty
dos = two
ir a casa = to go home
méxico = Mexico
quito = I take off
gente = people
manos = hands
te vayas = that you leave
toque = touch! (formal)
toques = that you touch
esperes = that you wait`).map(([spanish, english]) => [spanish, english.split(" / ")]),
);
/**
 * Consulted only for a verb with nothing after it, as in "no me acuerdo". In "enciendo la puerta"
 * an object follows, so the translator passes on an empty list instead.
 */
const verbs: (readonly [infinitive: string, english: string])[] = [
  ["acordarse", "remember"],
  ["encender", "turn on"],
];

it.each([
  ["quiero una cerveza", "I want a beer"],
  ["tengo dos hermanos", "I have two siblings"],
  ["un huevo grande", "a big egg"],
  ["no bebo agua", "I don't drink water"],
  ["ella quiere el vino", "she wants the wine"],
  ["mi hermana está cansada", "my sister is tired"],
  ["la puerta está abierta", "the door is open"],
  ["es mi hermana", "she is my sister"],
  ["está muy cansado", "he/she/it is very tired"],
  ["hoy es lunes", "today is Monday"],
  ["soy de méxico", "I am from Mexico"],
  ["tengo veinte años", "I am twenty years old"],
  ["tengo mucha hambre", "I am very hungry"],
  ["he perdido mi pasaporte", "I have lost my passport"],
  ["estamos esperando el tren", "we are waiting for the train"],
  ["voy a comprar un perro", "I am going to buy a dog"],
  ["quiero ir a casa", "I want to go home"],
  ["ayer fui a la playa", "yesterday I went to the beach"],
  ["compré un huevo para mi madre", "I bought an egg for my mother"],
  ["no me acuerdo", "I don't remember"],
  ["no te puedo ayudar", "I can't help you"],
  ["me puedes ayudar", "can you help me?"],
  ["me trae la cuenta por favor", "can you bring me the check, please?"],
  ["me gustan los perros", "I like dogs"],
  ["me llamo ana", "my name is Ana"],
  ["hay un perro aquí", "there is a dog here"],
  ["dónde está mi pasaporte", "where is my passport?"],
  ["a qué hora sale el tren", "what time does the train leave?"],
  ["qué estás haciendo", "what are you doing?"],
  ["cierra la puerta", "close the door! / he/she/it closes the door"],
  ["no lo toques", "don't touch it!"],
  ["no te vayas", "don't leave!"],
  ["quiero a mi hermana", "I love my sister"],
  ["vivo en una playa grande", "I live at a big beach"],
  ["hay agua", "there is water"],
  ["quién quiere una cerveza", "who wants a beer?"],
  ["qué comen los perros", "what do the dogs eat?"],
  ["cuándo abre la playa", "when does the beach open?"],
  ["está tu madre en casa?", "is your mother at home?"],
  ["es un perro grande?", "is it a big dog?"],
  ["cómo es tu perro", "what is your dog like?"],
  ["usted comió un huevo", "you ate an egg"],
  ["la gente está cansada", "the people are tired"],
  ["era un perro", "it was a dog"],
  ["estaba cansado", "I/he/she/it was tired"],
  ["no, soy de méxico", "no, I am from Mexico"],
  ["los lunes bebo agua", "on Mondays I drink water"],
  ["son las dos", "it is two o'clock"],
  ["perdí el tren", "I missed the train"],
  ["no encuentro mi pasaporte", "I can't find my passport"],
  ["espero en la playa", "I am waiting at the beach"],
  ["el perro está debajo del tren", "the dog is under the train"],
  ["me lavo las manos", "I wash my hands"],
  ["el mío es grande", "mine is big"],
  ["qué grande", "how big!"],
  ["estaba esperando el tren", "I/he/she/it was waiting for the train"],
  ["tomo café", "I drink coffee"],
  ["quiero tomar agua", "I want to drink water"],
  ["cierra la puerta por favor", "close the door, please!"],
  ["esta noche bebo agua", "tonight I drink water"],
  ["esta tarde bebe agua", null],
  ["soy aburrido", null],
  ["como un perro", null],
  ["qué vino", null],
  ["llevo dos años aquí", null],
  ["soy de quito", null],
  ["no tengo pasaporte", null],
  ["no me esperes", null],
  ["te compro una cerveza", null],
  ["enciendo la puerta", null],
  ["quiero una jirafa", null],
])("puts %o into English: %o", (spanish, english) => {
  // Unknown words must give an empty list, since the translator calls map and find on the result
  // directly.
  const lookUp = (text: string) => dictionary.get(text) ?? [];
  expect(translateIntoEnglish(spanish, lookUp, () => verbs)).toBe(english);
});
