// Draws what people wear on their body.

import { circle, filledPath, rect, shade, strokedPath } from "../svg.ts";
import { isWoman, type Look, type ShirtStyle } from "./look.ts";
import type { Pose } from "./poses.ts";

/** Shortens long dresses when legs move, and lays skirts over the thighs of seated people. */
export function clothesForPose(look: Look, { seated, legs, legless }: Pose): Look {
  // Both garments are one piece in the color of the top, so they need the same treatment when the
  // person sits down.
  const dress = look.coat === "dress" || look.coat === "gown";
  // Without its coat, the look is drawn as a shirt. The lower part takes the color of the top, so
  // that it still reads as one garment, and shadowOfShirt then sees two equal colors and leaves
  // out the dark hem line. The look is copied, since the caller's object also serves other poses.
  if (seated && dress) return { ...look, coat: undefined, bottom: look.top, skirt: false, shorts: true };
  if (seated && look.coat === "robe") return { ...look, coat: undefined, bottom: look.top };
  // A plain skirt keeps its own color, unlike the dress above, because it is a separate garment.
  // Robes have already returned at this point.
  if (seated && look.skirt) return { ...look, skirt: false, shorts: true };
  // A gown reaches down to about -12 and would hide legs that move, whereas a dress ends at about
  // -66. In the remaining cases the caller's own object comes back, not a copy, so the result must
  // not be modified.
  return look.coat === "gown" && (legs || legless) ? { ...look, coat: "dress" } : look;
}

const cape = (outside: string) =>
  filledPath("M-30 -210Q-76 -120 -68 -36Q-34 -20 0 -32Q34 -20 68 -36Q76 -120 30 -210Z", outside);
/**
 * These strings are built once, when the module loads, so their colors cannot depend on the look.
 * drawPerson puts them first into the picture, which places them behind the hair, arms and body.
 * The wing is described only once, for the right side, and a scale of -1 mirrors it.
 */
export const ON_BACK: Record<NonNullable<Look["back"]>, string> = {
  cape: cape("#d62839"),
  "dark cape":
    cape("#2b2336") +
    filledPath("M-30 -200Q-60 -110 -54 -40H54Q60 -110 30 -200Z", "#a3172c") +
    filledPath("M-16 -200L-58 -246L-40 -190ZM16 -200L58 -246L40 -190Z", "#a3172c"),
  wings: [-1, 1]
    .map(
      (side) =>
        `<g transform="scale(${side} 1)" opacity=".85">${filledPath("M20 -180Q70 -270 118 -246Q130 -190 20 -170Z", "#bfe6ff")}${filledPath("M20 -168Q90 -160 92 -112Q54 -96 20 -150Z", "#dff4ff")}</g>`,
    )
    .join(""),
};

/**
 * Three parallel stripes from the left shoulder to the right hip. The first runs from -34, -200 to
 * 16, -128, and the third from -18, -206 to 30, -128.
 */
export const SASH = ["#1f7a4d", "#ffffff", "#c1121f"]
  .map((color, i) => strokedPath(`M${-34 + i * 8} -${200 + i * 3}L${16 + i * 7} -128`, color, 8))
  .join("");

/**
 * The color is used for more than sleeves: drawPerson also hands it to torso as the cloth of the
 * whole upper body. Where a coat has a fixed color, the top shows only in details, such as the
 * doctor's neckline or the tie of the suit.
 */
export function sleeveColor({ coat, top }: Look): string {
  if (coat === "doctor" || coat === "chef") return "#ffffff";
  if (coat === "suit") return "#34435e";
  if (coat === "uniform") return "#2f5f9e";
  if (coat === "pilot") return "#26324d";
  return top;
}

/**
 * A dark strip on the trousers or skirt, just below the hem. Garments that cover the hips do not
 * need it, and equal colors mean a single garment. The colors are compared as text, so they must
 * be written identically to count as equal.
 */
export const shadowOfShirt = ({ coat, bottom, top }: Look) =>
  coat === "dress" || coat === "gown" || coat === "robe" || bottom === top
    ? ""
    : filledPath("M-28 -130H28L27 -114Q0 -106 -27 -114Z", shade(bottom, 0.82));

/**
 * Is drawn before the shirt and starts above its hem, at -134 or -140 against -125 at the sides,
 * so that no gap opens at the waist.
 */
export const hips = (look: Look) =>
  look.skirt
    ? `<path d="M-25 -140L25 -140Q40 -100 46 -72Q0 -60 -46 -72Q-40 -100 -25 -140Z" fill="${look.bottom}"/>`
    : `<path d="M-27 -134L27 -134L26 -112Q0 -104 -26 -112Z" fill="${look.bottom}"/>`;

/** The left side is darker, because the light comes from the upper right. */
function shirtWithoutDetails(look: Look, cloth: string): string {
  // With 29, the waist is as wide as the hem and the side is nearly straight. With 25, it narrows
  // and widens again.
  const waist = isWoman(look) ? 25 : 29;
  // One side from the armpit to the hem. The outline and the darker strip share it, so their edges
  // coincide. The right side is written out separately in the outline, in the opposite direction,
  // and has to change along with this.
  const side = (x: 1 | -1) => `${x * 41} -189L${x * (waist + 2)} -160Q${x * waist} -146 ${x * 29} -125`;
  return (
    filledPath(
      `M-15 -213Q-42 -210 ${side(-1)}Q0 -117 29 -125Q${waist} -146 ${waist + 2} -160L41 -189Q42 -210 15 -213Q0 -205 -15 -213Z`,
      cloth,
    ) + filledPath(`M-22 -212Q-42 -210 ${side(-1)}L-15 -121Q-24 -160 -22 -212Z`, shade(cloth, 0.91))
  );
}

const collar = (color: string) =>
  filledPath("M-13 -215L-20 -209L-11 -194L0 -202L11 -194L20 -209L13 -215Q0 -204 -13 -215Z", color);

/**
 * Only the details that lie on the plain shirt. Inside these functions, collar(...) is the helper
 * above, not the entry of the same name.
 */
const SHIRTS: Record<ShirtStyle, (look: Look, cloth: string) => string> = {
  // Leaves the cloth bare, which is different from a look without a shirt style: torso gives that
  // one a round neck.
  none: () => "",
  "round neck": (_, cloth) => strokedPath("M-14 -212Q0 -195 14 -212", shade(cloth, 0.82), 3.6),
  "v-neck": ({ skin }, cloth) =>
    filledPath("M-14 -213L0 -186L14 -213Z", skin) +
    strokedPath("M-14 -212L0 -186L14 -212", shade(cloth, 0.82), 3.6),
  collar: (_, cloth) =>
    strokedPath("M0 -200V-170", shade(cloth, 0.8), 3) +
    collar(shade(cloth, 0.84)) +
    circle(0, -184, 1.8, "#ffffff"),
  buttons: (_, cloth) =>
    strokedPath("M0 -200V-121", shade(cloth, 0.8), 2.6) +
    [-184, -164, -144].map((y) => circle(0, y, 2.2, "#ffffff")).join("") +
    collar(shade(cloth, 1.14)),
  // Reading SHIRTS inside its own definition works because the function runs only after the table
  // is complete. The neckline comes last and lies over the stripes.
  striped: (look, cloth) =>
    strokedPath("M-34 -182H34M-30 -164H30M-27 -146H27M-26 -129H26", "#ffffff", 6) +
    SHIRTS["round neck"](look, cloth),
  cardigan: (_, cloth) =>
    filledPath("M-14 -213Q0 -204 14 -213L8 -164L13 -120Q0 -118 -13 -120L-8 -164Z", "#fff8ee") +
    strokedPath("M-14 -212L-8 -164L-13 -121M14 -212L8 -164L13 -121", shade(cloth, 0.82), 3.4),
  // The empty look is enough because the round neck uses only the cloth. If that entry ever reads
  // the look, it needs the real one here. The bib has the color of the trousers, so both appear as
  // one piece.
  dungarees: ({ bottom }, cloth) =>
    SHIRTS["round neck"]({} as Look, cloth) +
    strokedPath("M-17 -172L-23 -208M17 -172L23 -208", bottom, 7) +
    filledPath("M-19 -176H19Q20 -150 29 -125Q0 -117 -29 -125Q-20 -150 -19 -176Z", bottom) +
    strokedPath("M-9 -160H9V-148Q0 -143 -9 -148Z", shade(bottom, 0.82), 2.6) +
    circle(-16, -171, 3, "#ffd166") +
    circle(16, -171, 3, "#ffd166"),
};

/**
 * Each coat starts from the same plain shirt and lays its parts over it, in the order of the
 * string. The shirt style counts only in the default case, so a look with one of these coats never
 * shows its buttons or stripes.
 */
export function torso(look: Look, sleeve: string): string {
  const shirt = shirtWithoutDetails(look, sleeve);
  switch (look.coat) {
    case "doctor":
      return (
        shirt +
        `<path d="M-29 -150L29 -150L36 -84Q0 -74 -36 -84Z" fill="#fff"/><path d="M-13 -211L0 -168L13 -211Z" fill="${look.top}"/>` +
        strokedPath("M0 -168V-80M-26 -118h14M12 -118h14", "#cfd9e6", 3) +
        strokedPath("M-14 -211Q-22 -168 0 -158Q22 -168 14 -211", "#47566b", 4) +
        circle(0, -156, 6.5, "#8fa2ba")
      );
    case "suit":
      return (
        shirt +
        `<path d="M-13 -213L0 -160L13 -213Z" fill="#fff"/><path d="M-4 -207L4 -207L3 -198L6 -172L0 -162L-6 -172L-3 -198Z" fill="${look.top}"/>` +
        strokedPath(
          "M-15 -212L-19 -190L-13 -187L0 -160L13 -187L19 -190L15 -212M0 -160V-122",
          shade(sleeve, 0.68),
          2.6,
        )
      );
    // Here the cloth is still the person's own top, since sleeveColor has no fixed color for it.
    // The bib covers only the middle, and the sides and sleeves keep that color.
    case "apron":
      return (
        shirt +
        `<path d="M-18 -182L18 -182L27 -130Q32 -96 30 -88L-30 -88Q-32 -96 -27 -130Z" fill="#fff4dc"/>` +
        strokedPath("M-18 -182L-16 -210M18 -182L16 -210", "#fff4dc", 5) +
        strokedPath("M-14 -128H14V-112Q0 -106 -14 -112Z", "#e3cfa6", 2.8)
      );
    case "chef":
      return (
        shirt +
        [-190, -170, -150].map((y) => circle(-7, y, 2.6, "#8d99a8") + circle(7, y, 2.6, "#8d99a8")).join("")
      );
    case "uniform":
      return shirt + circle(15, -182, 5, "#ffd166") + strokedPath("M-28 -132h56", "#1f3f6b", 7);
    case "pilot":
      return (
        shirt +
        `<path d="M-13 -211L0 -165L13 -211Z" fill="#fff"/><path d="M-4 -207L4 -207L6 -172L0 -164L-6 -172Z" fill="#26324d"/>` +
        strokedPath("M-40 -192h12M28 -192h12", "#ffd166", 4) +
        circle(16, -178, 4, "#ffd166")
      );
    // The skirt part begins at -130, above the shirt's hem, and the band at -132 covers the seam.
    // The gown and the robe are built in the same way, but reach almost to the feet.
    case "dress":
      return `${shirt}<path d="M-29 -130L29 -130Q44 -96 50 -66Q0 -52 -50 -66Q-44 -96 -29 -130Z" fill="${look.top}"/>${strokedPath("M-28 -132q28 8 56 0", shade(look.top, 0.8), 5)}`;
    case "gown":
      return `${shirt}<path d="M-29 -130L29 -130Q46 -70 66 -12Q0 8 -66 -12Q-46 -70 -29 -130Z" fill="${look.top}"/>${strokedPath("M-28 -132q28 8 56 0M-14 -108Q-26 -60 -32 -10M14 -108Q26 -60 32 -10", shade(look.top, 0.88), 4)}`;
    case "robe":
      return `${shirt}<path d="M-29 -134L29 -134Q44 -70 52 -14Q0 2 -52 -14Q-44 -70 -29 -134Z" fill="${look.top}"/>${strokedPath("M0 -196V-10M-18 -120Q-26 -60 -30 -14M18 -120Q26 -60 30 -14", shade(look.top, 0.7), 3.4)}${filledPath("M-10 -210L10 -210L15 -172L0 -178L-15 -172Z", "#ffffff")}`;
    // The two panels end at -12 and 12, so a strip of the shirt stays visible between them.
    case "vest":
      return `${shirt}<path d="M-30 -211L-12 -208L-12 -124L-29 -126L-41 -190ZM30 -211L12 -208L12 -124L29 -126L41 -190Z" fill="#ffb703"/>${strokedPath("M-36 -160h23M13 -160h23", "#f4f6f8", 6)}`;
    case "hoodie":
      return `${shirt}${strokedPath("M-20 -211Q0 -186 20 -211", shade(look.top, 0.8), 8)}${strokedPath("M-6 -197v17M6 -197v17", "#fff", 2.5)}${strokedPath("M-15 -126L-11 -148H11L15 -126", shade(look.top, 0.8), 2.8)}`;
    case "pajamas":
      return `${shirt}${strokedPath("M-26 -206L-20 -126M-13 -208L-10 -124M13 -208L10 -124M26 -206L20 -126", "#ffffff", 3)}${filledPath("M-15 -212L0 -190L15 -212L20 -204L4 -184H-4L-20 -204Z", "#ffffff")}${[-172, -152, -134].map((y) => circle(0, y, 2.8, "#ffffff")).join("")}`;
    case "priest":
      return `${shirt}${rect(-11, -213, 22, 9, "#ffffff", 3)}${strokedPath("M-16 -208Q-12 -176 0 -168Q12 -176 16 -208", "#d9b45a", 2.4)}${strokedPath("M0 -168v20M-6 -161h12", "#e9c46a", 4.4)}`;
    case "nurse":
      return `${shirt}${strokedPath("M-10 -209L0 -192L10 -209", "#fff", 5)}${rect(10, -178, 14, 14, "#fff", 3)}${strokedPath("M17 -175v8M13 -171h8", "#ef476f", 3)}`;
    default:
      return shirt + SHIRTS[look.shirt ?? "round neck"](look, sleeve);
  }
}
