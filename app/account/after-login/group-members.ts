import { type ReadonlySignal, signal } from "@preact/signals";
import { courseLanguage } from "../../../course/course-language.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { parseNumber } from "../../progress/stored-list.ts";
import { handleLostConnection } from "../logged-in-learner.ts";
import { lowerCaseEmail } from "../lower-case-email.ts";
import { passwordForRequest } from "../password-scrambling.ts";
import { connectionFailureText, dataOfAnswer, postToServer } from "../server-requests.ts";
import { accountInSession } from "../session.ts";
import { type ModuleScoreTable, parseMemberScores } from "./member-scores.ts";

export interface GroupMember {
  name: string;
  email: string;
  isAdmin: boolean;
}

/**
 * Parses a group's name, and its members' names, e-mail addresses, administrator rights and positions: "Evening
 * class,Vera:Tom,vera@x.org:tom@x.org,yes:no,1:2".
 */
export function parseMembers(reply: string): GroupMember[] {
  const [, names = [], emails = [], flags = [], orders = []] = reply
    .split(",")
    .map((field) => field.split(":"));
  return names
    .map((name, index) => ({
      member: { name, email: emails[index] ?? "", isAdmin: flags[index] === "yes" },
      order: parseNumber(orders[index]),
    }))
    .sort((one, other) => one.order - other.order)
    .map(({ member }) => member);
}

export interface GroupMembersState {
  readonly members: ReadonlySignal<readonly GroupMember[] | null>;
  readonly chosen: ReadonlySignal<GroupMember | null>;
  readonly scores: ReadonlySignal<readonly ModuleScoreTable[] | null>;
  readonly warning: ReadonlySignal<string | null>;
  loadList(): void;
  choose(member: GroupMember): void;
  goBack(): void;
  mayToggleAdmin(member: GroupMember): boolean;
  toggleAdmin(member: GroupMember): void;
  readonly adminCandidate: ReadonlySignal<GroupMember | null>;
  answerAdminQuestion(isMeant: boolean): void;
}

const timeoutMs = 8000;
const connectingText = "Trying to connect...";

export function createGroupMembersState(platform: Platform, learner: Learner): GroupMembersState {
  const members = signal<readonly GroupMember[] | null>(null);
  const chosen = signal<GroupMember | null>(null);
  const scores = signal<readonly ModuleScoreTable[] | null>(null);
  const warning = signal<string | null>(null);
  const adminCandidate = signal<GroupMember | null>(null);

  const credentials = () => {
    const { userEmail, scrambledPassword } = accountInSession(platform)!;
    return { email: userEmail, password: passwordForRequest(scrambledPassword, userEmail) };
  };
  const adminCredentials = () => {
    const { email, password } = credentials();
    return { adminEmail: email, adminPassword: password };
  };
  const showAdminRight = (email: string, isAdmin: boolean) => {
    members.value = members.value!.map((member) =>
      member.email === email ? { ...member, isAdmin } : member,
    );
  };

  const setAdmin = async ({ email, name }: GroupMember, isAdmin: boolean) => {
    warning.value = null;
    showAdminRight(email, isAdmin);
    const fields = {
      email,
      fieldToUpdate: "admin",
      infoToUpdate: isAdmin ? "yes" : "no",
      lessonLang: courseLanguage,
      ...adminCredentials(),
    };
    const answer = await postToServer(platform, "update2", fields, timeoutMs);
    if (answer.kind === "text" && answer.text === "true") return;
    showAdminRight(email, !isAdmin);
    if (answer.kind === "unsendable") handleLostConnection(platform, learner.storedTexts);
    else warning.value = isAdmin ? `${name} is no administrator yet.` : `${name} stays an administrator.`;
  };

  return {
    adminCandidate,
    members,
    chosen,
    scores,
    warning,
    async loadList() {
      if (members.value) return;
      warning.value = connectingText;
      const fields = { ...credentials(), lessonLang: courseLanguage };
      const answer = await postToServer(platform, "findUsers", fields, timeoutMs);
      const reply = answer.kind === "text" ? dataOfAnswer("findUsers", answer.text) : null;
      warning.value = reply === null ? connectionFailureText : null;
      if (reply !== null) members.value = parseMembers(reply);
    },
    async choose(member) {
      chosen.value = member;
      scores.value = null;
      warning.value = connectingText;
      const fields = { email: member.email, product: courseLanguage, ...adminCredentials() };
      const answer = await postToServer(platform, "getContent2", fields, timeoutMs);
      if (chosen.value !== member) return;
      const reply = answer.kind === "text" ? dataOfAnswer("getContent2", answer.text) : null;
      warning.value = reply === null ? connectionFailureText : null;
      if (reply !== null) scores.value = parseMemberScores(reply);
    },
    goBack() {
      chosen.value = null;
      warning.value = null;
    },
    mayToggleAdmin: ({ email }) => lowerCaseEmail(email) !== lowerCaseEmail(learner.userEmail),
    // Asks before making somebody an administrator: the button is easily tapped by mistake, and a new administrator
    // can take this right from others.
    toggleAdmin(member) {
      if (member.isAdmin) void setAdmin(member, false);
      else adminCandidate.value = member;
    },
    answerAdminQuestion(isMeant) {
      if (isMeant) void setAdmin(adminCandidate.value!, true);
      adminCandidate.value = null;
    },
  };
}
