import { useEffect } from "preact/hooks";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import { FormattedText } from "../../ui/formatted-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { YesNoButtons } from "../../ui/yes-no-buttons.tsx";
import { connectionFailureText } from "../server-requests.ts";
import { createGroupMembersState, type GroupMember, type GroupMembersState } from "./group-members.ts";
import type { ModuleScoreTable } from "./member-scores.ts";
import "./group-members-panel.css";

interface GroupMembersPanelProps {
  platform: Platform;
  learner: Learner;
  onClose(): void;
}

/** Kept after the panel closes, so that the home screen loads the list only once. */
let lastGroup: GroupMembersState | undefined;

export function GroupMembersPanel({ platform, learner, onClose }: GroupMembersPanelProps) {
  lastGroup ??= createGroupMembersState(platform, learner);
  const group = lastGroup;
  useEffect(() => {
    group.loadList();
    return group.goBack;
  }, []);
  const member = group.chosen.value;
  return (
    <ModalPanel
      id="userMenu"
      title={<span class="mainTitle">{member ? member.name : "User Administration"}</span>}
      onClose={onClose}
    >
      {group.warning.value && (
        <p class="adminWarn1" role="status">
          {group.warning.value}
        </p>
      )}
      {group.warning.value === connectionFailureText && (
        <button
          type="button"
          class="button"
          onClick={() => (member ? group.choose(member) : group.loadList())}
        >
          Try Again
        </button>
      )}
      {member ? <MemberScores group={group} /> : <MemberList group={group} />}
      {group.adminCandidate.value && (
        <AdminQuestion member={group.adminCandidate.value} onAnswer={group.answerAdminQuestion} />
      )}
    </ModalPanel>
  );
}

function MemberList({ group }: { group: GroupMembersState }) {
  const list = group.members.value;
  if (!list) return null;
  return (
    <>
      <ul id="usersCont">
        {list.map((member, index) => (
          <MemberCard key={member.email} member={member} position={index + 1} group={group} />
        ))}
      </ul>
      {list.length === 1 && <p class="adminWarn2">You are the only active user of your group.</p>}
    </>
  );
}

const badgeColors = ["#c0392b", "#d35400", "#f39c12", "#27ae60", "#16a085", "#3498db", "#9b59b6"];

function MemberCard({
  member,
  position,
  group,
}: {
  member: GroupMember;
  position: number;
  group: GroupMembersState;
}) {
  const color = badgeColors[(position - 1) % badgeColors.length];
  return (
    <li id={`allUser${position}`} class="allUsers">
      <button class="member" type="button" onClick={() => group.choose(member)}>
        <span class="badge" style={{ background: color }}>
          <Icon name="user" />
        </span>
        <span>
          <small>USER {position}</small>
          <strong>Name: {member.name}</strong>
          <span>Email: {member.email}</span>
        </span>
      </button>
      <button
        class="adminInfo"
        type="button"
        aria-pressed={member.isAdmin}
        disabled={!group.mayToggleAdmin(member)}
        onClick={() => group.toggleAdmin(member)}
      >
        <small>ADMIN</small>
        {member.isAdmin ? "yes" : "no"}
      </button>
    </li>
  );
}

function AdminQuestion({ member, onAnswer }: { member: GroupMember; onAnswer(isYes: boolean): void }) {
  const no = () => onAnswer(false);
  return (
    <ModalPanel id="adminQuestion" kind="box" title={`Make ${member.name} an administrator?`} onClose={no}>
      <p>Administrators see everybody's results, and make lesson plans for the group.</p>
      <YesNoButtons id="admin" no="No" yes="Yes" onNo={no} onYes={() => onAnswer(true)} />
    </ModalPanel>
  );
}

function MemberScores({ group }: { group: GroupMembersState }) {
  return (
    <>
      <button id="usersBack" class="quiet-button" type="button" onClick={group.goBack}>
        GO BACK
      </button>
      <div id="usersCont2">
        {group.scores.value?.map((section) => (
          <SectionTable key={section.title} section={section} />
        ))}
      </div>
    </>
  );
}

function SectionTable({ section: { title, exercises, rows } }: { section: ModuleScoreTable }) {
  return (
    <table>
      <thead>
        <tr>
          <th scope="col">{title}</th>
          {Array.from({ length: exercises }, (_, column) => (
            <th key={column} scope="col">
              QUIZ {column + 1}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {rows.map(({ lesson, title, isTaken, percentages }) => (
          <tr key={lesson.key} class={isTaken ? "taken" : ""}>
            <th scope="row">
              <FormattedText text={title} />
            </th>
            {percentages.map((percentage, column) => (
              <td key={column} class={percentage ? "reached" : ""}>
                {percentage === null ? "-" : `${percentage}%`}
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  );
}
