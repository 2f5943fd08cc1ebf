import { lessonLanguage } from "../course/config.ts";
import { html } from "./html.ts";

/** How the course is built and where to begin. */
export const guide = html`
<h2>Where to begin</h2>
<p>Tap <b>Recommended Learning Path</b> on the home screen, then the lesson with the colored frame. When you finish it, the large button leads on: first to its exercises, then to the next lesson. You never have to choose, but you always may.</p>
<h2>How a lesson works</h2>
<ol>
<li>Hear the sentence, first at normal speed, then slowly.</li>
<li>Say it in the pause. A ring and a small mouth show that it is your turn.</li>
<li>Take the exercises. 70% wins a bronze medal, 80% silver, 90% gold, 100% the Fluency Award. A good result in a hard exercise counts for the easier ones, too.</li>
</ol>
<p>Too fast, too slow, too much text? The settings of every lesson change it.</p>
<h2>What is where</h2>
<dl>
<dt>Building Blocks</dt><dd>Grammar, one small step at a time</dd>
<dt>Verbs &amp; Conjugation</dt><dd>Who does it, and when</dd>
<dt>Vocabulary</dt><dd>Words and phrases by topic, each with its picture</dd>
<dt>Conversations</dt><dd>Two people, a reason to talk and a small surprise</dd>
<dt>Pronunciation</dt><dd>Every sound of ${lessonLanguage}: hear it, record yourself, compare</dd>
<dt>Extra Language Practice</dt><dd>Stories to read, sentences to say, hear and write</dd>
<dt>Progress and Achievements</dt><dd>Your medals, trophies and days</dd>
</dl>
<h2>So that it stays</h2>
<ul>
<li>Ten minutes every day do more than two hours on Sunday.</li>
<li>Tap <b>Practice</b> beside a row of lessons for a quick game with what you learned.</li>
<li>Keep what is hard as a flash card: one tap on the card with a plus, on its picture.</li>
</ul>`;
