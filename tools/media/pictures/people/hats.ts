/*
 * Draws what a person wears on the head as SVG markup and tells how much height it adds. Both
 * functions read the coat as well as the hat, because some coats bring their own headgear. Shapes
 * are placed around x 0 and HEAD_Y, and later parts of a string are painted over earlier ones. Two
 * local helpers build the peaked caps and the domed helmets, so that these differ in color and
 * extras only.
 */
import { circle, oval, rect, shade, strokedPath } from "../svg.ts";
import { HEAD_Y } from "./face.ts";
import type { Look } from "./look.ts";

/**
 * The first match wins, so special hats must stand before the general test for a hat, which gives
 * 12. Hair counts only without a hat: an afro alone gives 15, but 12 under a straw hat.
 */
export const hatHeight = ({ coat, hat, hairStyle }: Look) =>
  hat === "witch" || hat === "elf"
    ? 62
    : hat === "roman"
      ? 40
      : coat === "chef"
        ? 38
        : hat === "crown"
          ? 22
          : hat
            ? 12
            : hairStyle === "afro" || hairStyle === "bun"
              ? 15
              : hairStyle === "curly"
                ? 9
                : 0;

/**
 * The hat is renamed to kind, since the function itself has its name. A uniform, pilot or chef
 * coat decides before the hat is looked at.
 */
export function hat({ coat, hat: kind }: Look): string {
  const y = HEAD_Y;
  const peaked = (cloth: string, band: string) =>
    `<path d="M-38 ${y - 22}Q-46 ${y - 52} 0 ${y - 54}Q46 ${y - 52} 38 ${y - 22}Z" fill="${cloth}"/>` +
    `<path d="M-36 ${y - 26}h72l6 9q-42 -10 -80 0z" fill="${band}"/>${circle(0, y - 38, 5.5, "#ffd166")}`;
  // The rim is painted over the shell in a darker tone of the same color, so one color is enough
  // for a new helmet.
  const dome = (color: string) =>
    `<path d="M-39 ${y - 14}Q-40 ${y - 54} 0 ${y - 55}Q40 ${y - 54} 39 ${y - 14}Z" fill="${color}"/>` +
    `<path d="M-44 ${y - 18}Q0 ${y - 28} 50 ${y - 18}L50 ${y - 11}Q0 ${y - 20} -44 ${y - 11}Z" fill="${shade(color, 0.82)}"/>`;
  if (coat === "uniform") return peaked("#2f5f9e", "#1f3f6b");
  if (coat === "pilot") return peaked("#f4f6f8", "#26324d");
  if (coat === "chef") {
    return `<path d="M-30 ${y - 26}Q-52 ${y - 70} -20 ${y - 72}Q0 ${y - 92} 20 ${y - 72}Q52 ${y - 70} 30 ${y - 26}Z" fill="#fff"/><path d="M-31 ${y - 34}h62v12h-62z" fill="#e8edf3"/>`;
  }
  switch (kind) {
    case "helmet":
      return dome("#ffc300");
    case "soldier":
      return dome("#6b7f4a");
    case "fire":
      return dome("#d62828") + circle(0, y - 36, 6, "#ffd166");
    case "woolly":
      return `<path d="M-38 ${y - 14}Q-40 ${y - 52} 0 ${y - 53}Q40 ${y - 52} 38 ${y - 14}Z" fill="#e76f51"/>${rect(-41, y - 24, 82, 14, "#f6ede0", 7)}${circle(0, y - 56, 9, "#f6ede0")}`;
    case "witch":
      return `${oval(0, y - 26, 62, 9, "#2a1b4d")}<path d="M-34 ${y - 28}Q-10 ${y - 60} 6 ${y - 108}Q18 ${y - 100} 14 ${y - 84}Q20 ${y - 50} 34 ${y - 28}Z" fill="#3b2667"/>${strokedPath(`M-31 ${y - 32}q31 7 62 0`, "#ff8c1a", 7)}`;
    case "roman":
      // The crest comes before the dome, which hides its lower edge. The cheek pieces come last
      // and hang over the sides of the face.
      return (
        `<path d="M-8 ${y - 50}Q-40 ${y - 92} 4 ${y - 96}Q50 ${y - 90} 46 ${y - 48}Q30 ${y - 66} -8 ${y - 50}Z" fill="#d62828"/>` +
        dome("#e0aa1e") +
        `<path d="M-39 ${y - 18}V${y + 22}Q-30 ${y + 26} -24 ${y + 18}L-28 ${y - 14}ZM39 ${y - 18}V${y + 22}Q30 ${y + 26} 26 ${y + 18}L28 ${y - 14}Z" fill="#c9922b"/>`
      );
    case "elf":
      return (
        `<path d="M-34 ${y}L-58 ${y - 12}L-36 ${y + 16}ZM34 ${y}L58 ${y - 12}L36 ${y + 16}Z" fill="#f2c199"/>` +
        `<path d="M-38 ${y - 16}Q-34 ${y - 60} 0 ${y - 78}Q34 ${y - 96} 62 ${y - 62}Q40 ${y - 66} 38 ${y - 16}Z" fill="#2b9348"/>` +
        `${rect(-41, y - 24, 82, 13, "#d62828", 6)}${circle(62, y - 58, 8, "#ffd166")}`
      );
    case "straw":
      return `${oval(0, y - 20, 66, 11, "#e9c46a")}<path d="M-32 ${y - 22}Q-30 ${y - 56} 0 ${y - 56}Q30 ${y - 56} 32 ${y - 22}Z" fill="#f2d38a"/>${strokedPath(`M-32 ${y - 25}q32 7 64 0`, "#c1553b", 6)}`;
    case "veil":
      // Only the flowers are drawn here, as hairBehind draws the cloth. They follow an arch: the
      // middle one is at y - 42, and the outer ones are about 8 lower, since 24 * 0.34 is 8.16.
      return [-24, -12, 0, 12, 24]
        .map((x, i) => circle(x, y - 42 + Math.abs(x) * 0.34, 6, i % 2 ? "#ffffff" : "#ffb3c7"))
        .join("");
    case "crown":
      // The jewels sit 1 above the three points of the crown, and the middle point is 6 higher
      // than the others.
      return `<path d="M-32 ${y - 28}L-38 ${y - 62}L-18 ${y - 46}L0 ${y - 68}L18 ${y - 46}L38 ${y - 62}L32 ${y - 28}Q0 ${y - 36} -32 ${y - 28}Z" fill="#ffc300"/>${[-38, 0, 38].map((x) => circle(x, x ? y - 63 : y - 69, 4.5, "#ef476f")).join("")}`;
    default:
      return "";
  }
}
