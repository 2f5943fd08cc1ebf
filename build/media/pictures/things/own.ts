// Things that the icon sets lack or draw badly: about 100 wide, the foot at 0, 0.
import { circle, rect, repeat, stroke } from "../svg.ts";

/**
 * Drawings are SVG markup joined as strings. In SVG y grows downward, so heights above the foot
 * are negative, and later pieces are painted over earlier ones: changing their order can hide a
 * piece.
 */
export const OWN: Record<string, () => string> = {
  water: () =>
    `<path d="M-34 -100H34L25 -3Q24 0 20 0H-20Q-24 0 -25 -3Z" fill="#d9f2ff"/>` +
    `<path d="M-30.600 -66Q-15 -72 0 -66T30.600 -66L25 -6Q24 -4 20 -4H-20Q-24 -4 -25 -6Z" fill="#4db8f0"/>` +
    `<path d="M-30.600 -66Q-15 -72 0 -66T30.600 -66L30 -60Q15 -54 0 -60T-30 -60Z" fill="#8fd6fa"/>` +
    stroke("M-24 -92L-18 -14", "#ffffff", 5) +
    stroke("M-34 -100H34", "#ffffff", 4),
  parasol: () =>
    stroke("M-3 -96L12 0", "#b98755", 4) +
    `<path d="M-52 -62Q-44 -112 -4 -112Q42 -116 48 -76Q36 -84 30 -72Q18 -82 9 -69Q-4 -78 -14 -65Q-26 -74 -34 -62Q-44 -68 -52 -62Z" fill="#ef476f"/>` +
    `<path d="M-34 -62Q-32 -100 -4 -112Q-14 -90 -14 -65Q-26 -74 -34 -62ZM9 -69Q10 -96 -4 -112Q26 -100 30 -72Q18 -82 9 -69Z" fill="#fff6e5"/>`,
  // The windows start at -94 and step by 22 with a width of 14, so the fifth ends at -94 + 88 + 14
  // = 8, clear of the front window that begins at 20.
  train: () =>
    `<path d="M-100 -34H18Q40 -33 50 -14Q53 -6 46 -6H-100Z" fill="#f7f9fc"/>` +
    `<path d="M-100 -13H51Q52 -6 46 -6H-100Z" fill="#e63946"/><path d="M20 -28Q34 -26 41 -15H22Z" fill="#35608a"/>` +
    repeat(5, (i) => rect(-94 + i * 22, -27, 14, 10, "#bfe9ff", 1)) +
    stroke("M-54 -34v28", "#c3ccd8", 1.4) +
    circle(45, -10, 2, "#ffd166") +
    rect(-98, -6, 142, 3, "#3b4556") +
    [-88, -70, -40, -22, 12, 30].map((x) => circle(x, -3, 4, "#3b4556")).join(""),
  // The legs reach up to -58 while the top spans -66 to -57, so the top has to come after them to
  // cover their upper ends.
  table: () =>
    rect(-44, -58, 7, 58, "#8a5a3b", 2) +
    rect(37, -58, 7, 58, "#8a5a3b", 2) +
    rect(-52, -66, 104, 9, "#c4895a", 3) +
    rect(-52, -59, 104, 4, "#a9713f", 2),
  box: () =>
    `<path d="M-44 -56H44V0H-44Z" fill="#d9a066"/><path d="M-44 -56H44V-48H-44Z" fill="#b87f47"/>` +
    `<path d="M-44 -56L-62 -42L-50 -36L-44 -48ZM44 -56L62 -42L50 -36L44 -48Z" fill="#e8b97f"/>` +
    rect(-9, -48, 18, 18, "#f0d3a3"),
  paper: () =>
    `<path d="M-42 0L-26 -22H46L34 0Z" fill="#ffffff"/>${stroke("M-22 -17H34M-26 -11H28M-30 -5H8", "#8ea3bd", 2)}`,
};
