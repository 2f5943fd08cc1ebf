/*
 * Gathers the infinitive and one sentence from each compiled verb lesson into a new lesson, in the
 * order given. Sentences, pairs and tables are found by positions derived from `tense`, so this
 * depends on how the verb lessons order them. Only the cover adds media; items keep the addresses
 * of their own lessons.
 */
import type { ContentItem, VerbLessonContent } from "../../course/lesson-content.ts";
import type { MoreExamplesLesson } from "../../course/verb/more-examples-lessons.ts";
import type { PictureRecipe } from "../media/media-recipe.ts";
import { withSynonymVerbs } from "./accepted-verb-forms.ts";
import { type CompiledLesson, LessonMediaCollector } from "./lesson-media-collector.ts";
import { irregularityNote } from "./verb-lesson.ts";

/**
 * Compiles a lesson that repeats sentences of other verb lessons, all in one tense, with their pictures and
 * recordings.
 */
export function compileMoreVerbExamples(
  number: number,
  { title, tense }: MoreExamplesLesson,
  verbLessons: readonly CompiledLesson<"verb", VerbLessonContent>[],
): CompiledLesson<"verb", VerbLessonContent> {
  const lessons = verbLessons.map(({ content }) => content);
  const items = lessons.flatMap(({ lessonNumber, items, verb }): ContentItem[] => {
    // For tense 2, the sentence is item 5.
    const [infinitive, sentence] = [items[0]!, items[2 * tense + 1]!];
    const note = verb!.regularity === "Regular" ? "" : irregularityNote(lessonNumber);
    const { hint: _, ...plain } = sentence;
    // Each verb must give exactly two items, infinitive first: the tables below look for the third
    // verb's infinitive at item 4.
    return [
      { ...infinitive, picture: sentence.picture },
      { ...withSynonymVerbs(plain), ...(note && { note }) },
    ];
  });
  const media = new LessonMediaCollector("verb", number);
  media.addCover((verbLessons[0]!.media.get(items[0]!.picture.slice(1)) as PictureRecipe).line);
  return {
    content: {
      lessonNumber: number,
      lessonTitle: title,
      cover: items[0]!.picture,
      kind: "gathered",
      items,
      more: [],
      decoys: [],
      pairs: lessons.map(({ pairs }, table) => ({
        title: `Verb ${table + 1}`,
        table,
        rows: pairs[tense]!.rows,
      })),
      tables: lessons.map(({ tables }, verb) => {
        // Tables are counted one lower than pairs: tense 1 reads `pairs[1]` but `tables[0]`, so
        // `tense` must be at least 1.
        const { rows, board } = tables[tense - 1]!;
        const { foreign, english, picture } = items[2 * verb]!;
        return { rows, board: { ...board!, title: `${foreign} (${english})`, picture } };
      }),
    },
    media: media.files,
  };
}
