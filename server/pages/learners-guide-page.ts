import { homeTiles } from "../../app/screens/home/home-tiles.ts";
import type { IconName } from "../../app/ui/icon.tsx";
import { Medal, type MedalKind } from "../../app/ui/medal.tsx";
import { courseLanguage } from "../../course/course-language.ts";
import { iconMarkup, pictureTag, renderToHtml } from "./component-markup.ts";
import { type Html, html } from "./html-template.ts";

const steps: [sign: IconName, title: string, text: string][] = [
  ["headphones", "Hear it", "First at normal speed, then slowly."],
  [
    "mouth",
    "Say it",
    "In the pause, out loud. A mouth and a ring around the words show that it is your turn.",
  ],
  [
    "trophy",
    "Win a medal",
    "In the exercises of the lesson. If you pass a hard one, you have passed the easier ones, too.",
  ],
];

const medals: [kind: MedalKind, from: string][] = [
  ["bronze", "70%"],
  ["silver", "80%"],
  ["gold", "90%"],
  ["fluency", "100%"],
];

const reasons: Record<string, string> = {
  guidedSectionB: "Lessons in an order that suits beginners",
  blockSectionB: "Grammar, one small step at a time",
  verbSectionB: "Who does it, and when",
  vocabSectionB: "Words and phrases by topic, each with its picture",
  convoSectionB: "Two people, a reason to talk and a small surprise",
  pronunSectionB: `Every sound of ${courseLanguage}: hear it, record yourself, compare`,
  extraSectionB: "Stories to read, sentences to say, hear and write, and your flash cards",
  userSectionB: "Your medals, trophies and days",
};

const habits: [sign: IconName, text: Html][] = [
  ["calendar", html`Ten minutes every day does more than two hours on Sunday.`],
  ["practice", html`Tap <b>Practice</b> beside a row of lessons for a quick game with what you learned.`],
  [
    "addCard",
    html`Tap this sign on a picture to keep a hard sentence as a flash card. Your cards are in <b>Extra Language Practice</b>.`,
  ],
  ["settings", html`Too fast, too slow, too much text? This sign above every lesson changes it.`],
  ["translate", html`A word you don't know? This sign above every lesson opens the dictionary.`],
];

const iconRow = ([sign, text]: [IconName, Html]) => html`<li>${iconMarkup(sign)}<span>${text}</span></li>`;

export const learnersGuidePage = html`
<div class="columns"><section class="card with-picture" style="--accent: var(--path)">${pictureTag("common/siteGuide.jpg")}
<div><h2>Where to begin</h2>
<p>Tap <b>Recommended Learning Path</b> on the home screen, or your <b>Teacher Learning Path</b> if you have one, then the lesson with the colored frame. When you finish it, the large button leads on: to its exercises, then to the next lesson.</p>
<p>You never have to choose, but you always may.</p></div></section>
<section class="card"><h2>How a lesson works</h2>
<ol class="signs steps">${steps.map(([sign, title, text]) => iconRow([sign, html`<b>${title}</b> ${text}`]))}</ol>
<ul class="medals">${medals.map(([kind, from]) => html`<li>${renderToHtml(Medal({ kind, size: 56 }))}${from}</li>`)}</ul></section></div>
<h2>What is where</h2>
<ul class="tiles">${homeTiles.map(
  ({ id, title, accent, picture: path }) =>
    html`<li class="card tile" style="--accent: var(${accent})">${pictureTag(path)}
<span class="tile-text"><strong>${title}</strong>${reasons[id]!}</span></li>`,
)}</ul>
<section class="card"><h2>Make it stick</h2><ul class="signs">${habits.map(iconRow)}</ul></section>`;
