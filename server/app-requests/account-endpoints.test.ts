/*
 * Tests the account endpoints by real HTTP requests to one server with a temporary data folder. A
 * new learner is added before each test, and most requests send that learner's e-mail and password
 * from `me`. The server, its database and its counts of wrong guesses live on from test to test,
 * so tests that reach a limit use accounts or networks of their own. `postForm` takes the sender's
 * network as its fourth argument and a device's cookie as its fifth. Later tests also read the
 * mails that the server couldn't send.
 */
import { mkdtempSync, readdirSync, rmSync, statSync } from "node:fs";
import { type AddressInfo, connect } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, beforeAll, beforeEach, describe, expect, test } from "vitest";
import { typedPasswordForRequest } from "../../app/account/password-scrambling.ts";
import { config } from "../../app/config.ts";
import { createAccountServer } from "../account-server.ts";
import { type Accounts, hashTypedPassword } from "../accounts/accounts.ts";
import { readUnsentMail } from "../accounts/unsent-mail.ts";
import { readSettings } from "../settings.ts";
import { type FormFields, postForm } from "../test-client.ts";

const dataDir = mkdtempSync(join(tmpdir(), "accounts-"));
/**
 * The tests connect from this proxy address, so they can pose as senders in other networks.
 * `DEVELOPMENT` is needed for the simulated failures at the end.
 */
const { server, accounts } = createAccountServer(
  readSettings({
    DATA_DIR: dataDir,
    DEVELOPMENT: "open",
    TRUSTED_PROXY: "127.0.0.1",
    MESSAGES_TO: "team@example.org",
  }),
);
let address = "";

beforeAll(async () => {
  // Port 0 lets the system choose a free port, so the address is known only after the server
  // listens.
  await server.listen({ port: 0, host: "127.0.0.1" });
  address = `http://127.0.0.1:${(server.server.address() as AddressInfo).port}/`;
});
afterAll(async () => {
  // The server must be closed before its data folder is deleted, because its database is in there.
  await server.close();
  rmSync(dataDir, { recursive: true });
});

/**
 * Contains a blank, but the tests log in with "hola27", so a successful login also shows that the
 * blank doesn't count.
 */
const password = "hola 27";
/**
 * Isn't reset between tests, so each learner gets an e-mail that no earlier test has used up.
 */
let count = 0;
let email = "";
let me: FormFields = {};
const language = { lessonLang: "Spanish" };
const star = { fieldToUpdate: "blockStars", infoToUpdate: "1" };

beforeEach(async () => {
  email = (await addLearner()).email;
  // The e-mail goes into the password that is sent, so a form for another e-mail needs a password
  // made for that one.
  me = { email, password: typedPasswordForRequest("hola27", email) };
});

/**
 * Values in `more` replace the defaults. The default name contains a comma, the character that
 * also separates the fields of a record.
 */
function addLearner(more: Partial<Parameters<Accounts["add"]>[0]> = {}) {
  count++;
  return accounts.add({ email: `Learner${count}@example.org`, name: "Ana López,Jr.", password, ...more });
}

const login = (form = me, product = "Spanish") => postForm(address, "getContent", { ...form, product });
/**
 * Splits only at commas without a blank behind them. "a,b, c" gives "a" and "b, c", so commas
 * within a text don't count as separators.
 */
const record = async (product?: string) => (await login(me, product)).text.split(/,(?! )/);
/**
 * `form` can carry more than the login, such as `infoInCommon` and `turn`, which tell the server
 * what the device knew and which update this is.
 */
const update = (fieldToUpdate: string, infoToUpdate: string, form = me, endpoint = "update") =>
  postForm(address, endpoint, { ...form, fieldToUpdate, infoToUpdate, ...language });

describe("a login", () => {
  test("returns the record of a new account, and ignores the letter case of the e-mail", async () => {
    const typed = email.toUpperCase();
    const reply = await login({ email: typed, password: typedPasswordForRequest("hola27", typed) });
    expect(reply).toMatchObject({ status: 200, type: "text/plain; charset=utf-8" });
    const fields = reply.text.split(/,(?! )/);
    expect(fields).toHaveLength(28);
    // Counts the entries of a field, which are separated by colons.
    const entries = (field: number) => fields[field]!.split(":").length;
    expect([5, 6, 8, 9, 11, 12, 14, 15, 16, 22, 24].map(entries)).toEqual([
      136, 136, 85, 85, 220, 220, 113, 113, 78, 20, 19,
    ]);
    // Compares only the fields named here. Field 19 shows that the server puts a blank after the
    // comma of the name.
    expect(fields).toMatchObject({
      0: "0",
      4: "on:fastFirst:4:both",
      19: "Ana López, Jr.",
      20: "no",
      23: "",
      25: "",
      26: "",
      27: "0:0|0|0|0|0|0|0|0|0|0|0:0",
    });
  });

  test("is refused for anything but the right e-mail and password", async () => {
    // A wrong password, a shortened one, an empty one and an unknown e-mail get the same reply, so
    // it doesn't reveal which accounts exist.
    const wrong = [
      { email, password: typedPasswordForRequest("hola28", email) },
      { email, password: me.password!.slice(0, -1) },
      { email, password: "" },
      { email: "nobody@example.org", password: typedPasswordForRequest("hola27", "nobody@example.org") },
    ];
    for (const form of wrong) expect(await login(form)).toMatchObject({ status: 200, text: "false" });
  });

  test("with the probe account shows that the server works, but can't change anything", async () => {
    const probe = { email: config.probeEmail, password: config.probePassword };
    // A record has more than 500 characters and a refusal is the word "false", so the length tells
    // them apart.
    expect((await login(probe)).text.length).toBeGreaterThan(500);
    expect((await update("cards", "1|1|a", probe)).status).toBe(403);
  });

  test("is blocked after twenty different wrong passwords from one network", async () => {
    const guess = (word: string, from: string) =>
      postForm(
        address,
        "getContent",
        { email, password: typedPasswordForRequest(word, email), product: "Spanish" },
        from,
      );
    // Devices send an outdated password again and again, so repeated guesses count once.
    for (let time = 0; time < 30; time++) expect((await guess("old", "203.0.113.7")).text).toBe("false");
    // The addresses differ in their fourth group but share the first three, and count as one
    // network. Of the 30 different guesses 20 are checked, and the other 10 get status 429.
    const guesses = await Promise.all(
      Array.from({ length: 30 }, (_, number) => guess(`guess${number}`, `2001:db8:0:${number}::1`)),
    );
    expect(guesses.map(({ status }) => status).filter((status) => status === 429)).toHaveLength(10);
    // Even the right password is refused from this network now. The text must not contain "false",
    // or it would look like the reply for a wrong password.
    expect(await guess("hola27", "2001:db8::1")).toMatchObject({
      status: 429,
      text: expect.not.stringContaining("false"),
    });
    // This network sent 30 wrong requests too, but with one and the same password, so it is still
    // far from the limit.
    expect((await guess("hola27", "203.0.113.7")).status).toBe(200);
  });
});

describe("guesses at an account", () => {
  // The number makes each password different. The same guess repeated would count only once and
  // not reach the limit.
  const guessAt = (email: string, number: number, from: string) =>
    postForm(
      address,
      "getContent",
      { email, password: typedPasswordForRequest(`guess${number}`, email), product: "Spanish" },
      from,
    );
  const logInFrom = async (from: string, cookie?: string) =>
    (await postForm(address, "getContent", { ...me, product: "Spanish" }, from, cookie)).status;

  test("don't lock out devices on which the learner has logged in", async () => {
    const school = "203.0.113.9";
    const other = (await addLearner()).email;
    const logIn = (email: string, cookie?: string) =>
      postForm(
        address,
        "getContent",
        { email, password: typedPasswordForRequest("hola27", email), product: "Spanish" },
        school,
        cookie,
      );
    const { cookie } = await logIn(email);
    // Sends the first learner's cookie along, as a shared device does. The new cookie must then
    // hold for both learners.
    const shared = (await logIn(other, cookie)).cookie;
    const { cookie: ofOther } = await logIn(other);
    // Twenty guesses use up the logins for this account in this network, and the five requests
    // below use up its reset codes.
    for (let number = 0; number < 20; number++) await guessAt(email, number, school);
    for (let time = 0; time < 5; time++) await postForm(address, "sendReset", { email }, school);

    // Gives the statuses of a login, an update and a request for a reset code, since each of them
    // must respect the cookie.
    const statuses = async (cookie?: string) => [
      await logInFrom(school, cookie),
      (await postForm(address, "update", { ...me, ...star, ...language }, school, cookie)).status,
      (await postForm(address, "sendReset", { email }, school, cookie)).status,
    ];
    expect(await statuses(cookie)).toEqual([200, 200, 200]);
    expect(await statuses(shared)).toEqual([200, 200, 200]);
    const forged = cookie!.replace(/.$/, (last) => (last === "A" ? "B" : "A"));
    // No cookie, a cookie for another learner only, and one with a changed last character must all
    // fail to lift the limit.
    for (const cookie of [undefined, ofOther, forged])
      expect(await statuses(cookie)).toEqual([429, 429, 429]);
  });

  test("that doesn't exist delay no others", async () => {
    const school = "203.0.113.13";
    let answered = 0;
    // Starts all 60 guesses without waiting for them, so they compete with the guesses at the real
    // account below.
    const invented = Array.from({ length: 60 }, async (_, number) => {
      await guessAt(`nobody${number}@example.org`, number, school);
      answered++;
    });
    for (let number = 0; number < 3; number++) await guessAt(email, number, school);
    // Holds only if 60 guesses at invented accounts are done by the time that three guesses at a
    // real one, sent one after another, have their replies.
    expect(answered).toBe(60);
    // Waits for the rest, so that no request runs on into the next test.
    await Promise.all(invented);
  });

  test("from a device that only knew an earlier password are limited as a stranger's", async () => {
    const school = "203.0.113.12";
    const { cookie } = await postForm(address, "getContent", { ...me, product: "Spanish" }, school);
    // Changes the password behind the device's back. Its cookie dates from the old password and
    // must not lift the limit any more.
    accounts.setPassword(accounts.find(email)!, await hashTypedPassword("hola28"));
    for (let number = 0; number < 20; number++) await guessAt(email, number, school);
    // `me` still has the old password. Status 200 with "false" would mean that it was checked, but
    // 429 shows that the limit came first.
    expect(await logInFrom(school, cookie)).toBe(429);
  });

  test("from many networks don't lock out the learner in a network that they have used before", async () => {
    const [home, elsewhere] = ["203.0.113.10", "203.0.113.11"];
    expect(await logInFrom(home)).toBe(200);
    // Spreads 120 guesses over 8 networks, 15 for each. That is below the limit of twenty for one
    // network, so only a limit for the whole account can stop them.
    const guesses = Array.from({ length: 120 }, (_, number) =>
      guessAt(email, number, `198.51.100.${number % 8}`),
    );
    expect((await Promise.all(guesses)).filter(({ status }) => status === 200).length).toBeLessThan(105);
    // The network of the earlier login still works without a cookie, while a new network is
    // refused even with the right password.
    expect([await logInFrom(home), await logInFrom(elsewhere)]).toEqual([200, 429]);
  });
});

test("a login doesn't wait for somebody else's wrong guesses", async () => {
  let answered = 0;
  const others = await Promise.all(Array.from({ length: 30 }, () => addLearner()));
  // 31 guesses wait at once, the last of them at the learner's own account. They come from one
  // network, and the login below from another.
  const guesses = [...others, { email }].map(async ({ email }) => {
    await postForm(address, "getContent", { email, password: "guess", product: "Spanish" }, "198.51.100.9");
    answered++;
  });
  const reply = await postForm(address, "getContent", { ...me, product: "Spanish" }, "203.0.113.10");
  expect(reply.text.length).toBeGreaterThan(500);
  // Fewer than 12 of the 31 guesses may be answered before the login is, so it can't have waited
  // behind the whole queue.
  expect(answered).toBeLessThan(12);
  await Promise.all(guesses);
});

describe("an update", () => {
  test.each([
    ["userUse", 0, "7"],
    ["vocabOptions", 4, "off:slowOnly:9:none"],
    ["convoStars", 8, "1:2"],
    ["pronun", 16, "1:1:0"],
    ["pronunStars", 16, "2:0:1"],
    ["extraScores", 24, "1:2:3"],
    ["cards", 26, "12|5|a:3|1|c|2"],
    ["leftoff", 27, "o12|5:0|0:block/12/index.html?a=1&b=2+3%"],
  ])("of %s changes only field %i, and only in this language", async (name, field, value) => {
    expect(await update(name, value)).toMatchObject({ status: 200, text: "true" });
    // The account is new, so its French record shows what the other Spanish fields should still
    // contain. `with` puts the sent value into a copy of it.
    const expected = (await record("French")).with(field, value);
    expect(await record()).toEqual(expected);
  });

  // These updates don't say what the device knew before. Scores keep the higher number: 90|40 and
  // 80|60 give 90|60. A day that is sent again replaces the same day and leaves others alone, and
  // a tip stays seen once any device has sent it.
  test.each([
    [
      "scores",
      "verbScores",
      12,
      ["90|40|0|0:0:5|5|5|5", "80|60|0|0:70|0|0|0"],
      /^90\|60\|0\|0:70\|0\|0\|0:5\|5\|5\|5:0/,
    ],
    [
      "days",
      "goals",
      23,
      ["1May2027:0:1:0:0:0:1:2May2027:0:0:0:0:0:1", "1May2027:1:0:0:0:0:1"],
      /^1May2027:1:0:0:0:0:1:2May2027:0:0:0:0:0:1$/,
    ],
    ["seen tips", "slides", 22, ["1:0:0", "0:0:1"], /^1:0:1(:0){17}$/],
  ])("merges %s with those that another device has sent", async (_, name, field, values, joined) => {
    for (const value of values) await update(name, value);
    expect((await record())[field]).toMatch(joined);
  });

  // The server compares `sent` with `common` to find the device's own changes, and applies those
  // to `stored`. In the first row for cards the device removed card 1 and added card 4. Card 2
  // stays away because the server no longer had it, and card 3 keeps the "2" that only the server
  // knew. For `extraScores` a higher stored score stays: 5 isn't lowered to 3, but 2 rises to 4.
  test.each<[field: string, at: number, stored: string, common: string, sent: string, joined: string]>([
    ["vocabStars", 5, "4:1:2", "4:2:2", "4:0:2:3", "4:0:2:3"],
    ["cards", 26, "1|1|a:3|3|c|2", "1|1|a:2|2|b:3|3|c", "2|2|b:3|3|c:4|4|d", "3|3|c|2:4|4|d"],
    ["cards", 26, "0", "", "1|1|a:0", "1|1|a"],
    [
      "goals",
      23,
      "1May2027:1:0:0:0:0:1",
      "1May2027:0:1:0:0:0:1",
      "1May2027:0:1:0:1:0:1",
      "1May2027:1:0:0:1:0:1",
    ],
    [
      "leftoff",
      27,
      "o1|5:c2|3:0|0:home",
      "o1|5:0|0:home",
      "o7|2:0|0:flash/index",
      "o7|2:c2|3:0|0:flash/index",
    ],
    ["extraScores", 24, "5:2:0:7", "1:2:3", "3:4", "5:4:0:7"],
  ])(
    "of %s changes only the entries that the device has changed",
    async (name, at, stored, common, sent, joined) => {
      // Without `common`, this first update just sets the state that the server has before the
      // device reports its changes.
      await update(name, stored);
      await update(name, sent, { ...me, infoInCommon: common, turn: "phone|1" });
      expect((await record())[at]).toBe(joined);
    },
  );

  test("that arrives late or twice changes nothing", async () => {
    // `turn` is a device's name and the number of its update. In `common`, "2~2" is the value 2
    // that the device set in its update 2.
    const send = (turn: string, common: string, stars: string) =>
      update("blockStars", stars, { ...me, infoInCommon: common, turn });
    await update("blockStars", "0:0:0");
    await send("phone|2", "1~1:2~2:0", "1:2:0");
    await send("tablet|1", "1:3~1:0", "1:3:0");
    // A repeated update gets "true" again, so the device can stop sending it, but the tablet's 3
    // isn't overwritten. An update older than the device's last one gets "late".
    expect((await send("phone|2", "1~1:2~2:0", "1:2:0")).text).toBe("true");
    expect((await send("phone|1", "1~1:0:0", "1:0:0")).text).toBe("late");
    // The phone got no reply to update 2, so update 3 repeats its change. The tablet's later change of the
    // same level must stay.
    await send("phone|3", "1~1:2~2:4~3", "1:2:4");
    expect((await record())[14]).toBe("1:3:4");
    // This turn has no number, so nothing can be late. The update is still applied by comparison
    // with `common`, and changes the third level from 4 to 1.
    await send("no turn", "1:3:4", "1:3:1");
    expect((await record())[14]).toBe("1:3:1");
  });

  test("that a device repeats after months changes nothing", async () => {
    const send = (turn: string, stars: string) =>
      update("blockStars", stars, { ...me, infoInCommon: "0:0", turn });
    await send("tablet|1", "2:0");
    // Updates of 99 other devices follow. The server must still remember the tablet's turn after
    // them, or the repetition below would set the level back to 2.
    for (let day = 2; day <= 100; day++) await send(`phone${day}|${day}`, "4:0");
    await send("tablet|1", "2:0");
    expect((await record())[14]).toMatch(/^4:0/);
  });

  test("that arrives late changes nothing, even if the clock of its device is far behind", async () => {
    const send = (turn: string, stars: string) =>
      update("blockStars", stars, { ...me, infoInCommon: "0:0", turn });
    // These numbers are far above the tablet's. Turns may only be compared within one device, or
    // the tablet's first update would already count as late.
    for (let device = 1; device <= 200; device++) await send(`laptop${device}|${1000 + device}`, "0:4");
    await send("tablet|2", "2:0");
    expect((await send("tablet|1", "1:0")).text).toBe("late");
    expect((await record())[14]).toMatch(/^2:4:0/);
  });

  test("from a copy of a device changes only what the server doesn't have yet", async () => {
    const send = (turn: string, earlierTurns: string, common: string, stars: string) =>
      update("blockStars", stars, { ...me, infoInCommon: common, turn, earlierTurns });
    await update("blockStars", "0:0:0");
    // The levels go from 2:0:0 to 1:0:0 by the tablet, and then to 1:0:3, because update 30 marks
    // only the 3 as new.
    await send("phone|10", "", "2~10:0:0", "2:0:0");
    await send("tablet|11", "", "1~11:0:0", "1:0:0");
    await send("phone|30", "", "2:0:3~30", "2:0:3");
    // A copy of the phone sends two of its changes again. The server already has the 2 from update 10, so only the 4
    // from update 20 is new.
    await send("copy|40", "phone|10", "2~10:4~20:0", "2:4:0");
    expect((await record())[14]).toBe("1:4:3");
  });

  test("under a former name changes nothing after a newer one that contains it", async () => {
    const send = (turn: string, earlierTurns: string, common: string, stars: string) =>
      update("blockStars", stars, { ...me, infoInCommon: common, turn, earlierTurns });
    await update("blockStars", "0:0");
    // `earlierTurns` says that this device was called "phone" until its update 10. The server must
    // then treat the phone's own update 10 as known when it arrives afterwards.
    await send("renamed|20", "phone|10", "4~20:0", "4:0");
    await send("phone|10", "", "2~10:0", "2:0");
    expect((await record())[14]).toBe("4:0");
  });

  test("can't shift the fields that follow in the record", async () => {
    await update("cards", " 1|1|a,yes,\n");
    // Commas, the line break and the blank at the start are removed before the text is stored.
    // Field 27 would otherwise begin with a part of the cards.
    expect(await record()).toMatchObject({ length: 28, 26: "1|1|ayes", 27: expect.stringMatching(/^0:/) });
  });

  test("stays in its field even if a teacher's plan contains commas", async () => {
    // Writes straight into the stored record, past the cleaning that updates go through. So the
    // reply itself must add a blank after each comma and drop the comma at the end.
    accounts.setRecord(accounts.find(email)!, "Spanish", { 25: "Plan,|!One more,then rest, ", 26: "1|1|a" });
    expect(await record()).toMatchObject({ length: 28, 25: "Plan, |!One more, then rest", 26: "1|1|a" });
  });

  test("can contain more flash cards than the course has, but has a size limit", async () => {
    const cards = (first: number) =>
      Array.from({ length: 12_000 }, (_, card) => `${first + card}|${card % 9}|a|2`).join(":");
    // An empty `infoInCommon` means that the device knew no cards, so all cards sent are additions
    // and none are removals.
    const send = (first: number) => update("cards", cards(first), { ...me, infoInCommon: "" });
    expect((await send(0)).text).toBe("true");
    expect((await record())[26]).toBe(cards(0));
    expect(await send(50_000)).toMatchObject({ status: 400, text: "This list is too long." });
    // The refused update must leave the earlier 12,000 cards complete, not store a part of the new
    // list.
    expect((await record())[26]).toBe(cards(0));
    // The limit depends on the field: a list that is accepted as cards is too much for stars.
    expect((await update("blockStars", cards(0))).status).toBe(400);
  });

  test("never overtakes an earlier one with a slower password check", async () => {
    const updates = Array.from({ length: 29 }, (_, number) => update("cards", String(number)));
    // Goes on at the first reply, so the last update is sent while earlier ones may still be
    // waiting for their password check.
    await Promise.race(updates);
    updates.push(update("cards", "last"));
    for (const { text } of await Promise.all(updates)) expect(text).toBe("true");
    expect((await record())[26]).toBe("last");
  });

  // A learner must not set "admin" or "name" this way. "constructor" exists on every ordinary
  // JavaScript object, so a careless lookup of field names would find it.
  test.each(["admin", "name", "constructor", "", "21"])("of %j is refused", async (name) => {
    for (const endpoint of ["update", "updateGroup"]) {
      expect(await update(name, "yes", me, endpoint)).toMatchObject({ status: 403, text: "false" });
    }
    // Field 20 tells whether the learner administers a group, so it would be "yes" if the update
    // had got through.
    expect((await record())[20]).toBe("no");
  });
});

describe("a group", () => {
  const credentials = (of: string) => ({
    adminEmail: of,
    adminPassword: typedPasswordForRequest("hola27", of),
  });
  const setAdmin = (member: string, admin: string, infoToUpdate = "yes") =>
    postForm(address, "update2", {
      email: member,
      fieldToUpdate: "admin",
      infoToUpdate,
      ...language,
      ...credentials(admin),
    });

  test("can only be read and changed by its administrators", async () => {
    // The count makes the group's name new, so its first learner is the owner. That learner is an
    // administrator without being appointed.
    const group = `Class ${count}`;
    const owner = (await addLearner({ group, name: "Vera: A, B" })).email;
    const member = (await addLearner({ group, name: "Tom" })).email;
    const list = (asker: string) =>
      postForm(address, "findUsers", {
        email: asker,
        password: typedPasswordForRequest("hola27", asker),
        ...language,
      });
    const scoresOf = (member: string, admin: string) =>
      postForm(address, "getContent2", { email: member, product: "Spanish", ...credentials(admin) });

    // Commas separate the columns and colons the members, so both are replaced by blanks in the
    // name "Vera: A, B".
    expect((await list(owner)).text).toBe(`${group},Vera  A  B:Tom,${owner}:${member},yes:no,1:2`);
    expect((await scoresOf(member, owner)).text.split(",").map((list) => list.split(":").length)).toEqual([
      136, 85, 220, 113,
    ]);

    // The member isn't an administrator, and the other learner isn't in the group, so neither may
    // read it. The owner can't read the scores of somebody outside the group either.
    for (const reply of [
      await list(member),
      await list(email),
      await scoresOf(owner, member),
      await scoresOf(email, owner),
    ])
      expect(reply).toMatchObject({ status: 200, text: "false" });
    // Refused are a change by a plain member, the owner's own removal, a learner outside the
    // group, and a value other than "yes" or "no".
    for (const reply of [
      await setAdmin(owner, member, "no"),
      await setAdmin(owner, owner, "no"),
      await setAdmin(email, owner),
      await setAdmin(member, owner, "maybe"),
    ])
      expect(reply).toMatchObject({ status: 403, text: "false" });

    expect(await setAdmin(member, owner)).toMatchObject({ status: 200, text: "true" });
    expect((await list(member)).text).toContain(",yes:yes,");
  });
});

describe("a forgotten password", () => {
  const codeMailed = async () => {
    // The newest mail comes first, so this finds the latest code sent to the learner.
    const mail = (await readUnsentMail(dataDir)).find((text) => text.includes(email))!;
    return /password is (\w{8})\n/.exec(mail)![1]!;
  };
  const change = (resetCode: string, word: string) =>
    postForm(address, "resetCode", { resetCode, password: typedPasswordForRequest(word, email), email });

  test("can be changed once with the mailed code, even after too many wrong passwords", async () => {
    for (let number = 0; number < 20; number++)
      await login({ email, password: typedPasswordForRequest(`guess${number}`, email) });
    expect((await login()).status).toBe(429);
    expect((await change("", "nueva")).text).toBe("0");
    expect((await postForm(address, "sendReset2", { email })).text).toBe("1");
    const code = await codeMailed();
    // A wrong code must not use up the right one, which is accepted next, even in small letters.
    // After that it is spent.
    expect((await change("WRONG", "nueva")).text).toBe("0");
    expect((await change(code.toLowerCase(), "correcaminos-2027")).text).toBe("1");
    expect((await change(code, "otra")).text).toBe("0");
    // The old password gets "false" again and not status 429, so the change has also ended the
    // block from the guesses above.
    expect((await login()).text).toBe("false");
    const renewed = await login({ email, password: typedPasswordForRequest("correcaminos-2027", email) });
    expect(renewed.text.length).toBeGreaterThan(500);
    expect((await readUnsentMail(dataDir))[0]).toMatch(
      new RegExp(`^To: ${email}\nSubject: .*password was changed`),
    );
  });

  test("can't be reset for an unknown e-mail, and trying many e-mails is blocked", async () => {
    const ask = (number: number) =>
      postForm(address, "sendReset", { email: `nobody${number}@example.org` }, "198.51.100.20");
    expect(await ask(0)).toMatchObject({ status: 200, text: "0" });
    // Makes the learner known in this network before the limit is reached, which the last check of
    // this test depends on.
    await postForm(address, "getContent", { ...me, product: "Spanish" }, "198.51.100.20");
    for (let number = 1; number < 50; number++) await ask(number);
    // Request 51 from this network. Numbers 0 to 49 were answered with "0".
    expect((await ask(50)).status).toBe(429);
    // Whoever has logged in there before still gets a code.
    expect((await postForm(address, "sendReset", { email }, "198.51.100.20")).text).toBe("1");
  });

  test("can be replaced even if others request codes for the same e-mail", async () => {
    const ask = async (from: string) => (await postForm(address, "sendReset", { email }, from)).status;
    const replies = [];
    for (let time = 0; time < 6; time++) replies.push(await ask("198.51.100.2"));
    // One network can request five codes for an e-mail. The sixth is refused, but other networks
    // can still request them.
    expect(replies).toEqual([200, 200, 200, 200, 200, 429]);
    expect(await ask("203.0.113.8")).toBe(200);
    const code = await codeMailed();
    // Requested after the code was read. The earlier code must stay valid, or strangers could keep
    // making the learner's code worthless.
    expect(await ask("198.51.100.3")).toBe(200);
    const { text, cookie } = await change(code, "nueva");
    expect(text).toBe("1");

    // Others can't lock the learner out on this device.
    for (let number = 0; number < 20; number++)
      await login({ email, password: typedPasswordForRequest(`guess${number}`, email) });
    const form = { email, password: typedPasswordForRequest("nueva", email), product: "Spanish" };
    expect((await postForm(address, "getContent", form)).status).toBe(429);
    expect((await postForm(address, "getContent", form, undefined, cookie)).status).toBe(200);
  });
});

test("malformed requests get an error status, not the reply for a wrong password", async () => {
  const complete = new URLSearchParams({ ...me, product: "Spanish" }).toString();
  // `duplex` is needed for the body that is sent as a stream further down. `fetch` refuses such a
  // body without it.
  const send = (body: BodyInit | null, type = "application/x-www-form-urlencoded") =>
    fetch(`${address}php/getContent.php`, {
      method: "POST",
      body,
      headers: { "Content-type": type },
      duplex: "half",
    } as RequestInit);
  // The order matches the statuses below: five incomplete or unreadable forms, two wrong content
  // types, a form above the size limit, and one with too many fields.
  const replies = await Promise.all([
    send(null),
    send(""),
    send("%%%=&&&"),
    send(complete.replace("product", "produce")),
    send(complete.replace("Spanish", "Klingon")),
    send(JSON.stringify(me), "application/json"),
    send(complete, "text/html"),
    send(`${complete}&x=${"x".repeat(20 * 1024)}`),
    send(`${complete}${"&a".repeat(2000)}`),
  ]);
  expect(replies.map(({ status }) => status)).toEqual([400, 400, 400, 400, 400, 415, 415, 413, 400]);
  for (const reply of replies) expect(await reply.text()).not.toBe("false");
  // The length of a stream isn't known beforehand, so the request has no `Content-Length`, and the
  // server demands one.
  expect((await send(new Blob([complete]).stream())).status).toBe(411);
  for (const reply of [...replies, await send(complete)])
    expect(reply.headers.get("cache-control")).toBe("no-store");
  expect((await login()).text.length).toBeGreaterThan(500);
});

test("a second request before the first reply ends the connection, even if its address can't be parsed", async () => {
  // `resume` discards what the server sends. Unread data would keep the socket from noticing the
  // end of the connection.
  const connection = connect((server.server.address() as AddressInfo).port, "127.0.0.1").resume();
  // Both requests go out in one write, so the second arrives before the first is answered. "%zz"
  // isn't a valid escape, which makes the address unreadable.
  connection.write("GET /%zz HTTP/1.1\r\nHost: x\r\n\r\n".repeat(2));
  await expect.poll(() => connection.destroyed).toBe(true);
});

describe("a form of a megabyte", () => {
  const send = async (character: string) => {
    const reply = await fetch(`${address}php/update.php`, {
      method: "POST",
      body: `x=${character.repeat(1_000_000)}`,
      headers: { "Content-type": "application/x-www-form-urlencoded", "X-Forwarded-For": "203.0.113.30" },
    });
    return reply.status;
  };

  test("is read although others in the network never finish theirs", async () => {
    const { port } = server.server.address() as AddressInfo;
    const head =
      "POST /php/update.php HTTP/1.1\r\nHost: x\r\nX-Forwarded-For: 203.0.113.30\r\nContent-Length: 1000000";
    // Each connection announces a million bytes but sends just "x=", so the server keeps waiting
    // for the rest of 100 forms from the same network.
    const halves = Array.from({ length: 100 }, () => connect(port, "127.0.0.1"));
    for (const half of halves)
      half.write(`${head}\r\nContent-Type: application/x-www-form-urlencoded\r\n\r\nx=`);
    // Status 400 means that the large form was read to its end and then found to lack its fields,
    // and not refused for its size or its network.
    expect(await send("a")).toBe(400);
    for (const half of halves) half.destroy();
  });

  test("is parsed as quickly when it is full of blanks", async () => {
    // In a form "+" stands for a blank. Cleaning code whose time grows with the square of a run of
    // blanks would be far slower here than with "a".
    const timeOf = async (character: string) => {
      const times = [];
      for (let turn = 0; turn < 5; turn++) {
        const began = performance.now();
        await send(character);
        times.push(performance.now() - began);
      }
      // The fastest of five turns is the one least disturbed by other work.
      return Math.min(...times);
    };
    // Other work on the machine can disturb the measurement, so it is repeated if it fails.
    await expect.poll(async () => (await timeOf("+")) / (await timeOf("a"))).toBeLessThan(5);
  });
});

test("a learner's message is mailed to the team, and replies go to the learner", async () => {
  const message = { info1: "Ana", info2: email, info3: "Spanish", info4: "5", info5: "¿Hay más?\nSaludos" };
  expect(await postForm(address, "prompt", message)).toMatchObject({ status: 200, text: "true" });
  // `[^]*` also matches line breaks, so the mail may have other lines between its head and the
  // message.
  expect((await readUnsentMail(dataDir))[0]).toMatch(
    new RegExp(`^To: team@example.org\nReply-To: ${email}\n[^]*¿Hay más\\?\nSaludos\n\nAna`),
  );
});

test("messages from unknown devices are limited in total, but learners can still write", async () => {
  const message = { info1: "", info2: email, info3: "", info4: "", info5: "Spam" };
  const { cookie } = await login();
  // Gives each 50 messages a network of their own, 11 in all, so that the limit for the total of
  // 500 is reached.
  const send = async (_: unknown, number: number) =>
    (await postForm(address, "prompt", message, `2001:db8:${Math.floor(number / 50)}::1`)).status;
  const replies = await Promise.all(Array.from({ length: 550 }, send));
  expect(replies.filter((status) => status === 200).length).toBeLessThanOrEqual(500);
  expect(replies.filter((status) => status === 429).length).toBeGreaterThanOrEqual(50);
  // Comes from a network used above, but with the cookie of a learner who has logged in, so the
  // limit for unknown devices doesn't apply.
  expect((await postForm(address, "prompt", message, "2001:db8::1", cookie)).status).toBe(200);
});

test("only the server's own user can read its files", () => {
  // Takes a mail that earlier tests have left in the outbox, so this test depends on running after
  // them.
  for (const name of ["accounts.db", "outbox", `outbox/${readdirSync(join(dataDir, "outbox"))[0]}`]) {
    // The mask 0o077 keeps the permissions of the group and of all others. Mode 0o600 gives 0, but
    // 0o644 gives 0o044 and fails.
    expect(statSync(join(dataDir, name)).mode & 0o077, name).toBe(0);
  }
});

test("the page with unsent mail is only served if a setting allows it", async () => {
  const folder = mkdtempSync(join(tmpdir(), "public-"));
  // Settings are fixed when a server is created, so this needs a second one, with a data folder of
  // its own and without `DEVELOPMENT`.
  const { server } = createAccountServer(readSettings({ DATA_DIR: folder }));
  expect((await server.inject("/development/")).statusCode).toBe(404);
  await server.close();
  rmSync(folder, { recursive: true });
});

test.each([
  ["error", 500],
  ["html", 200],
  ["drop", null],
])("the simulated failure %s only affects the given account", async (failure, status) => {
  const simulate = (failure: string) =>
    fetch(`${address}development/failures`, {
      method: "POST",
      body: new URLSearchParams({ endpoint: "getContent", failure, email }),
    });
  await simulate(failure);
  // With "drop" the connection ends without a reply and `fetch` throws. That becomes `null`, the
  // status expected in the table.
  const reply = await login().catch(() => null);
  expect(reply?.status ?? null).toBe(status);
  // A failure must look neither like a wrong password nor like a record, which begins with "0,"
  // for a new account.
  expect(reply?.text ?? "").not.toMatch(/false|^0,/);
  // The simulated failure lasts until it is switched off, and then the same login must work again.
  await simulate("none");
  expect((await login()).text.length).toBeGreaterThan(500);
});
