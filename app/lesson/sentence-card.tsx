import type { ComponentChildren, RefObject } from "preact";
import { useEffect, useMemo, useRef } from "preact/hooks";
import { courseLang } from "../../course/config.ts";
import type { ModuleOptions } from "../progress/presentation-options.ts";
import { announce } from "../ui/announce.tsx";
import { CourseText, plainText } from "../ui/course-text.tsx";
import { Icon } from "../ui/icon.tsx";
import { IconButton } from "../ui/icon-button.tsx";
import { useShrinkToFit } from "./fitted-text.ts";
import { GenderedText } from "./gendered-text.tsx";
import type { LessonPage } from "./player.ts";
import "./sentence-card.css";

interface Lines {
  page: LessonPage;
  foreign: string;
  english: string;
}

interface SentenceCardProps extends Lines {
  /** All texts that the card shows in the course of the lesson. */
  allTexts: readonly CardText[];
}

/** What the current step says. A tap on it says it again, one on the bubble says it slowly. */
export function SentenceCard({ allTexts, ...lines }: SentenceCardProps) {
  const { page } = lines;
  return (
    <div class="wordSentence sentence-card">
      <FittedText
        page={page}
        text={lines.foreign + lines.english}
        allTexts={allTexts}
        onClick={() => page.sayFast()}
      >
        <SentenceLines {...lines} />
      </FittedText>
      <YourTurn page={page} />
      <SlowBubble number={1} say={() => page.saySlow()} />
    </div>
  );
}

/** Said once: by then the learner knows what silences are for. */
let wasTurnAnnounced = false;

/** The silence after a voice is there to say the words: a ring and a speaking mouth ask for it. */
export function YourTurn({ page }: { page: LessonPage }) {
  const isTurn =
    page.isBetweenRecordings.value && !page.paused.value && !page.player.steps[page.step.value]?.playsOnce;
  useEffect(() => {
    if (!isTurn || wasTurnAnnounced) return;
    wasTurnAnnounced = true;
    announce("Your turn: say it");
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

/** A text that stands on a card, in both languages or in one. */
export interface CardText {
  foreign?: string;
  english?: string;
}

interface FittedTextProps {
  page: LessonPage;
  /** What it says, to know it from another one. */
  text: string;
  allTexts: readonly CardText[];
  /** What a tap does, for those who don't see the card. */
  label?: string;
  onClick(): void;
  children: ComponentChildren;
}

/**
 * The text of a card, as large as the card can hold it. The card keeps the height that the longest text of the lesson
 * needs, so that nothing moves from one step to the next.
 */
export function FittedText({
  page,
  text,
  allTexts,
  label = "Say it again",
  onClick,
  children,
}: FittedTextProps) {
  const shown = shownLines(page);
  const frame = useShrinkToFit(text + shown);
  const longest = useMemo(() => longestOf(allTexts, shown), [allTexts, shown]);
  return (
    <>
      <TappableText class="sentence-text" frame={frame} label={label} onClick={onClick}>
        <div class="text-lines" key={text}>
          {children}
        </div>
      </TappableText>
      <span
        class="longest-text"
        aria-hidden="true"
        data-foreign={longest.foreign}
        data-english={longest.english}
      />
    </>
  );
}

interface TappableTextProps {
  class: string;
  frame: RefObject<HTMLDivElement | null>;
  /** What a tap does. */
  label: string;
  onClick(): void;
  children: ComponentChildren;
}

/** A text that answers taps. For keys it has a button: inside of one, a text is read without its language. */
export function TappableText({ class: look, frame, label, onClick, children }: TappableTextProps) {
  return (
    // biome-ignore lint/a11y: the button takes the keys, and its clicks come here
    <div class={`text-to-tap ${look}`} ref={frame} onClick={onClick}>
      {/* First: the lines that have to fit come last. */}
      <button type="button" class="unseen" aria-label={label} />
      {children}
    </div>
  );
}

/** Without the lines that the learner doesn't want to see. */
function longestOf(texts: readonly CardText[], shown: ShownLines): CardText {
  let [longest, most]: [CardText, number] = [{}, 0];
  for (const text of texts) {
    const foreign = shown === "english" ? "" : plainText(text.foreign ?? "");
    const english = shown === "foreign" ? "" : plainText(text.english ?? "");
    // A line of the language taught is set larger.
    const length = 2 * foreign.length + english.length;
    if (length > most) [longest, most] = [{ foreign, english }, length];
  }
  return longest;
}

type ShownLines = ModuleOptions["text"];

/** What the learner wants to see of a text. */
export const shownLines = (page: LessonPage): ShownLines =>
  page.player.teachesEndings ? "both" : page.options.value.text;

interface SlowBubbleProps {
  /** 1: of the sentence; 2: of the title or the short form beside it. */
  number: 1 | 2;
  say(): void;
}

export function SlowBubble({ number, say }: SlowBubbleProps) {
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

/** A sentence and its translation, as far as the learner wants to see them. */
export function SentenceLines({ page, foreign, english }: Lines) {
  const shown = shownLines(page);
  useAnnouncedTranslation(page, english, shown === "both" || shown === "english");
  if (shown === "none") return <p class="disSentence disText">-Text Disabled-</p>;
  return (
    <>
      {shown !== "english" && (
        <p class="forSentence forText" lang={courseLang}>
          <GenderedText page={page} text={foreign} />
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

/** Screen readers say the translation in the first silence after the voice, where the learner wants to see it. */
function useAnnouncedTranslation(page: LessonPage, english: string, isShown: boolean): void {
  const said = useRef("");
  const isSilent = page.isBetweenRecordings.value && !page.paused.value;
  useEffect(() => {
    if (!isSilent || !isShown || said.current === english) return;
    said.current = english;
    announce(<WithSmallBrackets text={english} />);
  }, [isSilent, isShown, english]);
}

/** A pronoun in brackets stands back: the verb says who does it without one. */
export const withDimmedPronoun = (foreign: string) => foreign.replace(/\([^)]*\)/, "<em>$&</em>");

/** A text that ends with a remark in brackets shows its brackets small. */
export function WithSmallBrackets({ text }: { text: string }) {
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
export function TranslationToggle({ page }: { page: LessonPage }) {
  const isOn = page.options.value.text === "both";
  return (
    <button
      type="button"
      class="icon-button on-picture engToggle"
      aria-label="EN: English translation on/off"
      aria-pressed={isOn}
      onClick={() => page.setOption("text", isOn ? "foreign" : "both")}
    >
      EN
    </button>
  );
}
