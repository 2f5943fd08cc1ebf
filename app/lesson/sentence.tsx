import { courseLang } from "../config.ts";
import { CourseText, plainText } from "../ui/course-text.tsx";
import { Icon } from "../ui/icon.tsx";
import type { LessonPage } from "./player.ts";
import "./sentence.css";

/** Longer sentences are set smaller, to keep their three or four lines. */
const longSentence = 48;

interface Lines {
  page: LessonPage;
  foreign: string;
  english: string;
}

/** What the current step says. A tap on it says it again, one on the bubble says it slowly. */
export function SentenceCard(lines: Lines) {
  const { page } = lines;
  return (
    <div class="wordSentence sentence-card">
      <button type="button" class="sentence-text" onClick={() => page.sayFast()}>
        <SentenceLines {...lines} />
      </button>
      <SlowBubble say={() => page.saySlow()} />
    </div>
  );
}

export function SlowBubble({ say }: { say(): void }) {
  return (
    <button type="button" class="icon-button slowBubble" aria-label="Say it slowly" onClick={say}>
      <Icon name="slow" size={26} />
    </button>
  );
}

/** A sentence and its translation, as far as the learner wants to see them. */
export function SentenceLines({ page, foreign, english }: Lines) {
  const shown = page.player.teachesEndings ? "both" : page.options.value.text;
  if (shown === "none") return <p class="disSentence">-Text Disabled-</p>;
  return (
    <>
      {shown !== "english" && (
        <p
          class={plainText(foreign).length > longSentence ? "forSentence long" : "forSentence"}
          lang={courseLang}
        >
          <CourseText text={foreign} />
        </p>
      )}
      {shown !== "foreign" && (
        <p class={shown === "english" ? "engSentence engSentenceOnly" : "engSentence"}>
          <WithAsides text={english} />
        </p>
      )}
    </>
  );
}

/** A pronoun in brackets stands back: the verb says who does it without one. */
export const withQuietPronoun = (foreign: string) => foreign.replace(/\([^)]*\)/, "<em>$&</em>");

/** A text that ends with a remark in brackets shows its brackets small. */
export function WithAsides({ text }: { text: string }) {
  if (!text.endsWith(")")) return <CourseText text={text} />;
  return (
    <>
      {text.split(/(\([^)]*\))/).map((part, index) =>
        // Every second part is one in brackets.
        index % 2 ? (
          <small key={part}>
            <CourseText text={part} />
          </small>
        ) : (
          <CourseText key={part} text={part} />
        ),
      )}
    </>
  );
}

/** Switches the translation on and off without the settings. */
export function EnglishToggle({ page }: { page: LessonPage }) {
  const isOn = page.options.value.text === "both";
  return (
    <button
      type="button"
      class="icon-button on-picture engToggle"
      aria-label="English translation on/off"
      aria-pressed={isOn}
      onClick={() => page.setOption("text", isOn ? "foreign" : "both")}
    >
      EN
    </button>
  );
}
