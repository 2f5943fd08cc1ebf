import { conversationCatalogue } from "../../course/convo/catalogue.ts";
import { firstOfStory } from "../../course/convo/prompts.ts";
import { wrongReplies } from "../../course/convo/replies.ts";
import { figureAt } from "../../course/convo/speakers.ts";
import type { Conversation } from "../../course/forms.ts";
import type { ConvoLessonContent, ConvoLine } from "../../course/records.ts";
import { figuresOf } from "../compile/convo.ts";
import { checkSpeaker } from "../media/pictures/speaker.ts";
import { type Complaints, shown } from "./complaints.ts";
import { checkEnglish, checkSpanish } from "./texts.ts";

/** From here on the short lines are the ones whose translation is not asked. */
export const asksByLength = (conversation: number): boolean => conversation > 40;

/** How many letters and signs a line needs to be asked. The story asks a little more. */
export const shortestAsked = (conversation: number): number => (conversation < firstOfStory ? 20 : 21);

export function checkSpeakers(
  complaints: Complaints,
  number: number,
  { speakers, lines }: Conversation,
): void {
  for (const speaker of [1, 2] as const) {
    const figures = figuresOf(speakers[speaker - 1]!);
    const taken = new Set(lines.map((_, index) => figureAt(number, speaker, index + 1)));
    complaints.expect(`speaker ${speaker}`, "number of figures", figures.length, taken.size);
    for (const figure of figures) {
      const fault = checkSpeaker(figure);
      if (fault) complaints.add(`speaker ${speaker}`, `"${figure}" ${fault}`);
    }
  }
}

/** Holds a conversation to the general rules of the course. */
export function checkLines(complaints: Complaints, { title, lines }: Conversation): void {
  if (title) checkSpanish(complaints, "title", title);
  const lineOf = new Map<string, number>();
  for (const [index, [foreign, english]] of lines.entries()) {
    const place = `line ${index + 1}`;
    checkSpanish(complaints, place, foreign);
    checkEnglish(complaints, place, english);
    if (/[*_[\]()/]/.test(foreign)) complaints.add(place, `write just what is said: "${foreign}"`);
    for (const text of [foreign, english]) {
      const twin = lineOf.get(text);
      if (twin && twin !== index + 1) complaints.add(place, `is the same as line ${twin}: "${text}"`);
      lineOf.set(text, index + 1);
    }
  }
}

/** Holds a conversation to its place in the catalogue. */
export function checkConversationPlan(
  complaints: Complaints,
  number: number,
  { lessonTitle, items }: ConvoLessonContent,
): void {
  const plan = conversationCatalogue[number]!;
  if (lessonTitle.startsWith("undefined")) complaints.add("", "give it a Spanish title");
  complaints.expect("", "number of lines", items.length, plan.lines);
  for (const speaker of [1, 2] as const) {
    const prompts = items.flatMap((line, index) =>
      line.wantsReply && line.speaker === speaker ? [index + 1] : [],
    );
    const wanted = plan.prompts[speaker - 1]!;
    if (prompts.length !== wanted) {
      const advice = `${wanted} lines of speaker ${speaker} must want a reply, not ${prompts.length} (${shown(prompts)})`;
      complaints.add("", `${advice}; see wantsReply`);
    }
    const replies = items.filter((line) => line.isReply && line.speaker !== speaker);
    const most = plan.replies[speaker - 1]!;
    if (replies.length < most)
      complaints.add(
        "",
        `only ${replies.length} of ${most} wrong replies to speaker ${speaker} are left; see offered`,
      );
  }
  checkWrongReplies(complaints, items);
  if (!asksByLength(number)) return;
  const shortest = shortestAsked(number);
  for (const [index, { foreign, offered }] of items.entries()) {
    const isAsked = offered !== false;
    if (isAsked && foreign.length < shortest)
      complaints.add(
        `line ${index + 1}`,
        `is asked, so it needs ${shortest} letters and signs: "${foreign}"`,
      );
    if (!isAsked && foreign.length >= shortest && number < firstOfStory)
      complaints.add(`line ${index + 1}`, `must stay under ${shortest} letters and signs: "${foreign}"`);
  }
}

/** Beside the right reply stand three others. */
const fewestWrong = 3;

function checkWrongReplies(complaints: Complaints, items: readonly ConvoLine[]): void {
  for (const [index, { alsoAnsweredBy, ...line }] of items.entries()) {
    const [place, asked] = [`line ${index + 1}`, index + 1];
    const offered = line.wantsReply ? wrongReplies(items.with(index, line), asked) : [];
    const needless = alsoAnsweredBy?.filter((reply) => !offered.includes(reply)) ?? [];
    if (needless.length > 0)
      complaints.add(place, `alsoAnsweredBy names what is not offered there: ${shown(needless)}`);
    const left = wrongReplies(items, asked).length;
    if (line.wantsReply && left < fewestWrong)
      complaints.add(place, `only ${left} of ${fewestWrong} wrong replies are left; see alsoAnsweredBy`);
  }
}
