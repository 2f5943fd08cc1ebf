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
import { checkPictureLine } from "../media/pictures/draw-picture.ts";
import { borrowingComplaints } from "./borrowed-sentences.ts";
import { Complaints } from "./complaints.ts";
import { checkConversationLines, checkSpeakers, checkWrongReplies } from "./conversation.ts";
import { dictionaryGaps } from "./dictionary-gaps.ts";
import { checkGrammarTexts, checkGrammarTitle, grammarExamples } from "./grammar.ts";
import { newWordComplaints } from "./new-words.ts";
import { misspelledWords } from "./spelling.ts";
import { checkStandaloneLines, checkStory } from "./story.ts";
import { checkVerbLesson } from "./verb.ts";
import { checkVocabularyMapRow, checkVocabularyTexts } from "./vocabulary.ts";

export async function lessonComplaints(module: SourceKind, number: number): Promise<string[]> {
  if (!isInCourseMap(module, number)) {
    const mapFile = module === "story" ? "story-levels" : `${module}-rows`;
    return [`${module}/${number}: give it a place in course/map/${mapFile}.ts, or no menu leads to it`];
  }
  const complaints = await checkers[module](number);
  const loans = module === "story" ? [] : await borrowingComplaints(module, number);
  return [...complaints, ...loans, ...(await dictionaryGaps(module, number))];
}

const checkers: Record<SourceKind, (number: number) => Promise<string[]>> = {
  block: checkSource<GrammarLesson>("block", async (number, lesson) => [
    ...grammarComplaints(number, lesson),
    ...(await newWordComplaints("block", number)),
  ]),
  vocab: checkSource("vocab", vocabularyComplaints),
  convo: checkSource("convo", conversationComplaints),
  verb: checkSource("verb", verbComplaints),
  story: checkSource("story", storyComplaints),
};

function checkSource<Source>(
  kind: SourceKind,
  complaintsIn: (number: number, source: Source) => string[] | Promise<string[]>,
) {
  return async (number: number) => {
    const source = await lessonSource<Source>(kind, number);
    return source ? complaintsIn(number, source) : [];
  };
}

export function grammarComplaints(number: number, lesson: GrammarLesson): string[] {
  const complaints = new Complaints(`block/${number}`);
  for (const [index, [, , line]] of grammarExamples(lesson).entries()) {
    checkPicture(complaints, `example ${index + 1}`, line);
  }
  checkGrammarTexts(complaints, lesson);
  checkGrammarTitle(complaints, number, lesson);
  return complaints.lines;
}

export function vocabularyComplaints(number: number, lesson: VocabularyLesson): string[] {
  const complaints = new Complaints(`vocab/${number}`);
  for (const [index, { picture, options }] of vocabularyEntriesOf(lesson).entries()) {
    for (const line of [picture, options.exercisePicture])
      checkPicture(complaints, `entry ${index + 1}`, line);
  }
  for (const [index, { picture }] of (lesson.questions ?? []).entries()) {
    checkPicture(complaints, `question ${index + 1}`, picture);
  }
  checkPicture(complaints, "extraPicture", lesson.extraPicture?.[1]);
  checkVocabularyTexts(complaints, lesson);
  checkVocabularyMapRow(complaints, number, lesson);
  return complaints.lines;
}

export function conversationComplaints(number: number, lesson: Conversation): string[] {
  const complaints = new Complaints(`convo/${number}`);
  checkPicture(complaints, "", lesson.picture);
  if (!lesson.picture.includes("|")) complaints.add("picture", "say where they talk: ... | street");
  checkSpeakers(complaints, lesson);
  checkConversationLines(complaints, number, lesson);
  checkWrongReplies(complaints, compileConversation(number, lesson, []).content.items);
  return complaints.lines;
}

function verbComplaints(number: number, lesson: VerbLesson): string[] {
  const complaints = new Complaints(`verb/${number}`);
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
  checkStandaloneLines(complaints, number, story);
  return complaints.lines;
}

const foreignWordsInPictures = ["Hello", "Bonjour", "butterfly"];

function checkPicture(complaints: Complaints, place: string, line: string | undefined): void {
  const fault = line === undefined ? null : checkPictureLine(line);
  if (fault) complaints.add(`${place}, picture "${line}"`, fault);
  for (const [, words] of line?.matchAll(/[:!]'([^']*)'/g) ?? [])
    for (const word of misspelledWords(words!))
      if (!foreignWordsInPictures.includes(word))
        complaints.add(
          `${place}, picture`,
          `signs and bubbles are Spanish, and "${word}" is no Spanish word`,
        );
}
