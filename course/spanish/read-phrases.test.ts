import { expect, it } from "vitest";
import { wordList } from "../word-list.ts";
import { readPhrase } from "./read-phrases.ts";

const dictionary = new Map(
  wordList(`ayer = yesterday
gato = cat
perros = dogs
hermano = brother
casa = house
playa = beach
naranja = orange
agua = water
jugo = juice
vaso = glass
negro = black
cansado = tired
grande = big
muy = very
ir = to go
comer = to eat
comido = eaten
duerme = he/she/it sleeps
es = he/she/it is
está = he/she/it is
fuimos = we went
quiero = I want
habíamos = we had
acabo de = I have just
tengo ganas de = I feel like
me gustan = I like
lo = him`),
);

it.each([
  ["el gato negro duerme en la casa", "the black cat sleeps in the house"],
  ["mi hermano está cansado", "my brother is tired"],
  ["es muy grande", "he/she/it is very big"],
  ["fuimos a la playa con los perros", "we went to the beach with the dogs"],
  ["hemos comido", "we have eaten"],
  ["no quiero comer", "I don't want to eat"],
  ["ayer fui a la playa", "yesterday I went to the beach"],
  ["quiero ir a la playa", "I want to go to the beach"],
  ["me gustan los perros", "I like dogs"],
  ["me gusta el agua", "I like water"],
  ["me gusta la casa", "I like the house"],
  // It has no verb.
  ["jugo de naranja", null],
  ["el zorro duerme", null],
])("reads %o: %o", (spanish, english) => {
  expect(readPhrase(spanish, (text) => [dictionary.get(text) ?? []].flat())).toBe(english);
});
