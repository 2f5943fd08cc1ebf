import { expect, test } from "vitest";
import { createMailer } from "./accounts/mail.ts";
import { OperatorError } from "./operator-errors.ts";
import { readSettings } from "./settings.ts";
import { addressToOpen } from "./start-server.ts";

test.each([
  ["PORT", "http", "8080"],
  ["TRUSTED_PROXY", "caddy", "127.0.0.1, ::1"],
  ["TRUSTED_PROXY", "10.0.0.0/99", "10.0.0.0/8"],
  ["SMTP_URL", "mail.example.org", "smtp://mail.example.org"],
  ["SMTP_URL", "smtp://ana:a#b@mail.example.org", "smtp://ana:a%23b@mail.example.org"],
  ["MAIL_FROM", "Tavlo", "Tavlo <course@example.org>"],
  ["TRANSLATION_URL", "translate.example.org", "https://translate.example.org"],
  ["TRANSLATION_FORM", "deep", "nested"],
])("%s=%s is refused with an error that names the setting, and %s is accepted", (setting, wrong, right) => {
  let error: unknown;
  try {
    readSettings({ [setting]: wrong });
  } catch (thrown) {
    error = thrown;
  }
  expect(error).toBeInstanceOf(OperatorError);
  expect((error as OperatorError).message).toMatch(new RegExp(`^${setting} must be .*$`));
  expect(Object.values(readSettings({ [setting]: right })).map(String)).toContain(right);
});

test.each([
  ["TAVLO_OS_TYPE", "ios", "iOS"],
  ["TAVLO_LANGUAGE", "spanish", "Spanish"],
  ["TAVLO_ACCOUNT_SERVER", "course.example.org", "https://course.example.org"],
  ["TAVLO_WEB_APP_BASE", "files", "/files"],
  ["TAVLO_REVIEW_PAGE", "example.org:80/review", "https://example.org/review"],
  ["TAVLO_PHONE_APP", "example.org/app", "market://details?id=app"],
])("%s=%s is refused before it is built into the app, and %s is accepted", (setting, wrong, right) => {
  expect(() => readSettings({ [setting]: wrong })).toThrow(`${setting} must be `);
  expect(() => readSettings({ [setting]: right })).not.toThrow();
});

test.each([
  ["http://127.0.0.1:8080", "http://localhost:8080/"],
  ["http://[::]:8080", "http://localhost:8080/"],
  ["http://192.0.2.2:8080", "http://192.0.2.2:8080/"],
])("a server that listens at %s is opened at %s", (listening, opened) => {
  expect(addressToOpen(listening)).toBe(opened);
});

test("if the mail server can't be reached, the error names the settings to check", async () => {
  const sendMail = createMailer(readSettings({ SMTP_URL: "smtp://localhost:1" }));
  const mail = { to: "ana@example.org", subject: "Your code", text: "ABCD" };
  await expect(sendMail(mail)).rejects.toThrow("Check SMTP_URL");
});
