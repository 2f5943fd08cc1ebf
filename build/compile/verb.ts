import type { VerbLesson, VerbSentence } from "../../course/forms.ts";
import { verbEntryMedia } from "../../course/media-names.ts";
import type { VerbLessonContent } from "../../course/records.ts";
import { conjugate } from "../../course/spanish/conjugate.ts";
import { plannedForm, type SentencePlan, type VerbPlan, verbPlans } from "../../course/verb/catalogue.ts";
import { expressLessons } from "../../course/verb/express.ts";
import { individualLessons } from "../../course/verb/individual.ts";
import { irregularities } from "../../course/verb/irregularities.ts";
import { keyLessons } from "../../course/verb/key.ts";
import { notes } from "../../course/verb/notes.ts";
import { regularities, tableTenses, type VerbForms } from "../../course/verb/plan.ts";
import { btnColor, type CompiledLesson, LessonMedia } from "./lesson.ts";
import { foreignMarkup, greenEnglishMarkup, greenMarkup, spoken } from "./text.ts";
import { englishShortForm, expressTable, stemOf, verbTable } from "./verb-tables.ts";

type VerbCompilation = CompiledLesson<"verb", VerbLessonContent>;

/** A lesson with sentences of its own: a key verb, an individual one, or six in one tense. */
export function compileVerbLesson(number: number, lesson: VerbLesson): VerbCompilation | null {
  const plan = verbPlans.get(number);
  if (!plan) return null;
  const content = plan.kind === "express" ? expressContent(number, plan) : verbContent(number, plan);
  const whole = {
    lessonNumber: number,
    lessonTitle: plan.title,
    ...entriesOf(number, plan, lesson),
    btnColor,
    ...content,
    ...(plan.kind !== "individual" && {
      quizForExamples: (lesson.more ?? []).map(foreignOf),
      quizEngExamples: (lesson.more ?? []).map(
        ([, english], index) => greenEnglishMarkup(english) + pastTense(plan, index),
      ),
    }),
    ...(notes[number] && { extraNote: greenMarkup(notes[number]) }),
  } as VerbLessonContent;
  return { content: whole, media: verbMedia(whole, plan, lesson).files };
}

const foreignOf = ([foreign, , , options]: VerbSentence) =>
  (options?.note ? `%${foreignMarkup(options.note)}%` : "") + greenMarkup(foreign);

/** Where both past tenses are taught, a further sentence says which one it asks for. */
function pastTense({ more }: VerbPlan, index: number): string {
  const isPast = more.some(({ tense }) => tense === "preterite");
  return isPast ? ` (${more[index]?.tense === "preterite" ? "Preterite" : "Imperfect"})` : "";
}

/** Of each pair the short form, then the sentence. */
function entriesOf(number: number, plan: VerbPlan, { sentences }: VerbLesson) {
  const shortForms = sentences.map((sentence, index) => shortForm(number, plan, index, sentence));
  return {
    forExamples: sentences.flatMap((sentence, index) => [shortForms[index]![0], foreignOf(sentence)]),
    engExamples: sentences.flatMap(([, english], index) => [
      shortForms[index]![1],
      greenEnglishMarkup(english),
    ]),
  };
}

/** "(Ella) acepta", "She accepts"; the infinitive for the first pair and in express lessons. */
function shortForm(number: number, plan: VerbPlan, index: number, sentence: VerbSentence): [string, string] {
  const planned = plan.sentences[index];
  if (!planned) return ["", ""];
  if (plan.kind === "express") {
    const [infinitive, english] = expressLessons[number]!.verbs[index]!;
    return [infinitive, `to ${english}`];
  }
  const verb = verbOf(number);
  if (planned.tense === "infinitive") {
    const english = /\((.*)\)/.exec(plan.title)![1]!.replace(" - Auxiliary", "");
    return plan.kind === "key"
      ? [verb.infinitive, english]
      : [foreignMarkup(`*${verb.infinitive}*`), english.replace("something", "(something)")];
  }
  const english = englishShortForm(verb, planned.tense, planned.person);
  const [participle, done] = [sentence[0], sentence[1]].map((text) => /_([^_]+)_/.exec(text)?.[1]);
  const withParticiple = (text: string, added: string | undefined) =>
    added && verb.infinitive === "Haber" ? `${text} <i>${added}</i>` : text;
  return [
    withParticiple(`(${planned.person}) ${plannedForm(planned)}`, participle),
    withParticiple(english, done),
  ];
}

/** The verb that a key or individual lesson is about. */
export function verbOf(number: number): VerbForms {
  const key = keyLessons[number];
  return key ? { ...key.verb, says: { ...key.verb.says, ...key.says } } : individualLessons[number]!;
}

function verbContent(number: number, plan: VerbPlan): Partial<VerbLessonContent> {
  const verb = verbOf(number);
  const tables = tableTenses.map((tense) =>
    verbTable(verb, tense === "present" && verb.progressive ? "present progressive" : tense),
  );
  return {
    ...numbered(tables, 1),
    verbTypeNum: typeNumber(verb),
    forConj6: conjugate(verb.infinitive).gerund,
    forConj7: stemOf(verb),
    pronominal: /se$/.test(verb.infinitive),
    conjNum: plan.sentences.flatMap(({ tense }) => {
      const table = tableNumber(tense);
      return [table, table];
    }),
    irregReason: [reasonOf(number)],
  };
}

const tableNumber = (tense: SentencePlan["tense"]) =>
  tableTenses.indexOf((tense === "present progressive" ? "present" : tense) as "present") + 1;

function expressContent(number: number, plan: VerbPlan): Partial<VerbLessonContent> {
  const { verbs, tense } = expressLessons[number]!;
  return {
    expressVerb: true,
    ...numbered(
      verbs.map(([infinitive, english]) => expressTable(infinitive, english, tense)),
      0,
    ),
    // Readers expect them; nothing of an express lesson shows them.
    verbTypeNum: 2,
    forConj6: "",
    forConj7: "",
    pronominal: false,
    conjNum: plan.sentences.flatMap(() => [1, 1]),
    irregReason: [""],
  };
}

function numbered(tables: ReturnType<typeof verbTable>[], first: number): Partial<VerbLessonContent> {
  const fields = tables.flatMap((table, index) =>
    Object.entries(table).map(([name, list]) => [name + (first + index), list]),
  );
  return Object.fromEntries(fields);
}

const classes = ["ar", "er", "ir"];

function typeNumber({ infinitive, regularity }: VerbForms): number {
  const ending = infinitive
    .toLowerCase()
    .replace(/(se| que)$/, "")
    .slice(-2)
    .replace("í", "i");
  return 3 * regularities.indexOf(regularity) + classes.indexOf(ending) + 1;
}

function reasonOf(number: number): string {
  const found = irregularities.find(({ lessons }) => lessons.includes(number));
  if (!found) return "";
  const text = found.text.replace(/\[([^\]]+)\]/g, "“$1”");
  return found.example ? `${text} E.g. ${found.example}` : text;
}

/** The same, shorter, beside a sentence in another lesson. */
export function irregularityNote(number: number): string {
  const found = irregularities.find(({ lessons }) => lessons.includes(number));
  return found ? found.text.replace(/\[([^\]]+)\]/g, "<b>$1</b>") : "";
}

function verbMedia(content: VerbLessonContent, plan: VerbPlan, lesson: VerbLesson): LessonMedia {
  const media = new LessonMedia("verb", content.lessonNumber);
  const { sentences, more = [], puzzle } = lesson;
  media.cover(sentences[0]![2]);
  for (const [index, [foreign, , line, options]] of sentences.entries()) {
    const voice = options?.voice ?? media.voiceOf(index);
    const shortForm = content.forExamples[2 * index]!.replace(/<\/?\w+>|[()]/g, "");
    for (const [entry, said] of [shortForm, options?.say ?? foreign].entries()) {
      const { picture, fast, slow } = verbEntryMedia(2 * index + entry + 1);
      media.picture(picture, line);
      media.sound(fast, spoken(said), voice);
      media.sound(slow, spoken(said), voice, "slow");
    }
  }
  if (puzzle) media.picture(`images/${plan.sentences.length > 7 ? "picB" : "pic7"}.jpg`, puzzle);
  for (const [index, [foreign, , line, options]] of more.entries()) {
    media.picture(`images/quiz${index + 1}.jpg`, line);
    media.sound(
      `sounds/quiz${index + 1}`,
      spoken(options?.say ?? foreign),
      options?.voice ?? media.voiceOf(index),
    );
  }
  return media;
}
