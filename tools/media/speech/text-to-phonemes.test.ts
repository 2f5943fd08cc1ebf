/*
 * Checks the exact phoneme line that a text becomes, since stress signs, spaces and voice marks
 * all count in the comparison. Whole texts go through `toPhonemes`, single Spanish words straight
 * to `spanishWordPhonemes`, so no voice model is needed.
 */
import { expect, test } from "vitest";
import { spanishWordPhonemes } from "./spanish-phonemes.ts";
import { toPhonemes } from "./text-to-phonemes.ts";

// A gap between words becomes `→,_`, but one with no letter or digit after it leaves only `→`: "Yo
// ___ en la _ _ _." has both.
test.each([
  ["en", "The word [cena] means dinner.", "ðə wˈɜɹd, sˈena, mˈinz dˈɪnəɹ."],
  ["en", "[Más o menos] is more or less.", "mˈas o mˈenos ɪz mˈɔɹ ɔɹ lˈɛs."],
  ["en", "Ana's dogs stopped at 15 boxes.", "ˈanaz dˈɔɡz stˈɑpt æt fˌɪftˈin bˈɑksᵻz."],
  ["en", "My parents' TV: it's 'true'.", "mI pˈɛɹᵊnts tˌivˈi: ɪts tɹˈu."],
  ["en", "The A rule. A verb in -ar.", "ði ˈA ɹˈul. ɐ vˈɜɹb ɪn ˈaɾ."],
  ["en", "I used to live very close. Close it!", "ˌI jˈust tə lˈɪv vˈɛɹi klˈOs. klˈOz ɪt!"],
  ["en", "The nicest babies owed it to her.", "ðə nˈIsəst bˈAbiz ˈOd ɪt tə hˌɜɹ."],
  ["en", "Excuse me. I have an excuse: I read it.", "ɪkskjˈuz mˌi. ˌI hæv æn ɪkskjˈus: ˌI ɹˈɛd ɪt."],
  ["en", "Travel Story - Episode 1", "tɹˈævᵊl stˈɔɹi, ˈɛpəsˌOd wˈʌn"],
  ["es", "Lo, La. A. Me lo das.", "lˈo, lˈa. ˈa. me lo dˈas."],
  ["es", "/e/", "ˈe"],
  ["es", "¿Hablas inglés? Hablas inglés.", "¿ˈaβlas iŋɡlˈes↗? ˈaβlas iŋɡlˈes."],
  ["es", "¿Y qué hora es? ¿Café o té?", "¿i kˈe ˈoɾa ˈes? ¿kafˈe o tˈe?"],
  ["es", "Emma, ¿cómo estás?", "ˈema, ¿kˈomo estˈas?"],
  ["en", "Where is Ms. Torres?", "wˌɛɹ ɪz mˈɪz tˈɔɹəs?"],
  ["en", "Is it [casa]? Where?", "ɪz ɪt, kˈasa↗? wˌɛɹ?"],
  ["es", "Pan, leche y queso.", "pˈan→, lˈeʧe→ i kˈeso."],
  ["es", "Yo ___ en la _ _ _.", "jˈo→,_ en la→."],
] as const)("%s: %s", (language, text, line) => {
  expect(toPhonemes(text, language)).toBe(line);
});

test("Spanish words get the phonemes of Latin America", () => {
  // In "ciudad" the first d is soft after a vowel, while the last stays hard because nothing
  // follows it. "constructor" ends in r, so its third syllable is stressed and its first gets the
  // weaker `ˌ`.
  const words = {
    "cinco zapatos excelentes": "sˈiŋko sapˈatos ˌekselˈentes",
    "guitarra pingüino gente": "ɡitˈara piŋɡwˈino xˈente",
    "rojo, pero perro": "rˈoxo, pˈeɾo pˈero",
    "feliz país, ciudad aérea": "felˈis paˈis, sjuðˈad aˈeɾea",
    "México, taxi, Emma": "mˈexiko, tˈaksi, ˈema",
    constructor: "kˌonstɾuktˈoɾ",
    "rápidamente, completamente": "rˈapiðamˈente, komplˈetamˈente",
  };
  // Only runs of letters are replaced, so commas and spaces must come through unchanged.
  for (const [written, spoken] of Object.entries(words))
    expect(written.replace(/\p{L}+/gu, spanishWordPhonemes)).toBe(spoken);
});
