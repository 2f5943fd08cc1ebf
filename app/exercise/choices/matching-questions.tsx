import type { Question } from "../exercise-definition.ts";
import type { ExerciseRun } from "../exercise-run.ts";
import { shuffle } from "../shuffle.ts";
import { MatchBoard, type MatchTarget } from "./match-board.ts";
import { coveringTileCount, MatchView } from "./match-view.tsx";

export interface MatchPuzzle {
  title: string;
  targets: MatchTarget[];
  picture?: string;
}

export interface MatchSettings {
  look: "jigsaw" | "bookcase";
  pointsDelayOnNewBoardMs: number;
  pointsDelayAfterPieceMs: number;
  nextBoardMs: number;
  resultsMs: number;
}

export const matchInstructions =
  "Drag the conjugation puzzle pieces over to the correct subject pronoun, or choose a piece and then its pronoun. Each right answer will unlock a part of the picture hidden by puzzle pieces.";

const pointsMs = 7000;

/** Creates a question for each piece of each board. */
export function createMatchingQuestions(
  puzzles: readonly MatchPuzzle[],
  settings: MatchSettings,
  random: () => number,
): Question[] {
  const shuffled = () => shuffle([...Array(coveringTileCount).keys()], random);
  const order = shuffled();
  const questions = puzzles.reduce((sum, { targets }) => sum + targets.length, 0);
  // If all boards share a picture, its tiles disappear gradually, over the whole run.
  const isShared = puzzles.every(({ picture }) => picture === puzzles[0]!.picture);
  let before = 0;
  return puzzles.flatMap((puzzle, index) => {
    const { targets, picture, title } = puzzle;
    const board = new MatchBoard(targets, random);
    const [earlier, all, tiles] = isShared ? [before, questions, order] : [0, targets.length, shuffled()];
    const hidden = () =>
      picture
        ? {
            picture,
            removedTiles: tiles.slice(0, removedCoveringTileCount(earlier + board.placed.value.size, all)),
          }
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
          nextMs: piece === targets.length - 1 ? settings.nextBoardMs : 0,
          resultsMs: settings.resultsMs,
        },
        start(run: ExerciseRun) {
          run.startPointsCountdown(
            pointsMs,
            piece === 0 ? settings.pointsDelayOnNewBoardMs : settings.pointsDelayAfterPieceMs,
          );
          return () => (
            <MatchView
              key={index}
              run={run}
              board={board}
              title={title}
              look={settings.look}
              hidden={hidden()}
              nextInMs={index < puzzles.length - 1 ? settings.nextBoardMs : undefined}
            />
          );
        },
      }),
    );
  });
}

/**
 * Returns how many of the tiles that cover the picture are gone. Each right answer removes the same number, and the
 * first one also the remainder.
 */
export function removedCoveringTileCount(rightAnswers: number, questions: number): number {
  if (rightAnswers === 0) return 0;
  const left = coveringTileCount % questions;
  return left + (rightAnswers * (coveringTileCount - left)) / questions;
}
