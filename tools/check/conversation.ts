import { wrongReplies } from "../../course/convo/wrong-replies.ts";
import type { ConvoLine } from "../../course/lesson-content.ts";
import type { Conversation } from "../../course/lesson-format.ts";
import { isTravelStory, speakersByLine } from "../compile/conversation.ts";
import { checkSpeaker } from "../media/pictures/conversation-speaker.ts";
import { type Complaints, formatValue } from "./complaints.ts";
import { checkEnglish, checkSpanish } from "./text-rules.ts";

export function checkSpeakers(complaints: Complaints, conversation: Conversation): void {
  for (const [index, side] of ["left", "right"].entries())
    for (const figure of new Set(speakersByLine(conversation).map((figures) => figures[index]!))) {
      const fault = checkSpeaker(figure);
      if (fault) complaints.add(`speaker at the ${side}`, `"${figure}" ${fault}`);
    }
}

export function checkConversationLines(
  complaints: Complaints,
  number: number,
  { title, lines }: Conversation,
): void {
  if (title) checkSpanish(complaints, "title", title);
  else if (!isTravelStory(number)) complaints.add("title", "give it a Spanish one");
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

const wrongRepliesNeeded = 3;

export function checkWrongReplies(complaints: Complaints, items: readonly ConvoLine[]): void {
  for (const [index, { alsoAnsweredBy, ...line }] of items.entries()) {
    const [place, lineNumber] = [`line ${index + 1}`, index + 1];
    const offered = line.wantsReply ? wrongReplies(items.with(index, line), lineNumber) : [];
    const needless = alsoAnsweredBy?.filter((reply) => !offered.includes(reply)) ?? [];
    if (needless.length > 0)
      complaints.add(place, `alsoAnsweredBy names what is not offered there: ${formatValue(needless)}`);
    const left = wrongReplies(items, lineNumber).length;
    if (line.wantsReply && left < wrongRepliesNeeded)
      complaints.add(
        place,
        `only ${left} of ${wrongRepliesNeeded} wrong replies are left: write more lines, or see offered and alsoAnsweredBy`,
      );
  }
}
