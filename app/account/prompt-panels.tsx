import { useEffect, useRef, useState } from "preact/hooks";
import { practiceTitle } from "../../course/modules.ts";
import { placeOf, type ScreenName } from "../addresses.ts";
import { Icon } from "../ui/icon.tsx";
import { Panel } from "../ui/panel.tsx";
import { type Rating, ratings } from "./due-prompt.ts";
import type { Prompts } from "./prompts.ts";
import { tips } from "./tips.ts";
import "./prompt-panels.css";

/** Shows the question or tip that is due. */
export function PromptPanels({ prompts }: { prompts: Prompts }) {
  const prompt = prompts.current.value;
  switch (prompt?.kind) {
    case "tip":
      return <TipPicture useCount={prompt.useCount} onClose={prompts.close} />;
    case "message":
      return <MessageForm greeting={prompt.greeting} prompts={prompts} />;
    case "thanks": {
      const [heading, rest] = withHeading(prompt.text);
      return (
        <Panel id="thanks" kind="box" title={heading} onClose={prompts.close}>
          <p>{rest}</p>
        </Panel>
      );
    }
    case "rating":
      return (
        <Panel id="like" kind="box" title={prompt.greeting} onClose={prompts.close}>
          {(Object.keys(ratings) as Rating[]).map((rating) => (
            <button
              key={rating}
              id={rating}
              class="quiet-button"
              type="button"
              onClick={() => prompts.rate(rating)}
            >
              {ratings[rating].label}
            </button>
          ))}
        </Panel>
      );
    case "review":
      return (
        <Panel id="review" kind="box" title={`That's awesome${prompts.first}!`} onClose={prompts.close}>
          <p>
            If you are enjoying the program, we have a huge favor to ask you. Would you take a minute to write
            a review? It helps other learners to find the course. Thank you so much!
          </p>
          <button id="revReview" class="button" type="button" onClick={prompts.writeReview}>
            Write a Review
          </button>
        </Panel>
      );
    case "resume":
      return (
        <Panel id="sprompt" kind="box" title="Do you wish to go back to the last loaded lesson?">
          <LessonLeft address={prompts.savedAddress!} />
          <div class="two-answers">
            <button
              id="spromptNo"
              class="quiet-button"
              type="button"
              onClick={() => prompts.goBackToLesson(false)}
            >
              NO
            </button>
            <button id="spromptYes" class="button" type="button" onClick={() => prompts.goBackToLesson(true)}>
              YES
            </button>
          </div>
        </Panel>
      );
    default:
      return null;
  }
}

/** Other screens that a login comes back to. */
const screensLeft: Partial<Record<ScreenName, string>> = {
  audio: "Audio Course",
  extra: "Extra Language Practice",
  flash: "Flash Cards",
  pronun: "Pronunciation",
};

/** What the learner left: picture and title of the lesson, or the name of the screen. */
function LessonLeft({ address }: { address: string }) {
  const place = placeOf(address.split("?")[0]!);
  const screen = place && ("screen" in place ? screensLeft[place.screen] : practiceTitle(place.module));
  const key =
    place && "module" in place && place.lesson > 0 ? (`${place.module}${place.lesson}` as const) : null;
  const [title, setTitle] = useState("");
  // The names of all lessons are only loaded for this.
  useEffect(() => {
    if (key)
      void import("../../course/map.ts").then(({ lessonAt }) => {
        const { kind, caption, row } = lessonAt(key);
        // All category exercises are called the same.
        setTitle(kind === "quizOnly" ? `Exercises · ${row}` : caption.join(" · "));
      });
  }, [key]);
  if (!place) return null;
  return (
    <p class="lesson-left">
      {key && <img src={`/screens/${key}.jpg`} alt="" width={400} height={250} />}
      <strong>{key ? title : screen}</strong>
    </p>
  );
}

/** The first sentence of a text stands over the others. */
function withHeading(text: string): [heading: string, rest: string] {
  const end = text.search(/[.!]/) + 1;
  return [text.slice(0, end), text.slice(end).trim()];
}

function MessageForm({ greeting, prompts }: { greeting: string; prompts: Prompts }) {
  const [message, setMessage] = useState("");
  const [heading, rest] = withHeading(greeting);
  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    prompts.send(message);
  };
  return (
    <Panel id="emailForm" kind="box" title={heading} onClose={prompts.close}>
      <form class="message-form" onSubmit={submit}>
        <p>{rest}</p>
        <label class="field">
          <textarea
            rows={5}
            aria-label="Your message"
            placeholder="Type your message..."
            value={message}
            onInput={(event) => setMessage(event.currentTarget.value)}
          />
        </label>
        {prompts.failure.value && (
          <p class="loginTitleHover" role="alert">
            {prompts.failure.value}
          </p>
        )}
        <button class="button" type="submit" disabled={prompts.isSending.value}>
          SEND MESSAGE
        </button>
      </form>
    </Panel>
  );
}

/** Fills the screen; a tap anywhere goes on, and so do the keys that press a button. */
function TipPicture({ useCount, onClose }: { useCount: number; onClose(): void }) {
  const tip = tips[useCount]!;
  const picture = useRef<HTMLButtonElement>(null);
  useEffect(() => picture.current?.focus(), []);
  return (
    <button ref={picture} class="tipCont" type="button" onClick={onClose}>
      <img class="tipImages" src={`/common/tips${useCount}.png`} alt="" />
      <span class="tip-words">
        <Icon name={tip.icon} size={48} />
        <strong>{tip.title}</strong>
        <span>{tip.text}</span>
        <small>Tap to go on</small>
      </span>
    </button>
  );
}
