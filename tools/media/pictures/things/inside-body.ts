/*
 * Builds SVG markup for organs, bones, vessels and nerves, with x = 0 as the middle of the body.
 * Symmetric parts are written for one side and mirrored, and the vessel and nerve pictures start
 * from one shared body silhouette. Several drawings paint the same shape twice, first wider in a
 * dark color and then narrower in a light one, so the dark color is left as a rim.
 */
import { circle, filledPath, rect, repeat, strokedPath } from "../svg.ts";
import type { OwnDrawings } from "./own-drawings.ts";

const OUTLINE = "#cfe3f2";

/**
 * This is a finished string, built once when the module loads. It has to be the first term
 * wherever it is used, or it would cover what lies inside the body.
 */
const outline =
  circle(0, -92, 14, OUTLINE) +
  rect(-6, -82, 12, 14, OUTLINE) +
  strokedPath("M-18 -68Q-32 -52 -32 -22M18 -68Q32 -52 32 -22", OUTLINE, 10) +
  filledPath("M-22 -73H22Q20 -50 16 -30H-16Q-20 -50 -22 -73Z", OUTLINE) +
  strokedPath("M-10 -30V4M10 -30V4", OUTLINE, 13);

/**
 * The mirror line is x = 0, so d describes the side with positive x only. Paths that start at x =
 * 0 meet their mirror image there without a gap.
 */
const bothSides = (d: string, color: string, width: number) =>
  `${strokedPath(d, color, width)}<g transform="scale(-1 1)">${strokedPath(d, color, width)}</g>`;

const BONE = "#f4f1e6";
const BONE_EDGE = "#b9a98a";

export const INSIDE_BODY: OwnDrawings = {
  stomach: {
    isBodyPart: true,
    draw: () =>
      filledPath(
        "M-10 -96H6V-70Q40 -84 46 -50Q48 -8 6 -4Q-34 -2 -48 -18L-42 -32Q-22 -20 -8 -30Q6 -44 -10 -66Z",
        "#f08a8a",
      ) + strokedPath("M14 -58Q36 -56 28 -30T-4 -16", "#ffc2c2", 5),
  },
  intestines: {
    isBodyPart: true,
    synonyms: "intestine bowels gut",
    // Each rim is half the difference of the two widths: (19 - 13) / 2 = 3 for the large one, (10
    // - 6) / 2 = 2 for the small one. The large one is finished first so that the small one lies
    // on top.
    draw: () => {
      const large = "M-30 -6V-72Q-30 -84 -18 -84H22Q34 -84 34 -72V-18Q34 -6 20 -6Q8 -6 8 2";
      const small = "M-14 -66H16Q22 -60 16 -54H-10Q-18 -48 -10 -42H14Q22 -36 14 -30H-10Q-18 -24 -10 -18H6";
      return (
        strokedPath(large, "#b5525c", 19) +
        strokedPath(large, "#e8848c", 13) +
        strokedPath(small, "#c96a5a", 10) +
        strokedPath(small, "#f7b7a3", 6)
      );
    },
  },
  liver: {
    isBodyPart: true,
    draw: () =>
      filledPath(
        "M-56 -34Q-56 -66 -16 -66Q36 -68 56 -48Q40 -30 10 -24Q-10 0 -36 -2Q-56 -8 -56 -34Z",
        "#9c3b2e",
      ) + strokedPath("M-42 -44Q-30 -56 -6 -54", "#c96a5a", 6),
  },
  kidney: {
    isBodyPart: true,
    synonyms: "kidneys",
    // Only x values are multiplied by side, so -1 gives the mirror image at the same height: the
    // start point 12, -40 becomes -12, -40.
    draw: () =>
      [-1, 1]
        .map((side) =>
          filledPath(
            `M${side * 12} -40Q${side * 8} -66 ${side * 32} -66Q${side * 56} -60 ${side * 54} -34Q${side * 50} -6 ${side * 28} -8Q${side * 10} -12 ${side * 20} -30Q${side * 22} -38 ${side * 12} -40Z`,
            "#b5483c",
          ),
        )
        .join("") + strokedPath("M-18 -32Q-4 -28 -4 0M18 -32Q4 -28 4 0", "#f2cc8f", 5),
  },
  skeleton: {
    // All edges are painted before any bone color, so no dark line crosses a joint. The rim is 1.5
    // on both the bones, (8.6 - 5.6) / 2, and the skull, 16.5 - 15.
    draw: () => {
      const bones =
        "M0 -80V-42M-18 -74H18M-15 -64H15M-12 -54H12M-14 -40H14M-18 -74L-28 -44L-24 -24M18 -74L28 -44L24 -24M-9 -40L-12 -20L-11 0M9 -40L12 -20L11 0";
      return (
        circle(0, -98, 16.5, BONE_EDGE) +
        strokedPath(bones, BONE_EDGE, 8.6) +
        strokedPath(bones, BONE, 5.6) +
        circle(0, -98, 15, BONE) +
        circle(-5, -100, 4, "#37475a") +
        circle(6, -100, 4, "#37475a") +
        strokedPath("M-5 -89H6M-2 -91V-87M3 -91V-87", "#37475a", 1.4)
      );
    },
  },
  spine: {
    synonyms: "backbone spinal-column",
    draw: () => {
      // Half of edge is added on every side of the plate and of the stroke, so the first pass with
      // 2.6 shows as a rim of 1.3.
      const bones = (edge: number, color: string) =>
        repeat(9, (i) => {
          // For i = 4 this gives x of about 0.85, y = -50 and a half width of 16.6. Plates are 8
          // high at a step of 10.5, and the edge pass at 10.6 just closes the gaps between them.
          const [x, y] = [Math.sin(i * 0.75) * 6, -92 + i * 10.5];
          const width = 13 + i * 0.9;
          return (
            strokedPath(`M${x - width} ${y + 3}L${x} ${y}L${x + width} ${y + 3}`, color, 3.4 + edge) +
            rect(x - 7 - edge / 2, y - 4 - edge / 2, 14 + edge, 8 + edge, color, 3)
          );
        });
      return bones(2.6, BONE_EDGE) + bones(0, BONE);
    },
  },
  ribs: {
    isBodyPart: true,
    synonyms: "rib rib-cage",
    draw: () => {
      const cage = (color: string, extra: number) =>
        strokedPath("M0 -92V-44", color, 8 + extra) +
        repeat(6, (i) => {
          // The sine makes the middle ribs widest, close to 44 at i = 2.
          const [y, wide] = [-86 + i * 11, 30 + Math.sin((i + 1) * 0.5) * 14];
          // Rib 3 starts at y = -47, still on the breastbone that ends at -44. Rib 4 would start
          // at -36, below it, so from there on the ribs begin 14 away from the middle.
          const inner = i < 4 ? 0 : 14;
          return bothSides(
            `M${inner} ${y + 6}Q${wide * 0.6} ${y - 8} ${wide} ${y + 10}Q${wide + 3} ${y + 20} ${wide - 8} ${y + 22}`,
            color,
            5 + extra,
          );
        });
      return cage(BONE_EDGE, 2.6) + cage(BONE, 0);
    },
  },
  veins: {
    synonyms: "vein blood-vessels",
    draw: () => {
      // The trunk runs at x = 3, not 0, so that the red one and its blue mirror image lie side by
      // side: at a width of 2.8 each keeps 1.6 clear of the middle.
      const vessels =
        "M3 -64V-36L8 -20V2M3 -60Q18 -68 24 -54L32 -24M3 -48L14 -44M3 -40L13 -34M8 -16L13 -4M3 -64V-90L8 -98";
      return (
        outline +
        strokedPath(vessels, "#d62839", 2.8) +
        `<g transform="scale(-1 1)">${strokedPath(vessels, "#2f6fd1", 2.8)}</g>` +
        circle(2, -58, 5.5, "#d62839")
      );
    },
  },
  nerves: {
    synonyms: "nerve nervous-system",
    draw: () =>
      outline +
      strokedPath("M0 -88V-34", "#f08a00", 3.6) +
      bothSides(
        "M0 -70L18 -66L32 -24M0 -58L14 -52M0 -50L14 -42M0 -42L12 -34M0 -36L10 -26V3",
        "#f08a00",
        2.2,
      ) +
      circle(0, -95, 9, "#f28fb0") +
      strokedPath("M0 -103V-87M-6 -98Q-2 -96 -5 -92M6 -98Q2 -96 5 -92", "#c9557e", 1.6),
  },
};
