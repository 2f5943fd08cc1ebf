/*
 * Gathers the texts of one lesson with the addresses of its pictures and sounds into titled parts.
 * lessonSheet loads the lesson, sheetOf picks a layout by module, and the layout walks parallel
 * lists, in which entries at the same index belong together. Lists are read from 0 but labels and
 * numbered files start at 1, hence the many shifts by one. Pictures that no item has shown are
 * added in a last part.
 */
import type { ModuleKey } from "../app/addresses.ts";
import {
  blockExampleMedia,
  convoLineMedia,
  speakerOfLine,
  speakerPicture,
  vocabEntryMedia,
} from "../course/media-names.ts";
import type {
  BlockExercisePage,
  BlockLessonContent,
  BlockPresentation,
  ConvoLessonContent,
  ExtraExamples,
  VerbEndingLessonContent,
  VerbLessonContent,
  VocabLessonContent,
} from "../course/records.ts";
import { blockPages } from "./compile/block-pages.ts";
import { compiledLesson, lessonContent } from "./course.ts";
import { endingSheet } from "./ending-sheet.ts";
import { verbSheet } from "./verb-sheet.ts";

// A lesson laid out for its author: every text beside its picture and its recordings, in the order of the lesson.

export interface SheetItem {
  label: string;
  /** Vocabulary: the gender mark, shown as a colour. */
  mark?: string;
  /**
   * Empty for a picture that has no text of its own.
   */
  foreign: string;
  english?: string;
  remarks?: string[];
  /** Addresses from the root of the site. */
  picture?: string;
  /**
   * Empty where nothing is recorded, so it can be looped over without a check.
   */
  sounds: string[];
}

export interface LessonSheet {
  title: string;
  parts: { title: string; items: SheetItem[] }[];
}

/**
 * Gives null for lesson 0 and wherever the compiled lesson or its content is missing.
 */
export async function lessonSheet(module: ModuleKey, number: number): Promise<LessonSheet | null> {
  const lesson = await compiledLesson(module, number);
  // The combined practices only repeat what the lessons say.
  const content = number === 0 ? null : await lessonContent(module, number);
  if (!lesson || !content) return null;
  const folder = `/${module}/${number}/`;
  const sheet = sheetOf(module, content, folder);
  // Items without a picture add undefined to this set, which does no harm, as only paths are
  // looked up in it.
  const shown = new Set(sheet.parts.flatMap((part) => part.items.map((item) => item.picture)));
  // Media keys have no leading slash but the addresses in the sheet do, so it is added before the
  // two are compared.
  const others = [...lesson.media.keys()].filter((path) => !path.endsWith(".mp3") && !shown.has(`/${path}`));
  const items = others.map(
    (path): SheetItem => ({ label: path, foreign: "", picture: `/${path}`, sounds: [] }),
  );
  sheet.parts.push({ title: "Other pictures", items });
  return sheet;
}

/**
 * The content arrives untyped, and the module alone decides how it is read: a wrong pair of module
 * and content would not be noticed here. Verb lessons come in two shapes, told apart by whether
 * they have replaceText.
 */
function sheetOf(module: ModuleKey, content: unknown, folder: string): LessonSheet {
  if (module === "vocab") return vocabularySheet(content as VocabLessonContent, folder);
  if (module === "convo") return conversationSheet(content as ConvoLessonContent, folder);
  if (module === "verb") {
    const lesson = content as VerbLessonContent | VerbEndingLessonContent;
    return "replaceText" in lesson ? endingSheet(lesson, folder) : verbSheet(lesson, folder);
  }
  return blockSheet(content as BlockLessonContent, folder);
}

/**
 * The comparison also narrows the type, so each layout gets its own kind of content. Every value
 * other than "quiz" is laid out as grammar.
 */
const blockSheet = (content: BlockLessonContent, folder: string) =>
  content.quizLessonBoth === "quiz" ? exerciseSheet(content) : grammarSheet(content, folder);

/**
 * Lays out a grammar lesson: the opening, a part for each section and the closing. Sounds are
 * found by number alone, so the order of sections and narrations has to match that of the
 * recordings.
 */
function grammarSheet(content: BlockPresentation, folder: string): LessonSheet {
  const sound = (name: string) => `${folder}sounds/${name}.mp3`;
  const opening: SheetItem[] = [
    { label: "Title", foreign: content.lessonTitle, sounds: [sound("title1")] },
    ...content.startNarration.map((text) => ({ label: "Intro", foreign: text, sounds: [] })),
  ];
  // Examples of all sections stand in one list, so this runs on from section to section. With
  // exampleNums of 3 and 2, the first section takes places 0 to 2 and the second 3 and 4.
  let position = 0;
  const sections = content.forTitles.map((title, index) => {
    const items: SheetItem[] = [];
    const narration = content.narration[index];
    // A section without narration still uses up its number: the next one keeps the number of its
    // own place.
    if (narration)
      items.push({ label: "Narration", foreign: narration, sounds: [sound(`narra${index + 1}`)] });
    // Each section has two title recordings, after title1 for the lesson itself: the first section
    // has title2 and title3, the second title4 and title5.
    items.push({
      label: content.titleSkip[index] ? "Title (skipped)" : "Title",
      foreign: content.forSideTitles[index]!,
      english: content.engSideTitles[index]!,
      sounds: [sound(`title${2 * index + 2}`), sound(`title${2 * index + 3}`)],
    });
    for (let count = content.exampleNums[index]!; count > 0; count--) {
      items.push(example(content, position, folder));
      position += 1;
    }
    items.push(...extras(content, index + 1));
    return { title: `${title} – ${content.engTitles[index]}`, items };
  });
  // The last narration is taken as the closing, whatever the number of sections. Of 4 narrations
  // it is narra4. If it is empty, the part "End" is left out.
  const closing = content.narration.at(-1);
  const last = {
    label: "Closing",
    foreign: closing ?? "",
    sounds: [sound(`narra${content.narration.length}`)],
  };
  return {
    title: content.lessonTitle,
    parts: [
      { title: "Start", items: opening },
      ...sections,
      ...(closing ? [{ title: "End", items: [last] }] : []),
    ],
  };
}

/**
 * Takes the place in the whole lesson, from 0; label and media count from 1, so index 0 is example
 * 1.
 */
function example(content: BlockPresentation, index: number, folder: string): SheetItem {
  // A note may stand before the sentence between percent signs: "%formal%¿Cómo está?" gives the
  // note "formal" and the sentence "¿Cómo está?". Without one nothing matches, and the whole text
  // is shown.
  const [, note, sentence] = /^%([^%]*)%(.*)$/s.exec(content.forExamples[index]!) ?? [];
  // The wording for exercises is optional, and is remarked on only where it differs from the
  // example as stored, with its note.
  const asked = content.forExamples1?.[index];
  const { picture, fast, slow } = blockExampleMedia(index + 1);
  return {
    label: String(index + 1),
    foreign: sentence ?? content.forExamples[index]!,
    english: content.engExamples[index]!,
    remarks: [
      ...(note ? [`Note: ${note}`] : []),
      ...(asked && asked !== content.forExamples[index] ? [`In exercises: ${asked}`] : []),
    ],
    picture: folder + picture,
    sounds: [`${folder}${fast}.mp3`, `${folder}${slow}.mp3`],
  };
}

/** Sentences of other lessons that follow section or gathered lesson `set`. */
function extras(content: ExtraExamples, set: number): SheetItem[] {
  // The lists have numbered names, such as forExtra1, that are put together here, so the compiler
  // can't check them.
  const lists = content as Record<string, string[] | undefined>;
  // A set without extra sentences has no list and gives no items. Where there is one, the English,
  // picture and sound lists must be as long, since they are read at the same index.
  return (lists[`forExtra${set}`] ?? []).map((foreign, index) => {
    // Stored addresses climb out of the lesson's folder: "../../block/5/a" becomes "/block/5/a",
    // counted from the root of the site.
    const address = (list: string) => lists[`${list}${set}`]![index]!.replace("../..", "");
    return {
      label: "Extra",
      foreign,
      english: lists[`engExtra${set}`]![index]!.replace(" class='qhint'", ""),
      picture: address("imageExtra"),
      sounds: [`${address("fastExtra")}.mp3`, `${address("slowExtra")}.mp3`],
    };
  });
}

/**
 * Lays out an exercise page, with a part for each lesson that it gathers. Pictures and sounds are
 * taken from the folders of those lessons, which is why this needs no folder of its own.
 */
function exerciseSheet(content: BlockExercisePage): LessonSheet {
  // Counts through the whole page, as quesToRemove does, while media are numbered within each
  // gathered lesson. If the first lesson has 10 sentences, the first of the second lesson is
  // position 11 but uses the media of example 1.
  let position = 0;
  // The order of gathers ties a lesson to its list: the second lesson named there has its
  // sentences in forExamples2.
  const parts = blockPages.get(content.lessonNumber)!.gathers.map((lesson, list) => {
    const numbered = content as unknown as Record<string, string[]>;
    const items = numbered[`forExamples${list + 1}`]!.map((foreign, index): SheetItem => {
      position += 1;
      const { picture, fast } = blockExampleMedia(index + 1);
      return {
        label: String(position),
        foreign,
        english: numbered[`engExamples${list + 1}`]![index]!,
        remarks: content.quesToRemove.includes(position) ? ["Never asked"] : [],
        picture: `/block/${lesson}/${picture}`,
        sounds: [`/block/${lesson}/${fast}.mp3`],
      };
    });
    return { title: `Lesson ${lesson}`, items };
  });
  return { title: content.lessonTitle, parts };
}

function vocabularySheet(content: VocabLessonContent, folder: string): LessonSheet {
  const pictures = vocabEntryMedia(content);
  const entries = pictures.map(({ picture, fast, slow }, index): SheetItem => {
    // Outside normal lessons, an entry with the same picture as the one before it is taken as the
    // sentence for that word. The first entry has none before it and so counts as a word.
    const isSentence = content.lessonType !== "normal" && picture === pictures[index - 1]?.picture;
    // Both lists of numbers count entries from 1. A sentence is not marked as never asked, even if
    // it is missing from quizMapArray.
    const remarks = [
      !isSentence && !content.quizMapArray.includes(index + 1) && "never asked",
      content.numToRemove.includes(index + 1) && "no wrong choice",
    ];
    // A leading * or / becomes the mark and is cut from the text. Where fast and slow name the
    // same file, the Set keeps a single sound.
    return {
      label: String(index + 1),
      mark: /^[*/]/.exec(content.forExamples[index]!)?.[0],
      foreign: content.forExamples[index]!.replace(/^[*/]/, ""),
      english: content.engExamples[index]!,
      remarks: remarks.filter((remark) => remark !== false),
      picture: folder + picture,
      sounds: [...new Set([fast, slow])].map((name) => `${folder}${name}.mp3`),
    };
  });
  const questions = content.fillQuestions.map((question, index): SheetItem => {
    // quizFillArray counts from 1: a 4 there means quizExamples[3].
    const answer = content.quizExamples[content.quizFillArray[index]! - 1];
    // A question has one picture but two sounds, so their numbers drift apart: question 2 has the
    // picture quiz2 and the sounds quiz3 and quiz4.
    return {
      label: `Question ${index + 1}`,
      foreign: question,
      english: content.fillAnswersEng[index]!,
      remarks: [`${content.fillAnswers[index]} (${answer})`],
      picture: `${folder}images/quiz${index + 1}.jpg`,
      sounds: [1, 2].map((part) => `${folder}sounds/quiz${2 * index + part}.mp3`),
    };
  });
  return {
    title: content.lessonTitle,
    parts: [
      { title: "Words", items: entries },
      ...(questions.length ? [{ title: "Questions", items: questions }] : []),
    ],
  };
}

/** The lines, and then each question with its reply and the wrong ones that may stand beside it. */
function conversationSheet(content: ConvoLessonContent, folder: string): LessonSheet {
  const { lessonNumber, forExamples, engExamples, numToRemove, quizQuestions } = content;
  // Takes a line number from 1, and so reads the texts at line - 1.
  const itemOf = (line: number): SheetItem => {
    const { fast, slow } = convoLineMedia(line);
    return {
      label: String(line),
      foreign: forExamples[line - 1]!,
      english: engExamples[line - 1]!,
      remarks: numToRemove.includes(line) ? ["translation never asked"] : [],
      picture: folder + speakerPicture(lessonNumber, speakerOfLine(line), line),
      sounds: [fast, slow].map((name) => `${folder}${name}.mp3`),
    };
  };
  // The reply to a line is the one right after it. Since lines count from 1 and the list from 0,
  // forExamples[line] is already that next line: question 3 is at index 2 and its reply at index
  // 3.
  const questions = quizQuestions.map((line): SheetItem => {
    const pool = speakerOfLine(line) === 1 ? content.person1Answers : content.person2Answers;
    // Pools hold places counted from 0, so the place of the right reply equals the number of the
    // question, and is left out here.
    const wrong = pool.filter((place) => place !== line).map((place) => `✗ ${forExamples[place]}`);
    // The English of the question is blanked and its remarks replaced, while picture and sounds
    // stay those of the line.
    return { ...itemOf(line), english: undefined, remarks: [`✓ ${forExamples[line]}`, ...wrong] };
  });
  return {
    title: content.lessonTitle,
    parts: [
      { title: "Conversation", items: forExamples.map((_, index) => itemOf(index + 1)) },
      { title: "Quick response", items: questions },
    ],
  };
}
