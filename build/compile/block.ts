/*
 * Turns the sections of a grammar lesson into parallel lists of marked-up texts, and collects
 * beside them the pictures and recordings that go with these. A presentation page comes from one
 * lesson, an exercise page from several, and both number their exercise lists from 1. The content
 * holds no paths to pictures or sounds: texts and media meet by position alone. The running count
 * in blockMedia therefore has to follow the same order, section after section, as the flattened
 * examples in compileBlockLesson.
 */
import type { Example, GrammarLesson, Section } from "../../course/forms.ts";
import { blockExampleMedia } from "../../course/media-names.ts";
import { spelled } from "../../course/numbers.ts";
import type { BlockExercisePage, BlockPresentation } from "../../course/records.ts";
import { type BlockPage, blockTitle } from "./block-pages.ts";
import { btnColor, type CompiledLesson, LessonMedia } from "./lesson.ts";
import {
  englishMarkup,
  foreignMarkup,
  greenEnglishMarkup,
  greenMarkup,
  proseMarkup,
  spoken,
} from "./text.ts";

// Readers take the last narration for the closing one and allow lists longer than the sections need.
const fewestNarrations = 5;
const fewestTitleSkips = 4;

export function compileBlockLesson(
  number: number,
  page: BlockPage,
  lesson: GrammarLesson,
): CompiledLesson<"block"> {
  const { sections } = lesson;
  const examples = sections.flatMap((section) => section.examples);
  const sideTitles = sections.map(sideTitle);
  const narration = sections.map((section) => section.narration ?? "");
  // Padding goes in before the closing, so that the closing stays last: two sections give [first,
  // second, "", "", closing]. An absent closing still takes its place as "", or the last section's
  // narration would be read as the closing.
  while (narration.length < fewestNarrations - 1) narration.push("");
  narration.push(lesson.closing ?? "");
  const titleSkip = sections.map((section) => section.skipTitle ?? false);
  while (titleSkip.length < fewestTitleSkips) titleSkip.push(true);

  const content: BlockPresentation = {
    quizLessonBoth: page.kind === "quiz" ? "both" : page.kind,
    lessonNumber: number,
    numOfAllQuiz: page.exercisePage,
    lessonTitle: blockTitle(page),
    btnColor,
    quesToRemove: [],
    startNarration: (lesson.intro ?? []).map(proseMarkup),
    narration: narration.map(proseMarkup),
    titleSkip,
    forTitles: sections.map(({ title: [foreign] }) => foreignMarkup(foreign)),
    engTitles: sections.map(({ title: [, english] }) => englishMarkup(english)),
    forSideTitles: sideTitles.map(([foreign]) => foreignMarkup(foreign)),
    engSideTitles: sideTitles.map(([, english]) => englishMarkup(english)),
    exampleNums: sections.map((section) => section.examples.length),
    forExamples: examples.map(([foreign, , , options]) => {
      // A note travels inside the Spanish text, between percent signs and ahead of it.
      return (options?.note ? `%${options.note}%` : "") + greenMarkup(foreign);
    }),
    engExamples: examples.map(([, english]) => greenEnglishMarkup(english)),
  };
  if (page.kind === "both") {
    // One reworded example is enough to add the lists, and they then hold all examples, so that
    // positions agree with forExamples. An example that is merely left out, with exercise false,
    // does not bring them in.
    if (examples.some(([, , , options]) => options?.exercise))
      Object.assign(content, exerciseLists(examples, 1));
    if (lesson.exerciseNote) content.addQuizNote = proseMarkup(lesson.exerciseNote);
    content.quesToRemove = leftOut(examples);
  }
  return { content, media: blockMedia(number, page, lesson).files };
}

/** The exercise page of a category gathers the sentences of the lessons before it. */
export function compileExercisePage(
  number: number,
  page: BlockPage,
  lessons: GrammarLesson[],
): CompiledLesson<"block"> {
  // Kept apart by lesson for the numbered lists, but quesToRemove counts straight through: after a
  // first lesson of 10 examples, the third of the second lesson is 13.
  const examples = lessons.map((lesson) => lesson.sections.flatMap((section) => section.examples));
  const content: BlockExercisePage = {
    quizLessonBoth: "quiz",
    lessonNumber: number,
    lessonTitle: blockTitle(page),
    btnColor,
    quesToRemove: leftOut(examples.flat()),
    ...Object.assign({}, ...examples.map((list, index) => exerciseLists(list, index + 1))),
  };
  const media = new LessonMedia("block", number);
  media.cover(examples[0]![0]![2]);
  return { content, media: media.files };
}

const sideTitle = ({ title: [foreign, english], sideTitle }: Section): [foreign: string, english: string] => [
  sideTitle?.foreign ?? foreign,
  sideTitle?.english ?? english,
];

/** The 1-based positions that no exercise asks. */
const leftOut = (examples: Example[]) =>
  examples.flatMap(([, , , options], index) => (options?.exercise === false ? [index + 1] : []));

/** An example as exercises ask it: without its note, with its hint, reworded where the author says so. */
export function exerciseVersion([foreign, english, , options]: Example): [foreign: string, english: string] {
  // Both a missing exercise and false fall back to the example's own words, so examples left out
  // still fill their place in the lists.
  const exercise = options?.exercise || {};
  const hint = options?.hint ? ` (${options.hint})` : "";
  return [foreignMarkup(exercise.foreign ?? foreign), englishMarkup(exercise.english ?? english) + hint];
}

function exerciseLists(examples: Example[], list: number) {
  const versions = examples.map(exerciseVersion);
  return {
    [`forExamples${list}`]: versions.map(([foreign]) => foreign),
    [`engExamples${list}`]: versions.map(([, english]) => english),
  };
}

function blockMedia(number: number, page: BlockPage, { sections, closing }: GrammarLesson): LessonMedia {
  const media = new LessonMedia("block", number);
  const title = page.title[0] + (page.part ? `, ${spelled(page.part)}` : "");
  media.cover(sections[0]!.examples[0]![2]);
  media.sound("sounds/title1", spoken(title), media.voiceOf(0));
  let position = 0;
  for (const [index, section] of sections.entries()) {
    const voice = media.voiceOf(index);
    const name = section.sideTitle?.say ?? sideTitle(section)[0];
    const title = spoken(name === "Y" ? "y" : name); // the word, not the letter
    // title1 is the lesson's own, so the first section has title2 and title3, the second title4
    // and title5.
    media.sound(`sounds/title${2 * index + 2}`, title, voice, "fast");
    media.sound(`sounds/title${2 * index + 3}`, title, voice, "slow");
    // Without a narration there is no file, yet the numbers of later sections don't move up.
    if (section.narration) media.sound(`sounds/narra${index + 1}`, spoken(section.narration, "en"), voice);
    for (const [foreign, , line, options] of section.examples) {
      position += 1;
      const { picture, fast, slow } = blockExampleMedia(position);
      const said = spoken(options?.say ?? foreign);
      const voice = options?.voice ?? media.voiceOf(position);
      media.picture(picture, line);
      media.sound(fast, said, voice, "fast");
      media.sound(slow, said, voice, "slow");
    }
  }
  // Has to equal the length of the narration list in compileBlockLesson: 5 for two sections, 6 for
  // five.
  const narrations = Math.max(fewestNarrations, sections.length + 1);
  if (closing) media.sound(`sounds/narra${narrations}`, spoken(closing, "en"), media.voiceOf(0));
  return media;
}
