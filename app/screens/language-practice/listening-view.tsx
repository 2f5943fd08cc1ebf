import { useMemo, useRef } from "preact/hooks";
import { courseLanguageCode } from "../../../course/course-language.ts";
import { UsedTries } from "../../exercise/results/used-tries.tsx";
import { Icon } from "../../ui/icon.tsx";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import { capitalizedTapOrClick, tapOrClick } from "../../ui/tap-or-click.ts";
import { useEnterKey } from "./keyboard-shortcuts.ts";
import { ListeningTask } from "./listening-task.ts";
import type { TaskViewProps } from "./practice-session-view.tsx";
import { isRowFull } from "./word-order.ts";
import "./listening-view.css";

export function ListeningView({ practice, sentence }: TaskViewProps) {
  const listening = useMemo(() => new ListeningTask(practice, sentence), [practice, sentence]);
  const { order, wrongTries, verdict } = listening;
  const { words, row } = order.value;
  const isWaiting = isRowFull(order.value) && wrongTries.value > 0 && !verdict.value;
  useEnterKey(listening.checkOrder);
  useAnnouncement(verdict.value, verdict.value && (verdict.value === "right" ? "Right!" : "Wrong"));
  return (
    <section id="extra3" class="extras">
      {listening.showsSentence && (
        <p id="smSentence" lang={courseLanguageCode}>
          {sentence.foreign}
        </p>
      )}
      <div class="order-row">
        {/* An invisible copy of all words reserves their space, so that nothing moves while they are tapped. */}
        <ul class="order-room" aria-hidden="true">
          {words.map((word, tile) => (
            <li key={tile}>{word}</li>
          ))}
        </ul>
        <Row listening={listening} />
        {row.length === 0 && (
          <p id="dragImg2" class="order-hint">
            {capitalizedTapOrClick} the words in the order you hear.
          </p>
        )}
      </div>
      {isRowFull(order.value) ? (
        <p id={verdict.value === "right" ? "goodImg" : isWaiting ? "dragImg" : undefined} class="order-hint">
          {verdict.value === "right"
            ? "Right!"
            : isWaiting
              ? `Drag the words into order, or ${tapOrClick} one to start again.`
              : ""}
        </p>
      ) : (
        <ul id="selCont" lang={courseLanguageCode}>
          {words.map((word, tile) => (
            <li key={tile}>
              <button
                type="button"
                id={`wSel${tile + 1}`}
                class="wordSel"
                disabled={row.includes(tile)}
                onClick={() => listening.place(tile)}
              >
                {word}
              </button>
            </li>
          ))}
        </ul>
      )}
      <div class="order-buttons">
        <button
          type="button"
          id="ctrlBtn1B"
          class="ctrlBtns quiet-button"
          onClick={() => practice.playSentence()}
        >
          <Icon name="speaker" />
          Listen
        </button>
        {isWaiting && (
          <button
            type="button"
            id="ctrlBtn3C"
            class="ctrlBtns ctrlBtns2 button"
            onClick={listening.checkOrder}
          >
            <Icon name="check" />
            Check
          </button>
        )}
        <UsedTries count={wrongTries.value} id="strike" />
      </div>
    </section>
  );
}

/** Pressing a word for longer doesn't remove it, because the learner meant to drag it. */
const holdMs = 200;

interface Press {
  at: number;
  index: number;
  hasMoved: boolean;
  swappedWith: Element | null | undefined;
}

/**
 * Focuses one of the words to choose from. When a key press removes a word from the row, the button that had
 * the focus disappears.
 */
function focusWord(tile: number): void {
  document.querySelectorAll<HTMLElement>("#selCont .wordSel")[tile]?.focus();
}

function Row({ listening }: { listening: ListeningTask }) {
  const { words, row } = listening.order.value;
  const press = useRef<Press | null>(null);
  const follow = ({ buttons, clientX, clientY }: PointerEvent) => {
    const dragged = press.current;
    if (!dragged || !buttons) return;
    const under = document.elementFromPoint(clientX, clientY)?.closest<HTMLElement>("[data-index]");
    const index = under ? Number(under.dataset.index) : dragged.index;
    // After a swap, the other word may still be under the finger, and must not swap back.
    if (index !== dragged.index && under !== dragged.swappedWith) {
      listening.move(dragged.index, index);
      press.current = { ...dragged, index, swappedWith: under, hasMoved: true };
    } else if (index === dragged.index) dragged.swappedWith = null;
  };
  return (
    // Pressing a word doesn't focus it. Otherwise the Enter key would remove the word instead of checking the
    // order.
    <ol
      id="selContB"
      class={listening.verdict.value ?? ""}
      lang={courseLanguageCode}
      onMouseDown={(event) => event.preventDefault()}
      onPointerMove={follow}
    >
      {row.map((tile, index) => (
        <li key={tile}>
          <button
            type="button"
            id={`wSel${index + 1}B`}
            class="wordSelB"
            data-index={index}
            onPointerDown={(event) => {
              event.currentTarget.releasePointerCapture(event.pointerId);
              press.current = { at: event.timeStamp, index, hasMoved: false, swappedWith: null };
            }}
            onClick={({ timeStamp }) => {
              // Keys cause a click, but no `pointerdown` event before it.
              const isByKey = press.current === null;
              const { hasMoved, at } = press.current ?? { hasMoved: false, at: timeStamp };
              press.current = null;
              if (!hasMoved && timeStamp - at < holdMs) listening.takeBack(index);
              if (isByKey) requestAnimationFrame(() => focusWord(tile));
            }}
            onKeyDown={({ key }) => {
              if (key === "ArrowLeft") listening.move(index, index - 1);
              if (key === "ArrowRight") listening.move(index, index + 1);
            }}
          >
            {words[tile]}
          </button>
        </li>
      ))}
    </ol>
  );
}
