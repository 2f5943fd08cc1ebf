/*
 * Tests which typed verb forms count as right, using sentences from real verb lessons. Each case
 * is judged twice against the same sentence: with the item as the lesson supplies it, and after
 * `withSynonymVerbs` has added the forms of synonymous verbs. The cases therefore depend on the
 * course content, and changing a lesson's sentences or the synonym list can change a verdict.
 */
import { expect, it } from "vitest";
import { judgeSpelling } from "../../app/exercise/answers/answer-spelling-check.ts";
import { askedVerbForm, verbSpellingRules } from "../../app/players/verb/gap-questions.ts";
import { lessonContent } from "../lesson-content-and-media.ts";
import { withSynonymVerbs } from "./accepted-verb-forms.ts";

// The columns are a name for the test title, the lesson, the sentence counted from 1, the typed
// text, the verdict for the item itself and the verdict with synonyms. Where the last two differ,
// as for "acabaremos", the form is right only if another verb may be used. Neighboring cases often
// show both sides of a rule: in sentence 4 of lesson 10, "vas tú" is right and "tú vas" is wrong,
// because `withSubject` puts the subject behind the verb in a question.
it.each([
  ["another tense of the same form", 23, 3, "acepto", "accents", "accents"],
  ["another person", 23, 3, "aceptas", "wrong", "wrong"],
  ["another verb that looks alike", 87, 5, "vendrán", "wrong", "wrong"],
  ["a form that later lessons teach", 116, 2, "grite", "wrong", "wrong"],
  ["who does it", 13, 2, "yo quiero", "right", "right"],
  ["who does it, after a question word", 10, 4, "tú vas", "wrong", "wrong"],
  ["who does it, behind the verb of a question", 10, 4, "vas tú", "right", "right"],
  ["who does it, in the middle of a sentence", 114, 3, "nosotros trabajamos", "right", "right"],
  ["who likes it", 66, 2, "a mí me gusta", "right", "right"],
  ["who likes it, as nobody says it", 66, 2, "yo me gusta", "wrong", "wrong"],
  ["who does it, after si", 98, 2, "tú tomas", "right", "right"],
  ["who does it, though named", 41, 5, "yo manejaré", "wrong", "wrong"],
  ["the same verb with a pronoun", 37, 3, "se decidió", "right", "right"],
  ["the same verb with a pronoun behind", 42, 2, "comiéndome", "right", "right"],
  ["the everyday future", 30, 5, "van a llamar", "right", "right"],
  ["the everyday future with its pronoun in front", 53, 5, "van a acostar", "right", "right"],
  ["the everyday future with its pronoun behind", 49, 5, "vamos a vestirnos", "right", "right"],
  ["what was going on", 78, 4, "solías leer", "right", "right"],
  ["what was going on, a form of estar", 63, 4, "estaban aprendiendo", "right", "right"],
  ["the same in the wrong person", 63, 4, "estaba aprendiendo", "wrong", "wrong"],
  ["what one wears", 112, 4, "estábamos llevando", "wrong", "wrong"],
  ["several things", 71, 5, "me van a encantar", "right", "right"],
  ["another verb", 46, 5, "acabaremos", "wrong", "right"],
  ["another verb in the everyday future", 46, 5, "vamos a acabar", "wrong", "right"],
  ["another verb with a pronoun", 96, 2, "se detienen", "wrong", "right"],
  ["another verb with the pronoun of the first", 73, 1, "reunirme", "wrong", "right"],
  ["another verb that means more", 46, 3, "acabó", "wrong", "wrong"],
  ["another verb, whose pronoun has no place after me", 95, 3, "se robó", "wrong", "wrong"],
  ["what would have been", 169, 4, "hubiera", "right", "right"],
  ["what would have been, in its other form", 169, 4, "hubiese", "right", "right"],
  ["what has been", 55, 3, "has odiado", "right", "right"],
  ["what has been, in the wrong person", 55, 3, "ha odiado", "wrong", "wrong"],
  ["a doubt about what is going on", 156, 6, "estén celebrando", "right", "right"],
  ["an order with another verb", 166, 4, "trate de", "right", "right"],
  ["an infinitive with a pronoun that agrees", 96, 1, "pararse", "right", "right"],
  ["an infinitive with one that doesn't", 96, 1, "pararme", "wrong", "wrong"],
  ["the same of me", 112, 1, "ponerme", "wrong", "right"],
  ["an infinitive that needs no pronoun", 109, 1, "despertar", "right", "right"],
  ["what somebody is just doing", 89, 2, "está sentando", "right", "right"],
])("%s: verb %i, sentence %i, %j", async (_, lesson, sentence, typed, itself, amongOthers) => {
  const content = await lessonContent("verb", lesson);
  // Content without `pairs` has no sentences to pick from, so the test stops with a clear error.
  if (!content || !("pairs" in content)) throw new Error("no lesson on verbs");
  // A sentence stands at every second item: sentence 3 is at index 5. This matches
  // `sentenceOutlineOf`, which halves the card's item number to find the sentence.
  const item = content.items[2 * sentence - 1]!;
  // Only the rules differ between the two verdicts; the expected answer comes from the unchanged
  // item both times.
  const verdicts = [item, withSynonymVerbs(item)].map(
    (asked) => judgeSpelling(askedVerbForm(item.foreign), typed, verbSpellingRules(content.kind, asked)).kind,
  );
  expect(verdicts).toEqual([itself, amongOthers]);
});
