import type { Page } from "playwright-core";
import { Accounts } from "../server/accounts/accounts.ts";
import { openDatabase } from "../server/accounts/database.ts";

const password = "hola";
let count = 0;

export async function newLearner(dataDir: string, record: Record<number, string> = {}): Promise<string> {
  const accounts = new Accounts(openDatabase(dataDir));
  const email = `learner${process.pid}.${++count}@example.org`;
  const account = await accounts.add({ email, name: "Ana Lorca", password });
  accounts.setRecord(account, "Spanish", record);
  return email;
}

export async function logInToHome(page: Page, email: string): Promise<void> {
  await page.goto("init");
  await submitLoginAndWaitForHome(page, email);
}

export async function submitLoginAndWaitForHome(page: Page, email: string): Promise<void> {
  await submitLogin(page, email);
  await page.waitForSelector("#blockSectionB");
}

/** Fills in and sends the login form. Doesn't wait for the next screen, because it depends on the learner. */
export async function submitLogin(page: Page, email: string, loginPassword = password): Promise<void> {
  await page.fill("#emailField", email);
  await page.fill("#passwordField", loginPassword);
  await page.click("#logBtn");
}

/** Logs in, but doesn't close the tips and questions that are shown after the login. */
export async function logInAs(page: Page, account: { email: string; password: string }): Promise<void> {
  await page.goto("init");
  await submitLogin(page, account.email, account.password);
  await page.waitForFunction(() => sessionStorage.getItem("userEmailSTORE"));
}
