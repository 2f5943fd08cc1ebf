import { verbEntryMedia } from "../../course/media-names.ts";
import type { VerbLessonContent } from "../../course/records.ts";
import type { MoreExamples } from "../../course/verb/more-examples.ts";
import { btnColor, type CompiledLesson, LessonMedia } from "./lesson.ts";
import { irregularityNote } from "./verb.ts";

const background = "notebook pencil";

/** The sentences of several verbs in one tense, each with the picture and the recordings of its own lesson. */
export function compileMoreExamples(
  number: number,
  { title, tense }: MoreExamples,
  lessons: readonly VerbLessonContent[],
): CompiledLesson<"verb", VerbLessonContent> {
  const shortForm = 2 * tense;
  const sentence = shortForm + 1;
  const pairs = lessons.map((lesson) => {
    const { lessonNumber, forExamples, engExamples, verbTypeNum } = lesson;
    const note = verbTypeNum > 3 ? `%${irregularityNote(lessonNumber)}%` : "";
    const media = [0, sentence].map((entry) => verbEntryMedia(entry + 1));
    const picture = `../${lessonNumber}/${media[1]!.picture}`;
    return {
      foreign: [forExamples[0]!, note + forExamples[sentence]!],
      english: [engExamples[0]!, engExamples[sentence]!],
      pictures: [picture, picture],
      fast: media.map(({ fast }) => `../${lessonNumber}/${fast}`),
      slow: media.map(({ slow }) => `../${lessonNumber}/${slow}`),
      person: [forExamples[shortForm]!, forExamples[shortForm]!],
    };
  });
  const forExamples = pairs.flatMap((pair) => pair.foreign);
  const engExamples = pairs.flatMap((pair) => pair.english);
  const tables = lessons.flatMap((lesson, index) =>
    (["forConj", "engConj", "quizConj"] as const).map((table) => [
      `${table}${index + 1}`,
      lesson[`${table}${tense}`],
    ]),
  );
  const content = {
    lessonNumber: number,
    lessonTitle: title,
    forExamples,
    engExamples,
    ...Object.fromEntries(tables),
    imageBonus: pairs.flatMap((pair) => pair.pictures),
    fastBonus: pairs.flatMap((pair) => pair.fast),
    slowBonus: pairs.flatMap((pair) => pair.slow),
    conjNum: pairs.flatMap((_, index) => [index + 1, index + 1]),
    irregReason: [],
    quizForExamples: forExamples,
    quizEngExamples: engExamples,
    btnColor,
    verbTypeNum: 1,
    pronominal: false,
    personPos: pairs.flatMap((pair) => pair.person),
  } as unknown as VerbLessonContent;
  const media = new LessonMedia("verb", number);
  media.cover(background);
  return { content, media: media.files };
}
