import type { Question } from "./exercise-definition.ts";
import { MatchBoard, type MatchTarget } from "./match-board.ts";
import { MatchView, numberOfTiles } from "./match-view.tsx";
import type { Run } from "./run.ts";
import { shuffle } from "./shuffle.ts";

/** One board of pieces and the places where they belong. */
export interface Puzzle {
  /** Course markup. */
  title: string;
  targets: MatchTarget[];
  /** Hidden under tiles; it comes to light piece by piece. */
  picture?: string;
}

export interface BoardTimes {
  look: "puzzle" | "bookcase";
  /** Until the points begin to fall: on a new board, and after a piece was placed. */
  firstMs: number;
  laterMs: number;
  /** Between two boards. */
  pauseMs: number;
  /** After the last one. */
  resultsMs: number;
}

/** What a learner does with the pieces of a puzzle. */
export const puzzleTask =
  "Drag the conjugation puzzle pieces over to the correct subject pronoun, or choose a piece and then its pronoun. Each right answer will unlock a part of the picture hidden by puzzle pieces.";

const pointsMs = 7000;

/** Board after board; every piece is a question. */
export function matchingQuestions(
  puzzles: readonly Puzzle[],
  times: BoardTimes,
  random: () => number,
): Question[] {
  const shuffled = () => shuffle([...Array(numberOfTiles).keys()], random);
  const order = shuffled();
  const questions = puzzles.reduce((sum, { targets }) => sum + targets.length, 0);
  let before = 0;
  return puzzles.flatMap((puzzle, index) => {
    const { targets, picture, title } = puzzle;
    const board = new MatchBoard(targets, random);
    // A picture that the next board shows too comes to light little by little.
    const isShared = puzzles[index ? 0 : 1]?.picture === picture;
    const [earlier, all, tiles] = isShared ? [before, questions, order] : [0, targets.length, shuffled()];
    const hidden = () =>
      picture
        ? { picture, removedTiles: tiles.slice(0, removedTileCount(earlier + board.placed.value.size, all)) }
        : undefined;
    const first = before;
    before += targets.length;
    return targets.map(
      (_, piece): Question => ({
        number: first + piece + 1,
        skipsRevision: true,
        recording: "",
        pictures: picture ? [picture] : [],
        afterAnswer: {
          recording: false,
          nextMs: piece === targets.length - 1 ? times.pauseMs : 0,
          resultsMs: times.resultsMs,
        },
        ask(run: Run) {
          run.startPointsCountdown(pointsMs, piece === 0 ? times.firstMs : times.laterMs);
          return () => (
            <MatchView
              key={index}
              run={run}
              board={board}
              title={title}
              look={times.look}
              hidden={hidden()}
              nextInMs={index < puzzles.length - 1 ? times.pauseMs : undefined}
            />
          );
        },
      }),
    );
  });
}

/** How many tiles have gone after so many right answers of the run; the first takes those that are left over. */
export function removedTileCount(rightAnswers: number, questions: number): number {
  if (rightAnswers === 0) return 0;
  const left = numberOfTiles % questions;
  return left + (rightAnswers * (numberOfTiles - left)) / questions;
}
