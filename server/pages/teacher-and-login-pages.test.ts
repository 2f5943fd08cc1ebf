/*
 * Sends requests to an account server inside the test process, and compares the answered pages and
 * the stored learner records with what teachers and members should get. All tests share one
 * server, one data folder and the same people, so whatever a test leaves in a plan is still there
 * for the next one, and their order matters. The small browser keeps cookies and follows
 * redirects, and openPlan uses it to press buttons together with the hidden fields of a page.
 * Passing an older page to it imitates a second tab, the Back button or another teacher.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { typedPasswordForRequest } from "../../app/account/password-scrambling.ts";
import { tooManyTriesText } from "../../app/account/server-requests.ts";
import { lastLearnerCookie } from "../../app/account/session.ts";
import { positionInRecord } from "../../app/progress/learner-record-fields.ts";
import { parseTeacherPlan } from "../../app/progress/teacher-plan.ts";
import { teacherPlanMenuFromText } from "../../app/screens/home/lesson-menus/teacher-plan-menu.ts";
import { lessons } from "../../course/lessons.ts";
import { lastLessonNumberByModule } from "../../course/map/lesson-numbers.ts";
import { createAccountServer } from "../account-server.ts";
import type { Account } from "../accounts/accounts.ts";
import { withSpacedCommas } from "../accounts/learner-record.ts";
import { readSettings } from "../settings.ts";
import { sendNotFound } from "./not-found.ts";

const dataDir = mkdtempSync(join(tmpdir(), "web-pages-"));
const { server, accounts } = createAccountServer(readSettings({ DATA_DIR: dataDir }));
server.setNotFoundHandler(sendNotFound);
/**
 * Is filled before the first test runs, so it can be read inside the tests but not while they are
 * being declared.
 */
const people: Record<string, Account> = {};

// No role is passed here. In the tests, Vera acts as the teacher of group A and June as the
// teacher of group B, and each is the first one added to her group.
beforeAll(async () => {
  for (const [name, group] of [
    ["vera", "A"],
    ["okan", "A"],
    ["mia", "A"],
    ["kim", "A"],
    ["lee", "A"],
    ["june", "B"],
    ["ana", "B"],
  ] as const)
    people[name] = await accounts.add({ email: `${name}@example.org`, name, password: "hola", group });
});
afterAll(async () => {
  await server.close();
  rmSync(dataDir, { recursive: true });
});

/**
 * Each call has its own cookies, so two browsers are two separate logins, even for the same
 * person. A form makes the request a POST. It can be a list of pairs, because an object can't hold
 * the same field name twice, as in "lesson=verb23&lesson=block26".
 */
function browser() {
  const cookies = new Map<string, string>();
  const visit = async (
    url: string,
    form?: Record<string, string> | [string, string][],
    more: Record<string, string> = {},
  ): Promise<{ status: number; text: string; url: string }> => {
    const reply = await server.inject({
      method: form ? "POST" : "GET",
      url,
      headers: {
        cookie: [...cookies].map((cookie) => cookie.join("=")).join("; "),
        ...more,
        ...(form && { "content-type": "application/x-www-form-urlencoded" }),
      },
      ...(form && { payload: new URLSearchParams(form).toString() }),
    });
    // The injected reply gives cookie values decoded. They are encoded again here, so that the
    // next request sends "vera%40example.org", as a browser would. A cookie that the server
    // empties stays in the map with an empty value.
    for (const { name, value } of reply.cookies) cookies.set(name, encodeURIComponent(value));
    // Follows the redirect as a plain GET, without the form and the extra headers. The caller
    // therefore gets the status, text and address of the last page, not those of the redirect.
    if (reply.statusCode === 303 || reply.statusCode === 302) return visit(String(reply.headers.location));
    return { status: reply.statusCode, text: reply.payload, url };
  };
  const logIn = (url: string, name: string, password = "hola") =>
    visit(url, { do: "log in", email: `${name}@example.org`, password });
  return { visit, logIn, cookies };
}

test("the member's app can read the plan that an administrator has made", async () => {
  const { visit, logIn } = browser();
  const address = `/teach/?member=${people.okan!.id}`;
  expect((await visit("/teach/?account=vera@example.org")).text).toContain('value="vera@example.org"');
  expect((await logIn("/teach/", "vera")).text).toContain(`?member=${people.okan!.id}"`);

  let shown = await visit(address);
  // Sends a form with the "seen" value of the page shown last, and makes the answer the new page.
  // It returns the value it used, so that a test can send the very same form once more.
  const send = async (form: string | Record<string, string>, url = address) => {
    const [, seen = ""] = /name="seen" value="(\w+)"/.exec(shown.text)!;
    const fields = typeof form === "string" ? new URLSearchParams(form) : Object.entries(form);
    shown = await visit(url, [["seen", seen], ...fields]);
    return seen;
  };
  await send({ do: "section", text: "%Week 1, <slow> | easy" });
  // There is no lesson verb9999, so it must be missing from the plan that is expected below.
  await send("do=lessons&lesson=verb23&lesson=block26&lesson=verb9999");
  await send({ do: "note", text: "Five minutes a day" });
  await send({ do: "link", text: "Sounds", address: "example.org/a,b" });
  // The plan now has Week 1, verb23, block26, the note and the link at places 0 to 4. With "at=2",
  // the new section goes between verb23 and block26.
  await send({ do: "section", text: "Week 2" }, `${address}&at=2`);
  const seen = await send({ do: "up 4" });
  // Sends the same form again, like a double tap. The first one moved the note from place 4 to 3,
  // above block26. Carrying out the second would move block26 back up, so it must change nothing.
  await visit(address, { seen, do: "up 4" });
  await send({ do: "change 3", text: "Ten minutes a day" });
  // None of these can be done with six entries at places 0 to 5: the first can't go up, the last
  // can't go down, place 6 is past the end, and entry 1 is a lesson, which has no text to change.
  // The plan must stay as it is.
  for (const action of ["up 0", "down 5", "up x", "remove -1", "remove 6", "change 1", "lessons", "dance"])
    await send({ do: action });
  // The keys are the texts of the links, and the values are their addresses. The note before each
  // link holds nothing but a separator and a space, and must leave no entry.
  for (const [text, address] of Object.entries({ "": "", a: "nonsense", b: "javascript:alert(1)//x.y" })) {
    await send({ do: "note", text: "| " });
    await send({ do: "link", text, address });
    expect(shown.text, address).toContain("That is no address of a web page");
  }
  expect(shown.status).toBe(200);
  await send({ do: "rename", text: "Spring" });

  // Reads the stored plan with the app's own parser, so the comparison is about what the member's
  // app gets. A group of lessons becomes a list with its title first, and a member without a plan
  // gives null.
  const planOf = (name: string) => {
    const plan = teacherPlanMenuFromText(
      accounts.record(people[name]!, "Spanish")[positionInRecord("teacherPlan")]!,
    );
    const parts = plan?.parts.map((part) =>
      part.kind === "lessons" ? [part.title, ...part.items.map(({ lesson }) => lesson.key)] : part,
    );
    return plan && [plan.title, ...parts!];
  };
  const plan = planOf("okan");
  expect(plan).toEqual([
    "Your lesson plan: Spring",
    ["Week 1, <slow> easy", "verb23"],
    ["Week 2"],
    { kind: "note", text: "Ten minutes a day" },
    ["", "block26"],
    { kind: "link", text: "Sounds <b>https://example.org/a%2Cb</b>", address: "https://example.org/a%2Cb" },
  ]);

  const [, others] = /name="others" value="(\w+)"/.exec(shown.text)!;
  const manyMembers = "&member=0".repeat(1000);
  // Mia must get the plan although a thousand useless member fields follow her id. June's id is
  // sent too, but she is in group B, where Vera is no administrator.
  await send(`do=share&others=${others}&member=${people.mia!.id}&member=${people.june!.id}${manyMembers}`);
  expect([planOf("mia"), planOf("june")]).toEqual([plan, null]);
  await send({ do: "clear" });
  expect(planOf("okan")).toBeNull();
  await send(`do=lessons&${lessons.map(({ key }) => `lesson=${key}`).join("&")}`);
  // The list has one item more than there are lessons, because its first item is the title.
  expect(planOf("okan")![1]).toHaveLength(lessons.length + 1);
});

/** Opens a member's plan as a teacher, and presses its buttons. */
async function openPlan({ id }: Account, teacher = "vera") {
  const address = `/teach/?member=${id}`;
  const { visit, logIn } = browser();
  await logIn("/teach/", teacher);
  // Finds the form that contains the button, and sends its hidden fields, the typed ones and the
  // button's value. Without a page it uses the one shown last, which is looked up at each call.
  // Typed fields replace hidden ones of the same name.
  const press = async (button: string, typed: Record<string, string> = {}, page = shown) => {
    const form = page.split("<form").find((form) => form.includes(`value="${button}"`))!;
    const hidden = [...form.matchAll(/type="hidden" name="(\w+)" value="(.*?)"/g)];
    const fields = hidden.map(([, name, value]) => [
      name!,
      value!.replace(/&#(\d+);/g, (_, code) => String.fromCharCode(code)),
    ]);
    const answer = await visit(address, { ...Object.fromEntries(fields), ...typed, do: button });
    [shown, url] = [answer.text, answer.url];
    return shown;
  };
  let shown = (await visit(address)).text;
  let url = address;
  // The address is returned as a function, because it changes with every press and a plain value
  // would stay at the first one. Reloading changes the page but not this address.
  return { press, visit, logIn, url: () => url, reload: async () => (shown = (await visit(address)).text) };
}

test("two teachers can change a plan at the same time without losing any text", async () => {
  const [member, other] = ["kim", "lee"].map((name) => people[name]!);
  const address = `/teach/?member=${member!.id}`;
  const open = () => openPlan(member!);
  const entries = (one = member!) =>
    parseTeacherPlan(accounts.record(one, "Spanish")[positionInRecord("teacherPlan")]!).entries.map(
      (entry) => (entry.kind === "lesson" ? entry.lesson.key : entry.text),
    );

  // Marta and René are two browsers that are both logged in as Vera. What sets their requests
  // apart is the page from which each one is sent.
  const marta = await open();
  for (const text of ["One", "Two", "Three"])
    expect(await marta.press("note", { text })).toContain("It has no lessons yet.");
  const rene = await open();
  const asRene = await rene.reload();
  await marta.press("up 2");
  expect(entries()).toEqual(["One", "Three", "Two"]);
  await rene.press("note", { text: "Exam" });
  // On René's old page, entry 1 is "Two". Marta has moved it to place 2 since then, so the change
  // must follow the entry and not the number. Otherwise "Three" would be overwritten.
  await rene.press("change 1", { text: "Two!" }, asRene);
  expect(entries()).toEqual(["One", "Three", "Two!", "Exam"]);
  await marta.press("remove 1");
  expect(entries()).toEqual(["One", "Two!", "Exam"]);
  // Entry 2 of the old page is "Three", which Marta has just removed. The typed text must not be
  // lost, so it comes back as an entry after "Two!".
  await rene.press("change 2", { text: "Three!" }, asRene);
  expect(entries()).toEqual(["One", "Two!", "Three!", "Exam"]);
  // These buttons carry no typed text that could be lost, so from an old page they are refused
  // with a message.
  for (const button of ["remove 2", "clear"])
    expect(await rene.press(button, {}, asRene)).toContain("Somebody else changed this plan");

  const before = await marta.reload();
  const removed = await marta.press("remove 0");
  const afterRemoval = marta.url();
  // This page still shows "One" at place 0. Sending its form again must not remove "Two!", which
  // has moved up to that place.
  await marta.press("remove 0", {}, before);
  expect(entries()).toEqual(["Two!", "Three!", "Exam"]);
  await marta.press("restore 0", {}, removed);
  expect(removed).toContain("Bring it back");
  expect((await marta.visit(afterRemoval)).text).not.toContain("Bring it back");
  // Moves "One" to place 1, so that the repeated restoring below meets a plan in which the entry
  // is back, but no longer at its old place.
  await marta.press("down 0");
  // Marta goes back in her browser, and presses "Bring it back" a second time. The entry must not come back
  // twice.
  await marta.press("restore 0", {}, removed);
  await marta.reload();
  await marta.press("up 1");
  expect(entries()).toEqual(["One", "Two!", "Three!", "Exam"]);

  // Marta's page was loaded before René made a plan for Lee. Sharing her plan from this old page must not
  // replace Lee's.
  const alone = await marta.reload();
  await rene.visit(`/teach/?member=${other!.id}`, { do: "note", text: "For Lee" });
  expect(await marta.press("share", { member: "all" }, alone)).toContain("Have a look at who has one");
  expect(entries(other)).toEqual(["For Lee"]);
  // Now the form comes from the answer with the warning, which was made after Lee got his plan.
  // The sharing goes through, and adds Kim's entries after Lee's own.
  await marta.press("share", { member: "all" });
  expect(entries(other)).toEqual(["For Lee", ...entries()]);
  await marta.reload();
  await marta.press("note", { text: "For both" });
  // Kim and Lee now share entries, so a plain "note" reaches both plans, while "note alone"
  // changes only Kim's.
  await marta.press("note alone", { text: "For Kim" });
  expect(entries()).toEqual(["One", "Two!", "Three!", "Exam", "For both", "For Kim"]);
  expect(entries(other)).toEqual(["For Lee", "One", "Two!", "Three!", "Exam", "For both"]);
  const cleared = await marta.press("clear");
  // Clearing empties only Kim's plan. Lee keeps his six entries.
  expect([entries(), entries(other).length]).toEqual([[], 6]);
  await marta.press(`return ${member!.id}`, {}, cleared);
  await marta.press("remove 5");
  await marta.press("restore 5 alone");
  expect([entries().length, entries(other).length]).toEqual([6, 6]);
  // Removes from the end, so that the first removal doesn't shift the second. Entry 5, "For Kim",
  // is only in Kim's plan, but entry 4, "For both", is in both. This leaves Kim with four entries
  // and Lee with five.
  for (const place of [5, 4]) await marta.press(`remove ${place}`);
  expect(marta.url()).toMatch(/#add$/);
  expect([entries().length, entries(other).length]).toEqual([4, 5]);

  const late = browser();
  // This browser has no login. The answer is a login form that carries the typed note in a hidden
  // field, and logging in with that field adds the note.
  const asked = await late.visit(address, { do: "note", text: "Typed & kept", seen: "" });
  expect([asked.status, entries().length]).toEqual([403, 4]);
  const [, typed = ""] = /name="typed" value="(.*?)"/.exec(asked.text)!;
  const login = { do: "log in", email: "vera@example.org", typed: typed.replaceAll("&#38;", "&") };
  await late.visit(address, { ...login, password: "hola" });
  expect(entries().at(-1)).toBe("Typed &amp; kept");
});

test("a lesson is added to the section that the page named, though another teacher has begun a new one", async () => {
  const { june } = people;
  const set = (plan: string) => accounts.setField(june!, "Spanish", positionInRecord("teacherPlan"), plan);
  // A stored plan starts with its title. Its entries follow, divided by "|": a section is plain
  // text, and "!x1" is the lesson vocab1.
  set("Our first month of Spanish|Week 2|!x1");
  const { press } = await openPlan(june!, "june");
  // Changes the plan while June's page is still open. The lesson must go to the end of Week 2, not
  // to the end of the plan, which is now in Week 3.
  set("Our first month of Spanish|Week 2|!x1|!x2|Week 3");
  await press("lessons", { lesson: "vocab7" });
  expect(accounts.fieldValue(june!, "Spanish", positionInRecord("teacherPlan"))).toBe(
    "Our first month of Spanish|Week 2|!x1|!x2|!x7|Week 3",
  );
});

test("after entries were moved, the page goes on adding to the same section", async () => {
  const { june } = people;
  const plan = "Our first month of Spanish|Week 1|!x1|!x2|Week 2|!x3|Week 3|!x4";
  const { visit, logIn } = browser();
  await logIn("/teach/", "june");
  // Place 3 is Week 2, so "at=3" adds to the end of Week 1. The button "down 2" takes "!x2" past
  // the title of Week 2, which moves the end of Week 1 to place 2. The page must follow that.
  for (const button of ["up 2", "down 2", "down 0", "up 5"]) {
    accounts.setField(june!, "Spanish", positionInRecord("teacherPlan"), plan);
    const { text } = await visit(`/teach/?member=${june!.id}&at=3`, { do: button });
    expect(text, button).toContain("<h2>Add to “Week 1”</h2>");
  }
});

test("a form of an old page replaces no newer plan, and a form can be sent again after other changes", async () => {
  // In this test, Ana is June's account, which is the teacher's, and Ben is Ana's account.
  const [ana, ben] = [people.june!, people.ana!];
  const read = (member: Account) => accounts.fieldValue(member, "Spanish", positionInRecord("teacherPlan"));
  const set = (member: Account, plan: string) =>
    accounts.setField(member, "Spanish", positionInRecord("teacherPlan"), plan);
  const [first, second] = ["Our first month of Spanish|!x1", "Our second month of Spanish|!x2"];
  set(ana, first);
  const [anas, bens] = [await openPlan(ana, "june"), await openPlan(ben, "june")];

  // Ben gets the plan, loses it, and gets it again by the same form.
  const empty = await bens.reload();
  const shared = await anas.press("share", { member: String(ben.id) });
  await bens.reload();
  await bens.press("clear");
  await anas.reload();
  await anas.press("share", { member: String(ben.id) });
  expect(read(ben)).toBe(first);

  set(ben, second);
  // Both forms come from pages that were loaded before Ben got his second plan. Neither taking the
  // shared plan back nor taking over Ana's may replace it.
  await anas.press(`return ${ben.id}`, {}, shared);
  await bens.press(`take ${ana.id}`, {}, empty);
  expect(read(ben)).toBe(second);
  expect((await anas.visit(anas.url())).text).not.toContain("Take it back");

  // The title becomes free after Ana's form was refused.
  const rename = () => anas.press("rename", { text: "Our second month of Spanish" });
  // Ben's plan has this title, so the first try is refused. The same text has to be accepted once
  // he has renamed his plan.
  await anas.reload();
  expect(await rename()).toContain("title already");
  await bens.reload();
  await bens.press("rename", { text: "Our third month of Spanish" });
  await anas.reload();
  await rename();
  expect(read(ana)).toBe("Our second month of Spanish|!x1");

  // Two teachers bring the same plan back. The second one must not remove it again.
  const removed = await anas.press("clear");
  await anas.press(`return ${ana.id}`, {}, removed);
  await anas.press("note", { text: "Hello" });
  await anas.press(`return ${ana.id}`, {}, removed);
  expect(read(ana)).toBe("Our second month of Spanish|!x1|%Hello");
});

test("a plan that others have too keeps its last entry, and one that nobody else has can be restored", async () => {
  const [ana, ben] = [people.june!, people.ana!];
  const read = () =>
    [ana, ben].map((member) => accounts.fieldValue(member, "Spanish", positionInRecord("teacherPlan")));
  const plan = "Our month of Spanish|!x1";
  for (const member of [ana, ben])
    accounts.setField(member, "Spanish", positionInRecord("teacherPlan"), plan);
  const anas = await openPlan(ana, "june");
  // Both members have the same plan, and it has a single entry. Removing that entry would leave
  // both without a plan, so the teacher is asked to add something first.
  expect(await anas.press("remove 0")).toContain("Add something else first");
  expect(read()).toEqual([plan, plan]);

  accounts.setField(ben, "Spanish", positionInRecord("teacherPlan"), "");
  await anas.reload();
  await anas.press("remove 0");
  expect(read()).toEqual(["", ""]);
  await anas.press(`return ${ana.id}`);
  expect(read()).toEqual([plan, ""]);
});

test("members who had no plan have none again after it is taken back, and can still get their removed one", async () => {
  const [ana, ben] = [people.june!, people.ana!];
  const field = positionInRecord("teacherPlan");
  accounts.setField(ana, "Spanish", field, "Our month of Spanish|!x1");
  accounts.setField(ben, "Spanish", field, "Plan for the holidays|!x9");
  const [anas, bens] = [await openPlan(ana, "june"), await openPlan(ben, "june")];
  await bens.press("clear");
  await anas.reload();
  // Ben cleared his own plan before he got Ana's. Taking hers back must leave him without a plan,
  // as he was just before, but his page must still offer the one he cleared.
  await anas.press("share", { member: String(ben.id) });
  await anas.press(`return ${ben.id}`);
  expect(accounts.fieldValue(ben, "Spanish", field)).toBe("");
  expect(await bens.reload()).toContain("Bring back “Plan for the holidays”");
});

test("after a plan was given to many members, the message counts them", async () => {
  const add = (name: string) =>
    accounts.add({ email: `${name}@example.org`, name, password: "hola", group: "C" });
  const ids: number[] = [];
  for (const name of ["carla", "c1", "c2", "c3", "c4", "c5"]) {
    const member = await add(name);
    accounts.setField(member, "Spanish", positionInRecord("teacherPlan"), "Plan for the spring|!x1");
    ids.push(member.id);
  }
  const { visit, logIn } = browser();
  await logIn("/teach/", "carla");
  for (const [count, who] of [
    [3, "c1, c2, and c3"],
    [4, "4 others"],
    [5, "all others"],
  ] as const) {
    // Leaves out Carla, whose page it is. Up to three members are named in the message, four are
    // counted, and five are everybody else in group C.
    const given = ids.slice(1, 1 + count).join("+");
    const { text } = await visit(`/teach/?member=${ids[0]}&given=${given}`);
    expect(text).toContain(`This plan now also belongs to ${who}.`);
  }
});

test("the browser refuses what is no address of a web page, so that the typed text isn't lost", async () => {
  const { reload } = await openPlan(people.mia!);
  const [, pattern] = /name="address"[^>]*\spattern="(.*?)"/.exec(await reload())!;
  const isAccepted = (typed: string) => new RegExp(`^(?:${pattern})$`, "v").test(typed);
  const addresses = ["www.example.org", " https://example.org/my songs ", "example.org/@ana"];
  const others = ["nonsense", "www example.org", "ana@example.org", "Songs: www.example.org"];
  expect([...addresses, ...others].filter(isAccepted)).toEqual(addresses);
});

test("a teacher sees how many lessons of the plan each member has taken, and the results", async () => {
  const { visit, logIn } = browser();
  const okan = people.okan!;
  accounts.setField(okan, "Spanish", positionInRecord("teacherPlan"), "Plan for the spring|!x1|!x2|!x3|!x5");
  // Colons divide the lessons, and "|" divides the results of one lesson. Lesson 2 has four zeros
  // and counts as heard, while the single 0 of lesson 3 means not taken. The plan has lessons 1,
  // 2, 3 and 5, so three of four are taken. Only lesson 5, with 66% and 50%, counts as below 70%.
  // Lesson 4 isn't in the plan, and its 85% comes last in the list.
  const value = "90|60|0|0:0|0|0|0:0:85|0|0|0:66|50|0|0";
  accounts.update(okan, "Spanish", "vocabScores", { value });
  const list = await logIn("/teach/", "vera");
  expect(list.text).toContain("3 of 4 lessons taken, 1 below 70%");
  const results = await visit(`/teach/?member=${okan.id}&results`);
  const marks = [...results.text.matchAll(/class="marks">(.*?)<\/span><\/li>/g)].map(([, marks]) =>
    marks!.replace(/<.*?>/g, " ").trim().split(/\s+/).join(" "),
  );
  expect(marks).toEqual(["90% 60% – –", "heard", "not taken yet", "66% 50% – –", "85% – – –"]);
});

test("only administrators can change plans, and only in their own group", async () => {
  const planOfVera = () => accounts.fieldValue(people.vera!, "Spanish", positionInRecord("teacherPlan"));
  const before = planOfVera();
  // Okan is in Vera's group but is no administrator. June is one, but only for group B.
  for (const name of ["okan", "june"]) {
    const { visit, logIn } = browser();
    await logIn("/teach/", name);
    const address = `/teach/?member=${people.vera!.id}`;
    await visit(address, { do: "note", text: "Hello", seen: "" });
    expect((await visit(address)).text).not.toContain("Lesson plan for vera");
  }
  expect(planOfVera()).toBe(before);
});

test("forms from other sites on the same domain are refused", async () => {
  const { visit, logIn } = browser();
  await logIn("/teach/", "vera");
  const address = `/teach/?member=${people.vera!.id}`;
  const [, seen = ""] = /name="seen" value="(\w+)"/.exec((await visit(address)).text)!;
  const note = { do: "note", text: "Forged", seen };
  for (const [name, value] of [
    ["sec-fetch-site", "same-site"],
    ["origin", "http://localhost:81"],
    ["origin", "null"],
  ] as const)
    expect((await visit(address, note, { [name]: value })).status).toBe(403);
  expect((await visit(address)).text).not.toContain("Forged");
  // An injected request has the host "localhost:80" by default, so this origin is the server's
  // own. It shows that the form itself was valid, and that the origin caused the refusals.
  await visit(address, note, { origin: "http://localhost:80" });
  expect((await visit(address)).text).toContain("Forged");
  // Removes the note again with a fresh "seen" value, because Vera's plan is shared with the other
  // tests.
  await visit(address, {
    ...note,
    seen: /name="seen" value="(\w+)"/.exec((await visit(address)).text)![1]!,
    do: "remove 0",
  });
});

test.each([
  ["GET", "/nowhere", 404, "The address may have a typing mistake"],
  [
    "GET",
    "/vocab/400/index",
    404,
    `The address asks for lesson 400. “Vocabulary” has ${lastLessonNumberByModule.vocab}.`,
  ],
  ["POST", "/teach/", 413, "This is too long"],
] as const)(
  "%s %s: people get an error page with links, and scripts get plain text",
  async (method, url, status, says) => {
    // Sends the same request with different Accept headers: one like a browser that opens a page,
    // and one like a script or media player, whose answer must contain no markup.
    const ask = (accept: string) =>
      server.inject({
        method,
        url,
        headers: { accept, "content-type": "application/x-www-form-urlencoded" },
        ...(method === "POST" && { payload: "x".repeat(30_000) }),
      });
    const page = await ask("text/html,*/*");
    expect(page.statusCode).toBe(status);
    expect(page.payload).toContain(says);
    expect(page.payload).toContain('target="_top">Home Screen');
    const word = await ask("*/*");
    expect([word.statusCode, word.payload]).toEqual([status, expect.not.stringContaining("<")]);
  },
);

test("a login or logout in the app also applies to the server's pages", async () => {
  const { visit, logIn, cookies } = browser();
  const members = "okan@example.org";
  const opensFor = async () => (await visit("/teach")).text.includes(members);
  expect((await logIn("/teach/", "vera")).text).toContain(members);
  expect(cookies.get(lastLearnerCookie)).toBe("vera%40example.org");
  // The app changes this cookie when somebody logs out, or logs in as another learner.
  for (const last of ["", "mia%40example.org"]) {
    // Vera's login cookie is still sent. The page must stay closed all the same, because this
    // cookie names nobody or somebody else. Once it names her again, in capitals or not, the same
    // login works.
    cookies.set(lastLearnerCookie, last);
    expect(await opensFor()).toBe(false);
  }
  cookies.set(lastLearnerCookie, "VERA%40example.org");
  expect(await opensFor()).toBe(true);

  await visit("/teach/", { do: "log out" });
  expect([await opensFor(), cookies.get(lastLearnerCookie)]).toEqual([false, ""]);
  expect((await visit("/teach/", { do: "log out" })).status).toBe(200);

  const email = "vera@example.org";
  cookies.set(lastLearnerCookie, "VERA%40example.org");
  const opened = await visit("/teach/", {
    do: "log in",
    email,
    sent: typedPasswordForRequest("hola", email),
  });
  expect(opened.text).toContain(members);
  // The login leaves the cookie as it was, because the app would log out if it changed.
  expect(cookies.get(lastLearnerCookie)).toBe("VERA%40example.org");
});

test("a long row of commas in a plan doesn't block the server", async () => {
  const start = performance.now();
  // Each of the 100,000 commas gets a space, which makes 200,000 characters, and the "x" is one
  // more. The comma and space at the end are dropped.
  expect(withSpacedCommas(`${",".repeat(100_000)}x, `)).toHaveLength(200_001);
  expect(performance.now() - start).toBeLessThan(1000);
});

test("nobody gets more tries by claiming other addresses, and the operator learns of an unknown proxy", async () => {
  const report = vi.spyOn(console, "error").mockImplementation(() => {});
  const { visit } = browser();
  const guess = (password: string, from: string) =>
    visit("/login/", { do: "log in", email: "mia@example.org", password }, { "x-forwarded-for": from });
  // Each wrong password claims to come from another address. The tries must be counted together
  // all the same, so that even the right password is refused afterwards.
  for (let number = 0; number < 20; number++) await guess(`wrong${number}`, `10.0.0.${number}`);
  expect((await guess("hola", "10.0.0.99")).text).toContain(tooManyTriesText);
  expect(report.mock.calls.join()).toContain("set TRUSTED_PROXY=127.0.0.1");
  report.mockRestore();
});

test("changing the password ends the login, and the new password works", async () => {
  const { visit, logIn } = browser();
  expect((await logIn("/login/", "ana", "wrong")).status).toBe(403);
  expect((await logIn("/login/", "ana")).text).toContain("<dd>ana@example.org</dd>");
  const change = (password: string, repeated = "nueva") =>
    visit("/login/", { password, new: "nueva", repeated });
  // The three tries differ in one thing each: a repetition that isn't the same, a wrong old
  // password, and then everything right. Only the last one may change the password and end the
  // login.
  expect((await change("hola", "nuevo")).text).toContain("differ");
  expect((await change("halo")).text).toContain("belong together");
  expect((await change("hola")).text).toContain("Your password is changed");
  expect((await visit("/login/")).text).toContain("Please log in");
  // Logs in the way the app does, to show that the new password also works there and not only on
  // the server's pages.
  const login = await server.inject({
    method: "POST",
    url: "/php/getContent.php",
    headers: { "content-type": "application/x-www-form-urlencoded" },
    payload: new URLSearchParams({
      email: "ana@example.org",
      password: typedPasswordForRequest("nueva", "ana@example.org"),
      product: "Spanish",
    }).toString(),
  });
  expect(login.payload.length).toBeGreaterThan(500);
});
