import { expect, test } from "vitest";
import { lastLessonNumberByModule } from "../../../course/map/lesson-numbers.ts";
import { fakePlatform } from "../../platform/fake-platform.ts";
import { fakeLearner } from "../../progress/learner.ts";
import { beginSession } from "../session.ts";
import { createGroupMembersState, parseMembers } from "./group-members.ts";
import { parseMemberScores } from "./member-scores.ts";

const groupReply = "Evening class,Vera:Okan:June:Ana,v@x:o@x:j@x:a@x,yes:no:no:no,2:10:1:2";
const scoresOf = (first: string) => `${first}|0|0|0${":0".repeat(300)},0,0,0`;

function openGroupMembers() {
  const platform = fakePlatform();
  beginSession(platform, { userEmail: "vera@example.org", scrambledPassword: "secret" });
  const group = createGroupMembersState(platform, fakeLearner(platform.store));
  const settled = async () => {
    for (let turn = 0; turn < 6; turn++) await null;
  };
  return { group, platform, settled, sent: platform.requests.sent };
}

test("members are sorted by their order numbers", () => {
  expect(parseMembers(groupReply).map(({ name, isAdmin }) => [name, isAdmin])).toEqual([
    ["June", false],
    ["Vera", true],
    ["Ana", false],
    ["Okan", false],
  ]);
});

test("the list of members can be loaded again after a failure", async () => {
  const { group, platform, settled, sent } = openGroupMembers();
  for (const [index, reply] of ["false", "0123456789", "<html>Please log in</html>"].entries()) {
    group.loadList();
    sent[index]!.answer(reply);
    await settled();
    expect([group.members.value, group.warning.value?.slice(0, 16)]).toEqual([null, "Couldn't connect"]);
  }
  group.loadList();
  platform.clock.advance(8000);
  await settled();
  expect(group.warning.value).toContain("Couldn't connect");
  group.loadList();
  sent[4]!.answer(groupReply);
  await settled();
  group.loadList();
  expect([group.members.value?.length, group.warning.value, sent.length]).toEqual([4, null, 5]);
});

test("a late answer does not replace the scores of the member chosen last", async () => {
  const { group, settled, sent } = openGroupMembers();
  const [june, vera] = parseMembers(groupReply);
  group.choose(june!);
  group.choose(vera!);
  sent[1]!.answer(scoresOf("90"));
  sent[0]!.answer(scoresOf("10"));
  await settled();
  expect(group.scores.value![1]!.rows[0]!.percentages[0]).toBe(90);
  expect(sent[0]!.fields).toEqual({
    email: "j@x",
    product: "Spanish",
    adminEmail: "vera@example.org",
    adminPassword: "secreter",
  });
});

test("asks before making an administrator, and shows the old right if the server doesn't change it", async () => {
  const { group, platform, settled, sent } = openGroupMembers();
  group.loadList();
  sent[0]!.answer(groupReply);
  await settled();
  const june = () => group.members.value![0]!;
  const make = (isMeant: boolean) => {
    group.toggleAdmin(june());
    group.answerAdminQuestion(isMeant);
  };
  make(false);
  expect([june().isAdmin, sent.length]).toEqual([false, 1]);
  make(true);
  expect([june().isAdmin, sent[1]!.fields.infoToUpdate]).toEqual([true, "yes"]);
  sent[1]!.answer({ kind: "answered", status: 403, text: "false" });
  await settled();
  expect([june().isAdmin, group.warning.value]).toEqual([false, "June is no administrator yet."]);
  make(true);
  sent[2]!.answer("true");
  await settled();
  group.toggleAdmin(june());
  sent[3]!.answer({ kind: "answered", status: 403, text: "false" });
  await settled();
  expect([june().isAdmin, group.warning.value]).toEqual([true, "June stays an administrator."]);
  group.toggleAdmin(june());
  expect(group.warning.value).toBeNull();
  platform.clock.advance(8000);
  await settled();
  expect([june().isAdmin, group.warning.value]).toEqual([true, "June stays an administrator."]);
  const myself = { ...june(), email: "ANA@example.org" };
  expect([june(), myself].map(group.mayToggleAdmin)).toEqual([true, false]);
});

test("each table has as many columns as its lessons have exercises", () => {
  const [blocks, vocabulary, conversations, verbs] = parseMemberScores(
    "70|60|50|40,,1|2|3|4:0,0:0:0:0:0:0:0:9|8|7|0",
  );
  const rowOf = (section: typeof verbs, number: number) =>
    section!.rows.find(({ lesson }) => lesson.number === number)!;
  const { block, vocab, convo } = lastLessonNumberByModule;
  expect([blocks, vocabulary, conversations, verbs].map((section) => section!.rows.length)).toEqual([
    block,
    vocab,
    convo,
    140,
  ]);
  expect(rowOf(blocks, 8)).toMatchObject({ title: "<strong>Category Quiz</strong>", percentages: [9, 8, 7] });
  expect([1, 132].map((number) => rowOf(verbs, number).title)).toEqual([
    "Estar - Present",
    "Present Progressive - AR Endings",
  ]);
  expect(rowOf(blocks, 56).percentages).toEqual([null, null, null]);
  expect(rowOf(vocabulary, 1).percentages).toEqual([70, 60, 50, 40]);
  expect(rowOf(conversations, 1).percentages).toEqual([0, 0]);
  expect([1, 23, 117, 132].map((number) => rowOf(verbs, number).percentages)).toEqual([
    [1, 2, 4, null],
    [0, 0, 0, 0],
    [0, 0, null, null],
    [null, null, null, null],
  ]);
});
