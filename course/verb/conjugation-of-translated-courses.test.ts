import { expect, it } from "vitest";
import { conjugationRules as french } from "../french/conjugate.ts";
import { conjugationRules as german } from "../german/conjugate.ts";
import { conjugationTableSettings } from "../german/conjugation-table-settings.ts";
import { conjugationRules as italian } from "../italian/conjugate.ts";
import { conjugationRules as portuguese } from "../portuguese/conjugate.ts";
import type { ConjugationRules, TranslatedTense } from "./conjugation-rules-of-translated-courses.ts";
import { tableRowsInAllTenses, tableRowsInTense, tenseOfMenuRow } from "./conjugation-tables-of-translated-courses.ts";

const systems: Record<string, ConjugationRules> = { french, german, italian, portuguese };

it.each<[language: string, infinitive: string, tense: TranslatedTense, forms: string]>([
  ["french", "Manger", "present", "je mange, tu manges, il mange, nous mangeons, vous mangez, ils mangent"],
  ["french", "Acheter", "future", "j'achèterai, tu achèteras, il achètera, nous achèterons, vous achèterez, ils achèteront"],
  ["french", "Recevoir", "present", "je reçois, tu reçois, il reçoit, nous recevons, vous recevez, ils reçoivent"],
  ["french", "S'habiller", "past", "je me suis habillé(e), tu t'es habillé(e), il s'est habillé(e), nous nous sommes habillé(e)s, vous vous êtes habillé(e)s, ils se sont habillé(e)s"],
  ["french", "Aller", "subjunctive", "que j'aille, que tu ailles, qu'il aille, que nous allions, que vous alliez, qu'ils aillent"],
  ["french", "Se lever", "imperative", "lève-toi, levons-nous, levez-vous"],
  ["french", "Pleuvoir", "subjunctive", "qu'il pleuve, qu'ils pleuvent"],
  ["french", "S'habiller", "immediate future", "je vais m'habiller, tu vas t'habiller, il va s'habiller, nous allons nous habiller, vous allez vous habiller, ils vont s'habiller"],
  ["german", "Fahren", "present", "ich fahre, du fährst, er fährt, wir fahren, ihr fahrt, Sie fahren, sie fahren"],
  ["german", "Sich anziehen", "past", "ich habe mich angezogen, du hast dich angezogen, er hat sich angezogen, wir haben uns angezogen, ihr habt euch angezogen, Sie haben sich angezogen, sie haben sich angezogen"],
  ["german", "Gefallen", "present", "mir gefällt / gefallen, dir gefällt / gefallen, ihm gefällt / gefallen, uns gefällt / gefallen, euch gefällt / gefallen, Ihnen gefällt / gefallen, ihnen gefällt / gefallen"],
  ["german", "Ankommen", "imperfect", "ich kam an, du kamst an, er kam an, wir kamen an, ihr kamt an, Sie kamen an, sie kamen an"],
  [
    "german",
    "Ins Bett gehen",
    "future",
    "ich werde ins Bett gehen, du wirst ins Bett gehen, er wird ins Bett gehen, wir werden ins Bett gehen, ihr werdet ins Bett gehen, Sie werden ins Bett gehen, sie werden ins Bett gehen",
  ],
  ["german", "Lassen / Verlassen", "imperative", "verlass!, verlassen wir!, verlasst!, verlassen Sie!"],
  ["italian", "Cercare", "present", "io cerco, tu cerchi, Lei cerca, lui cerca, noi cerchiamo, voi cercate, Loro cercano, loro cercano"],
  [
    "italian",
    "Andare a letto",
    "past",
    "io sono andato/ta a letto, tu sei andato/ta a letto, Lei è andato/ta a letto, lui è andato/ta a letto, noi siamo andati/te a letto, voi siete andati/te a letto, Loro sono andati/te a letto, loro sono andati/te a letto",
  ],
  ["italian", "Venire", "conditional", "io verrei, tu verresti, Lei verrebbe, lui verrebbe, noi verremmo, voi verreste, Loro verrebbero, loro verrebbero"],
  [
    "italian",
    "Crescere",
    "past perfect",
    "io ero cresciuto/a, tu eri cresciuto/a, Lei era cresciuto/a, lui era cresciuto/a, noi eravamo cresciuti/e, voi eravate cresciuti/e, Loro erano cresciuti/e, loro erano cresciuti/e",
  ],
  ["italian", "Vivere", "past", "io ho vissuto, tu hai vissuto, Lei ha vissuto, lui ha vissuto, noi abbiamo vissuto, voi avete vissuto, Loro hanno vissuto, loro hanno vissuto"],
  ["italian", "Svegliarsi", "imperative", "svegliati, non svegliarti, svegliamoci, svegliatevi"],
  ["portuguese", "Chegar", "past", "eu cheguei, tu chegaste, você chegou, ele chegou, nós chegamos, vocês chegaram, eles chegaram"],
  ["portuguese", "Vestir-se", "present progressive", "eu estou me vestindo, tu estás te vestindo, você está se vestindo, ele está se vestindo, nós estamos nos vestindo, vocês estão se vestindo, eles estão se vestindo"],
  ["portuguese", "Sair", "subjunctive", "que eu saia, que tu saias, que você saia, que ele saia, que nós saiamos, que vocês saiam, que eles saiam"],
  ["portuguese", "Trazer", "imperative", "traz, não tragas, traga, tragamos, tragam"],
])("%s: %s in the %s", (language, infinitive, tense, forms) => {
  expect(systems[language]!.formsIn(infinitive, tense).join(", ")).toBe(forms);
});

it.each([
  [26, "mögen", "like", "er möchte, he would like"],
  [21, "können", "be able to", "er könnte, he could"],
  [28, "dürfen", "be allowed to", "er darf, he may"],
])("German verb lesson %i: %s (%s) has %s", (lesson, infinitive, english, row) => {
  const rows = tableRowsInAllTenses(conjugationTableSettings, lesson, [infinitive, english]);
  expect(rows.map(({ foreign, english }) => `${foreign}, ${english}`)).toContain(row);
});

it.each([
  ["COMPOUND PAST", "j'ai parlé", "I spoke"],
  ["IMPERFECT", "je parlais", "I was speaking"],
  ["NEAR FUTURE", "je vais parler", "I am going to speak"],
  ["SIMPLE FUTURE", "je parlerai", "I will speak"],
])("the French menu row %s has %s (%s)", (title, foreign, english) => {
  expect(tableRowsInTense(french, ["Parler", "speak"], tenseOfMenuRow(title))[0]).toEqual({ foreign, english });
});
