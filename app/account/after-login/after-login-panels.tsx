import { useEffect, useRef, useState } from "preact/hooks";
import type { LessonKey } from "../../../course/map/lesson-keys-and-rows.ts";
import { combinedPracticeTitle } from "../../../course/modules.ts";
import {
  type PageParameters,
  type Place,
  parametersOf,
  placeFromPath,
  type ScreenName,
} from "../../screen-addresses.ts";
import { Icon } from "../../ui/icon.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { capitalizedTapOrClick } from "../../ui/tap-or-click.ts";
import { YesNoButtons } from "../../ui/yes-no-buttons.tsx";
import { maxMessageLength } from "../server-requests.ts";
import type { AfterLoginFlow } from "./after-login-flow.ts";
import { type CourseRating, courseRatings } from "./after-login-prompt-rules.ts";
import { tipForLoginNumber } from "./after-login-tips.ts";
import "./after-login-panels.css";

export function AfterLoginPanels({ afterLogin }: { afterLogin: AfterLoginFlow }) {
  const prompt = afterLogin.current.value;
  switch (prompt?.kind) {
    case "tip":
      return <TipPicture loginCount={prompt.loginCount} afterLogin={afterLogin} />;
    case "recall":
      return (
        <ModalPanel id="recall" kind="box" title="Do you remember?" onClose={afterLogin.close}>
          <p class="lesson-left">
            <img src="/common/recall.jpg" alt="" width={640} height={400} />
            Play a quick game with what you learned last time.
          </p>
          <YesNoButtons
            id="recall"
            no="NOT NOW"
            yes="PLAY"
            onNo={afterLogin.close}
            onYes={() => afterLogin.openRecallGame(prompt.module)}
          />
        </ModalPanel>
      );
    case "message":
      return <MessageForm greeting={prompt.greeting} afterLogin={afterLogin} />;
    case "thanks": {
      const [heading, rest] = withHeading(prompt.text);
      return (
        <ModalPanel id="thanks" kind="box" title={heading} onClose={afterLogin.close}>
          <p>{rest}</p>
        </ModalPanel>
      );
    }
    case "rating":
      return (
        <ModalPanel id="like" kind="box" title={prompt.greeting} onClose={afterLogin.close}>
          {(Object.keys(courseRatings) as CourseRating[]).map((rating) => (
            <button
              key={rating}
              id={rating}
              class="quiet-button"
              type="button"
              onClick={() => afterLogin.rate(rating)}
            >
              {courseRatings[rating].label}
            </button>
          ))}
        </ModalPanel>
      );
    case "review":
      return (
        <ModalPanel
          id="review"
          kind="box"
          title={`That's awesome${afterLogin.firstNameWithLeadingBlank}!`}
          onClose={afterLogin.close}
        >
          <p>
            If you are enjoying the program, we have a huge favor to ask you. Would you take a minute to write
            a review? It helps other learners to find the course. Thank you so much!
          </p>
          <button id="revReview" class="button" type="button" onClick={afterLogin.writeReview}>
            Write a Review
          </button>
        </ModalPanel>
      );
    case "resume":
      return (
        <ModalPanel id="sprompt" kind="box" title="Do you wish to go back to the last loaded lesson?">
          <ResumeTarget address={afterLogin.savedAddress!} />
          <YesNoButtons
            id="sprompt"
            no="NO"
            yes="YES"
            onNo={() => afterLogin.answerResume(false)}
            onYes={() => afterLogin.answerResume(true)}
          />
          {prompt.thanks && (
            <p class="quiet" role="status">
              {prompt.thanks}
            </p>
          )}
        </ModalPanel>
      );
    default:
      return null;
  }
}

const screenTitles: Partial<Record<ScreenName, string>> = {
  audio: "Audio Course",
  extra: "Extra Language Practice",
  flash: "Flash Cards",
  pronun: "Pronunciation",
};

function ResumeTarget({ address }: { address: string }) {
  const [path, query = ""] = address.split("?");
  const place = placeFromPath(path!);
  const key = place && lessonAt(place, parametersOf(query));
  const [title, setTitle] = useState("");
  useEffect(() => {
    if (key)
      void import("../../../course/map/menus.ts").then(({ standaloneCaption }) =>
        setTitle(standaloneCaption(key).filter(Boolean).join(" · ")),
      );
  }, [key]);
  if (!place) return null;
  const screen = "screen" in place ? screenTitles[place.screen] : !key && combinedPracticeTitle(place.module);
  return (
    <p class="lesson-left">
      {key && <img src={`/screens/${key}.jpg`} alt="" width={400} height={250} />}
      {key && <strong>{title}</strong>}
      {screen && (key ? <span>{screen}</span> : <strong>{screen}</strong>)}
    </p>
  );
}

/** Returns the lesson of a saved page, or the conversation that was practiced on it (`convo=3`). */
function lessonAt(place: Place, { convo }: PageParameters): LessonKey | null {
  const lesson = "screen" in place ? placeFromPath(`convo/${convo}/index`) : place;
  return lesson && "module" in lesson && lesson.lesson > 0 ? `${lesson.module}${lesson.lesson}` : null;
}

function withHeading(text: string): [heading: string, rest: string] {
  const end = text.search(/[.!]/) + 1;
  return [text.slice(0, end), text.slice(end).trim()];
}

function MessageForm({ greeting, afterLogin }: { greeting: string; afterLogin: AfterLoginFlow }) {
  const [message, setMessage] = useState("");
  const [heading, rest] = withHeading(greeting);
  const submit = (event: SubmitEvent) => {
    event.preventDefault();
    afterLogin.send(message);
  };
  return (
    <ModalPanel
      id="emailForm"
      kind="box"
      title={heading}
      onClose={afterLogin.close}
      closeButton={{ class: "closeForm" }}
    >
      <form class="message-form" onSubmit={submit}>
        <p>{rest}</p>
        <label class="field">
          <textarea
            rows={5}
            maxLength={maxMessageLength}
            aria-label="Your message"
            placeholder="Type your message..."
            value={message}
            onInput={(event) => setMessage(event.currentTarget.value)}
          />
        </label>
        {afterLogin.failure.value && (
          <p class="loginTitleHover" role="alert">
            {afterLogin.failure.value}
          </p>
        )}
        <button class="button" type="submit" disabled={afterLogin.isSending.value}>
          SEND MESSAGE
        </button>
      </form>
    </ModalPanel>
  );
}

/** Shows the tip as a large button, so that a tap anywhere, Enter and the space bar close it. */
function TipPicture({ loginCount, afterLogin }: { loginCount: number; afterLogin: AfterLoginFlow }) {
  const tip = tipForLoginNumber(loginCount, afterLogin.followsTeacher);
  const picture = useRef<HTMLButtonElement>(null);
  useEffect(() => picture.current?.focus(), []);
  return (
    <button ref={picture} class="tipCont" type="button" onClick={afterLogin.close}>
      <img class="tipImages" src={`/common/tips${loginCount}.png`} alt="" />
      <span class="tip-words">
        <Icon name={tip.icon} size={48} />
        <strong>{tip.title}</strong>
        <span>{tip.text}</span>
        <small>{capitalizedTapOrClick} to go on</small>
      </span>
    </button>
  );
}
