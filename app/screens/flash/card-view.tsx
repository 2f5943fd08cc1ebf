import { useLayoutEffect, useRef, useState } from "preact/hooks";
import { courseLanguageCode } from "../../../course/course-language.ts";
import { FormattedText, plainText } from "../../ui/formatted-text.tsx";
import { Icon, type IconName } from "../../ui/icon.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import type { CardText } from "./card-sides.ts";
import type { CardAction, CardChangeNotice, FlashScreen } from "./flash-screen.ts";
import { swipeAction } from "./swipe-action.ts";
import "./card-view.css";

const buttons: Record<CardAction, { id: string; icon: IconName; label: string; isQuiet?: true }> = {
  repeat: { id: "flashBad", icon: "repeat", label: "Don't know it yet" },
  previous: { id: "lArrow", icon: "back", label: "Previous card", isQuiet: true },
  next: { id: "rArrow", icon: "next", label: "Next card", isQuiet: true },
  know: { id: "flashGood", icon: "check", label: "I know it" },
};

const notices: Record<CardChangeNotice, { id: string; class: string; icon: IconName; text: string }> = {
  removed: { id: "noticeGood", class: "gone", icon: "check", text: "Removed from your cards" },
  "shown less": { id: "noticeGoodB", class: "less", icon: "down", text: "Shown less often now" },
  "shown more": { id: "noticeBad", class: "more", icon: "repeat", text: "Shown more often now" },
};

export function CardView({ screen }: { screen: FlashScreen }) {
  const shown = screen.shown.value;
  if (!shown) return null;
  const { foreign, english, picture } = shown.sides;
  const isEnglishFirst = screen.frontLanguage.value === "english";
  const isFlipped = screen.isFlipped.value;
  const sides = [
    { text: foreign, lang: courseLanguageCode },
    { text: english, lang: "en" },
  ];
  const [first, second] = (isEnglishFirst ? sides.reverse() : sides) as [SideText, SideText];
  const inSight = isFlipped ? second : first;
  useAnnouncement(
    `${shown.showing} ${isFlipped}`,
    <span lang={inSight.lang}>
      <FormattedText text={inSight.text.text} />
    </span>,
  );
  const copies = screen.copies.value;
  const notice = screen.notice.value && notices[screen.notice.value];
  useAnnouncement(screen.notice.value, notice?.text);
  const flipByKey = (event: MouseEvent) => event.detail === 0 && screen.flipCard();
  const { moved, ...gestures } = useCardSwipe(screen, shown.showing);
  return (
    <div class={moved ? "flash-table moved" : "flash-table"} style={{ "--moved": moved }} {...gestures}>
      <ActionButton screen={screen} action="repeat" />
      <ActionButton screen={screen} action="previous" />
      <div class="card-scene" key={shown.showing}>
        <button
          type="button"
          id="card"
          class={isFlipped ? "card--flipped" : ""}
          aria-label="Turn the card"
          aria-describedby={isFlipped ? "engCard" : "forCard"}
          onClick={flipByKey}
        >
          <CardSide id="forCard" side="card-backing" {...first} isHidden={isFlipped} />
          <CardSide id="engCard" side="card-front" {...second} isHidden={!isFlipped} picture={picture} />
        </button>
      </div>
      <ActionButton screen={screen} action="next" />
      <ActionButton screen={screen} action="know" />
      <span id="bigLeft" />
      <span id="bigRight" />
      <IconButton
        icon="trash"
        size={22}
        key={`remove ${shown.showing}`}
        id="remCard"
        label="Remove this card"
        onClick={screen.removeCard}
      />
      <span id="countNum" class={notice?.class} hidden={copies < 2} key={`copies ${copies}`}>
        x{copies}
      </span>
      <span id={notice?.id} class={`flash-notice ${notice?.class}`} hidden={!notice}>
        {notice && (
          <>
            <Icon name={notice.icon} size={20} /> {notice.text}
          </>
        )}
      </span>
    </div>
  );
}

function ActionButton({ screen, action }: { screen: FlashScreen; action: CardAction }) {
  const { id, icon, label, isQuiet } = buttons[action];
  const comesLess = action === "know" && screen.copies.value > 1;
  return (
    <button
      type="button"
      id={id}
      class={`navi ${screen.pendingAction.value === action ? "navied" : ""}`}
      aria-label={label}
      onClick={() => screen.runAction(action)}
    >
      <Icon name={comesLess ? notices["shown less"].icon : icon} />
      {!isQuiet && <span>{label}</span>}
    </button>
  );
}

const longText = 60;

interface SideText {
  text: CardText;
  lang: string;
}

interface CardSideProps extends SideText {
  id: string;
  side: "card-backing" | "card-front";
  isHidden: boolean;
  picture?: string;
}

function CardSide({ id, side, text: { keyWords, text }, lang, isHidden, picture }: CardSideProps) {
  const isLong = plainText(text).length > longText;
  return (
    <span class={`card-side ${side}`} lang={lang} aria-hidden={isHidden}>
      {picture && <img src={picture} alt="" draggable={false} />}
      <span id={id} class={`card-text ${isLong ? "long" : ""}`}>
        {keyWords.length > 0 && (
          <span class="key-words">
            {keyWords.map((word, index) => (
              <b key={`${index} ${word}`}>
                <FormattedText text={word} />
              </b>
            ))}
          </span>
        )}
        <span class={keyWords.length > 0 ? "card-sentence" : "card-whole"}>
          <FormattedText text={text} />
        </span>
      </span>
    </span>
  );
}

function useCardSwipe(screen: FlashScreen, showing: number) {
  const start = useRef<{ x: number; y: number; on: string } | null>(null);
  const [offset, setOffset] = useState({ showing, moved: "" });
  const moveCard = (x: number, y: number) => setOffset({ showing, moved: `${x / 2}px ${y / 2}px` });
  const end = () => {
    start.current = null;
    screen.pendingAction.value = null;
  };
  const putBack = () => setOffset({ showing, moved: "" });
  // When a card appears, ends a swipe or key press that began before. It would answer a card that the learner hasn't
  // read.
  useLayoutEffect(end, [showing]);
  return {
    // A swiped card stays where it was let go, until the next card comes.
    moved: offset.showing === showing ? offset.moved : "",
    onPointerDown(event: PointerEvent) {
      if (event.button !== 0) return;
      const pressed = (event.target as HTMLElement).closest("#card, #bigLeft, #bigRight, button");
      if (!pressed || !["card", "bigLeft", "bigRight"].includes(pressed.id)) return;
      start.current = { x: event.clientX, y: event.clientY, on: pressed.id };
      (event.currentTarget as HTMLElement).setPointerCapture(event.pointerId);
    },
    onPointerMove(event: PointerEvent) {
      if (!start.current) return;
      const [x, y] = [event.clientX - start.current.x, event.clientY - start.current.y];
      moveCard(x, y);
      screen.pendingAction.value = swipeAction(x, y);
    },
    onPointerUp(event: PointerEvent) {
      if (!start.current) return;
      const { x, y, on } = start.current;
      const action = swipeAction(event.clientX - x, event.clientY - y);
      end();
      if (!action) putBack();
      if (action) screen.runAction(action);
      else if (on === "card") screen.flipCard();
      else screen.runAction(on === "bigLeft" ? "previous" : "next");
    },
    onPointerCancel() {
      end();
      putBack();
    },
  };
}
