/*
 * Checks the helpers that derive forms of Spanish and English words: plurals, the other gender of
 * a person, verb forms and verbs with attached pronouns. Each table row pairs an input with its
 * exact result, including capitals. Where a helper finds no form, the row expects null or an empty
 * list.
 */
import { expect, it } from "vitest";
import { englishPlural } from "../english/plurals.ts";
import { englishOfVerbWithPronouns } from "./attached-pronouns.ts";
import { feminineOfPerson, ofOtherGender, pluralOfNounPhrase } from "./noun-forms.ts";
import { formsOfVerb } from "./verb-forms.ts";

// Accents move with the stress: "joven" gains one and "autobús" loses its own. Adjectives agree,
// as in "osos polares", but words after "de" or "al" stay as they are.
it.each([
  ["El avión", "Los aviones"],
  ["la luz", "las luces"],
  ["El joven", "Los jóvenes"],
  ["El lunes", "Los lunes"],
  ["El autobús", "Los autobuses"],
  ["El mes", "Los meses"],
  ["El menú", "Los menús"],
  ["El agua", "Las aguas"],
  ["el crimen", "los crímenes"],
  ["la papa al horno", "las papas al horno"],
  ["la memoria USB", "las memorias USB"],
  ["el acta de nacimiento", "las actas de nacimiento"],
  ["el país", "los países"],
  ["el paraguas", "los paraguas"],
  ["El oso polar", "Los osos polares"],
  ["La estación de tren", "Las estaciones de tren"],
])("several of %s are %s", (one, several) => expect(pluralOfNounPhrase(one)).toBe(several));

// "Zapato" ends in -o like many words for men, but it is a thing, so the result must be null.
it.each([
  ["El profesor", "La profesora"],
  ["el compañero de clase", "la compañera de clase"],
  ["El zapato", null],
])("%s, and of a woman %s", (man, woman) => expect(feminineOfPerson(man)).toBe(woman));

// This works in both directions and returns a list, because "cliente" has two feminine forms.
// Their order counts too.
it.each([
  ["El compañero de clase", ["la compañera de clase"]],
  ["El cliente", ["la clienta", "la cliente"]],
  ["la maestra", ["el maestro"]],
  ["La música", []],
  ["El vaso", []],
])("%s may be %j", (person, others) => expect(ofOtherGender(person)).toEqual(others));

// Uncountable nouns give null, but words such as "Scissors" come back unchanged. Of "work / job"
// only the countable half remains.
it.each([
  ["Wife", "Wives"],
  ["Firefighter", "Firefighters"],
  ["Police station", "Police stations"],
  ["Glass of water", "Glasses of water"],
  ["Mother-in-law", "Mothers-in-law"],
  ["Lemon, lime", "Lemons, limes"],
  ["Goldfish", "Goldfish"],
  ["Stomach", "Stomachs"],
  ["Beach", "Beaches"],
  ["Scissors", "Scissors"],
  ["Field", "Fields"],
  ["Track and field", null],
  ["Honesty", null],
  ["Chair", "Chairs"],
  ["Curtains", "Curtains"],
  ["baker's", "baker's"],
  ["housewife", "housewives"],
  ["day off", "days off"],
  ["work / job", "jobs"],
  ["ATM", "ATMs"],
  ["Milk", null],
])("several of %s are %s", (one, several) => expect(englishPlural(one)).toBe(several));

// A form with several meanings has them in one string, separated by " / ". Reflexive verbs are
// found with their pronoun and without it.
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
  ["Sangrar", "bleed", "sangro", "I bleed"],
  ["Sangrar", "bleed", "sangra", "he/she/it bleeds / you bleed (formal) / bleed!"],
  ["Acostarse", "lie down", "me acosté", "I lay down"],
  ["Soler", "usually do", "solían", "they used to / you used to (plural)"],
])("%s (%s): %s is %s", (infinitive, english, form, meaning) => {
  // If a form came twice, the map would keep its last meaning.
  expect(new Map(formsOfVerb({ infinitive, english })).get(form)).toBe(meaning);
});

// "Dámelo" must lose its accent to match "da". "Tomate" stays null although "toma" is known and
// "te" is a pronoun.
it.each([
  ["verte", "to see you"],
  ["dámelo", "give him/it to me!"],
  ["mirándola", "watching her/it"],
  ["preocuparnos", "to worry"],
  ["tomate", null],
])("%s says %s", (word, english) => {
  const known = new Map([
    ["ver", "to see"],
    ["da", "he/she/it gives / give!"],
    ["mirando", "watching"],
    ["preocuparse", "to worry"],
    ["toma", "he/she/it takes"],
  ]);
  expect(englishOfVerbWithPronouns(word, known)).toBe(english);
});
