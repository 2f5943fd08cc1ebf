/*
 * Draws a chess board in perspective with six pawns on it, as one SVG string. The board is painted
 * first and the pawns are moved onto it afterwards.
 */
import { circle, filledPath, move, rect, repeat, round } from "../svg.ts";

const pawn = (color: string) =>
  `<g stroke="#5b4636" stroke-width="1.6">${filledPath("M-10 0Q-9 -8 -4 -10L-3 -20H3L4 -10Q9 -8 10 0Z", color)}${circle(0, -24, 7, color)}</g>`;

export const chessBoard = () =>
  filledPath("M-92 -114L-72 -146H72L92 -114Z", "#f7ead3") +
  rect(-92, -114, 184, 8, "#8a5a3b", 2) +
  repeat(4, (row) =>
    repeat(4, (i) => {
      // Each row is 8 high and 5 narrower per side than the one in front, so four rows shrink the
      // half width from 92 to 72, matching the board's outline. Only every second of eight columns
      // is painted, shifted by one in odd rows.
      const [near, far] = [92 - row * 5, 87 - row * 5];
      const x = i * 2 + (row % 2);
      const at = (half: number, step: number) => round(-half + (half * step) / 4);
      const y = -114 - row * 8;
      return filledPath(
        `M${at(near, x)} ${y}L${at(near, x + 1)} ${y}L${at(far, x + 1)} ${y - 8}L${at(far, x)} ${y - 8}Z`,
        "#8a6a52",
      );
    }),
  ) +
  [
    [-60, -132, "#2d2a32"],
    [-22, -134, "#2d2a32"],
    [38, -134, "#2d2a32"],
    [-42, -118, "#ffffff"],
    [12, -120, "#ffffff"],
    [62, -118, "#ffffff"],
  ]
    .map(([x, y, color]) => move(Number(x), Number(y), pawn(String(color))))
    .join("");
