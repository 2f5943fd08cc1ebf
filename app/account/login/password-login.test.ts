import { expect, test } from "vitest";
import { fakePlatform } from "../../platform/fake-platform.ts";
import type { Reply } from "../../platform/requests.ts";
import { continueSession } from "../logged-in-learner.ts";
import { scramblePassword } from "../password-scrambling.ts";
import {
  hasOfflineProfile,
  rememberedAccount,
  rememberOrForgetLogin,
  setStaysLoggedIn,
  storedEmailSpelling,
  storeOfflineProfile,
} from "../remembered-login.ts";
import { accountInSession, beginSession, lastLearnerCookie } from "../session.ts";
import { enforceSessionTimeout, storeHiddenSince } from "../session-timeout.ts";
import type { LoginPageKind } from "./login-texts-and-timeouts.ts";
import { createPasswordLogin } from "./password-login.ts";

const ana = { userEmail: "Ana@example.org", scrambledPassword: scramblePassword("pass1") };
const record = "7".repeat(501);
const page = `\n<html>${record}`;
const silent = "silent";
const unsendable: Reply = { kind: "unsendable" };

type ServerReply = Reply | string;
interface Server {
  login: ServerReply;
  probe?: ServerReply;
}

async function logIn(
  pageKind: LoginPageKind,
  server: Server,
  prepare?: (platform: ReturnType<typeof fakePlatform>) => void,
) {
  const platform = fakePlatform({ screen: "init" });
  setStaysLoggedIn(platform, true);
  prepare?.(platform);
  platform.requests.respond = (_, { email }) => {
    const reply = email === "probe@localhost" ? server.probe : server.login;
    return reply === silent ? undefined : reply;
  };
  const outcome: string[] = [];
  const login = createPasswordLogin(platform, pageKind, {
    onOnline: (fields) => outcome.push(`online with ${fields.length} field`),
    onOffline: (isNews) => outcome.push(isNews ? "offline, news" : "offline"),
  });
  login.email.value = " Ana@exam ple.org ";
  login.password.value = "pa ss1";
  login.submit();
  let seconds = 0;
  for (let second = 1; second <= 20; second++) {
    platform.clock.advance(1000);
    for (let turn = 0; turn < 10; turn++) await null;
    if (!seconds && login.pending.value === "no") seconds = second;
  }
  return { platform, login, seconds, outcome: outcome[0] ?? login.heading.value.text };
}

const internet = "Error: Internet required on first use.";
const noProfile = "Error: Offline profile not found on this computer.";

test.each<[string, Server, home: string, lesson: string, withProfile: string]>([
  ["accepted", { login: record }, "online with 1 field", "online with 1 field", "online with 1 field"],
  [
    "refused",
    { login: "false", probe: record },
    "Invalid email and/or password.",
    "Account not found. Try again.",
    "Invalid email and/or password.",
  ],
  [
    "too short a record",
    { login: record.slice(1), probe: record },
    "Invalid email and/or password.",
    "Account not found. Try again.",
    "Invalid email and/or password.",
  ],
  [
    "an error page",
    { login: page, probe: page },
    "Internet required on first use.",
    noProfile,
    "offline, news",
  ],
  [
    "an error status",
    { login: { kind: "answered", status: 500, text: record } },
    internet,
    internet,
    "offline, news",
  ],
  [
    "too many guesses at its password",
    { login: { kind: "answered", status: 429, text: "" } },
    "Too many tries. Please wait a quarter of an hour.",
    "Too many tries. Please wait a quarter of an hour.",
    "offline, news",
  ],
  ["silence", { login: silent }, internet, internet, "offline, news"],
  ["no connection", { login: unsendable }, internet, "Internet required on first use.", "offline, news"],
  ["refused, then silence", { login: "false", probe: silent }, noProfile, noProfile, "offline, news"],
  [
    "refused, then no connection",
    { login: "false", probe: unsendable },
    internet,
    noProfile,
    "offline, news",
  ],
])("%s", async (_, server, home, lesson, withProfile) => {
  expect((await logIn("home", server)).outcome).toBe(home);
  expect((await logIn("lesson", server)).outcome).toBe(lesson);
  const prepared = await logIn("home", server, (platform) => storeOfflineProfile(platform, ana));
  expect(prepared.outcome).toBe(withProfile);
});

test("without an answer from the server, known learners are logged in offline sooner than others see an error", async () => {
  const known = await logIn("home", { login: silent }, (platform) => storeOfflineProfile(platform, ana));
  expect([known.seconds, (await logIn("home", { login: silent })).seconds]).toEqual([6, 10]);
});

test("an accepted login is stored for the session, for later sessions and for offline use", async () => {
  const { platform } = await logIn("home", { login: record });
  expect(accountInSession(platform)).toEqual(ana);
  expect(rememberedAccount(platform)).toEqual(ana);
  expect(hasOfflineProfile(platform, ana)).toBe(true);
  expect(platform.requests.sent[0]!.fields).toEqual({
    email: "Ana@example.org",
    password: `${ana.scrambledPassword}na`,
    product: "Spanish",
    version: "5.1",
  });
});

test.each<[string, known: string[], typed: string, stored: string]>([
  ["another spelling of a known learner", ["Ana@example.org"], "ana@Example.org", "Ana@example.org"],
  [
    "a spelling with progress of its own",
    ["ana@example.org", "Ana@example.org"],
    "Ana@example.org",
    "Ana@example.org",
  ],
  ["a new learner", ["tom@example.org"], "Ana@example.org", "Ana@example.org"],
])(
  "progress is stored under the spelling of the e-mail that the device knows: %s",
  (_, known, typed, stored) => {
    const platform = fakePlatform();
    for (const userEmail of known) storeOfflineProfile(platform, { ...ana, userEmail });
    expect(storedEmailSpelling(platform, typed)).toBe(stored);
  },
);

test.each([["Spanish"], ["SPAna@example.org"]])(
  "a login in a hidden tab isn't timed out when the tab is shown: %stimeClosed",
  async (keyPrefix) => {
    const { platform } = await logIn("home", { login: record }, (p) => {
      storeHiddenSince(p, keyPrefix);
      expect(p.store.get(`${keyPrefix}timeClosed`)).not.toBeNull();
      p.clock.advance(24 * 60 * 60 * 1000);
    });
    const steps: string[] = [];
    enforceSessionTimeout(platform, {
      returnToLogin: () => steps.push("start again"),
      onReturn: () => steps.push("go on"),
      keyPrefix,
    });
    platform.appEvents.raise("resume");
    expect(steps).toEqual(["go on"]);
  },
);

test.each([
  ["tom@example.org", "start again"],
  [ana.userEmail, "go on"],
])("when Ana returns to the app after a login of %s in this browser, the app will: %s", (last, step) => {
  const platform = fakePlatform({ screen: "init" });
  const steps: string[] = [];
  enforceSessionTimeout(platform, {
    returnToLogin: () => steps.push("start again"),
    onReturn: () => steps.push("go on"),
    needsLogin: false,
  });
  platform.appEvents.raise("resume");
  beginSession(platform, ana);
  platform.cookies.set(lastLearnerCookie, last);
  platform.appEvents.raise("resume");
  expect(steps).toEqual(["go on", step]);
});

test("a refused password removes the stored login and the offline profile", async () => {
  const refused = { login: "false", probe: record };
  const { platform, login } = await logIn("home", refused, (p) => storeOfflineProfile(p, ana));
  expect(rememberedAccount(platform)).toBeNull();
  expect(hasOfflineProfile(platform, ana)).toBe(false);
  expect([login.email.value, login.password.value, login.staysLoggedIn.value]).toEqual(["", "", false]);
  login.clearFailure();
  expect(login.heading.value).toEqual({ text: "Tavlo Spanish Account Login", isFailure: false });
});

test("an offline login needs the last password used online, and marks progress for merging", async () => {
  const server = { login: silent };
  const wrong = await logIn("lesson", server, (p) =>
    storeOfflineProfile(p, { ...ana, scrambledPassword: "other" }),
  );
  expect(wrong.outcome).toBe(noProfile);
  expect(accountInSession(wrong.platform)).toBeNull();
  expect([wrong.login.email.value, wrong.login.password.value]).toEqual(["Ana@example.org", ""]);

  const { platform, outcome } = await logIn("lesson", server, (p) => {
    storeOfflineProfile(p, ana);
    p.store.set("SPAna@example.orgnumUseSTORE", "4");
    p.store.set("SPAna@example.orgofflineCheckSTORE", "true");
  });
  expect(outcome).toBe("offline");
  expect(accountInSession(platform)).toEqual(ana);
  expect(platform.store.get("SPAna@example.orgwasOfflineSTORE")).toBe("true");
  expect(platform.store.get("SPAna@example.orgnumUseSTORE")).toBe("5");
});

test.each([
  [null, true],
  ["ANA@example.org", true],
  ["", false],
  ["tom@example.org", false],
])("after another page has logged in %j, Ana stays logged in: %s", (last, holds) => {
  const platform = fakePlatform({ screen: "home" });
  setStaysLoggedIn(platform, true);
  rememberOrForgetLogin(platform, ana);
  beginSession(platform, ana);
  if (last === null) platform.cookies.remove(lastLearnerCookie);
  else platform.cookies.set(lastLearnerCookie, last);
  expect([continueSession(platform) !== null, rememberedAccount(platform) !== null]).toEqual([holds, holds]);
});
