/*
 * Defines accounts that each show one state of the app, and adds them or sets their records again.
 * The records are written in the stored text format, under the positions of their fields, so they
 * must follow that format when it changes. Values that depend on the day or on a new account's
 * defaults are worked out once, when the module loads.
 */
import { activityCalendar, withDayOfUse } from "../../app/progress/activity-calendar.ts";
import { positionInRecord } from "../../app/progress/learner-record-fields.ts";
import { findSyncedField, loginCountField } from "../../app/progress/synced-fields.ts";
import { storedAddressOf } from "../../app/screen-addresses.ts";
import type { Accounts } from "../accounts/accounts.ts";

export const samplePassword = "prueba27";

/**
 * `record` maps a field's position to its stored text. `shows` describes the account for a reader
 * and isn't saved with it.
 */
interface SampleAccount {
  email: string;
  name: string;
  shows: string;
  group?: string;
  record?: Record<number, string>;
}

const resume = findSyncedField("leftoff")!;
const blockScores = findSyncedField("blockScores")!;

const vocabScores = findSyncedField("vocabScores")!;
const calendar = findSyncedField("goals")!;

const yesterday = new Date(Date.now() - 24 * 60 * 60 * 1000);
/**
 * The second part of a new account's value, put back unchanged into the sample that has a lesson
 * to return to.
 */
const menusNeverScrolled = resume.valueInNewAccount.split(":")[1];
const lastLesson = storedAddressOf({ module: "block", lesson: 10 });

/**
 * Stores one login less than the next should count: for 13 the record holds “12”, for 1 it holds
 * “0”.
 */
const nextLogins: SampleAccount[] = [1, 2, 5, 13, 50, 100].map((count) => ({
  email: `login${count}@example.org`,
  name: "Ana Lorca Ruiz",
  shows: `its next login counts ${count}`,
  record: { [loginCountField.position]: String(count - 1) },
}));

export const sampleAccounts: readonly SampleAccount[] = [
  ...nextLogins,
  {
    email: "day2@example.org",
    name: "Ben Carter",
    shows: "the second day: it began yesterday",
    record: {
      [loginCountField.position]: "1",
      [calendar.position]: activityCalendar.format(withDayOfUse([], yesterday))!,
      [vocabScores.position]: `90|80|0|0:85|75|0|0${":0".repeat(134)}`,
    },
  },
  {
    email: "plan@example.org",
    name: "Mia Brooks",
    shows: "a teacher's plan",
    record: {
      [positionInRecord("teacherPlan")]:
        "Plan for the spring|Week 1|!w26|!x1|!y1|%Practice every day, if only for ten minutes.|Week 2|!z23|@Sounds of the language <b>https://example.org/sounds</b>",
    },
  },
  {
    email: "saved@example.org",
    name: "Tom",
    shows: "a lesson to go back to",
    record: { [resume.position]: `o10|5:${menusNeverScrolled}:${lastLesson}` },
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
    record: { [blockScores.position]: `0:95|90|85|0${":0".repeat(111)}` },
  },
  {
    email: "member2@example.org",
    name: "June Park",
    shows: "a member who never logged in",
    group: "Evening class",
  },
];

/**
 * An account that exists keeps its name, group and password; only its Spanish record is set, to an
 * empty one if the sample has none. Accounts are added one after another, so the group's
 * administrator joins before its members.
 */
export async function addOrResetSampleAccounts(accounts: Accounts): Promise<void> {
  for (const { email, name, group, record = {} } of sampleAccounts) {
    const account =
      accounts.find(email) ?? (await accounts.add({ email, name, group, password: samplePassword }));
    accounts.setRecord(account, "Spanish", record);
  }
}
