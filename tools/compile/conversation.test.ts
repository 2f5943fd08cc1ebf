import { expect, test } from "vitest";
import type { ConvoItem } from "../../course/lesson-content.ts";
import type { Conversation, ConversationLine } from "../../course/lesson-format.ts";
import { compileConversation } from "./conversation.ts";
import { nameEnglishRecordings } from "./english-recording-names.ts";

const long = "Esta línea es bastante larga.";

function compiled(lines: ConversationLine[], speakers: Conversation["speakers"] = ["ana", "luis"]) {
  return compileConversation(2, { title: "Hola", speakers, picture: "ana luis | park", lines }, []);
}

const linesOf = (items: readonly ConvoItem[], isChosen: (line: ConvoItem) => boolean | undefined) =>
  items.flatMap((line, index) => (isChosen(line) ? [index + 1] : []));

test("exercises ask long lines for their translation, and questions for their reply", () => {
  const { items } = compiled([
    ["¡Hola!", "Hi!"],
    [long, "1"],
    ["¿Y tú?", "2", { asked: true }],
    [`${long} ¿No?`, "3", { asked: false, wantsReply: false }],
    [long, "4", { asked: "choice", offeredAsReply: false }],
    [`${long} ¿Sí?`, "5"],
  ]).content;
  expect(linesOf(items, ({ asked }) => asked !== false)).toEqual([2, 3, 6]);
  expect(linesOf(items, ({ offered }) => offered !== false)).toEqual([2, 3, 5, 6]);
  // The last line can't ask for a reply, and the first line can't be a reply.
  expect(linesOf(items, ({ wantsReply }) => wantsReply)).toEqual([3]);
  expect(linesOf(items, ({ offeredAsReply }) => offeredAsReply)).toEqual([2, 3, 4, 6]);
});

test("who takes over in a conversation is seen and heard from that line on", () => {
  const { content, media } = compiled(
    [
      [long, ""],
      [long, ""],
      [long, "", { right: "emma" }],
      [long, ""],
      [long, "", { right: "luis~sad" }],
      [long, ""],
    ],
    ["ana", "luis"],
  );
  const seen = content.items.map(({ faces: [left, right] }) =>
    [left, right].map(({ picture }) => /person(\w+)/.exec(picture)![1]).join(" "),
  );
  expect(seen).toEqual(["1 2", "1 2", "1 2b", "1 2b", "1 2c", "1 2c"]);
  const voices = content.items
    .map(({ fast }) => media.get(fast.slice(1)))
    .map((recipe) => recipe?.kind === "speech" && recipe.voice);
  expect(voices).toEqual(["ana", "luis", "ana", "emma", "ana", "luis"]);
});

test("English recordings are counted on through the conversations, and anew through the travel story", () => {
  const names = nameEnglishRecordings([
    { number: 1, lineCount: 3, isTravelStoryEpisode: false },
    { number: 2, lineCount: 2, isTravelStoryEpisode: false },
    { number: 3, lineCount: 3, isTravelStoryEpisode: true },
    { number: 4, lineCount: 2, isTravelStoryEpisode: false },
  ]);
  expect([...names.values()].map((ofLines) => ofLines.join(" "))).toEqual([
    "engA1 engB1 engA2",
    "engA3 engB2",
    "engAA1 engBB1 engAA2",
    "engA4 engB3",
  ]);
});
