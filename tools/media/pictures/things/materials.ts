/*
 * Draws materials as SVG strings, mostly through an object made of them, such as a roll of cloth,
 * a candle or a cotton plant. Shapes are joined from back to front, and many pairs of them differ
 * only in tone or by a small offset to suggest depth. Small helpers build repeated pieces: one
 * hand for the potter, a block with three visible faces, rows of dots, a cotton boll. Scattered or
 * circular details are computed from the index alone, so a picture comes out the same on each
 * call.
 */
import { circle, filledPath, oval, rect, repeat, strokedPath } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * One hand, reaching in from the left. The clay picture mirrors it with scale(-1 1), which works
 * because the pot is centered on x = 0.
 */
const potterHand =
  strokedPath("M-92 -2L-62 -34", "#3f8efc", 22) +
  strokedPath("M-70 -26L-54 -40", "#f2c199", 15) +
  circle(-50, -42, 13, "#f2c199") +
  repeat(4, (i) => {
    // The second finger reaches furthest: the ends are at x -30, -27, -30 and -33. Drawing the
    // path 9 wide in a darker tone and then 7 wide in skin color leaves an outline of 1 on both
    // sides, which keeps neighboring fingers apart.
    const finger = `M-48 ${-48 + i * 7}L${-27 - Math.abs(i - 1) * 3} ${-50 + i * 8}`;
    return strokedPath(finger, "#d99a72", 9) + strokedPath(finger, "#f2c199", 7);
  }) +
  strokedPath("M-52 -50L-38 -62", "#f2c199", 8);

/**
 * Top and side are the front's edges pushed by 16 to the right and 18 up. The faces share corners,
 * so a change to one corner must be made in the others too.
 */
const slab = (front: string, topSide: string, side: string) =>
  filledPath("M-50 -40H34V0H-50Z", front) +
  filledPath("M-50 -40L-34 -58H50L34 -40Z", topSide) +
  filledPath("M34 -40L50 -58V-18L34 0Z", side);

export const MATERIALS: OwnDrawings = {
  cloth: {
    synonyms: "fabric textile",
    draw: () => {
      // Five dots to a row, with odd rows shifted by 10, about half the spacing of 21. Dot 7, for
      // example, is in row 1 and column 2, at left + 52 and top + 13.
      const dots = (left: number, top: number, rows: number) =>
        repeat(rows * 5, (i) => {
          const row = Math.floor(i / 5);
          return circle(left + (i % 5) * 21 + (row % 2) * 10, top + row * 13, 3.4, "#ffffff");
        });
      // The hanging cloth and its dots come before the roll, which hides their upper edge. Six
      // zigzags of 18.7 make the hem 112.2 wide, matching the span from -56 to 56, so the count
      // and the step belong together. The lighter roll is 8 shorter than the dark one under it,
      // leaving a band of shadow.
      return (
        rect(-78, -98, 156, 16, "#c98f5f", 8) +
        filledPath(`M-56 -86V-6${"l9.4 8l9.3 -8".repeat(6)}V-86Z`, "#1fa39a") +
        dots(-46, -50, 4) +
        rect(-60, -108, 120, 42, "#17857e", 16) +
        rect(-60, -108, 120, 34, "#24b5ab", 16) +
        dots(-48, -98, 2)
      );
    },
  },
  "sand-pile": {
    synonyms: "pile-of-sand",
    // The remainders scatter the grains without random numbers. Grain 3 gives 111 % 88 = 23 and 69
    // % 26 = 17, so it lies at (-21, -23). Shovel and blade come last, over the sand.
    draw: () =>
      filledPath("M-66 0Q-40 -16 -22 -42Q-4 -66 14 -44Q34 -16 66 0Z", "#e9c46a") +
      repeat(16, (i) => circle(-44 + ((i * 37) % 88), -6 - ((i * 23) % 26), 1.8, "#b98a2f")) +
      strokedPath("M-2 -46L20 -104", "#c1553b", 7) +
      strokedPath("M10 -108L30 -100", "#c1553b", 8) +
      filledPath("M-16 -54L12 -44L2 -16Q-14 -18 -20 -30Z", "#3f8efc"),
  },
  clay: {
    synonyms: "potter pottery potters-wheel",
    // Grooves start 3 further in and get 6 shorter per step, so they stay centered: the last runs
    // from -24 to 24. The hands follow the pot because they lie on it.
    draw: () =>
      oval(0, -6, 56, 10, "#6b7a8f") +
      oval(0, -12, 56, 10, "#9fb0c4") +
      filledPath("M-24 -14Q-46 -44 -20 -62Q-14 -72 -22 -84H22Q14 -72 20 -62Q46 -44 24 -14Z", "#b9683f") +
      oval(0, -84, 22, 6, "#8a4a2a") +
      repeat(3, (i) =>
        strokedPath(`M${-30 + i * 3} ${-50 + i * 12}q${30 - i * 3} 8 ${60 - i * 6} 0`, "#9a5230", 3),
      ) +
      potterHand +
      `<g transform="scale(-1 1)">${potterHand}</g>`,
  },
  wax: {
    synonyms: "candle-wax melting-candle",
    // The body's lower edge is uneven on purpose: the right drip ends at -26 and the left one at
    // -16, both above the foot at -12. The pale inner flame has to follow the orange one.
    draw: () =>
      filledPath("M-48 -2Q-54 -14 -28 -14H28Q54 -14 48 -2Q0 4 -48 -2Z", "#f3d9a0") +
      filledPath(
        "M-24 -66Q-26 -70 -18 -70H18Q26 -70 24 -62V-34Q24 -26 20 -26T16 -34V-12H-16V-24Q-16 -16 -21 -16T-26 -24Z",
        "#ffe9b8",
      ) +
      oval(0, -69, 18, 5, "#f3d9a0") +
      strokedPath("M0 -69V-78", "#4a3b3b", 3) +
      filledPath("M0 -108Q14 -90 8 -80Q0 -72 -8 -80Q-14 -90 0 -108Z", "#ff9f1c") +
      filledPath("M0 -94Q6 -86 3 -80Q0 -77 -3 -80Q-6 -86 0 -94Z", "#fff3b0") +
      circle(34, -10, 4, "#ffe9b8"),
  },
  porcelain: {
    synonyms: "china-cup fine-china",
    // The handle is painted before the cup, so the cup covers its ends.
    draw: () =>
      oval(0, -6, 58, 9, "#dfe8f2") +
      oval(0, -9, 58, 9, "#ffffff") +
      strokedPath("M36 -56q26 -4 20 16q-6 14 -28 14", "#ffffff", 7) +
      filledPath("M-42 -68H42Q42 -22 14 -12H-14Q-42 -22 -42 -68Z", "#ffffff") +
      strokedPath("M-41 -64H41M-28 -20H28M-52 -8q52 10 104 0", "#2f6fd1", 3) +
      repeat(5, (i) => {
        // Petals are 72 degrees apart. Sine for x and minus cosine for y put the first one
        // straight up, at (0, -51); the next is near (7.6, -45.5). The yellow center comes later
        // and covers where they meet.
        const angle = (i * 2 * Math.PI) / 5;
        return circle(Math.sin(angle) * 8, -43 - Math.cos(angle) * 8, 6, "#2f6fd1");
      }) +
      circle(0, -43, 4, "#ffd166") +
      strokedPath("M-14 -38q-10 8 -18 0M14 -38q10 8 18 0", "#2f6fd1", 3) +
      filledPath("M82 -112H104Q98 -92 108 -78Q126 -40 108 0H78Q60 -40 78 -78Q88 -92 82 -112Z", "#ffffff") +
      strokedPath("M82 -110H104M79 -78H107M70 -30H116M80 -4H106", "#2f6fd1", 3) +
      strokedPath("M78 -54q15 -18 30 0q-15 18 -30 0M93 -62v16", "#2f6fd1", 3),
  },
  metal: {
    synonyms: "steel",
    draw: () =>
      slab("#9aa9ba", "#d4dce5", "#7f8ea1") + strokedPath("M-38 -30L-10 -10M-20 -32L8 -12", "#c9d5e0", 4),
  },
  iron: {
    draw: () =>
      filledPath("M-54 -12H54V0H-54ZM-12 -50H12V-12H-12ZM-54 -62H54V-50H-54Z", "#5b6370") +
      filledPath("M-54 -62L-44 -72H64L54 -62Z", "#8b94a3"),
  },
  "gold-bar": {
    synonyms: "gold",
    // Shares its outline with `silver-bar`; just the colors differ, so a new shape belongs in
    // both.
    draw: () =>
      filledPath("M-56 0L-44 -32H44L56 0Z", "#e0aa1e") +
      filledPath("M-44 -32L-36 -42H36L44 -32Z", "#ffe27a") +
      strokedPath("M-34 -10H34", "#ffe27a", 4),
  },
  "silver-bar": {
    synonyms: "silver",
    draw: () =>
      filledPath("M-56 0L-44 -32H44L56 0Z", "#a9b5c3") +
      filledPath("M-44 -32L-36 -42H36L44 -32Z", "#eef3f8") +
      strokedPath("M-34 -10H34", "#eef3f8", 4),
  },
  leather: {
    draw: () =>
      filledPath(
        "M-50 -60Q-30 -50 -18 -74H18Q30 -50 50 -60Q40 -36 52 -8Q30 -14 16 4H-16Q-30 -14 -52 -8Q-40 -36 -50 -60Z",
        "#a9653a",
      ) + strokedPath("M-30 -46Q0 -36 30 -46M-28 -24Q0 -14 28 -24", "#8a4f2a", 3),
  },
  cotton: {
    draw: () => {
      // Each puff is a gray circle with a smaller white one shifted up and left, which leaves a
      // gray crescent at the lower right. The pairs are drawn one after another, so a later puff
      // casts its edge on earlier ones. The brown husk lines go on top.
      const boll = (x: number, y: number) =>
        filledPath(
          `M${x - 22} ${y - 8}L${x - 6} ${y + 20}H${x + 6}L${x + 22} ${y - 8}L${x} ${y + 6}Z`,
          "#8a5a3b",
        ) +
        [
          [-12, -6],
          [12, -6],
          [0, -18],
          [0, 0],
        ]
          .map(
            ([dx, dy]) =>
              circle(x + dx!, y + dy!, 13, "#c3ccd8") + circle(x + dx! - 1, y + dy! - 1, 11.6, "#ffffff"),
          )
          .join("") +
        strokedPath(
          `M${x - 20} ${y + 2}L${x - 4} ${y + 18}M${x + 20} ${y + 2}L${x + 4} ${y + 18}`,
          "#8a5a3b",
          5,
        );
      // A boll's foot is 20 below its center, so these centers follow from the stem ends: -98 + 20
      // = -78 is the top of the main stem. The side bolls overlap their stems by 2.
      return (
        strokedPath("M0 0Q-4 -40 0 -78M-2 -24Q-24 -30 -36 -46M-1 -36Q24 -40 36 -60", "#7a5236", 5) +
        filledPath("M0 -10Q20 -34 42 -18Q24 0 0 -10ZM-2 -14Q-16 -26 -44 -16Q-24 6 -2 -14Z", "#5aa84a") +
        boll(0, -98) +
        boll(-40, -64) +
        boll(40, -78)
      );
    },
  },
  wool: {
    draw: () =>
      circle(-6, -40, 40, "#ef6f9b") +
      strokedPath(
        "M-40 -52Q-6 -70 26 -60M-44 -38Q-6 -54 32 -44M-42 -24Q-6 -38 32 -28M-20 -76Q-34 -40 -16 -4M4 -78Q-6 -40 10 -4",
        "#c94a78",
        3.5,
      ) +
      strokedPath("M24 -12Q44 4 62 -6", "#ef6f9b", 6),
  },
  plastic: {
    draw: () =>
      filledPath(
        "M-10 -98H10V-82Q24 -74 24 -58V-8Q24 0 16 0H-16Q-24 0 -24 -8V-58Q-24 -74 -10 -82Z",
        "#bfeaff",
      ) +
      rect(-13, -108, 26, 12, "#2f6fde", 3) +
      strokedPath("M-24 -52H24M-24 -38H24M-24 -24H24", "#8fd0ee", 4),
  },
  "pane-of-glass": {
    synonyms: "glass-material",
    draw: () =>
      filledPath("M-44 -96H44V0H-44Z", "#cfeefb") +
      strokedPath("M-30 -40L10 -84M-12 -26L34 -76", "#ffffff", 7) +
      strokedPath("M-44 -96H44V0H-44Z", "#8fc4dc", 5),
  },
  "cement-bag": {
    synonyms: "cement concrete",
    // The heap partly hides the trowel's place on the ground, so the blade and handle are painted
    // after it.
    draw: () =>
      filledPath("M-60 -2Q-66 -50 -58 -96H6Q14 -50 8 -2Q-26 4 -60 -2Z", "#d9cbb0") +
      strokedPath("M-58 -86H6M-60 -10H7", "#a08f6d", 3) +
      placedDrawing("brick", -26, -26, 44) +
      filledPath("M12 0Q24 -34 50 -36T92 0Z", "#8d99a8") +
      filledPath("M40 -44L72 -34L46 -22Z", "#c3cedb") +
      strokedPath("M44 -34L28 -50L22 -64", "#8a5a3b", 7),
  },
};
