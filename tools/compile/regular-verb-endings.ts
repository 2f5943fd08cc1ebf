/*
 * Conjugates a verb for the ending lessons and splits each form at the infinitive's stem, so that
 * endings can be listed, shown in bold or joined again for speech. The Spanish rows come from one
 * function, the English rows from another, and the table joins them by row number, so both must
 * keep the same order and length. An empty form marks a person without an imperative.
 */
import { missingImperativeMark } from "../../app/players/verb-endings/verb-ending.ts";
import { englishVerbForSubject } from "../../course/english/conjugate.ts";
import { firstPersonEnglish } from "../../course/english/verb-phrase.ts";
import type { BilingualText } from "../../course/lesson-content.ts";
import { conjugate } from "../../course/spanish/conjugate.ts";
import { formsInTense } from "../../course/verb/lesson-outlines.ts";
import type { SpanishTense } from "../../course/verb/spanish-tenses.ts";
import { endingLessonVerbs } from "../../course/verb/verb-ending-lessons.ts";
import { tablePersons } from "./conjugation-tables.ts";

interface Form {
  before: string;
  verb: string;
}

/**
 * Drops the two-letter ending: "hablar" gives "habl".
 */
export const regularStem = (infinitive: string) => infinitive.slice(0, -2);

export function verbFormsByPerson(infinitive: string, tense: SpanishTense): Form[] {
  if (tense === "imperative") {
    const { tú, "no tú": notYou, usted, nosotros, ustedes } = conjugate(infinitive).imperative;
    // The blanks at both ends line up with the "-" rows in `englishRows`. Row 2 is the negative
    // order.
    const verbs = ["", tú, notYou, usted, nosotros, ustedes, ""];
    return verbs.map((verb, row) => ({ before: row === 2 ? "no " : "", verb }));
  }
  const forms = formsInTense(infinitive, tense);
  return tablePersons.map(({ label, form }) => {
    // The verb is the last word: "he hablado" gives "hablado" with the auxiliary "he". Simple
    // forms have no auxiliary.
    const [verb = "", auxiliary] = forms[form].split(" ").reverse();
    const conjunction = tense === "subjunctive" ? "que " : "";
    return { before: `${conjunction}(${label}) ${auxiliary ? `${auxiliary} ` : ""}`, verb };
  });
}

function englishRows(verb: string, tense: SpanishTense): string[] {
  if (tense === "imperative") {
    const orders = [
      `${verb} (informal)`,
      `don't ${verb} (informal)`,
      `${verb} (formal)`,
      `let's ${verb}`,
      `${verb} (plural)`,
    ];
    return ["-", ...orders, "-"];
  }
  const phrase = firstPersonEnglish({ english: verb }, tense);
  return tablePersons.map((person) => {
    const said =
      tense === "subjunctive"
        ? `that ${person.subject} ${verb}`
        : `${person.subject} ${englishVerbForSubject(phrase, person.english)}`;
    return "register" in person ? `${said} (${person.register})` : said;
  });
}

/**
 * Cuts by length without comparing letters, so each form must begin with the infinitive's stem.
 * Empty forms give empty endings.
 */
export const verbEndingsOf = (infinitive: string, tense: SpanishTense) =>
  verbFormsByPerson(infinitive, tense).map(({ verb }) => verb.slice(regularStem(infinitive).length));

export function verbEndingTableRows(infinitive: string, tense: SpanishTense): BilingualText[] {
  const english = englishRows(endingLessonVerbs[infinitive]!.english, tense);
  const stem = regularStem(infinitive);
  return verbFormsByPerson(infinitive, tense).map(({ before, verb }, row) => ({
    foreign: verb
      ? `${before}${stem}<strong>${verb.slice(stem.length)}</strong>`
      : `<strong>${missingImperativeMark}</strong>`,
    english: english[row]!,
  }));
}

/**
 * Keeps the first of two pronouns: "(él/ella) " becomes "él ". Empty forms stay as empty texts, so
 * that row numbers still match.
 */
export const spokenVerbForms = (infinitive: string, tense: SpanishTense) =>
  verbFormsByPerson(infinitive, tense).map(({ before, verb }) =>
    verb ? before.replace(/\((\S+?)(?:\/\S+)?\)/, "$1") + verb : "",
  );
