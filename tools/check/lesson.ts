/*
 * Gathers everything an author should mend in one lesson or story, as lines of text. After a check
 * that the lesson has a place in the course map, lessonFaults runs the checker of its kind, then
 * adds faults in borrowed sentences and words missing from the dictionary. Each checker loads the
 * source and hands it to a function that creates one Faults, passes it through the checks for that
 * kind and returns its lines. Pictures of every kind go through checkPicture.
 */
import type {
  Conversation,
  GrammarLesson,
  Story,
  VerbLesson,
  VocabularyLesson,
} from "../../course/lesson-format.ts";
import { isInCourseMap, type SourceKind } from "../compilable-lessons.ts";
import { compileConversation } from "../compile/conversation.ts";
import { vocabularyEntriesOf } from "../compile/vocabulary-lesson.ts";
import { lessonSource } from "../lesson-source.ts";
import { pictureLineFault } from "../media/pictures/image-file.ts";
import { checkConversationLines, checkEnoughWrongReplies, checkSpeakerFigures } from "./conversation.ts";
import { dictionaryGaps } from "./dictionary-gaps.ts";
import { Faults } from "./faults.ts";
import { checkGrammarTexts, checkGrammarTitle, grammarExamples } from "./grammar-lesson.ts";
import { newWordFaults } from "./new-words.ts";
import { borrowedSentenceFaults } from "./sentences-borrowed-from-other-lessons.ts";
import { misspelledSpanishWords } from "./spanish-spelling.ts";
import { checkStandaloneLines, checkStory } from "./story.ts";
import { checkVerbLesson } from "./verb-lesson.ts";
import { checkVocabularyMapRow, checkVocabularyTexts } from "./vocabulary-lesson.ts";

export async function lessonFaults(kind: SourceKind, number: number): Promise<string[]> {
  // Stops here because later checks rely on the map; checkGrammarTitle, for one, throws without an
  // entry. The advice names the file to edit: story-levels.ts for a story, convo-menu-rows.ts for
  // a conversation.
  if (!isInCourseMap(kind, number)) {
    const mapFile = kind === "story" ? "story-levels" : `${kind}-menu-rows`;
    return [`${kind}/${number}: give it a place in course/map/${mapFile}.ts, then check it again`];
  }
  const faults = await checkers[kind](number);
  // Stories are left out of the check for borrowed sentences, but not of the one for dictionary
  // gaps.
  const borrowedFaults = kind === "story" ? [] : await borrowedSentenceFaults(kind, number);
  return [...faults, ...borrowedFaults, ...(await dictionaryGaps(kind, number))];
}

/**
 * The Record type demands a checker for each kind, so a new SourceKind does not compile until it
 * has one here. Only grammar lessons add faults about new words at this point.
 */
const checkers: Record<SourceKind, (number: number) => Promise<string[]>> = {
  block: checkSource<GrammarLesson>("block", async (number, lesson) => [
    ...grammarFaults(number, lesson),
    ...(await newWordFaults("block", number)),
  ]),
  vocab: checkSource("vocab", vocabularyFaults),
  convo: checkSource("convo", conversationFaults),
  verb: checkSource("verb", verbFaults),
  story: checkSource("story", storyFaults),
};

/**
 * Spares the functions below a test for a missing source: a lesson that is not written yet has no
 * faults here. They may return a list or a promise of one, since the async wrapper settles both.
 */
function checkSource<Source>(
  kind: SourceKind,
  faultsIn: (number: number, source: Source) => string[] | Promise<string[]>,
) {
  return async (number: number) => {
    const source = await lessonSource<Source>(kind, number);
    return source ? faultsIn(number, source) : [];
  };
}

export function grammarFaults(number: number, lesson: GrammarLesson): string[] {
  const faults = new Faults(`block/${number}`);
  // The third item of an example is its picture line. It may be absent, which checkPicture
  // accepts.
  for (const [index, [, , line]] of grammarExamples(lesson).entries()) {
    checkPicture(faults, `example ${index + 1}`, line);
  }
  checkGrammarTexts(faults, lesson);
  checkGrammarTitle(faults, number, lesson);
  return faults.lines;
}

export function vocabularyFaults(number: number, lesson: VocabularyLesson): string[] {
  const faults = new Faults(`vocab/${number}`);
  for (const [index, { picture, options }] of vocabularyEntriesOf(lesson).entries()) {
    // An entry can have a second picture for its exercise. Both are reported under the same entry
    // number, and the quoted line tells them apart.
    for (const line of [picture, options.exercisePicture]) checkPicture(faults, `entry ${index + 1}`, line);
  }
  for (const [index, { picture }] of (lesson.questions ?? []).entries()) {
    checkPicture(faults, `question ${index + 1}`, picture);
  }
  checkPicture(faults, "decoy", lesson.decoy?.[1]);
  checkVocabularyTexts(faults, lesson);
  checkVocabularyMapRow(faults, number, lesson);
  return faults.lines;
}

export function conversationFaults(number: number, lesson: Conversation): string[] {
  const faults = new Faults(`convo/${number}`);
  checkPicture(faults, "", lesson.picture);
  // The place follows the bar in a picture line, so a line without one names no place.
  if (!lesson.picture.includes("|")) faults.add("picture", "say where they talk: ... | street");
  checkSpeakerFigures(faults, lesson);
  checkConversationLines(faults, number, lesson);
  // Wrong replies are worked out from compiled items, so the lesson is compiled just for this
  // check and the rest of the result is dropped.
  checkEnoughWrongReplies(faults, compileConversation(number, lesson, []).content.items);
  return faults.lines;
}

function verbFaults(number: number, lesson: VerbLesson): string[] {
  const faults = new Faults(`verb/${number}`);
  // The two lists are numbered separately, each from 1, so the name is needed to tell "sentence 2"
  // from "more 2".
  for (const [name, sentences] of [
    ["sentence", lesson.sentences] as const,
    ["more", lesson.more ?? []] as const,
  ])
    for (const [index, [, , line]] of sentences.entries()) checkPicture(faults, `${name} ${index + 1}`, line);
  checkPicture(faults, "puzzle", lesson.puzzle);
  checkVerbLesson(faults, number, lesson);
  return faults.lines;
}

export function storyFaults(number: number, story: Story): string[] {
  const faults = new Faults(`story/${number}`);
  checkPicture(faults, "", story.picture);
  if (!story.picture.includes("|")) faults.add("picture", "say where it happens: ... | street");
  checkStory(faults, number, story);
  checkStandaloneLines(faults, number, story);
  return faults.lines;
}

/**
 * Words allowed on signs and in bubbles although they are not Spanish. Capitals count: "Hello" is
 * excused, "hello" is not.
 */
const foreignWordsInPictures = ["Hello", "Bonjour", "butterfly"];

function checkPicture(faults: Faults, where: string, line: string | undefined): void {
  // Only an absent line is skipped; an empty one is still judged.
  const fault = line === undefined ? null : pictureLineFault(line);
  const place = where ? `${where}, picture` : "picture";
  if (fault) faults.add(`${place} "${line}"`, fault);
  // Finds the quoted text that directly follows a colon or an exclamation mark: both :'Hola' and
  // !'Hola' give Hola. Quotes elsewhere in the line are ignored, and an absent line gives nothing
  // to loop over.
  for (const [, words] of line?.matchAll(/[:!]'([^']*)'/g) ?? [])
    for (const word of misspelledSpanishWords(words!))
      if (!foreignWordsInPictures.includes(word))
        faults.add(place, `signs and bubbles are Spanish, and "${word}" is no Spanish word`);
}
