/*
 * Turns one written lesson or story into the list of its faults. The module kind decides which
 * source is loaded and which of the functions below reads it. Each of those opens its own
 * Complaints under the lesson's name, lets the picture check and the checkers of other files add
 * to it, and hands back its lines. Loans and translations are looked at separately and their lines
 * come last. A lesson whose source is not there yields no lines from its source checks.
 */
import { grammarCatalogue } from "../../course/block/catalogue.ts";
import type { Conversation, GrammarLesson, Story, VerbLesson, VocabularyLesson } from "../../course/forms.ts";
import { vocabularyCatalogue } from "../../course/vocab/catalogue.ts";
import { compileConversation } from "../compile/convo.ts";
import { plain } from "../compile/text.ts";
import { compileVocabularyLesson, entriesOf } from "../compile/vocab.ts";
import { checkPictureLine } from "../media/pictures/pictures.ts";
import { lessonSource } from "../source.ts";
import type { SourceKind } from "../written.ts";
import { Complaints } from "./complaints.ts";
import { checkConversationPlan, checkLines, checkSpeakers } from "./conversation.ts";
import { checkGrammarPlan, checkGrammarTexts, examplesOf } from "./grammar.ts";
import { loanComplaints } from "./loans.ts";
import { newWordComplaints } from "./new-words.ts";
import { checkStory } from "./story.ts";
import { translationComplaints } from "./translations.ts";
import { checkVerbLesson } from "./verb.ts";
import { checkVocabularyPlan, checkVocabularyTexts } from "./vocabulary.ts";

/** Everything that is wrong with a lesson or story, a line each. Pages made from other lessons have no faults of their own. */
export async function complaintsAbout(module: SourceKind, number: number): Promise<string[]> {
  const complaints = await sourceComplaints(module, number);
  // Stories take no part in loans between lessons, so they skip this step. A loan fault may be
  // told to both lessons, so whoever joins several results has to drop repeated lines.
  const loans = module === "story" ? [] : await loanComplaints(module, number);
  return [...complaints, ...loans, ...(await translationComplaints(module, number))];
}

/**
 * Picks the checks by module and loads the source in the form that belongs to it. The type
 * argument of lessonSource is only a promise to the compiler, so the module name and the form must
 * be changed together.
 */
async function sourceComplaints(module: SourceKind, number: number): Promise<string[]> {
  if (module === "block") {
    const lesson = await lessonSource<GrammarLesson>("block", number);
    // Only grammar lessons have these two further checks, which must be awaited because they read
    // more than the lesson itself: another lesson's source, or what the lessons before this one
    // say.
    return lesson
      ? [
          ...grammarComplaints(number, lesson),
          ...(await sharedEnglishComplaints(number, lesson)),
          ...(await newWordComplaints("block", number)),
        ]
      : [];
  }
  if (module === "vocab") {
    const lesson = await lessonSource<VocabularyLesson>("vocab", number);
    return lesson ? vocabularyComplaints(number, lesson) : [];
  }
  if (module === "convo") {
    const lesson = await lessonSource<Conversation>("convo", number);
    return lesson ? conversationComplaints(number, lesson) : [];
  }
  if (module === "verb") {
    const lesson = await lessonSource<VerbLesson>("verb", number);
    return lesson ? verbComplaints(number, lesson) : [];
  }
  if (module === "story") {
    const story = await lessonSource<Story>("story", number);
    return story ? storyComplaints(number, story) : [];
  }
  // Kinds without a branch above end here with no complaints, so a new kind of source needs its
  // own branch to be checked.
  return [];
}

export function grammarComplaints(number: number, lesson: GrammarLesson): string[] {
  const complaints = new Complaints(`block/${number}`);
  // The third part of an example is its picture line. Places count from 1, so index 0 is told as
  // "example 1".
  for (const [index, [, , line]] of examplesOf(lesson).entries()) {
    checkPicture(complaints, `example ${index + 1}`, line);
  }
  checkGrammarTexts(complaints, lesson);
  // A number without a catalogue entry has no plan to be held to, and only its pictures and texts
  // are checked.
  const plan = grammarCatalogue[number];
  if (plan) checkGrammarPlan(complaints, lesson, plan);
  return complaints.lines;
}

/**
 * Works on two forms of the lesson: pictures and texts are read from the source, while the plan is
 * also held against the compiled content. Compiling comes first, so an error thrown there ends the
 * check before any complaint is gathered.
 */
export function vocabularyComplaints(number: number, lesson: VocabularyLesson): string[] {
  const complaints = new Complaints(`vocab/${number}`);
  const { content } = compileVocabularyLesson(number, lesson);
  for (const [index, { picture, options }] of entriesOf(lesson).entries()) {
    // An entry may have a second picture for its exercise. Either may be undefined, which
    // checkPicture passes over.
    for (const line of [picture, options.exercisePicture])
      checkPicture(complaints, `entry ${index + 1}`, line);
  }
  for (const [index, { picture }] of (lesson.questions ?? []).entries()) {
    checkPicture(complaints, `question ${index + 1}`, picture);
  }
  checkPicture(complaints, "extraPicture", lesson.extraPicture?.[1]);
  checkVocabularyTexts(complaints, lesson);
  const plan = vocabularyCatalogue[number];
  if (plan) checkVocabularyPlan(complaints, lesson, content, plan);
  return complaints.lines;
}

export function conversationComplaints(number: number, lesson: Conversation): string[] {
  const complaints = new Complaints(`convo/${number}`);
  checkPicture(complaints, "", lesson.picture);
  // The bar parts the people and things of a picture from its place, as in "woman:wave man:wave
  // book | school".
  if (!lesson.picture.includes("|")) complaints.add("picture", "say where they talk: ... | street");
  checkSpeakers(complaints, number, lesson);
  checkLines(complaints, lesson);
  // The plan is compared with the compiled conversation, unlike the checks above, which read the
  // source.
  checkConversationPlan(complaints, number, compileConversation(number, lesson).content);
  return complaints.lines;
}

function verbComplaints(number: number, lesson: VerbLesson): string[] {
  const complaints = new Complaints(`verb/${number}`);
  // The two lists are numbered separately, so the first extra sentence is "more 1" and does not
  // continue the count of the main ones.
  for (const [name, sentences] of [
    ["sentence", lesson.sentences] as const,
    ["more", lesson.more ?? []] as const,
  ])
    for (const [index, [, , line]] of sentences.entries())
      checkPicture(complaints, `${name} ${index + 1}`, line);
  checkPicture(complaints, "puzzle", lesson.puzzle);
  checkVerbLesson(complaints, number, lesson);
  return complaints.lines;
}

export function storyComplaints(number: number, story: Story): string[] {
  const complaints = new Complaints(`story/${number}`);
  checkPicture(complaints, "", story.picture);
  if (!story.picture.includes("|")) complaints.add("picture", "say where it happens: ... | street");
  checkStory(complaints, number, story);
  return complaints.lines;
}

/**
 * Adds a complaint only if checkPictureLine finds a fault. An undefined line counts as no picture
 * and passes, but an empty string is still handed on to be checked.
 */
function checkPicture(complaints: Complaints, place: string, line: string | undefined): void {
  const fault = line === undefined ? null : checkPictureLine(line);
  if (fault) complaints.add(`${place}, picture "${line}"`, fault);
}

/** Some examples must have the English of an example of another lesson, once that is written. */
async function sharedEnglishComplaints(number: number, lesson: GrammarLesson): Promise<string[]> {
  // Uses the same heading as grammarComplaints, so that both sets of lines read as one lesson's.
  const complaints = new Complaints(`block/${number}`);
  // The keys are example numbers counted from 1, as strings. A lesson without a catalogue entry
  // gives an empty loop.
  for (const [key, { sameEnglishAs }] of Object.entries(grammarCatalogue[number]?.examples ?? {})) {
    if (!sameEnglishAs) continue;
    const [otherNumber, otherExample] = sameEnglishAs;
    const other = await lessonSource<GrammarLesson>("block", otherNumber);
    // With key 5 and sameEnglishAs [12, 3], the fifth example here is held against the third of
    // block/12, at index 2. If that lesson or either example is absent, there is nothing to
    // compare and the pair is skipped.
    const expected = other && examplesOf(other)[otherExample - 1]?.[1];
    const found = examplesOf(lesson)[Number(key) - 1]?.[1];
    if (expected && found) complaints.expect(`example ${key}`, "English", plain(found), plain(expected));
  }
  return complaints.lines;
}
