/*
 * Turns the source sentences of a numbered verb lesson into the content to display and the media
 * to produce. An outline says which tense, person and infinitive each sentence practises;
 * sentences and outline are matched by position, so both must keep the same order. One media
 * collector goes through the steps and gathers pictures, recordings and cards while the items are
 * built; its files are handed over at the end. Lessons of kind "express" get one table for each of
 * their verbs, while the others get one table for each tense of a single verb.
 */
import type {
  BilingualText,
  ConjugationTableContent,
  ContentItem,
  HighlightedTableRows,
  VerbClass,
  VerbFacts,
  VerbLessonContent,
} from "../../course/lesson-content.ts";
import type { VerbLesson, VerbSentence } from "../../course/lesson-format.ts";
import { conjugate } from "../../course/spanish/conjugate.ts";
import { expressVerbLessons } from "../../course/verb/express-verb-lessons.ts";
import { individualVerbLessons } from "../../course/verb/individual-verb-lessons.ts";
import { irregularityExplanations } from "../../course/verb/irregularity-explanations.ts";
import { keyVerbLessons } from "../../course/verb/key-verb-lessons.ts";
import { lessonCoverNotes } from "../../course/verb/lesson-cover-notes.ts";
import {
  isGustarVerb,
  requiredVerbForm,
  type SentenceOutline,
  type SubjectPronoun,
  subjectShownWithVerb,
  type VerbLessonOutline,
  verbLessonOutlines,
} from "../../course/verb/lesson-outlines.ts";
import { type SpanishTense, spanishTableTenses } from "../../course/verb/spanish-tenses.ts";
import type { TaughtVerb } from "../../course/verb/taught-verb.ts";
import { infinitiveSynonymsInSentence, verbSynonymsInSentence } from "../../course/verb/verb-synonyms.ts";
import { isSameVerb, otherAcceptedForms } from "./accepted-verb-forms.ts";
import {
  englishFormWithSubject,
  expressLessonTable,
  singleVerbTable,
  type VerbTable,
  verbStemOf,
} from "./conjugation-tables.ts";
import { type CompiledLesson, LessonMediaCollector } from "./lesson-media-collector.ts";
import { withoutTags } from "./search-index.ts";
import {
  englishMarkupWithGreen,
  foreignMarkup,
  foreignMarkupWithGreen,
  type SpokenText,
  spokenText,
} from "./source-markup.ts";

export function compileVerbLesson(
  number: number,
  lesson: VerbLesson,
): CompiledLesson<"verb", VerbLessonContent> | null {
  // A number without an outline gives null instead of an error, so callers have to handle that
  // case.
  const lessonOutline = verbLessonOutlines.get(number);
  if (!lessonOutline) return null;
  const media = new LessonMediaCollector("verb", number);
  media.addCover(lesson.sentences[0]![2]);
  const items = compileItems(media, number, lessonOutline, lesson);
  const more = compileExerciseOnlySentences(media, lessonOutline, lesson.more);
  // Sentence pictures count from pic1. With six sentences pic7 is free for the puzzle; with eight
  // it belongs to the seventh sentence, so the puzzle takes picB.
  const puzzlePicture =
    lesson.puzzle &&
    media.addPicture(`images/${lessonOutline.sentences.length > 7 ? "picB" : "pic7"}.jpg`, lesson.puzzle);
  // The items have to exist by now, because the cover and the boards of express lessons reuse
  // their pictures.
  const content: VerbLessonContent = {
    lessonNumber: number,
    lessonTitle: lessonOutline.title,
    cover: items[0]!.picture,
    kind: lessonOutline.kind,
    items,
    more,
    decoys: decoysOf(number, [...more.map(({ picture }) => picture), puzzlePicture ?? ""]),
    ...(lessonCoverNotes[number] && { note: foreignMarkupWithGreen(lessonCoverNotes[number]) }),
    ...(lessonOutline.kind === "express"
      ? expressTables(number, items)
      : singleVerbTables(number, lessonOutline, verbOfLesson(number), puzzlePicture ?? "")),
  };
  return { content, media: media.files };
}

const textsOf = ([foreign, english, , options]: VerbSentence) => ({
  foreign: foreignMarkupWithGreen(foreign),
  english: englishMarkupWithGreen(english),
  ...(options?.note && { note: foreignMarkup(options.note) }),
});

/** Returns two items for each sentence: its verb form such as "(Ella) acepta", and the sentence. */
function compileItems(
  media: LessonMediaCollector,
  lesson: number,
  lessonOutline: VerbLessonOutline,
  { sentences }: VerbLesson,
): ContentItem[] {
  // All verb forms are worked out before the first item is made, because each is compared with the
  // whole list to find repeats.
  const verbForms = sentences.map((sentence, pair) =>
    verbFormInSentence(lesson, lessonOutline, pair, sentence),
  );
  const isExpress = lessonOutline.kind === "express";
  return sentences.flatMap((sentence, pair): ContentItem[] => {
    const [foreign, , line, options] = sentence;
    const verbForm = verbForms[pair]!;
    const sentenceOutline = lessonOutline.sentences[pair];
    const texts = textsOf(sentence);
    // Word and sentence share this voice, so one speaker reads the whole pair.
    const voice = options?.voice ?? media.voiceOf(pair);
    // Both items of a pair share a picture and a card. Cards have even numbers: pair 0 gets 2,
    // pair 1 gets 4.
    const common = {
      picture: media.addPicture(`images/pic${pair + 1}.jpg`, line),
      card: media.flashCard(2 * pair + 2),
    } as const;
    const sameMeaning = verbSynonymsInSentence(lesson, pair + 1);
    // An infinitive sentence is still shown if its verb has a rareInfinitive flag, but exercises
    // don't ask for it.
    const isRare = sentenceOutline?.tense === "infinitive" && individualVerbLessons[lesson]?.rareInfinitive;
    // Whether another sentence of the lesson has the same verb form, such as "(Ella) acepta". Exercises can't offer
    // both, so they offer neither as a wrong choice.
    const isRepeated =
      verbForms.filter((other) => withoutParticiple(other.foreign) === withoutParticiple(verbForm.foreign))
        .length > 1;
    // Pair 2 starts its verb form at sound 9 and its sentence at sound 11; the steps of two leave
    // room for both speeds. Verb forms are asked only in express lessons, where other infinitives
    // can count as answers. Express sentences pass on all synonyms found, other lessons only those
    // that isSameVerb accepts for the taught verb. The two hint helpers respond to different
    // tenses, so neither overwrites the other.
    return [
      {
        kind: "word",
        ...verbForm,
        ...common,
        ...media.addBothSpeeds("sound", 4 * pair + 1, spokenVerbForm(verbForm, sentenceOutline), voice),
        ...(isExpress
          ? sentenceOutline && otherInfinitiveAnswers(lesson, pair, sentenceOutline, verbForm)
          : { asked: false }),
      },
      {
        kind: "sentence",
        ...texts,
        ...common,
        ...media.addBothSpeeds("sound", 4 * pair + 3, spokenText(options?.say ?? foreign), voice),
        ...(sentenceOutline &&
          otherAcceptedForms(
            sentenceOutline,
            texts,
            sameMeaning.filter((verb) => isExpress || isSameVerb(sentenceOutline.infinitive, verb)),
          )),
        ...(!isExpress && pastTenseHint(sentenceOutline)),
        ...(lessonOutline.kind === "individual" && ambiguousTenseHint(sentenceOutline, sentence[1])),
        ...(isRare && { asked: false }),
        ...(isRepeated && { offered: false }),
      },
    ];
  });
}

/** Removes the participle from a form of "haber": "(Yo) he <i>lavado</i>" becomes "(Yo) he". */
const withoutParticiple = (verbForm: string) => verbForm.replace(/ <i>.*/, "");

/**
 * Returns what the voice says for a verb form: "Yo como" for "(Yo) como", but only "me gusta" for "(A mí) me gusta".
 */
function spokenVerbForm({ foreign }: BilingualText, outline: SentenceOutline | undefined): SpokenText {
  // Removing just the parenthesis signs keeps the subject in the speech. For verbs like gustar the
  // signs stay, and spokenText then leaves out what they enclose.
  const text = withoutTags(foreign);
  return spokenText(outline && isGustarVerb(outline.infinitive) ? text : text.replace(/[()]/g, ""));
}

/**
 * Returns the tense as a hint if it is the preterite or the imperfect, because English often has the same form for
 * both: "she sang".
 */
const pastTenseHint = (outline: SentenceOutline | undefined): Pick<ContentItem, "hint"> =>
  outline?.tense === "preterite" || outline?.tense === "imperfect"
    ? { hint: tenseTitles[outline.tense] }
    : {};

/** Names the tense if the English allows two: "they're walking" may be "caminan" or "están caminando". */
function ambiguousTenseHint(
  outline: SentenceOutline | undefined,
  english: string,
): Pick<ContentItem, "hint"> {
  // Looks between asterisks for a form of "to be" and a later word in -ing. "they're walking"
  // matches there, "they walk" doesn't, and an -ing word outside the asterisks doesn't count.
  const isGoingOn = /\*[^*]*(?:'m|'re|\bam|\bare|\bis)\b[^*]* \w+ing\b[^*]*\*/i.test(english);
  // The conditional gets its hint whatever the English says; the present needs the ongoing
  // wording.
  const isOpen = outline?.tense === "conditional" || (outline?.tense === "present" && isGoingOn);
  return isOpen ? { hint: tenseTitles[outline.tense]! } : {};
}

function otherInfinitiveAnswers(
  lesson: number,
  pair: number,
  outline: SentenceOutline,
  verbForm: BilingualText,
): Partial<ContentItem> {
  // The word item shows an infinitive, not the conjugated form that the sentence practises, so its
  // other answers need an outline of their own.
  const infinitive: SentenceOutline = { tense: "infinitive", infinitive: outline.infinitive };
  return otherAcceptedForms(infinitive, verbForm, infinitiveSynonymsInSentence(lesson, pair + 1));
}

function compileExerciseOnlySentences(
  media: LessonMediaCollector,
  { more }: VerbLessonOutline,
  sentences: readonly VerbSentence[] = [],
): ContentItem[] {
  // Without a preterite among these sentences, an imperfect one gets no hint, since there is
  // nothing to confuse it with.
  const teachesBothPasts = more.some(({ tense }) => tense === "preterite");
  return sentences.map((sentence, index) => {
    const [foreign, , line, options] = sentence;
    const sentenceOutline = more[index];
    const texts = textsOf(sentence);
    const said = spokenText(options?.say ?? foreign);
    const voice = options?.voice ?? media.voiceOf(index);
    // A single recording serves as both fast and slow here, unlike for the lesson's main
    // sentences.
    const recording = media.addRecording(`sounds/quiz${index + 1}`, said, voice);
    return {
      kind: "sentence",
      ...texts,
      picture: media.addPicture(`images/quiz${index + 1}.jpg`, line),
      fast: recording,
      slow: recording,
      ...(sentenceOutline && otherAcceptedForms(sentenceOutline, texts)),
      ...(teachesBothPasts && pastTenseHint(sentenceOutline)),
    };
  });
}

/**
 * Returns the verb form that the lesson shows before a sentence: "(Ella) acepta", "She accepts". Lessons on six verbs
 * (kind "express") show the infinitive.
 */
function verbFormInSentence(
  number: number,
  lessonOutline: VerbLessonOutline,
  index: number,
  sentence: VerbSentence,
): BilingualText {
  // A sentence beyond the end of the outline gets empty texts instead of an error.
  const sentenceOutline = lessonOutline.sentences[index];
  if (!sentenceOutline) return { foreign: "", english: "" };
  if (lessonOutline.kind === "express") {
    // The verbs of an express lesson run parallel to its sentences, one verb for each.
    const [infinitive, english] = expressVerbLessons[number]!.verbs[index]!;
    return { foreign: `<strong>${infinitive}</strong>`, english: `to ${english}` };
  }
  const verb = verbOfLesson(number);
  if (sentenceOutline.tense === "infinitive") {
    // Takes the gloss from the title: "Venir (To come)" gives "To come". A title without
    // parentheses would throw here, because the match would be null.
    const english = /\((.*)\)/.exec(lessonOutline.title)![1]!.replace(" - Auxiliary", "");
    return lessonOutline.kind === "key"
      ? { foreign: verb.infinitive, english }
      : {
          foreign: foreignMarkup(`*${verb.infinitive}*`),
          english: english.replace("something", "(something)"),
        };
  }
  // Picks the first text between underscores from the Spanish and from the English. Only "Haber"
  // uses it: "(Yo) he" gets "lavado" added in italics. With any other verb it is ignored.
  const [participle, done] = [sentence[0], sentence[1]].map((text) => /_([^_]+)_/.exec(text)?.[1]);
  const withParticiple = (text: string, added: string | undefined) =>
    added && verb.infinitive === "Haber" ? `${text} <i>${added}</i>` : text;
  return {
    foreign: withParticiple(
      `(${subjectShownWithVerb(verb.infinitive, sentenceOutline.person)}) ${requiredVerbForm(sentenceOutline)}`,
      participle,
    ),
    english: withParticiple(
      englishFormWithSubject(verb, sentenceOutline.tense, sentenceOutline.person),
      done,
    ),
  };
}

/**
 * Key lessons are looked up first. Their own englishByTense is spread last, so it wins for the
 * tenses it names while the rest keep the verb's wording. The result is a new object, which leaves
 * the verb shared between lessons unchanged. The number must belong to a key or an individual
 * lesson; for any other the result is undefined despite the return type.
 */
export function verbOfLesson(number: number): TaughtVerb {
  const key = keyVerbLessons[number];
  return key
    ? { ...key.verb, englishByTense: { ...key.verb.englishByTense, ...key.englishByTense } }
    : individualVerbLessons[number]!;
}

/**
 * The sentence number counts from 1. An existing "to" is removed before one is added, so "turn off
 * / to switch off" gives "to turn off / to switch off". verbOfLesson is reached only if the
 * express list has no gloss, which matters because it can't resolve express lessons.
 */
export const englishVerbOfSentence = (lesson: number, sentence: number): string =>
  (expressVerbLessons[lesson]?.verbs[sentence - 1]?.[1] ?? verbOfLesson(lesson).english)
    .split(/\s*\/\s*/)
    .map((english) => `to ${english.replace(/^to /i, "")}`)
    .join(" / ");

/**
 * A tense added to the tables of single verbs needs a title here, because the code there assumes
 * one. The non-breaking space keeps the progressive title on one line.
 */
const tenseTitles: Partial<Record<SpanishTense, string>> = {
  present: "Present",
  "present progressive": "Present\u00a0(Progressive)",
  preterite: "Preterite",
  imperfect: "Imperfect",
  future: "Future",
  conditional: "Conditional",
};

/**
 * Row indexes count from 0 and must follow the row order of singleVerbTable. Pronouns that differ
 * only in gender share a row, so ten pronouns fit seven rows.
 */
const rowOfPerson: Record<SubjectPronoun, number> = {
  Yo: 0,
  Tú: 1,
  Usted: 2,
  Él: 3,
  Ella: 3,
  Nosotros: 4,
  Nosotras: 4,
  Ustedes: 5,
  Ellos: 6,
  Ellas: 6,
};

function singleVerbTables(
  number: number,
  { kind, title, sentences }: VerbLessonOutline,
  verb: TaughtVerb,
  puzzlePicture: string,
): Pick<VerbLessonContent, "pairs" | "tables" | "verb"> {
  // "Venir (To come)" becomes "Venir (to come)". Whatever follows the first closing parenthesis is
  // dropped.
  const [infinitive, gloss = ""] = title.split(" (");
  const name = `${infinitive} (${gloss.split(")")[0]!.toLowerCase()})`;
  // The progressive takes the place of the present at the same position, so table numbers stay the
  // same. The pairs below search this adjusted list, not spanishTableTenses.
  const tenses = spanishTableTenses.map((tense) =>
    tense === "present" && verb.progressive ? "present progressive" : tense,
  );
  const tables = tenses.map((tense): ConjugationTableContent => {
    const { rows, matchExerciseForms } = singleVerbTable(verb, tense);
    // A tense that no sentence uses still shows its rows, but has no board and so no match
    // exercise.
    const isTaught = sentences.some((outline) => outline.tense === tense);
    const labels = askedPersons.map((person) => `(${subjectShownWithVerb(verb.infinitive, person)})`);
    const targets = matchExerciseTargets(matchExerciseForms, labels);
    const puzzle = { title: `${name}: ${tenseTitles[tense]}`, picture: puzzlePicture, targets };
    return { rows, tense: tenseTitles[tense]!, ...(isTaught && { board: puzzle }) };
  });
  // A key lesson that opens with the infinitive titles its other pairs by person, such as "yo",
  // because the tense would not tell them apart.
  const teachesOneTense = kind === "key" && sentences[0]!.tense === "infinitive";
  const pairs = sentences.map((outline): HighlightedTableRows => {
    // The infinitive is in no table, so the first one is shown with no row highlighted.
    if (outline.tense === "infinitive") return { title: "Infinitive", table: 0, rows: [] };
    return {
      title: teachesOneTense ? outline.person.toLowerCase() : tenseTitles[outline.tense]!,
      table: tenses.indexOf(outline.tense as "present"),
      rows: [rowOfPerson[outline.person]],
    };
  });
  return { pairs, tables, verb: verbFacts(number, name, verb) };
}

function verbFacts(number: number, name: string, verb: TaughtVerb): VerbFacts {
  const { infinitive, regularity } = verb;
  // Takes the last two letters before a final "se" or " que": "Quedarse" gives "ar" and "Tener
  // que" gives "er". Dropping the accent makes "reír" an "ir" verb, too.
  const ending = infinitive
    .replace(/(se| que)$/, "")
    .slice(-2)
    .replace("í", "i");
  const explanation = irregularityOf(number);
  // Bracketed parts become quotation marks here but bold text in irregularityNote, so the source
  // keeps neutral brackets.
  const text = explanation?.text.replace(/\[([^\]]+)\]/g, "“$1”");
  return {
    name,
    regularity: regularity.replace(/\b\w/g, (letter) => letter.toUpperCase()) as VerbFacts["regularity"],
    verbClass: ending.toUpperCase() as VerbClass,
    participle: conjugate(infinitive).gerund,
    stem: verbStemOf(verb),
    ...(/se$/.test(infinitive) && { pronominal: true }),
    ...(explanation && { irregularity: explanation.example ? `${text} E.g. ${explanation.example}` : text! }),
  };
}

/**
 * If two explanations list the same lesson, the first one wins.
 */
const irregularityOf = (number: number) =>
  irregularityExplanations.find(({ lessons }) => lessons.includes(number));

export const irregularityNote = (number: number): string =>
  irregularityOf(number)?.text.replace(/\[([^\]]+)\]/g, "<b>$1</b>") ?? "";

function decoysOf(number: number, pictures: readonly string[]): VerbLessonContent["decoys"] {
  const { decoys, persons } = keyVerbLessons[number] ?? {};
  // Lessons without a key entry end here as well, because the fallback object has no decoys.
  if (!decoys) return [];
  const verb = verbOfLesson(number);
  // The first tense listed in persons applies to all decoys, so the order of its keys matters.
  const tense = Object.keys(persons!)[0] as (typeof spanishTableTenses)[number];
  // Decoys take pictures by position: those of the exercise-only sentences first, then the puzzle
  // picture. With two such sentences, the third decoy gets the puzzle picture and a fourth would
  // have none.
  return decoys.split(" ").map((person, index) => ({
    foreign: `(${person}) ${requiredVerbForm({ tense, infinitive: verb.infinitive, person: person as SubjectPronoun })}`,
    english: englishFormWithSubject(verb, tense, person as SubjectPronoun),
    picture: pictures[index]!,
  }));
}

/** The persons that the match exercise asks. "Él", "ella" and "usted" are one, because they have the same form. */
const askedPersons = ["yo", "tú", "él/ella/usted", "nosotros", "ustedes", "ellos/ellas"];
/**
 * Labels, row lists and match exercise forms are joined by position, so a change to one needs the
 * same change in the others.
 */
const imperativeLabels = ["(tú)", "(tú)", "(tú) no", "(usted)", "(nosotros)", "(ustedes)"];
/**
 * The third label covers the rows of usted and of él/ella. The last two labels both highlight rows
 * 5 and 6, because ustedes and ellos share their form.
 */
const personRows = [[0], [1], [2, 3], [4], [5, 6], [5, 6]];
/**
 * Both "(tú)" labels highlight row 1 and "(tú) no" highlights row 2; row 0 is never highlighted.
 */
const imperativeRows = [[1], [1], [2], [3], [4], [5]];

const matchExerciseTargets = (forms: VerbTable["matchExerciseForms"], labels: readonly string[]) =>
  forms.map((accepts, index) => ({ label: labels[index]!, accepts }));

function expressTables(
  number: number,
  items: readonly ContentItem[],
): Pick<VerbLessonContent, "pairs" | "tables" | "imperative"> {
  const { verbs, tense } = expressVerbLessons[number]!;
  const givesOrders = tense === "imperative";
  const labels = givesOrders
    ? imperativeLabels
    : askedPersons.map((person) => (tense === "subjunctive" ? `que (${person})` : `(${person})`));
  // Pair n points to table n, so each label appears with a different verb. Without orders, the
  // first verb highlights yo, the second tú and the third rows 2 and 3.
  return {
    pairs: labels.map((title, table) => ({
      title,
      table,
      rows: (givesOrders ? imperativeRows : personRows)[table]!,
    })),
    tables: verbs.map(([infinitive, english], verb) => {
      const { rows, matchExerciseForms } = expressLessonTable(infinitive, english, tense);
      // Items come in twos, so 2 * verb is the infinitive item of this verb: verb 3 takes the
      // picture of item 6.
      const { picture } = items[2 * verb]!;
      return {
        rows,
        board: { title: infinitive, picture, targets: matchExerciseTargets(matchExerciseForms, labels) },
      };
    }),
    ...(givesOrders && { imperative: true }),
  };
}
