/*
 * Checks the teacher's page in a real browser, with accounts that are written directly into the
 * running server's database. The first test reorders a member's plan by touch and then gives it to
 * other members of the group. The second opens the app and the teacher's page as two tabs of one
 * browser profile, and follows logins and logouts from one to the other. Each test adds its own
 * accounts, so neither depends on the other.
 */
import { expect, inject, test } from "vitest";
import { positionInRecord } from "../app/progress/learner-record-fields.ts";
import { Accounts } from "../server/accounts/accounts.ts";
import { openDatabase } from "../server/accounts/database.ts";
import { computerViewport, newDevice, newPage, phoneViewport } from "./test-browser.ts";
import { logInToHome, submitLogin } from "./test-learner.ts";

test("quick taps on one spot move the same entry, and only ticked members get the plan", async () => {
  const accounts = new Accounts(openDatabase(inject("app").dataDir));
  const add = (name: string) =>
    accounts.add({ email: `${name}@class.example.org`, name, password: "hola", group: "Morning class" });
  const teacher = await add("teacher");
  // A long name without spaces, which can't wrap between words. The width check below would notice
  // if it made the page scroll sideways.
  const member = await add("wolfeschlegelsteinhausenbergerdorff");
  for (const other of ["emil", "frida"]) await add(other);
  accounts.setField(
    member,
    "Spanish",
    positionInRecord("teacherPlan"),
    "Plan of the morning class|!x1|!x2|!x3|!x4|!x5|!x6|!x7|!x8",
  );

  const page = await newPage();
  await page.goto(`teach/?member=${member.id}`);
  await page.fill("[name=email]", teacher.email);
  await page.fill("[name=password]", "hola");
  await page.click("button:has-text('Log in')");
  await page.waitForSelector(".plan-entry");
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(phoneViewport.width);
  const entries = () =>
    page
      .locator("[name=entry]")
      .evaluateAll((fields: HTMLInputElement[]) => fields.map(({ value }) => value).join(" "));

  await page.click("summary:has-text('Vocabulary')");
  const chosen = page.locator("[name=lesson][value=vocab20]");
  // Ticked before the entries are moved, so that the check after the loop shows that moving them
  // keeps the choice.
  await chosen.check();
  // Five taps move an entry five places. Entry 7 (!x8) goes up to place 2, then entry 0 (!x1) goes
  // down to place 5.
  for (const [entry, tool, plan] of [
    [7, "up", "!x1 !x2 !x8 !x3 !x4 !x5 !x6 !x7"],
    [0, "down", "!x2 !x8 !x3 !x4 !x5 !x1 !x6 !x7"],
  ] as const) {
    const button = page.locator(".plan-entry").nth(entry).locator(`.${tool}`);
    await button.scrollIntoViewIfNeeded();
    // Measured once for all five taps. If the button didn't stay under the finger as its entry
    // moves, the later taps would move other entries and the order would differ.
    const { x, y, width, height } = (await button.boundingBox())!;
    for (let tap = 0; tap < 5; tap++) await page.touchscreen.tap(x + width / 2, y + height / 2);
    await expect.poll(entries).toBe(plan);
  }

  expect(await chosen.isChecked()).toBe(true);

  await page.click("text=Give it to others, too");
  // A string also matches a part of a label, so "All" is given below as a pattern for the whole
  // label.
  const tick = (name: string | RegExp) => page.locator("[name=member]").and(page.getByLabel(name));
  // Unticked first, so that the check after ticking "All" proves that "All" has ticked it again.
  await tick("frida").uncheck();
  await tick(/^All$/).check();
  expect(await tick("frida").isChecked()).toBe(true);
  await tick("emil").uncheck();
  await page.click("text=Give them this plan");
  await page.waitForSelector("text=This plan now also belongs to teacher and frida.");
});

test("the app and the teacher's page share one login", async () => {
  const accounts = new Accounts(openDatabase(inject("app").dataDir));
  const email = "marta@class.example.org";
  await accounts.add({ email, name: "Marta", password: "hola", group: "Evening class" });
  const device = await newDevice(computerViewport);
  const app = await device.newPage();
  const members = "text=Whose lesson plan do you want to make?";
  await logInToHome(app, email);
  const page = await device.newPage();
  await page.goto("teach/");
  await page.waitForSelector(members);

  // Changes only the part after "#", so the open page isn't loaded again. It must notice the
  // logout in the app by itself.
  await page.goto("teach/#add");
  await app.click("#userBtn");
  await app.click("#userTitle");
  await app.waitForSelector("#loginForm");
  await page.waitForSelector("text=Please log in");

  await submitLogin(app, email);
  // Closes the tip that appears at the second login.
  await app.click(".tipCont");
  await app.waitForSelector("#userBtn");
  await device.clearCookies({ name: "tavlo-account" });
  // The teacher's page gets the login from the app's window. This must also work while the app shows a lesson.
  await app.goto("vocab/1/index");
  await page.reload();
  await page.waitForSelector(members);
  await app.goto("home");
  await device.clearCookies({ name: "tavlo-account" });
  await app.click("#userBtn");
  // Starts waiting for the new tab before the click, since a tab that opens quickly would
  // otherwise be missed.
  const [opened] = await Promise.all([device.waitForEvent("page"), app.click("#userTitle4")]);
  await opened.waitForSelector(members);
  await opened.click("[title='Log out']");
  await opened.waitForSelector("text=Please log in");
  // The logout was made on the teacher's page. The reload shows that it also counts for the app.
  await app.reload();
  await app.waitForSelector("#loginForm");
});
