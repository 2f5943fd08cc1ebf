import {
  type ExamplePlan,
  grammarCatalogue,
  type Marks,
  type SectionPlan,
} from "../../course/block/catalogue.ts";
import { conversationCatalogue } from "../../course/convo/catalogue.ts";
import { figureAt } from "../../course/convo/speakers.ts";
import { lessonAt } from "../../course/map.ts";
import { type VocabularyPlan, vocabularyCatalogue } from "../../course/vocab/catalogue.ts";
import { blockPages, blockTitle } from "../compile/block-pages.ts";
import type { SourceKind } from "../written.ts";
import { asksByLength, shortestAsked } from "./conversation.ts";
import { wordChoice } from "./grammar.ts";
import { lentInWords } from "./loans.ts";
import { expectedStory } from "./story.ts";
import { expectedVerbs } from "./verb.ts";

/** What a lesson or story must hold, in words for its author. */
export async function expectedOf(module: SourceKind, number: number): Promise<string[]> {
  if (module === "story") return expectedStory(number);
  return [...planInWords(module, number), ...(await lentInWords(module, number))];
}

function planInWords(module: Exclude<SourceKind, "story">, number: number): string[] {
  if (module === "vocab" && vocabularyCatalogue[number]) return expectedWords(vocabularyCatalogue[number]);
  if (module === "convo" && conversationCatalogue[number]) return expectedLines(number);
  if (module === "verb") return expectedVerbs(number);
  const page = module === "block" ? blockPages.get(number) : undefined;
  if (page?.kind === "quiz")
    return [`${blockTitle(page)}: made from lessons ${page.gathers.join(", ")}; write no file`];
  const plan = module === "block" ? grammarCatalogue[number] : undefined;
  if (!page || !plan) return ["The catalogue does not hold this lesson yet."];

  let first = 1;
  const sections = plan.sections.flatMap((section, index) => {
    const last = first + section.examples - 1;
    const lines = [
      `section ${index + 1}, examples ${first} to ${last}: ${sectionInWords(section)}`,
      ...Object.entries(plan.examples ?? {})
        .filter(([key]) => Number(key) >= first && Number(key) <= last)
        .map(([key, example]) => `  example ${key}: ${exampleInWords(example)}`),
    ];
    first = last + 1;
    return lines;
  });
  return [
    blockTitle(page),
    `intro: ${plan.intro ? `${plan.intro} paragraphs` : "none"}; closing: ${plan.closing ? "yes" : "none"}`,
    ...(plan.exerciseNote ? [`exerciseNote: "${plan.exerciseNote.replace("<br>", "\\n")}"`] : []),
    ...sections,
    ...(plan.somewhere ? [`one of the examples holds ${wordChoice(plan.somewhere)}`] : []),
  ];
}

function sectionInWords(section: SectionPlan): string {
  const [foreignParts, englishParts] = section.parts ?? [1, 1];
  return joined([
    section.title ? `title "${section.title[0]}", "${section.title[1]}"` : "title: yours",
    section.sideTitle && `sideTitle ${JSON.stringify(section.sideTitle).replaceAll("<br>", "\\n")}`,
    section.teaches && `teaches ${section.teaches}`,
    section.narration ? `narration (${section.narration === 1 ? "one line" : "two lines"})` : "no narration",
    section.skipTitle && "skipTitle: true",
    section.marks && `marks ${marksInWords(section.marks)}`,
    section.english && `English marks ${marksInWords(section.english)}`,
    section.extras !== undefined && `borrows ${section.extras} sentences (--loans proposes some)`,
    section.parts && `marked parts in each: ${foreignParts} Spanish, ${englishParts} English`,
  ]);
}

const marksInWords = (marks: Marks) =>
  typeof marks === "string"
    ? `"${marks}"`
    : Object.entries(marks)
        .map(([word, count]) => `"${word}" in ${count}`)
        .join(", ");

function exampleInWords(plan: ExamplePlan): string {
  return joined([
    plan.marks && `marks "${plan.marks}"`,
    plan.parts && `marked parts: ${plan.parts[0]} Spanish, ${plan.parts[1]} English`,
    plan.holds && `holds ${wordChoice(plan.holds)}`,
    plan.note && `note: "${plan.note}"`,
    plan.hint && `hint: "${plan.hint}"`,
    plan.remark &&
      `English ends in parentheses with ${plan.remark === true ? "a literal rendering" : plan.remark}`,
    plan.aside &&
      `English has ${plan.aside === true ? "words in parentheses inside" : `"${plan.aside}" inside`}`,
    plan.exercise === "never asked" && "exercise: false",
    (plan.exercise === "foreign" || plan.exercise === "english") && `exercise: { ${plan.exercise}: "..." }`,
    plan.asks && `exercises ask "${plan.asks}"`,
    plan.sameEnglishAs && `same English as lesson ${plan.sameEnglishAs[0]}, example ${plan.sameEnglishAs[1]}`,
    plan.other,
  ]);
}

function expectedWords(plan: VocabularyPlan): string[] {
  const headed = plan.notOffered?.includes(1) ?? false;
  const numbers = (list: number[] = []) => list.join(", ") || "none";
  return [
    plan.topic,
    ...(plan.title ? [`title: "${plan.title}"`] : []),
    `${plan.entries} entries${headed ? ", the heading among them" : ""}: ${plan.feminine} feminine, ${plan.neutral} with the mark "/"`,
    ...(plan.layout ? ["each word is followed by its example sentence"] : []),
    `no exercise asks entries ${numbers(plan.notAsked)}; no wrong choice: ${numbers(plan.notOffered)}`,
    ...(plan.answers
      ? [
          `${plan.answers.length} questions (${plan.questionForm} form), answered by entries ${numbers(plan.answers)}`,
        ]
      : []),
    ...Object.entries(plan.fixed ?? {}).map(([entry, texts]) => `entry ${entry}: ${texts.join(", ")}`),
    ...(plan.holds ?? []).map((text) => `one entry is "${text.slice(1)}"`),
    ...(plan.remarks ?? []),
  ];
}

function expectedLines(number: number): string[] {
  const { situation, lines, prompts, notAsked } = conversationCatalogue[number]!;
  const [caption, about] = lessonAt(`convo${number}`).caption;
  const unasked = notAsked.join(", ") || "none";
  const length = asksByLength(number)
    ? `: they are short or repeat another line; all others have at least ${shortestAsked(number)} letters and signs`
    : ": greetings, thanks, names, bare assents, and what repeats another line";
  return [
    `${caption} (${about})`,
    situation,
    `${lines} lines; speaker 1 says the odd ones`,
    ...([1, 2] as const).flatMap((speaker) => {
      const figures = Array.from({ length: lines }, (_, index) => figureAt(number, speaker, index + 1));
      const changes = figures.flatMap((figure, index) =>
        index > 0 && figure !== figures[index - 1] ? [index + 1] : [],
      );
      const count = new Set(figures).size;
      return changes.length
        ? [`speaker ${speaker} takes ${count} figures, which change at lines ${changes.join(", ")}`]
        : [];
    }),
    `no exercise asks the translation of lines ${unasked}${length}`,
    `replies are asked to ${prompts[0]} lines of speaker 1 and ${prompts[1]} of speaker 2: to each question, but where wantsReply says otherwise`,
  ];
}

const joined = (parts: (string | false | undefined)[]) => parts.filter(Boolean).join("; ");
