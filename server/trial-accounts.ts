/*
 * Fills an account store with a fixed set of learners, each in a state worth trying out. Their
 * records are put together once, when the module loads, from the field numbers in `sentFields` and
 * a piece of a new record. `addTrialAccounts` then writes them into the store it is given, and can
 * run again on the same store.
 */
import { storedAddressOf } from "../app/addresses.ts";
import type { Accounts } from "./accounts.ts";
import { newRecord, sentFields } from "./record.ts";

export const trialPassword = "prueba27";

interface TrialAccount {
  email: string;
  name: string;
  shows: string;
  group?: string;
  /** What the record holds beyond that of a new account, by field number. */
  record?: Record<number, string>;
}

const planField = 25;
const useCountField = sentFields.get("userUse")!.field;
const resumeField = sentFields.get("leftoff")!.field;
const scoreField = sentFields.get("blockScores")!.field;

/**
 * The part between the first and second colon of a new record's field, so that the saved lesson
 * below differs from a new account only in the rest.
 */
const menusNeverScrolled = newRecord("", false)[resumeField]!.split(":")[1];
const lastLesson = storedAddressOf({ module: "block", lesson: 10 });

/**
 * Each record holds one less than its address says: login50 starts at 49, and its next login makes
 * 50.
 */
const nextLogins: TrialAccount[] = [1, 2, 5, 13, 50, 100].map((count) => ({
  email: `login${count}@example.org`,
  name: "Ana Lorca Ruiz",
  shows: `its next login counts ${count}`,
  record: { [useCountField]: String(count - 1) },
}));

export const trialAccounts: readonly TrialAccount[] = [
  ...nextLogins,
  {
    email: "plan@example.org",
    name: "Mia Brooks",
    shows: "a teacher's plan",
    record: {
      [planField]:
        "Plan for the spring|Week 1|!w26|!x1|!y1|%Practise every day, if only for ten minutes.|Week 2|!z23|@Sounds of the language <b>https://example.org/sounds</b>",
    },
  },
  {
    email: "saved@example.org",
    name: "Tom",
    shows: "a lesson to go back to",
    record: { [resumeField]: `o10|5:${menusNeverScrolled}:${lastLesson}` },
  },
  {
    email: "admin@example.org",
    name: "Vera Lind",
    shows: "administrator of a group of three",
    group: "Evening class",
  },
  {
    email: "member1@example.org",
    name: "Okan Demir, Jr.",
    shows: "a member with scores",
    group: "Evening class",
    record: { [scoreField]: `0:95|90|85|0${":0".repeat(111)}` },
  },
  {
    email: "member2@example.org",
    name: "June Park",
    shows: "a member who never logged in",
    group: "Evening class",
  },
];

/** Makes the trial accounts, or sets them back to how they began. */
export async function addTrialAccounts(accounts: Accounts): Promise<void> {
  for (const { email, name, group, record = {} } of trialAccounts) {
    // An account that is found keeps its name, group and password; only its Spanish record is
    // written again.
    const account =
      accounts.find(email) ?? (await accounts.add({ email, name, group, password: trialPassword }));
    accounts.setRecord(account, "Spanish", record);
  }
}
