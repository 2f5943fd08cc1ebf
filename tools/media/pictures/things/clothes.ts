/*
 * Draws clothes and jewellery as SVG strings in a table keyed by name. The garments with long
 * sleeves share one silhouette from longTop and paint their collars, buttons and patterns over it,
 * so details must stay inside that outline. The other entries are built from shapes of their own.
 * Later shapes cover earlier ones.
 */
import { circle, filledPath, rect, repeat, strokedPath } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * Common outline of the tops, symmetrical around x 0 with the hem at y 0 and the torso between x
 * -30 and 30. The dark colour is used only for the two short lines that separate sleeves from
 * torso. Changing the outline affects six garments.
 */
const longTop = (color: string, dark: string) =>
  filledPath("M-22 -94L-12 -92H12L22 -94L40 -82L54 -8H38L30 -52V0H-30V-52L-38 -8H-54L-40 -82Z", color) +
  strokedPath("M-30 -52V-66M30 -52V-66", dark, 3);
/**
 * An unfilled circle, so that whatever is behind it shows through the middle.
 */
const ring = (x: number, y: number, r: number, color: string, width: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${color}" stroke-width="${width}"/>`;

export const CLOTHES: OwnDrawings = {
  // Draw the sandal from above, so that two of them look like a pair.
  "womans-sandal": {
    // The insole is a smaller version of the sole, which leaves a dark edge. Straps follow, then
    // the studs on top of them.
    draw: () =>
      filledPath(
        "M-2 -112Q26 -112 26 -76Q26 -56 20 -40Q22 0 0 0T-20 -40Q-28 -58 -26 -82Q-24 -112 -2 -112Z",
        "#8a5a3b",
      ) +
      filledPath(
        "M-2 -106Q20 -106 20 -76Q20 -56 14 -40Q16 -6 0 -6T-14 -40Q-22 -58 -20 -82Q-18 -106 -2 -106Z",
        "#dba873",
      ) +
      strokedPath("M-24 -62Q-10 -84 2 -92Q16 -84 25 -64", "#e5383b", 11) +
      strokedPath("M-21 -34Q0 -52 21 -34", "#e5383b", 9) +
      circle(2, -90, 6, "#ffd166") +
      circle(17, -38, 4, "#ffd166"),
  },
  "top-hat": {
    // The brim is painted after the crown and band and hides their lower edges.
    draw: () =>
      filledPath("M-32 -12Q-28 -46 -36 -84Q0 -96 36 -84Q28 -46 32 -12Q0 -4 -32 -12Z", "#3d3a50") +
      filledPath("M-31 -32Q0 -24 31 -32L32 -14Q0 -6 -32 -14Z", "#d9434f") +
      filledPath("M-62 -18Q-48 -24 -32 -15Q0 -7 32 -15Q48 -24 62 -18Q58 -2 0 0Q-58 -2 -62 -18Z", "#2d2b3d") +
      strokedPath("M-24 -76Q-18 -46 -21 -36", "#5d5976", 6),
  },
  shirt: {
    synonyms: "dress-shirt",
    // The buttons sit at x 5, just beside the front seam at x 0.
    draw: () =>
      longTop("#8ecae6", "#5fa8d3") +
      filledPath("M-12 -94L0 -80L-14 -72L-22 -92ZM12 -94L0 -80L14 -72L22 -92Z", "#ffffff") +
      strokedPath("M0 -80V0", "#5fa8d3", 3) +
      [-62, -42, -22].map((y) => circle(5, y, 2.6, "#ffffff")).join(""),
  },
  blouse: {
    // The bow is built up in order: loops, hanging ends, and finally the knot that covers the
    // point where they all meet.
    draw: () =>
      longTop("#f7a8c4", "#d9779b") +
      filledPath("M-54 -8H-38L-36 -18H-53ZM54 -8H38L36 -18H53Z", "#ffffff") +
      strokedPath("M0 -74V0M-12 -66V-6M12 -66V-6", "#d9779b", 3) +
      filledPath("M0 -82L-24 -96V-68ZM0 -82L24 -96V-68Z", "#b83b6b") +
      filledPath("M0 -82L-12 -50L-2 -54ZM0 -82L12 -50L2 -54Z", "#b83b6b") +
      circle(0, -82, 5, "#8f2850"),
  },
  sweater: {
    synonyms: "pullover jumper jersey",
    // Four zigzags, 14 apart from y -60 to -18, in alternating colours. Each has eight strokes of
    // 6.5, so it runs from x -26 to 26 and stays within the torso.
    draw: () =>
      longTop("#e07a5f", "#b95a42") +
      rect(-15, -97, 30, 10, "#b95a42", 4) +
      repeat(4, (i) =>
        strokedPath(
          `M-26 ${-60 + i * 14}l6.5 -6l6.5 6l6.5 -6l6.5 6l6.5 -6l6.5 6l6.5 -6l6.5 6`,
          i % 2 ? "#ffd166" : "#fff3d6",
          3,
        ),
      ) +
      rect(-30, -7, 60, 7, "#b95a42"),
  },
  jacket: {
    synonyms: "jackets",
    // The pale shirt is painted before the lapels, which cover its slanted edges; the closing line
    // begins at y -56, where the lapels meet.
    draw: () =>
      longTop("#3f6fb0", "#2c4f80") +
      filledPath("M-12 -94L0 -60L12 -94Z", "#fff3d6") +
      filledPath("M-14 -94L0 -56L-16 -66ZM14 -94L0 -56L16 -66Z", "#2c4f80") +
      strokedPath("M0 -56V0", "#1d3557", 4) +
      rect(-24, -34, 16, 12, "#2c4f80", 2) +
      rect(8, -34, 16, 12, "#2c4f80", 2),
  },
  suit: {
    // Shirt, tie and lapels must keep this order: the tie lies on the shirt, and the lapels frame
    // both.
    draw: () =>
      longTop("#34435e", "#1f2a40") +
      filledPath("M-14 -94L0 -48L14 -94Z", "#ffffff") +
      filledPath("M-4 -86H4L3 -78L6 -58L0 -50L-6 -58L-3 -78Z", "#e5383b") +
      filledPath("M-14 -94L0 -48L-20 -66ZM14 -94L0 -48L20 -66Z", "#26324a") +
      strokedPath("M0 -48V0", "#1f2a40", 3) +
      circle(5, -32, 2.6, "#c9d5e0") +
      circle(5, -18, 2.6, "#c9d5e0"),
  },
  pajamas: {
    synonyms: "pyjamas",
    // The exclamation marks only satisfy the type checker, which does not know that every inner
    // array holds two numbers.
    draw: () =>
      longTop("#b8a1e8", "#8a74c4") +
      strokedPath("M0 -92V0", "#8a74c4", 3) +
      [
        [-18, -70],
        [16, -62],
        [-14, -38],
        [18, -26],
        [-18, -12],
      ]
        .map(([x, y]) => circle(x!, y!, 4, "#fff3a8"))
        .join(""),
  },
  skirt: {
    draw: () =>
      filledPath("M-24 -78H24L46 -4Q0 10 -46 -4Z", "#ef476f") +
      rect(-26, -86, 52, 11, "#b5203f", 3) +
      strokedPath("M-12 -74L-22 -2M0 -74V2M12 -74L22 -2", "#b5203f", 3),
  },
  vest: {
    draw: () =>
      filledPath("M-26 -94L-12 -94L0 -60L12 -94L26 -94L30 -60V0L0 -10L-30 0V-60Z", "#6b7f4a") +
      strokedPath("M0 -60V-10", "#4a5a32", 3) +
      [-48, -34, -20].map((y) => circle(5, y, 2.6, "#ffd166")).join(""),
  },
  belt: {
    // The inner rectangle has the same brown as the strap, so the gold one around it looks like an
    // open buckle.
    draw: () =>
      `<ellipse cx="0" cy="-30" rx="54" ry="24" fill="none" stroke="#8a5a3b" stroke-width="14"/>${rect(-16, -22, 32, 26, "#e0aa1e", 4)}${rect(-9, -15, 18, 12, "#8a5a3b", 2)}`,
  },
  necklace: {
    // The pendant hangs from the lowest point of the chain and covers the bead in the middle.
    draw: () =>
      strokedPath("M-36 -90Q-34 -30 0 -26Q34 -30 36 -90", "#e0aa1e", 4) +
      repeat(9, (i) => {
        // Runs from 0.1 to 0.9, so no bead sits on the two open ends of the chain.
        const t = (i + 1) / 10;
        // A parabola that approximates the chain's curve: the middle bead is at 0, -28 and the
        // first at -28.8, about -67.7.
        return circle(-36 + 72 * t, -90 + 4 * 62 * t * (1 - t), 5, "#fffdf5");
      }) +
      filledPath("M0 -28L12 -14L0 4L-12 -14Z", "#e5383b"),
  },
  earrings: {
    synonyms: "earring",
    // The whole gem is filled first, then its upper half again in a lighter colour, down to its
    // widest line at y -34.
    draw: () =>
      [-24, 24]
        .map(
          (x) =>
            strokedPath(`M${x} -72V-58`, "#e0aa1e", 4) +
            circle(x, -76, 5, "#e0aa1e") +
            filledPath(`M${x} -58L${x + 14} -34L${x} -8L${x - 14} -34Z`, "#1fc4bd") +
            filledPath(`M${x} -58L${x + 14} -34H${x - 14}Z`, "#9ff0ea"),
        )
        .join(""),
  },
  bracelet: {
    // The beads follow the lower front of the oval: the middle one is at y -12 and the outer ones
    // at -20. The colour list needs one entry for each of the five beads.
    draw: () =>
      `<ellipse cx="0" cy="-34" rx="44" ry="28" fill="none" stroke="#e0aa1e" stroke-width="9"/>${repeat(5, (i) => circle(-32 + i * 16, -12 + Math.abs(i - 2) * -4, 7, ["#e5383b", "#2f6fde", "#38a04a", "#ff85b3", "#8a4fcf"][i]!))}`,
  },
  ring: {
    // The key does not hide the helper of the same name, so this calls the function above. The
    // stone is painted after the band and covers its top.
    draw: () =>
      ring(0, -34, 28, "#e0aa1e", 9) +
      filledPath("M-16 -76L-8 -88H8L16 -76L0 -58Z", "#8fe3ff") +
      filledPath("M-16 -76H16L0 -58Z", "#4db8f0"),
  },
  sock: {
    // The white cuff is slightly wider than the leg and covers its top edge.
    draw: () =>
      filledPath("M-18 -92H14V-40L40 -20Q50 0 30 2H4Q-18 0 -18 -30Z", "#38a04a") +
      rect(-20, -96, 36, 14, "#ffffff", 3) +
      strokedPath("M-18 -66H14M-18 -54H14", "#ffffff", 5),
  },
};
