/*
 * Uses the server's web pages as a browser would, with requests injected instead of sent over a
 * port, and checks the outcome in the page text and in the account store behind it. The tests
 * share one server, one temporary data folder and four accounts, and run in order. Each test that
 * logs in opens its own `browser()`, so logins don't mix. Okan's plan and Ana's password stay
 * changed afterwards, while the note on Vera's plan is taken off again.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, expect, test } from "vitest";
import { serverFields } from "../app/progress/account-fields.ts";
import { teacherPlanIn } from "../app/screens/home/teacher-plan.ts";
import type { Account } from "./accounts.ts";
import { withReadableCommas } from "./record.ts";
import { accountServer } from "./server.ts";
import { settingsFrom } from "./settings.ts";
import { wire } from "./test-client.ts";

const dataDir = mkdtempSync(join(tmpdir(), "web-pages-"));
const { server, accounts } = accountServer(settingsFrom({ DATA_DIR: dataDir }));
const people: Record<string, Account> = {};

beforeAll(async () => {
  // Nothing here says who administers a group. The tests count on vera, the first one added to
  // group A, to do so, and on okan not to.
  for (const [name, group] of [
    ["vera", "A"],
    ["okan", "A"],
    ["june", "B"],
    ["ana", "B"],
  ] as const)
    people[name] = await accounts.add({ email: `${name}@example.org`, name, password: "hola", group });
});
afterAll(async () => {
  await server.close();
  rmSync(dataDir, { recursive: true });
});

/** A browser window: it keeps its cookie and follows where it is sent. */
function browser() {
  let cookie = "";
  const visit = async (
    url: string,
    form?: Record<string, string>,
    more: Record<string, string> = {},
  ): Promise<{ status: number; text: string }> => {
    const reply = await server.inject({
      method: form ? "POST" : "GET",
      url,
      headers: { cookie, ...more, ...(form && { "content-type": "application/x-www-form-urlencoded" }) },
      ...(form && { payload: new URLSearchParams(form).toString() }),
    });
    // Keeps only the name and value before the first semicolon. An answer that sets no cookie
    // leaves the old one in place.
    cookie = String(reply.headers["set-cookie"] ?? cookie).split(";")[0]!;
    // The redirect is followed without the form and without the extra headers, so callers get the
    // status and text of the page they end up on, not the 303.
    if (reply.statusCode === 303) return visit(String(reply.headers.location));
    return { status: reply.statusCode, text: reply.payload };
  };
  const logIn = (url: string, name: string, password = "hola") =>
    visit(url, { do: "log in", email: `${name}@example.org`, password });
  return { visit, logIn };
}

test("an administrator's plan is what the member's app reads", async () => {
  const { visit, logIn } = browser();
  const address = `/teach/?member=${people.okan!.id}`;
  expect((await visit("/teach/?account=vera@example.org")).text).toContain('value="vera@example.org"');
  expect((await logIn("/teach/", "vera")).text).toContain(`?member=${people.okan!.id}"`);

  let shown = await visit(address);
  const send = async (form: Record<string, string>) => {
    // `seen` is read from the page shown last, so each form fits the current state of the plan.
    // The value just used is returned, for sending a form that is out of date.
    const [, seen = ""] = /name="seen" value="(\w+)"/.exec(shown.text)!;
    shown = await visit(address, { seen, ...form });
    return seen;
  };
  await send({ do: "section", text: "%Week 1, <slow> | easy" });
  await send({ do: "lesson", lesson: "verb23" });
  await send({ do: "note", text: "Five minutes a day" });
  await send({ do: "link", text: "Sounds", address: "https://example.org/a,b" });
  await send({ do: "lesson", lesson: "block26" });
  const seen = await send({ do: "up 4" });
  // The same form once more, with a `seen` that is now old. The first one moved block26 from place
  // 4 to 3, before the link; a second move would put the link back in front, and the order
  // expected below would fail.
  await visit(address, { seen, do: "up 4" });
  // Places that the plan doesn't have.
  for (const action of ["up 0", "up 5", "up x", "remove -1", "remove 5"]) await send({ do: action });
  expect(shown.status).toBe(200);
  await send({ do: "rename", text: "Spring" });

  const plan = teacherPlanIn(accounts.record(people.okan!, "Spanish")[serverFields.teacherPlan]!)!;
  const parts = plan.parts.map((part) =>
    part.kind === "lessons" ? [part.title, ...part.items.map(({ lesson }) => lesson.key)] : part,
  );
  // The percent sign and the bar are marks in a stored plan, so they are gone from the typed
  // title, and the comma in the address has become %2C. The note ends the first row of lessons,
  // which is why block26 stands in a new one without a title.
  expect([plan.title, ...parts]).toEqual([
    "Your lesson plan: Spring",
    ["Week 1, &lt;slow&gt; easy", "verb23"],
    { kind: "note", text: "Five minutes a day" },
    ["", "block26"],
    { kind: "link", text: "Sounds <b>https://example.org/a%2Cb</b>", address: "https://example.org/a%2Cb" },
  ]);
});

test("nobody plans for another group, nor without being its administrator", async () => {
  // okan is in vera's group but doesn't administer it; june belongs to another group.
  for (const name of ["okan", "june"]) {
    const { visit, logIn } = browser();
    await logIn("/teach/", name);
    const address = `/teach/?member=${people.vera!.id}`;
    await visit(address, { do: "note", text: "Hello", seen: "" });
    expect((await visit(address)).text).not.toContain("Lesson plan for vera");
  }
  // The store is asked as well, since a page that hides the plan could still have saved the note.
  expect(accounts.record(people.vera!, "Spanish")[serverFields.teacherPlan]).toBe("");
});

test("a form on another page of the same domain can't act for who is logged in here", async () => {
  const { visit, logIn } = browser();
  await logIn("/teach/", "vera");
  const address = `/teach/?member=${people.vera!.id}`;
  const [, seen = ""] = /name="seen" value="(\w+)"/.exec((await visit(address)).text)!;
  const note = { do: "note", text: "Forged", seen };
  // At an http address browsers only name the page's host.
  for (const [name, value] of [
    ["sec-fetch-site", "same-site"],
    ["origin", "http://localhost:81"],
    ["origin", "null"],
  ] as const)
    expect((await visit(address, note, { [name]: value })).status).toBe(403);
  expect((await visit(address)).text).not.toContain("Forged");
  // The same form with the right host and port goes through. That shows the refusals above came
  // from the headers, and that they left the plan as it was, with `seen` still valid.
  await visit(address, note, { origin: "http://localhost:80" });
  expect((await visit(address)).text).toContain("Forged");
  // Takes the note off again. The note changed the plan, so `seen` has to be read anew.
  await visit(address, {
    ...note,
    seen: /name="seen" value="(\w+)"/.exec((await visit(address)).text)![1]!,
    do: "remove 0",
  });
});

test("whoever uses the same browser next finds nobody logged in", async () => {
  const { visit, logIn } = browser();
  expect((await logIn("/teach/", "vera")).text).toContain("okan@example.org");
  await visit("/teach/", { do: "log out" });
  // The browser still sends its old cookie, so the session itself must have ended on the server.
  expect((await visit("/teach/")).text).not.toContain("okan@example.org");
});

test("a long row of commas in a plan holds nobody up", async () => {
  const start = performance.now();
  // Work growing with the square of the row would take some ten billion steps here, far more than
  // the second allowed below.
  expect(withReadableCommas(`${",".repeat(100_000)}x, `)).toHaveLength(200_001);
  expect(performance.now() - start).toBeLessThan(1000);
});

test("a new password ends the login with the old one", async () => {
  const { visit, logIn } = browser();
  expect((await logIn("/login/", "ana", "wrong")).status).toBe(403);
  expect((await logIn("/login/", "ana")).text).toContain("<dd>ana@example.org</dd>");
  const change = (password: string, repeated = "nueva") =>
    visit("/login/", { password, new: "nueva", repeated });
  // The old password is right here and only the repetition differs; the next line has it the other
  // way round.
  expect((await change("hola", "nuevo")).text).toContain("differ");
  expect((await change("halo")).text).toContain("belong together");
  expect((await change("hola")).text).toContain("Your password is changed");
  // The cookie is the same as before, but its session remembers the hash of the old password and
  // no longer matches the account.
  expect((await visit("/login/")).text).not.toContain("ana@example.org");
  const login = await server.inject({
    method: "POST",
    url: "/php/getContent.php",
    headers: { "content-type": "application/x-www-form-urlencoded" },
    payload: new URLSearchParams({
      email: "ana@example.org",
      password: wire("ana@example.org", "nueva"),
      product: "Spanish",
    }).toString(),
  });
  // The length stands for success: a refusal would be a short text, the learner's content is
  // longer.
  expect(login.payload.length).toBeGreaterThan(500);
});
