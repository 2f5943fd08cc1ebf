/*
 * Checks the English of verbs with attached pronouns, looked up in a small map of verb forms, and
 * then their spelling when they were typed without accents. The two tables share no data.
 */
import { expect, it } from "vitest";
import { accentedVerbsWithPronouns, englishOfVerbWithPronouns } from "./attached-pronoun-translation.ts";

it.each([
  ["verte", "to see you"],
  ["dámelo", "give it to me!"],
  ["cuéntaselo", "tell it to him/her/them!"],
  ["llévatelo", "take it!"],
  ["mirándola", "watching her/it"],
  ["preocuparnos", "to worry"],
  ["hacerlo", "to do it"],
  ["cogerlo", "to take him/it (vulgar in Latin America)"],
  ["llamarte", "to call you"],
  ["pásame", "pass me!"],
  ["espéreme", "wait for me! (formal)"],
  ["explícame", "explain to me!"],
  ["explícalo", "explain it!"],
  ["apágala", "turn it off!"],
  ["ganarte", "to beat you"],
  ["tomárselo", "to take it"],
  ["tomate", null],
])("%s says %s", (word, english) => {
  // No key has a written accent, so "cuéntaselo" is found only once "cuénta" has become "cuenta".
  // "Llamarte" must pass over "llamarse" and take "llamar". "Toma" has no command here, which
  // leaves "tomate" null.
  const known = new Map([
    ["ver", "to see"],
    ["hacer", "to do / to make"],
    ["coger", "to take (vulgar in Latin America)"],
    ["da", "he/she/it gives / give!"],
    ["mirando", "watching"],
    ["preocuparse", "to worry"],
    ["toma", "he/she/it takes"],
    ["tomar", "to take"],
    ["llamar", "to call"],
    ["llamarse", "to be called"],
    ["pasa", "happen! / pass!"],
    ["espere", "hope! (formal) / wait! (formal)"],
    ["explica", "explain!"],
    ["apaga", "turn off!"],
    ["ganar", "to win"],
    ["lleva", "he/she/it takes / take!"],
    ["cuenta", "he/she/it tells / count! / tell!"],
  ]);
  expect(englishOfVerbWithPronouns(word, known)).toBe(english);
});

it.each([
  ["traigame", "tráigame"],
  ["sientese", "siéntese"],
  ["darmelo", "dármelo"],
  ["dimelo", "dímelo"],
  ["dime", "dime"],
  ["extranarte", "extrañarte"],
])("%s is written %s", (typed, word) => {
  const accented = (form: string) => (form === "extranar" ? ["extrañar"] : []);
  // The result holds a candidate for each split and spelling: "darmelo" is tried as "dar" with
  // "me" and "lo", and as "darme" with "lo".
  expect(accentedVerbsWithPronouns(typed, accented)).toContain(word);
});
