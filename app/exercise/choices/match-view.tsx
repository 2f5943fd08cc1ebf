import { useSignal } from "@preact/signals";
import { useRef } from "preact/hooks";
import { courseLanguageCode } from "../../../course/course-language.ts";
import { FormattedText } from "../../ui/formatted-text.tsx";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import type { ExerciseRun } from "../exercise-run.ts";
import type { MatchBoard } from "./match-board.ts";
import "./match-view.css";

interface MatchViewProps {
  run: ExerciseRun;
  board: MatchBoard;
  title: string;
  look: "jigsaw" | "bookcase";
  /** A picture covered by tiles, some of which are removed already. */
  hidden?: { picture: string; removedTiles: readonly number[] };
  nextInMs?: number;
}

const ids = {
  jigsaw: {
    area: "quizAllItemsB",
    target: "puzzle#A",
    targetText: "puzz#AText",
    piece: "puzzle#B",
    pieceText: "puzz#BText",
    placed: undefined,
  },
  bookcase: {
    area: "quizAllItemsD",
    target: "shelf#",
    targetText: undefined,
    piece: "book#",
    pieceText: undefined,
    placed: "book#B",
  },
};
const numbered = (id: string | undefined, index: number) => id?.replace("#", String(index + 1));

const classes = {
  jigsaw: { area: "puzzle", target: "", piece: "", placed: "" },
  bookcase: { area: "bookcase", target: "shelves", piece: "books", placed: "booksB" },
};

/**
 * A board with pieces to match. Learners drag a piece to its target, or select the piece and then the target by tap or
 * keyboard.
 */
export function MatchView({ run, board, title, look, hidden, nextInMs }: MatchViewProps) {
  const over = useSignal<number | null>(null);
  const { held, placed } = board;
  useAnnouncement(board, <FormattedText text={title} />);
  const target = (index: number) => {
    const piece = placed.value.get(index);
    const { label, stem } = board.targets[index]!;
    const state = piece !== undefined ? "filled" : over.value === index ? "over" : "";
    return (
      <button
        type="button"
        key={label + String(index)}
        id={numbered(ids[look].target, index)}
        class={`puzzQues ${classes[look].target} ${state}`}
        lang={courseLanguageCode}
        data-target={index}
        disabled={piece !== undefined}
        onClick={(event) => {
          const held = board.held.peek();
          if (held === null) return;
          board.drop(run, held, index);
          moveFocus(event, board.isPlaced(held) ? ".puzzAnswer:enabled:not(.held)" : ".puzzAnswer.held");
        }}
      >
        <span id={numbered(ids[look].targetText, index)}>
          <span>{label}</span>
          {(stem || piece !== undefined) && (
            <span>
              {stem}
              {piece !== undefined && (
                <b id={numbered(ids[look].placed, index)} class={`${classes[look].placed} color${piece}`}>
                  <FormattedText text={board.pieces[piece]!} />
                </b>
              )}
            </span>
          )}
        </span>
      </button>
    );
  };
  return (
    <div id={ids[look].area} class={`match ${classes[look].area} ${held.value === null ? "" : "holding"}`}>
      {hidden && <HiddenPicture {...hidden} />}
      <div class="match-board">
        <h2 id="puzzleTitle" class="puzzleTitle" lang={courseLanguageCode}>
          <FormattedText text={title} />
          {nextInMs && placed.value.size === board.targets.length && (
            <span class="next-board" style={{ animationDuration: `${nextInMs}ms` }} />
          )}
        </h2>
        <div class="match-targets">{board.targets.map((_, index) => target(index))}</div>
        <div class="match-pieces">
          {board.pieces.map((text, piece) => (
            <Piece
              key={`${text}${piece}`}
              board={board}
              look={look}
              piece={piece}
              onOver={(index) => {
                over.value = index;
              }}
              onDrop={(index) => board.drop(run, piece, index)}
            />
          ))}
        </div>
      </div>
    </div>
  );
}

interface PieceProps {
  board: MatchBoard;
  look: MatchViewProps["look"];
  piece: number;
  onOver(target: number | null): void;
  onDrop(target: number): void;
}

/** How many pixels a pointer may move during a tap. A longer movement drags the piece. */
const tapPx = 8;

function Piece({ board, look, piece, onOver, onDrop }: PieceProps) {
  const start = useRef<{ x: number; y: number } | null>(null);
  const wasDragged = useRef(false);
  const isPlaced = board.isPlaced(piece);
  const isHeld = board.held.value === piece;
  const end = (element: HTMLElement) => {
    start.current = null;
    element.classList.remove("dragged");
    element.style.translate = "";
    onOver(null);
  };
  return (
    <button
      type="button"
      id={numbered(ids[look].piece, piece)}
      class={`puzzAnswer ${classes[look].piece} color${piece} ${isPlaced ? "placed" : ""} ${isHeld ? "held" : ""} ${board.refused.value === piece ? "refused" : ""}`}
      lang={courseLanguageCode}
      disabled={isPlaced}
      aria-pressed={isHeld}
      onClick={(event) => {
        if (!wasDragged.current) board.pickUp(piece);
        wasDragged.current = false;
        if (board.held.peek() !== null) moveFocus(event, ".puzzQues:enabled");
      }}
      onPointerDown={(event) => {
        start.current = { x: event.clientX, y: event.clientY };
        wasDragged.current = false;
        event.currentTarget.setPointerCapture(event.pointerId);
      }}
      onPointerMove={(event) => {
        if (!start.current) return;
        const [x, y] = [event.clientX - start.current.x, event.clientY - start.current.y];
        if (!wasDragged.current && Math.hypot(x, y) < tapPx) return;
        wasDragged.current = true;
        event.currentTarget.classList.add("dragged");
        event.currentTarget.style.translate = `${x}px ${y}px`;
        onOver(targetAt(event));
      }}
      onPointerUp={(event) => {
        const target = targetAt(event);
        end(event.currentTarget);
        if (wasDragged.current && target !== null) onDrop(target);
      }}
      onPointerCancel={(event) => end(event.currentTarget)}
    >
      <span id={numbered(ids[look].pieceText, piece)}>
        <FormattedText text={board.pieces[piece]!} />
      </span>
    </button>
  );
}

/** Moves the focus for keyboard users. `detail` is 0 for clicks made by the keyboard. */
function moveFocus({ detail, currentTarget }: MouseEvent, to: string): void {
  if (detail > 0) return;
  (currentTarget as Element).closest(".match")!.querySelector<HTMLElement>(to)?.focus();
}

/**
 * Returns the index of the target under the pointer. The dragged piece covers the target, so this looks at all
 * elements there.
 */
function targetAt({ clientX, clientY }: PointerEvent): number | null {
  const below = document.elementsFromPoint(clientX, clientY);
  const target = below.flatMap((element) => element.closest<HTMLElement>("[data-target]") ?? [])[0];
  return target ? Number(target.dataset.target) : null;
}

export const coveringTileCount = 30;

function HiddenPicture({ picture, removedTiles }: { picture: string; removedTiles: readonly number[] }) {
  return (
    <div id="quizMultiImg">
      <img src={picture} alt="" />
      <div id="topPuzzle" class="topPuzzle">
        {Array.from({ length: coveringTileCount }, (_, tile) => (
          <span key={tile} class={removedTiles.includes(tile) ? "gone" : ""} />
        ))}
      </div>
    </div>
  );
}
