import { allLearningTips } from "../../app/lesson/learning-tip.ts";
import { pictureTag } from "./component-markup.ts";
import { html } from "./html-template.ts";

const pictures: Record<string, string> = {
  "Every day": "common/goal3.jpg",
  Listening: "common/extraListening.jpg",
  Speaking: "common/extraSpeaking.jpg",
  Words: "common/extraWriting.jpg",
};

export const learningTipsPage = html`<p>Take one that you like, and try it today.</p>
<div class="columns">${allLearningTips().map(
  ([about, texts]) => html`<section class="card with-picture">${pictureTag(pictures[about]!)}
<div><h2>${about}</h2><ul class="lines">${texts.map((text) => html`<li>${text}</li>`)}</ul></div></section>`,
)}</div>`;
