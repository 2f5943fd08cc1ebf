import { expect, test } from "vitest";
import { fakePlatform } from "../../platform/fake-platform.ts";
import type { Reply } from "../../platform/requests.ts";
import { scramblePassword } from "../password-scrambling.ts";
import { createPasswordReset } from "./password-reset.ts";

function forgetful() {
  const platform = fakePlatform({ screen: "init" });
  const reset = createPasswordReset(platform);
  const wait = async (ms: number) => {
    platform.clock.advance(ms);
    for (let turn = 0; turn < 5; turn++) await null;
  };
  return { platform, reset, wait };
}

const connectionAdvice = "No answer yet. Please check your messages or try again.";
const noAnswerToCode = "No answer yet. Try to log in with the new password, or send the code again.";
const offline = "OFFLINE: Internet required";

test.each<[string, Reply | string | null, online: boolean, request: string, code: string]>([
  ["done", "1,mail", true, "Email Sent! Please check your messages.", "done"],
  ["a word", "done", true, "Email Sent! Please check your messages.", "done"],
  ["not found", "0,mail", true, "ERROR: Tavlo Spanish Account not found.", "ERROR: Code not found."],
  ["an empty answer", " ,1", true, "ERROR: Tavlo Spanish Account not found.", "ERROR: Code not found."],
  ["an error page", "<html>", true, connectionAdvice, noAnswerToCode],
  ["silence", null, true, connectionAdvice, noAnswerToCode],
  ["silence without a connection", null, false, offline, offline],
  ["unsendable", { kind: "unsendable" }, false, offline, offline],
])("%s", async (_, reply, online, request, code) => {
  const { platform, reset, wait } = forgetful();
  platform.device.online = online;
  platform.requests.respond = () => reply ?? undefined;
  reset.open("request");
  reset.email.value = "an a@example.org ";
  reset.sendResetCode();
  await wait(50);
  if (reply === null) await wait(6000);
  expect(reset.heading.value.text).toBe(request);

  reset.open("code");
  reset.code.value = " AB12 ";
  reset.password.value = "nue va1";
  reset.repeated.value = "nueva1 ";
  reset.resetPassword();
  await wait(50);
  if (reply === null) await wait(6000);
  expect(reset.step.value === "done" ? "done" : reset.heading.value.text).toBe(code);
  expect(platform.requests.sent.map(({ address, fields }) => [address, fields])).toEqual([
    ["/php/sendReset2.php", { email: "ana@example.org" }],
    [
      "/php/resetCode.php",
      { resetCode: "AB12", password: `${scramblePassword("nueva1")}na`, email: "ana@example.org" },
    ],
  ]);
});

test("the new password must be typed twice, on the device that requested the code", () => {
  const { platform, reset } = forgetful();
  reset.open("code");
  reset.password.value = "one";
  reset.resetPassword();
  expect(reset.heading.value).toEqual({ text: "Error: Passwords don't match.", isFailure: true });
  reset.password.value = " ";
  reset.resetPassword();
  expect(reset.heading.value.text).toBe("Error: The new password is empty.");
  reset.password.value = "one";
  reset.repeated.value = "one";
  reset.resetPassword();
  expect(reset.heading.value.text).toBe("ERROR: Reset code not valid on this computer.");
  reset.clearFailure();
  expect(reset.heading.value).toEqual({ text: "Account Password Reset", isFailure: false });
  expect(platform.requests.sent).toEqual([]);
});

test("a mailed code still works after a request for an address without an account", async () => {
  const { platform, reset, wait } = forgetful();
  const { requests } = platform;
  requests.respond = (_, { email }) => (email === "ana@example.org" ? "1" : "0");
  for (const address of ["ana@example.org", "anna@example.org"]) {
    reset.open("request");
    reset.email.value = address;
    reset.sendResetCode();
    await wait(50);
  }
  reset.open("code");
  reset.password.value = "nueva1";
  reset.repeated.value = "nueva1";
  reset.resetPassword();
  await wait(50);
  expect(reset.step.value).toBe("done");
});

test("the form for the code stays open when the timer would go back to the login", async () => {
  const { platform, reset, wait } = forgetful();
  platform.requests.respond = () => "1";
  for (const [opensCodeForm, ends] of [
    [false, null],
    [true, "code"],
  ] as const) {
    reset.open("request");
    reset.sendResetCode();
    await wait(50);
    if (opensCodeForm) reset.open("code");
    await wait(6000);
    expect(reset.step.value).toBe(ends);
  }
});
