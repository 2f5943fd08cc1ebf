/*
 * Checks what an author wrote for a conversation: the figures that speak, the text of each line,
 * and whether enough wrong replies remain for exercises. Nothing is returned; what must change
 * goes into the Faults that the caller passes in. The three checks share no state and can run in
 * any order, but checkEnoughWrongReplies takes compiled items where the others take the
 * Conversation as written.
 */
import { wrongReplyLineNumbers } from "../../course/convo/wrong-reply-line-numbers.ts";
import type { ConvoItem } from "../../course/lesson-content.ts";
import type { Conversation } from "../../course/lesson-format.ts";
import { isTravelStoryEpisode, speakerPairsByLine } from "../compile/conversation.ts";
import { speakerFigureFault } from "../media/pictures/speaker-of-figure.ts";
import { type Faults, formatValue } from "./faults.ts";
import { checkEnglish, checkSpanish } from "./text-rules.ts";

export function checkSpeakerFigures(faults: Faults, conversation: Conversation): void {
  // The index of a side is also its index in a speaker pair: 0 is left, 1 is right. The Set judges
  // a figure once per side, however many lines it speaks.
  for (const [index, side] of ["left", "right"].entries())
    for (const figure of new Set(speakerPairsByLine(conversation).map((figures) => figures[index]!))) {
      const fault = speakerFigureFault(figure);
      if (fault) faults.add(`speaker at the ${side}`, `"${figure}" ${fault}`);
    }
}

export function checkConversationLines(faults: Faults, number: number, { title, lines }: Conversation): void {
  if (title) checkSpanish(faults, "title", title);
  else if (!isTravelStoryEpisode(number)) faults.add("title", "give it a Spanish one");
  const lineOf = new Map<string, number>();
  for (const [index, [foreign, english]] of lines.entries()) {
    const where = `line ${index + 1}`;
    checkSpanish(faults, where, foreign);
    checkEnglish(faults, where, english);
    if (/[*_[\]()/]/.test(foreign)) faults.add(where, `write just what is said: "${foreign}"`);
    for (const text of [foreign, english]) {
      const twin = lineOf.get(text);
      // Spanish and English share one map, so the second test spares a line whose two texts are
      // equal, such as "No" and "No". A third copy is reported as the twin of the second, because
      // each line overwrites the number.
      if (twin && twin !== index + 1) faults.add(where, `is the same as line ${twin}: "${text}"`);
      lineOf.set(text, index + 1);
    }
  }
}

const wrongRepliesNeeded = 3;

export function checkEnoughWrongReplies(faults: Faults, items: readonly ConvoItem[]): void {
  for (const [index, { alsoAnsweredBy, ...line }] of items.entries()) {
    const [where, lineNumber] = [`line ${index + 1}`, index + 1];
    // The line goes in without its alsoAnsweredBy, to see which replies would be offered if it
    // excluded none. A listed number outside that result has no effect, so it is needless. Where
    // no reply is wanted, every listed number is needless. The method with() copies, so items
    // stays whole for the count below.
    const offered = line.wantsReply ? wrongReplyLineNumbers(items.with(index, line), lineNumber) : [];
    const needless = alsoAnsweredBy?.filter((reply) => !offered.includes(reply)) ?? [];
    if (needless.length > 0)
      faults.add(where, `alsoAnsweredBy names what is not offered there: ${formatValue(needless)}`);
    // Here alsoAnsweredBy is left in, so this counts what remains after the exclusions: 3 pass, 2
    // are reported.
    const left = wrongReplyLineNumbers(items, lineNumber).length;
    if (line.wantsReply && left < wrongRepliesNeeded)
      faults.add(
        where,
        `only ${left} of ${wrongRepliesNeeded} wrong replies are left: write more lines, or see offeredAsReply and alsoAnsweredBy`,
      );
  }
}
