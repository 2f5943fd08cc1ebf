import type { ComponentChildren, RefObject } from "preact";
import { useEffect, useMemo, useRef } from "preact/hooks";
import { courseLanguageCode } from "../../../course/course-language.ts";
import type { BilingualText } from "../../../course/lesson-content.ts";
import type { ModuleSettings } from "../../progress/module-settings.ts";
import { FormattedText, plainText } from "../../ui/formatted-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import { announceToScreenReaders } from "../../ui/screen-reader-announcement.tsx";
import type { LessonPage } from "../lesson-definition.ts";
import { useShrinkToFit } from "./shrink-to-fit.ts";
import "./sentence-card.css";

interface Lines {
  page: LessonPage;
  foreign: string;
  english: string;
}

interface SentenceCardProps extends Lines {
  /** All texts that the card shows during the lesson. The longest one sets its height. */
  allTexts: readonly Partial<BilingualText>[];
  /** Called by a tap on the sentence. Default: repeats the fast recording. */
  onClick?(): void;
}

export function SentenceCard({ allTexts, onClick, ...lines }: SentenceCardProps) {
  const { page } = lines;
  return (
    <div class="wordSentence sentence-card">
      <FittedText
        page={page}
        text={lines.foreign + lines.english}
        allTexts={allTexts}
        onClick={onClick ?? (() => page.repeatFast())}
      >
        <SentenceLines {...lines} />
      </FittedText>
      <YourTurnToSpeak page={page} />
      <SlowButton number={1} say={() => page.repeatSlow()} />
    </div>
  );
}

/**
 * Whether screen readers have announced the learner's turn to speak. They do so once per page, not after every
 * recording.
 */
let wasTurnAnnounced = false;

export function YourTurnToSpeak({ page }: { page: LessonPage }) {
  const isTurn =
    page.isBetweenRecordings.value && !page.paused.value && !page.lesson.steps[page.step.value]?.playsOnce;
  useEffect(() => {
    if (!isTurn || wasTurnAnnounced) return;
    wasTurnAnnounced = true;
    announceToScreenReaders("Your turn: say it");
  }, [isTurn]);
  return isTurn ? <YourTurnIcon /> : null;
}

export function YourTurnIcon() {
  return (
    <span class="your-turn" aria-hidden="true">
      <Icon name="mouth" size={26} />
    </span>
  );
}

interface FittedTextProps {
  page: LessonPage;
  text: string;
  allTexts: readonly Partial<BilingualText>[];
  label?: string;
  onClick(): void;
  children: ComponentChildren;
}

/**
 * Shows a text as large as its card allows. The longest text of the lesson sets the card's height, so that nothing
 * moves between steps.
 */
export function FittedText({
  page,
  text,
  allTexts,
  label = "Say it again",
  onClick,
  children,
}: FittedTextProps) {
  const shown = visibleLanguages(page);
  const frame = useShrinkToFit(text + shown);
  const longest = useMemo(() => longestOf(allTexts, shown), [allTexts, shown]);
  return (
    <>
      <TextAsButton class="sentence-text" frame={frame} label={label} onClick={onClick}>
        <div class="text-lines" key={text}>
          {children}
        </div>
      </TextAsButton>
      <span
        class="longest-text"
        aria-hidden="true"
        data-foreign={longest.foreign}
        data-english={longest.english}
      />
    </>
  );
}

interface TextAsButtonProps {
  class: string;
  frame: RefObject<HTMLDivElement | null>;
  label: string;
  onClick(): void;
  children: ComponentChildren;
}

/**
 * A text that works like a button. The button itself is invisible and beside the text: inside a button, screen readers
 * would ignore the text's language.
 */
export function TextAsButton({ class: look, frame, label, onClick, children }: TextAsButtonProps) {
  return (
    // biome-ignore lint/a11y: the button inside handles the keys, and its clicks bubble up to this element
    <div class={`text-to-tap ${look}`} ref={frame} onClick={onClick}>
      <button type="button" class="unseen" aria-label={label} />
      {children}
    </div>
  );
}

function longestOf(texts: readonly Partial<BilingualText>[], shown: ShownLines): Partial<BilingualText> {
  let [longest, most]: [Partial<BilingualText>, number] = [{}, 0];
  for (const text of texts) {
    const foreign = shown === "english" ? "" : plainText(text.foreign ?? "");
    const english = shown === "foreign" ? "" : plainText(text.english ?? "");
    // The foreign text counts double, because it has a larger font.
    const length = 2 * foreign.length + english.length;
    if (length > most) [longest, most] = [{ foreign, english }, length];
  }
  return longest;
}

type ShownLines = ModuleSettings["text"];

export const visibleLanguages = (page: LessonPage): ShownLines =>
  page.lesson.teachesEndings ? "both" : page.moduleSettings.value.text;

interface SlowButtonProps {
  /** Part of the element's id: 1 for the sentence, 2 for a heading or verb form beside it. */
  number: 1 | 2;
  say(): void;
}

export function SlowButton({ number, say }: SlowButtonProps) {
  return (
    <IconButton
      icon="slow"
      size={26}
      id={`slowBubble${number}`}
      class="slowBubble"
      label="Say it slowly"
      onClick={say}
    />
  );
}

export function SentenceLines({ page, foreign, english }: Lines) {
  const shown = visibleLanguages(page);
  const Text = page.lesson.GenderColoredText ?? FormattedText;
  useAnnouncedTranslation(page, english, shown === "both" || shown === "english");
  if (shown === "none") return <p class="disSentence disText">-Text Disabled-</p>;
  return (
    <>
      {shown !== "english" && (
        <p class="forSentence forText" lang={courseLanguageCode}>
          <Text text={foreign} />
        </p>
      )}
      {shown !== "foreign" && (
        <p class={`engSentence engText ${shown === "english" ? "engSentenceOnly" : ""}`}>
          <WithSmallBrackets text={english} />
        </p>
      )}
    </>
  );
}

function useAnnouncedTranslation(page: LessonPage, english: string, isShown: boolean): void {
  const said = useRef("");
  const isSilent = page.isBetweenRecordings.value && !page.paused.value;
  useEffect(() => {
    if (!isSilent || !isShown || said.current === english) return;
    said.current = english;
    announceToScreenReaders(<WithSmallBrackets text={english} />);
  }, [isSilent, isShown, english]);
}

/** Dims a pronoun in brackets, as in "(yo) hablo": Spanish usually leaves it out. */
export const withDimmedPronoun = (foreign: string) => foreign.replace(/\([^)]*\)/, "<em>$&</em>");

/** Shows a text. If it ends with a remark in brackets, everything in brackets is smaller. */
export function WithSmallBrackets({ text }: { text: string }) {
  if (!text.endsWith(")")) return <FormattedText text={text} />;
  return (
    <>
      {text.split(/(\([^)]*\))/).map((part, index) =>
        index % 2 ? (
          <small key={part}>
            <FormattedText text={part} />
          </small>
        ) : (
          <FormattedText key={part} text={part} />
        ),
      )}
    </>
  );
}

export function TranslationToggle({ page }: { page: LessonPage }) {
  const isOn = page.moduleSettings.value.text === "both";
  return (
    <button
      type="button"
      class="icon-button on-picture engToggle"
      aria-label="EN: English translation on/off"
      data-label="English translation on/off"
      aria-pressed={isOn}
      onClick={() => page.changeSetting("text", isOn ? "foreign" : "both")}
    >
      EN
    </button>
  );
}
