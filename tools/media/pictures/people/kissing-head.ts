/*
 * Draws a head in profile for a kiss, facing right, as one string of SVG shapes. The skin shape
 * comes first, and beard, cheek, lips, eye, hair, ear and glasses follow in painting order. The
 * beard, the mustache and the hair are chosen from the look, and whatever is absent adds an empty
 * string.
 */
import { filledPath, oval, shade, strokedPath } from "../svg.ts";
import { HEAD_Y } from "./face.ts";
import type { Look } from "./look.ts";

/** The distance of the lips from the middle of the head. */
export const LIPS_X = 43;

export function drawKissingHead({ skin, hairColor, hairStyle, beard, mustache, glasses }: Look): string {
  const y = HEAD_Y;
  const dark = shade(skin, 0.8);
  const ink = "#3a2c2c";
  const skull = filledPath(
    `M-35 ${y - 6}Q-35 ${y - 38} 0 ${y - 38}Q33 ${y - 38} 35 ${y - 8}Q35 ${y - 3} 39 ${y + 2}Q46 ${y + 8} 37 ${y + 11}` +
      `L37 ${y + 24}Q34 ${y + 38} 14 ${y + 38}Q-36 ${y + 36} -35 ${y - 6}Z`,
    skin,
  );
  const whiskers = beard
    ? filledPath(
        `M-12 ${y + 6}Q-16 ${y + 42} 14 ${y + 42}Q36 ${y + 42} 38 ${y + 26}L28 ${y + 25}Q26 ${y + 14} 12 ${y + 18}Q-2 ${y + 18} -4 ${y + 2}Z`,
        hairColor,
      )
    : "";
  // A beard includes the hair above the lip, so this part is drawn for either of the two.
  const upperLip =
    beard || mustache
      ? filledPath(`M39 ${y + 12}Q28 ${y + 10} 22 ${y + 20}Q32 ${y + 20} 40 ${y + 16}Z`, hairColor)
      : "";
  // A bald head keeps a patch at the back. All other styles share one shape, and spiky hair gets
  // its points on top of it at the end.
  const cap =
    hairStyle === "bald"
      ? filledPath(
          `M-34 ${y - 14}Q-42 ${y + 6} -28 ${y + 22}Q-18 ${y + 14} -14 ${y - 2}Q-22 ${y - 4} -34 ${y - 14}Z`,
          hairColor,
        )
      : filledPath(
          `M33 ${y - 20}Q26 ${y - 45} -2 ${y - 45}Q-44 ${y - 42} -41 ${y + 4}Q-40 ${y + 24} -27 ${y + 26}Q-15 ${y + 16} -15 ${y + 4}Q-6 ${y + 2} -4 ${y - 10}Q16 ${y - 12} 20 ${y - 26}Q26 ${y - 20} 33 ${y - 20}Z`,
          hairColor,
        );
  // The order matters: the ear must follow the hair, which would cover it, and the glasses follow
  // the ear so that their side piece stays visible. The lips are centered 4 before LIPS_X with a
  // radius of 5, so they reach 1 beyond it.
  return (
    skull +
    whiskers +
    oval(16, y + 13, 9, 6, "#ff6b6b", 0.55) +
    oval(LIPS_X - 4, y + 20, 5, 4.6, "#d6455d") +
    upperLip +
    strokedPath(`M17 ${y + 1}q6 5 12 0M29 ${y + 1}l4 2`, ink, 3) +
    strokedPath(`M16 ${y - 11}q7 -4 13 0`, shade(hairColor, 0.7), 3) +
    cap +
    oval(-9, y + 5, 6.5, 9, skin) +
    strokedPath(`M-11 ${y + 2}q5 2 2 7`, dark, 2) +
    (glasses
      ? `<circle cx="24" cy="${y}" r="9" fill="#fff" fill-opacity=".18" stroke="#3d4657" stroke-width="2.6"/>${strokedPath(`M15 ${y}H-6`, "#3d4657", 2.6)}`
      : "") +
    (hairStyle === "spiky"
      ? filledPath(
          `M-30 ${y - 30}L-26 ${y - 50}L-12 ${y - 42}L0 ${y - 56}L10 ${y - 42}L24 ${y - 48}L26 ${y - 30}Z`,
          hairColor,
        )
      : "")
  );
}
