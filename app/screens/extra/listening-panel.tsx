import { useMemo, useRef } from "preact/hooks";
import { Icon } from "../../ui/icon.tsx";
import { Listening } from "./listening.ts";
import type { ActivityPanelProps } from "./practice-view.tsx";
import { isFull } from "./word-order.ts";
import "./listening-panel.css";

export function ListeningPanel({ practice, sentence }: ActivityPanelProps) {
  const listening = useMemo(() => new Listening(practice, sentence), [practice, sentence]);
  const { order, strikes, verdict } = listening;
  const { words, row } = order.value;
  const isWaiting = isFull(order.value) && strikes.value > 0 && !verdict.value;
  return (
    <section id="extra3" class="extras">
      {listening.showsSentence && (
        <p id="smSentence" lang="es">
          {sentence.foreign}
        </p>
      )}
      <Row listening={listening} />
      {isFull(order.value) ? (
        <p class="order-hint" role="status">
          {verdict.value === "right"
            ? "Right!"
            : isWaiting
              ? "Drag the words into order, or tap one to start again."
              : ""}
        </p>
      ) : (
        <ul id="selCont" lang="es">
          {words.map((word, tile) => (
            <li key={tile}>
              <button
                type="button"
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
        <button type="button" id="ctrlBtn1B" class="quiet-button" onClick={() => practice.hear()}>
          <Icon name="speaker" />
          Listen
        </button>
        {isWaiting && (
          <button type="button" id="ctrlBtn3C" class="button" onClick={listening.checkAnswer3}>
            <Icon name="check" />
            Check
          </button>
        )}
        <Strikes count={strikes.value} />
      </div>
    </section>
  );
}

/** A press that lasts as long as this is the start of a drag. */
const holdMs = 200;

/** The words in the learner's order. A tap takes one out, a drag or the arrow keys put it elsewhere. */
function Row({ listening }: { listening: Listening }) {
  const { words, row } = listening.order.value;
  const press = useRef({ at: 0, place: -1, hasMoved: false });
  const follow = ({ clientX, clientY }: PointerEvent) => {
    const under = document.elementFromPoint(clientX, clientY)?.closest<HTMLElement>("[data-place]");
    const to = Number(under?.dataset.place ?? -1);
    if (press.current.place < 0 || to < 0 || to === press.current.place) return;
    listening.move(press.current.place, to);
    press.current = { ...press.current, place: to, hasMoved: true };
  };
  return (
    <ol id="selContB" class={listening.verdict.value ?? ""} lang="es" onPointerMove={follow}>
      {row.map((tile, place) => (
        <li key={tile}>
          <button
            type="button"
            class="wordSelB"
            data-place={place}
            onPointerDown={(event) => {
              event.currentTarget.releasePointerCapture(event.pointerId);
              press.current = { at: event.timeStamp, place, hasMoved: false };
            }}
            onPointerUp={() => {
              press.current.place = -1;
            }}
            onClick={({ detail, timeStamp }) => {
              const isHeld = detail > 0 && (press.current.hasMoved || timeStamp - press.current.at >= holdMs);
              if (!isHeld) listening.takeBack(place);
            }}
            onKeyDown={({ key }) => {
              if (key === "ArrowLeft") listening.move(place, place - 1);
              if (key === "ArrowRight") listening.move(place, place + 1);
            }}
          >
            {words[tile]}
          </button>
        </li>
      ))}
    </ol>
  );
}

function Strikes({ count }: { count: number }) {
  const shown = Math.min(count, 3);
  return (
    <span class="order-strikes" role="img" aria-label={`${shown} of 3 tries used`}>
      {[1, 2, 3].map((strike) => (
        <span key={strike} class={strike <= shown ? "on" : ""}>
          <Icon name="close" size={18} />
        </span>
      ))}
    </span>
  );
}
