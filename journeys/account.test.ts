/*
 * Checks in a real browser what belongs to a learner's account: login and log-out, progress made
 * offline, a forgotten password, a group's administrator, and the questions asked after a login.
 * The tests prepare accounts directly in the data folder of a running server, whose details come
 * from `inject`, and then act through the screens. Some finally read the database or the browser's
 * storage, to see what the screens don't show. The offline test starts a server of its own,
 * because it has to stop it.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Page, Route } from "playwright-core";
import { expect, inject, test } from "vitest";
import { scramblePassword } from "../app/account/password-scrambling.ts";
import { activityCalendar, withDayOfUse } from "../app/progress/activity-calendar.ts";
import { findSyncedField } from "../app/progress/synced-fields.ts";
import { Accounts } from "../server/accounts/accounts.ts";
import { openDatabase } from "../server/accounts/database.ts";
import { readUnsentMail } from "../server/accounts/unsent-mail.ts";
import { computerViewport, newDevice, newPage, phoneViewport } from "./test-browser.ts";
import { logInAs, newLearner, submitLogin } from "./test-learner.ts";
import { startApp, stopProcess } from "./test-server.ts";

/**
 * Adds the accounts one after the other, all with the password that the tests later type. Returns
 * the `Accounts` object, so that a test can also look up members and change their records.
 */
async function addAccounts(...accounts: { email: string; name: string; group?: string }[]) {
  const made = new Accounts(openDatabase(inject("app").dataDir));
  for (const account of accounts) await made.add({ ...account, password: "secreto1" });
  return made;
}

/**
 * The keys of `fields` are element ids without "#", and are filled in the order in which they are
 * written. `button` is a complete selector, so "text=RESET PASSWORD" works as well as "#logBtn".
 */
async function fillAndSend(page: Page, fields: Record<string, string>, button: string): Promise<void> {
  for (const [id, text] of Object.entries(fields)) await page.fill(`#${id}`, text);
  await page.click(button);
}

/**
 * Decrypts all that is in the browser's encrypted store. Any script in the page could do the same, so the password
 * must not be there after a log-out.
 */
async function decryptedSecrets(): Promise<string[]> {
  // Turns the success event of a database request into a promise. It is defined in here because
  // `evaluate` sends only this function's own source to the page, where nothing else from this
  // module exists.
  const answerOf = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>((resolve) => {
      request.onsuccess = () => resolve(request.result);
    });
  const database = await answerOf(indexedDB.open("credentials"));
  const store = (name: string) => database.transaction(name).objectStore(name);
  // The database holds the key as a `CryptoKey` object, which can decrypt without its bytes ever
  // being read.
  const key: CryptoKey = await answerOf(store("keys").get("main"));
  const secrets: { iv: BufferSource; data: BufferSource }[] = await answerOf(store("secrets").getAll());
  const open = ({ iv, data }: (typeof secrets)[number]) =>
    crypto.subtle.decrypt({ name: "AES-GCM", iv }, key, data);
  // AES-GCM also verifies the data. A record that doesn't fit the key makes the test fail, instead
  // of giving unreadable text in which no password would be found.
  return Promise.all(secrets.map(async (secret) => new TextDecoder().decode(await open(secret))));
}

/**
 * Serves as an assertion, because `waitFor` throws if the text doesn't appear in time. `first` is
 * needed because Playwright refuses to wait for a locator that matches several elements.
 */
const shows = (page: Page, text: string) => page.getByText(text).first().waitFor();

test("a wrong password is reported, the right one opens the home screen, and the next start remembers the learner", async () => {
  const email = "first@example.org";
  await addAccounts({ email, name: "Ana Lorca" });
  const device = await newDevice(phoneViewport);
  const page = await device.newPage();
  await page.goto("init");
  await fillAndSend(page, { emailField: email, passwordField: "wrong" }, "#logBtn");
  await shows(page, "Invalid email and/or password.");
  // The failed login has emptied the field, so the next attempt must type the address again.
  expect(await page.inputValue("#emailField")).toBe("");

  await page.getByText("Keep me logged in").click();
  await fillAndSend(
    page,
    { emailField: `${email.replace("@", " @")} `, passwordField: "secreto1" },
    "#logBtn",
  );
  await page.waitForURL("**/home");
  const everythingKept = await page.evaluate(() =>
    JSON.stringify([{ ...localStorage }, { ...sessionStorage }]),
  );
  // Also proves that the storage was really filled. Otherwise the next check would pass on empty
  // storage.
  expect(everythingKept).toContain(email);
  expect(everythingKept).not.toContain("passwordSTORE");

  // A second page of the same device shares `localStorage` and the databases with the first, but
  // has its own `sessionStorage`. It can therefore only log in with what was kept permanently.
  const nextStart = await device.newPage();
  await nextStart.goto("init");
  // Closes the tip that appears at the second login.
  await nextStart.click(".tipCont");
  await nextStart.waitForURL("**/home");
  await nextStart.click("#userBtn");
  await nextStart.click("#userTitle");
  await nextStart.waitForSelector("#loginForm");
  expect(await nextStart.inputValue("#emailField")).toBe("");
  const secrets = await nextStart.evaluate(decryptedSecrets);
  // Exactly one record must be left. With an empty list, the next check would have nothing to
  // examine.
  expect(secrets).toHaveLength(1);
  expect(secrets[0]).not.toContain(scramblePassword("secreto1"));
  // The log-out in the second window must also have logged out this one.
  await page.reload();
  await page.waitForSelector("#loginForm");
});

test("a login is remembered, even if the browser had deleted the site's database", async () => {
  const email = await newLearner(inject("app").dataDir);
  const device = await newDevice();
  const page = await device.newPage();
  await page.goto("init");
  // Removes the slash at the end of the address, because an origin has none.
  const origin = inject("address").replace(/\/$/, "");
  const devTools = await device.newCDPSession(page);
  await page.waitForSelector("#emailField");
  // Deletes the database under the open page, after the form has appeared. The login that follows
  // must cope with the loss and still store what the next start needs.
  await devTools.send("Storage.clearDataForOrigin", { origin, storageTypes: "indexeddb" });
  await page.getByText("Keep me logged in").click();
  await submitLogin(page, email);
  await page.waitForSelector("#blockSectionB");

  const nextStart = await device.newPage();
  await nextStart.goto("init");
  await nextStart.click(".tipCont");
  await nextStart.waitForURL("**/home");
});

test("progress made without the server is sent when the server is back", async () => {
  const folder = mkdtempSync(join(tmpdir(), "merge-"));
  const { server, app } = await startApp(folder, inject("app"));
  // The service worker is needed here, since it must deliver the app while the server is stopped.
  const device = await newDevice(computerViewport, { baseURL: app.address, withServiceWorker: true });
  const first = await device.newPage();
  await logInAs(first, app);
  await first.waitForURL("**/home");
  // Waits until the service worker is active. If the server stopped earlier, the next page could
  // not load.
  await first.evaluate(() => navigator.serviceWorker.ready);
  await first.close();
  await stopProcess(server, "SIGTERM");

  const onTheBus = await device.newPage();
  await logInAs(onTheBus, app);
  await shows(onTheBus, "CURRENTLY OFFLINE");
  await onTheBus.click("#offlineButton");
  await onTheBus.waitForURL("**/home");
  await onTheBus.getByText("Building Blocks").first().click();
  const stars = onTheBus.locator(".blockStar2").first();
  const { width, height } = (await stars.boundingBox())!;
  // A click at 60% of the width gives three stars, the 3 that the record must contain at the end.
  await stars.click({ position: { x: width * 0.6, y: height / 2 } });
  await onTheBus.close();

  // Uses the same folder and the same port. With another port the app would have another origin,
  // and the browser would not find the progress it has stored.
  const again = await startApp(folder, inject("app"), new URL(app.address).port);
  // Opens the database anew at each call and reads the field with the stars, whose values are
  // separated by colons.
  const record = () => {
    const accounts = new Accounts(openDatabase(app.dataDir));
    return accounts.record(accounts.find(app.email)!, "Spanish")[findSyncedField("blockStars")!.position]!;
  };
  // The restarted server doesn't know the stars yet. This shows that the change from "0:0:" to
  // "0:3:0:" comes from the login that follows.
  expect(record()).toMatch(/^0:0:/);
  const atHome = await device.newPage();
  await logInAs(atHome, app);
  await atHome.waitForURL("**/home");
  expect(record()).toMatch(/^0:3:0:/);
  await device.close();
  await stopProcess(again.server, "SIGTERM");
  rmSync(folder, { recursive: true });
});

test("a forgotten password can be replaced with the code from the e-mail", async () => {
  const email = "forgetful@example.org";
  await addAccounts({ email, name: "Tom" });
  const page = await newPage();
  await page.goto("init");
  await page.click("#loginForgot");
  await fillAndSend(page, { emailFieldReset: "nobody@example.org" }, "#resetBtn");
  await shows(page, "ERROR: Tavlo Spanish Account not found.");
  await fillAndSend(page, { emailFieldReset: email }, "#resetBtn");
  await shows(page, "Email Sent! Please check your messages.");

  const [mail] = await readUnsentMail(inject("app").dataDir);
  // `\w+` ends at the first character that is not a letter, digit or underscore, so punctuation
  // after the code is left out.
  const [, code] = /new password is (\w+)/.exec(mail!)!;
  await page.click("#passwordSkipBtn");
  const passwords = { passwordFieldReset: "correcaminos-2027", passwordFieldReset2: "correcaminos-2027" };
  // Both attempts send the same passwords, so only the code can decide between the error and the
  // success.
  await fillAndSend(page, { resetCodeField: "WRONG", ...passwords }, "text=RESET PASSWORD");
  await shows(page, "ERROR: Code not found.");
  await fillAndSend(page, { resetCodeField: code!, ...passwords }, "text=RESET PASSWORD");
  await shows(page, "Password updated!");
  await page.click("text=Okay");
  await fillAndSend(page, { emailField: email, passwordField: "correcaminos-2027" }, "#logBtn");
  await page.waitForURL("**/home");
});

test("an administrator sees the scores of the group, and makes a member an administrator", async () => {
  const [vera, okans] = ["vera@example.org", "okan@example.org"];
  const group = `Class of ${vera}`;
  const accounts = await addAccounts(
    { email: vera, name: "Vera Lind", group },
    { email: okans, name: "Okan <b>Demir</b>", group },
  );
  const okan = accounts.find(okans)!;
  // These four numbers must appear as the four percentages in the member's table at the end.
  accounts.update(okan, "Spanish", "vocabScores", { value: "90|80|70|60" });

  const page = await newPage(computerViewport);
  await logInAs(page, { email: vera, password: "secreto1" });
  await page.waitForURL("**/home");
  await page.click("#userBtn");
  const panelScript = "**/assets/group-members-panel-*.js";
  // Playwright asks the route added last first. The first request for the script therefore goes to
  // `goBack`, which serves only once, and later ones are aborted here until `unroute`.
  await page.route(panelScript, (route) => route.abort());
  const wentBackWhileLoading = new Promise<void>((done) => {
    const goBack = async (route: Route) => {
      // Leaves the screen while its script is still loading, and only then lets the request fail.
      // The late failure must not disturb the next visit.
      await page.goBack();
      await route.abort();
      done();
    };
    void page.route(panelScript, goBack, { times: 1 });
  });
  await page.click("#userTitle2");
  await wentBackWhileLoading;
  await page.click("#userBtn");
  await page.click("#userTitle2");
  await shows(page, "The course doesn't answer.");
  // From here on the script can load, so "Try Again" must succeed without a reload of the page.
  await page.unroute(panelScript);
  await page.click('button:text("Try Again")');
  await page.click("#allUser2 .adminInfo");
  await page.click("#adminYes");
  // The name must appear with its tags as plain text. If the page treated it as HTML, this text
  // would not be found.
  await shows(page, "Okan <b>Demir</b>");
  await page.click("#allUser2 .member");
  const vocabulary = page.locator("#usersCont2 table").nth(1).locator("tbody tr").first();
  await vocabulary.waitFor();
  expect(await vocabulary.locator("td").allInnerTexts()).toEqual(["90%", "80%", "70%", "60%"]);
  expect(accounts.isAdmin(okan, "Spanish")).toBe(true);
});

test("the question whether to continue the last lesson stays until it is answered", async () => {
  const page = await newPage();
  const email = await newLearner(inject("app").dataDir, {
    [findSyncedField("leftoff")!.position]: "o27|5:0|0|0|0|0|0|0|0|0|0|0:block/27/index.html",
  });
  await logInAs(page, { email, password: "hola" });
  const question = page.locator("#sprompt");
  await question.waitFor();
  // Browsers close a dialog at repeated Escape, even if the page prevents it. The app must show it again.
  for (let press = 0; press < 4; press++) await page.keyboard.press("Escape");
  // Gives the app time to react to the last Escape, before the test looks at the dialog.
  await page.waitForTimeout(100);
  // `:modal` matches only a dialog opened with `showModal`. One that is merely visible would not
  // block the page behind it.
  expect(await question.evaluate((panel) => panel.matches(":modal"))).toBe(true);
  await page.click("#spromptNo");
  await page.waitForURL("**/home");
});

test("on the second day, the app offers a game with the words of the first", async () => {
  const page = await newPage();
  // A calendar with a single day of use, 24 hours ago, makes today the learner's second day.
  const yesterday = activityCalendar.format(withDayOfUse([], new Date(Date.now() - 24 * 60 * 60 * 1000)))!;
  const email = await newLearner(inject("app").dataDir, {
    [findSyncedField("goals")!.position]: yesterday,
    [findSyncedField("vocabScores")!.position]: "90|80|0|0",
  });
  await logInAs(page, { email, password: "hola" });
  await page.click("#recallYes");
  // Continues as soon as the address has changed, without waiting for the page to load completely.
  await page.waitForURL("**/vocab/0/index?refer=quiz", { waitUntil: "commit" });
  await page.click("#quizBtn1");
  expect(await page.innerText("#quizPreload")).toContain("all the words you learned so far");
});
