import type { Page } from "playwright-core";
import { Accounts } from "../server/accounts.ts";
import { openDatabase } from "../server/database.ts";

const password = "hola";
let count = 0;

/** A learner of their own for each journey, who has never logged in. */
export async function newLearner(dataDir: string, record: Record<number, string> = {}): Promise<string> {
  const accounts = new Accounts(openDatabase(dataDir));
  const email = `learner${process.pid}.${++count}@example.org`;
  const account = await accounts.add({ email, name: "Ana Lorca", password });
  accounts.setRecord(account, "Spanish", record);
  return email;
}

/** Goes through the login screen, as far as the tiles of the home screen. */
export async function openHome(page: Page, email: string): Promise<void> {
  await page.goto("init");
  await fillLogin(page, email);
}

export async function fillLogin(page: Page, email: string): Promise<void> {
  await submitLogin(page, email);
  await page.waitForSelector("#blockSectionB");
}

/** Logs in; what comes then depends on the learner. */
export async function submitLogin(page: Page, email: string, itsPassword = password): Promise<void> {
  await page.fill("#emailField", email);
  await page.fill("#passwordField", itsPassword);
  await page.click("#logBtn");
}

/** With an account that stands already. Prompts after the login are left as they are. */
export async function logInAs(page: Page, account: { email: string; password: string }): Promise<void> {
  await page.goto("init");
  await submitLogin(page, account.email, account.password);
  await page.waitForFunction(() => sessionStorage.getItem("userEmailSTORE"));
}
