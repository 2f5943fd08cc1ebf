/*
 * Builds the page on which a teacher chooses a member: one card for each member, with a link to
 * the plan page and the progress in the plan. Members are listed under the title of their plan,
 * and those without one under "Recommended path".
 */
import type { Account, Accounts } from "../accounts/accounts.ts";
import { iconMarkup } from "../pages/component-markup.ts";
import { type Html, html } from "../pages/html-template.ts";
import { memberScoreReader, planProgressText } from "./results-page.ts";
import { type MemberPlan, planTitleOrEmpty } from "./shared-teacher-plans.ts";

export const teacherPageAddress = "/teach/";
export const planPageAddressOf = (member: Account) => `${teacherPageAddress}?member=${member.id}`;

export function memberListPageContent(group: readonly MemberPlan[], accounts: Accounts): Html {
  // The group must have at least one member, because its id is taken from the first.
  const scoresOf = memberScoreReader(accounts, group[0]!.member.groupId!);
  const card = ({ member, plan }: MemberPlan) =>
    html`<li><a class="card member" href="${planPageAddressOf(member)}">${iconMarkup("user")}<span><strong>${member.name}</strong>
<small>${member.email}</small><small>${planProgressText(plan, (module) => scoresOf(member, module))}</small></span>${iconMarkup("next", 20)}</a></li>`;
  const plans = new Map<string, MemberPlan[]>();
  for (const one of group) {
    const members = plans.get(planTitleOrEmpty(one));
    if (members) members.push(one);
    else plans.set(planTitleOrEmpty(one), [one]);
  }
  // Members without a plan come last. The sort is stable, so the other titles stay in the order of
  // their first member.
  const lists = [...plans].sort(([one], [other]) => Number(!one) - Number(!other));
  return html`<p>Whose lesson plan do you want to make? You can give it to others, too.</p>${lists.map(
    ([title, members]) =>
      html`<h2>${title || "Recommended path"}</h2><ul class="members">${members.map(card)}</ul>`,
  )}`;
}
