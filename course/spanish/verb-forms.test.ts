/*
 * Checks the English that formsOfVerb gives for single Spanish forms. Each row names a verb and
 * one of its forms, and the expected text is compared exactly, so the order of joined meanings and
 * the hints in parentheses count too.
 */
import { expect, it } from "vitest";
import { formsOfVerb } from "./verb-forms.ts";

it.each([
  ["Hablar", "talk / speak", "habla", "he/she/it speaks / you speak (formal) / speak!"],
  ["Tener", "have", "tuviéramos", "if we had"],
  ["Despertarse", "wake up", "me despierto", "I wake up"],
  ["Despertarse", "wake up", "despierto", "I wake up"],
  ["Cerrar", "close", "cerradas", "closed"],
  ["Gustar", "like", "me gustan", "I like"],
  ["Gustar", "like", "les gusta", "they like"],
  ["Poder", "be able to", "pudiendo", "being able to"],
  ["Describir", "describe", "descritas", "described"],
  ["Suponer", "suppose", "supón", "suppose!"],
  ["Transmitir", "transmit", "transmitiendo", "transmitting"],
  ["Vencer", "beat", "vencido", "beaten"],
  ["Vencer", "beat", "vence", "he/she/it beats / you beat (formal) / beat!"],
  ["Fundar", "found", "funda", "he/she/it founds / you found (formal) / found!"],
  ["Encontrar", "find", "encontró", "he/she/it found / you found (formal)"],
  ["Escupir", "spit", "escupió", "he/she/it spat / you spat (formal)"],
  ["Sangrar", "bleed", "sangro", "I bleed"],
  ["Sangrar", "bleed", "sangra", "he/she/it bleeds / you bleed (formal) / bleed!"],
  ["Acostarse", "lie down", "me acosté", "I lay down"],
  ["Soler", "usually do", "solían", "they used to / you used to (plural)"],
])("%s (%s): %s is %s", (infinitive, english, form, meaning) => {
  // The Map keeps the last pair of a repeated form. "Hablar" yields "habla" once for "talk" and
  // once for "speak", so the first row expects only the "speak" meanings.
  expect(new Map(formsOfVerb({ infinitive, english })).get(form)).toBe(meaning);
});
