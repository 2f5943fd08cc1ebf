/*
 * Turns grammar lessons into the content that the app shows, together with a map of recipes for
 * their pictures and recordings. A lesson's sections are compiled first, then its examples, and
 * both add their files to one collector, which returns the addresses that go into the content.
 * Exercise pages are built from lessons that are already compiled: they copy the items and add
 * only a cover of their own. The map entry supplies titles and part numbers, and links a lesson to
 * the page that asks its sentences.
 */
import { defaultColorOfLesson } from "../../course/lesson-color.ts";
import type {
  BlockExercisePage,
  BlockLessonContent,
  BlockSection,
  ExampleItem,
} from "../../course/lesson-content.ts";
import type { Example, GrammarLesson, GrammarSection } from "../../course/lesson-format.ts";
import { lessonWithKey } from "../../course/lessons.ts";
import { numberInSpanish } from "../../course/number-spelling.ts";
import type { PictureRecipe } from "../media/media-recipe.ts";
import {
  colorsOfExercisePages,
  type GrammarMapEntry,
  grammarMapEntries,
  numberedGrammarTitle,
} from "./grammar-map-entries.ts";
import { type CompiledLesson, LessonMediaCollector } from "./lesson-media-collector.ts";
import {
  answersWithOtherSubject,
  englishMarkup,
  englishMarkupWithGreen,
  explanationMarkup,
  foreignMarkup,
  foreignMarkupWithGreen,
  spokenText,
} from "./source-markup.ts";

/** The closing text is the recording "narra5", or has the next free number if there are more than four sections. */
const firstClosingNumber = 5;

/**
 * The first section needs at least one example, because its picture line also makes the cover. The
 * spoken title gives the part as a Spanish number after a comma, while the shown title has a Roman
 * numeral.
 */
export function compileGrammarLesson(
  number: number,
  entry: GrammarMapEntry,
  lesson: GrammarLesson,
): CompiledLesson<"block", BlockLessonContent> {
  const { sections, intro = [], closing, exerciseNote } = lesson;
  const media = new LessonMediaCollector("block", number);
  media.addCover(sections[0]!.examples[0]![2]);
  const [name] = lesson.title ?? entry.title ?? entry.lesson.caption;
  const title = name + (entry.part ? `, ${numberInSpanish(entry.part)}` : "");
  const titleRecording = media.addRecording("sounds/title1", spokenText(title), media.voiceOf(0));
  const narrated = (text: string, number: number) => ({
    text: explanationMarkup(text),
    recording: media.addRecording(`sounds/narra${number}`, spokenText(text, "en"), media.voiceOf(number - 1)),
  });

  // Headings start at "title2", since "title1" is the lesson's title, and each takes two numbers,
  // for fast and slow: the first section gets 2 and 3, the second 4 and 5.
  const compiledSections = sections.map((section, index): BlockSection => {
    const [foreign, english] = headingOf(section);
    // `say` changes only what the voice reads. The heading on the page keeps its own text.
    const name = section.heading?.say ?? foreign;
    // Uses a small "y", because a voice would read "Y" as the name of the letter.
    const said = spokenText(name === "Y" ? "y" : name);
    return {
      title: { foreign: foreignMarkup(section.title[0]), english: englishMarkup(section.title[1]) },
      heading: {
        foreign: joinHeadingForms(foreignMarkup(foreign)),
        english: joinHeadingForms(englishMarkup(english)),
        ...media.addBothSpeeds("title", 2 * index + 2, said, media.voiceOf(index)),
      },
      ...(section.narration && { narration: narrated(section.narration, index + 1) }),
      ...(section.skipsHeading && { skipsHeading: true }),
    };
  });
  // Examples are numbered through the whole lesson, not per section, so that their file names
  // don't collide: after a first section with three examples, the next section starts at 4.
  const examples = sections.flatMap((section, index) =>
    section.examples.map((example) => ({ example, section: index })),
  );
  const items = examples.map(({ example, section }, index) => ({
    ...compileExample(media, index + 1, example),
    section,
  }));
  const lessonTitle = numberedGrammarTitle(entry, lesson.title);
  // Goes into the content only if the full title doesn't already contain its first text.
  const menuName = entry.lesson.caption.filter((text) => text !== undefined);
  const content: BlockLessonContent = {
    lessonNumber: number,
    lessonTitle,
    ...(!lessonTitle.includes(menuName[0]!) && { menuName }),
    cover: items[0]!.picture,
    color: lesson.color ?? defaultColorOfLesson(number),
    items,
    borrowed: [],
    ...exercisesOf(entry),
    ...(lesson.showsEndings && { showsEndings: true }),
    ...(lesson.teachesGender && { teachesGender: true }),
    ...(exerciseNote && { exerciseNote: explanationMarkup(exerciseNote) }),
    titleRecording,
    introduction: intro.map(explanationMarkup),
    sections: compiledSections,
  };
  if (closing) {
    // Inside this block, `number` hides the lesson's number. Narrations use the numbers up to the
    // section count, and a second recipe with the same path would replace the first: three
    // sections give 5 here, six give 7.
    const number = Math.max(firstClosingNumber, sections.length + 1);
    const recording = media.addRecording(
      `sounds/narra${number}`,
      spokenText(closing, "en"),
      media.voiceOf(0),
    );
    content.closing = { text: explanationMarkup(closing), recording };
  }
  return { content, media: media.files };
}

/**
 * `position` counts from 1: example 3 gets "pic3", the fast "sound5" and the slow "sound6".
 */
function compileExample(
  media: LessonMediaCollector,
  position: number,
  [foreign, english, line, options = {}]: Example,
): Omit<ExampleItem, "section"> {
  const { note, hint, exercise, say = foreign, voice = media.voiceOf(position) } = options;
  // Other subjects are worked out from the sentence that is asked, so the exercise's own text
  // comes before the example's. `exercise` can also be `false`, which marks the example as not
  // asked.
  const subjects = answersWithOtherSubject((exercise ? exercise.foreign : undefined) ?? foreign);
  const fits = subjects.length > 0 ? [...(options.fits ?? []), ...subjects] : options.fits;
  return {
    kind: "sentence",
    foreign: foreignMarkupWithGreen(foreign),
    english: englishMarkupWithGreen(english),
    picture: media.addPicture(`images/pic${position}.jpg`, line),
    ...media.addBothSpeeds("sound", 2 * position - 1, spokenText(say), voice),
    card: media.flashCard(position),
    ...(note && { note }),
    ...(hint && { hint }),
    ...(fits && { fits }),
    ...(exercise && {
      exercise: {
        ...(exercise.foreign && { foreign: foreignMarkup(exercise.foreign) }),
        ...(exercise.english && { english: englishMarkup(exercise.english) }),
      },
    }),
    ...(exercise === false && { asked: false }),
  };
}

export function compileGrammarExercisePage(
  number: number,
  entry: GrammarMapEntry,
  lessons: readonly CompiledLesson<"block", BlockLessonContent>[],
): CompiledLesson<"block", BlockExercisePage> {
  // Addresses in the content start with "/", but the keys of the media map don't, hence the
  // `slice(1)`. The list of lessons can't be empty.
  const { content, media: pictures } = lessons[0]!;
  const media = new LessonMediaCollector("block", number);
  media.addCover((pictures.get(content.cover.slice(1)) as PictureRecipe).line);
  // Items keep the addresses of their own lessons, so their files aren't added again. Their
  // `section` is replaced by the index of the lesson: items of the second lesson get 1.
  return {
    content: {
      lessonNumber: number,
      lessonTitle: numberedGrammarTitle(entry),
      cover: content.cover,
      color: colorsOfExercisePages[number] ?? defaultColorOfLesson(number),
      items: lessons.flatMap(({ content: { items } }, section) =>
        items.map((item) => ({ ...item, section })),
      ),
      borrowed: [],
      ...(content.teachesGender && { teachesGender: true }),
    },
    media: media.files,
  };
}

function exercisesOf({
  lesson: { parts, exercisePage, row },
}: GrammarMapEntry): Pick<BlockLessonContent, "exercises"> {
  // Without an exercise page, only a lesson whose `parts` is "both" has exercises, on its own
  // page.
  if (!exercisePage) return parts === "both" ? { exercises: "here" } : {};
  // The page must itself be in the grammar map. An English title "Basic Verbs" with part 2 becomes
  // "basic verbs (part 2)"; part 0 adds nothing.
  const { number: page } = lessonWithKey(exercisePage);
  const { title, part } = grammarMapEntries.get(page)!;
  const category = (title?.[1] ?? row).toLowerCase() + (part ? ` (part\u00a0${part})` : "");
  return { exercises: { page, category } };
}

const headingOf = ({
  title: [foreign, english],
  heading,
}: GrammarSection): [foreign: string, english: string] => [
  heading?.foreign ?? foreign,
  heading?.english ?? english,
];

/**
 * Joins the forms in a heading with " / ", and puts four forms on two lines. Non-breaking spaces keep each form
 * together.
 */
function joinHeadingForms(heading: string): string {
  // Each line of a heading is one form. A line that ends with a comma goes on in the next line.
  const forms = heading.replaceAll(",<br>", ", ").split("<br>");
  // A single form keeps its ordinary spaces, so a long heading can still wrap.
  if (forms.length === 1) return forms[0]!;
  // A space after a slash stays ordinary, so a form such as "el / la" can break there.
  const whole = forms.map((form) => form.replace(/(?<!\/) /g, "\u00a0"));
  return whole.length === 4 ? `${whole[0]} / ${whole[1]}<br>${whole[2]} / ${whole[3]}` : whole.join(" / ");
}
