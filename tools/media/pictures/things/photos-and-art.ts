/*
 * Composes photos, portraits and other pictures within pictures out of people from the cast and
 * named drawings. People are drawn in a neutral pose at full size, then shrunk and moved by a
 * group, and clip paths cut them off at the edge of the photo. Entries with people give their
 * visibleArea by hand, in the same coordinates as the frame or group they draw.
 */
import { PEOPLE } from "../people/cast.ts";
import { drawPerson } from "../people/draw-person.ts";
import type { FacialExpression } from "../people/look.ts";
import { circle, filledPath, rect, repeat, strokedPath } from "../svg.ts";
import { placedDrawing } from "./drawings.ts";
import type { OwnDrawings } from "./own-drawings.ts";

/**
 * The scale applies before the shift, so the person's origin ends up at y = 40, below the photo.
 * The caller has to clip the result. The name must exist in PEOPLE, as the lookup isn't checked.
 */
const inPhoto = (who: string, x: number, face: FacialExpression) =>
  `<g transform="translate(${x} 40) scale(.45)">${drawPerson(PEOPLE[who]!.looks[0]!, {}, face).svg}</g>`;

/**
 * Both halves draw the whole photo and keep one side of the same jagged line, so the torn edges
 * match. Side -1 keeps the left, moves it 11 left and tilts it by -8 degrees. The ids contain the
 * name because both halves end up in one picture and need their own clip paths.
 */
const tornPhotoHalf = (side: -1 | 1, who: string) =>
  `<g transform="translate(${side * 11} 0) rotate(${side * 8})"><clipPath id="torn-${who}">` +
  `<path d="M${side * 66} -124H3L-7 -104L5 -84L-6 -64L6 -44L-6 -24L4 0H${side * 66}Z"/></clipPath>` +
  `<g clip-path="url(#torn-${who})">${rect(-62, -116, 124, 116, "#ffffff", 4)}${rect(-53, -107, 106, 86, "#bfe3f7")}` +
  `<clipPath id="torn-inside-${who}"><rect x="-53" y="-107" width="106" height="86"/></clipPath>` +
  `<g clip-path="url(#torn-inside-${who})">${inPhoto(who, side * 27, "smile")}</g></g></g>`;

export const PHOTOS_AND_ART: OwnDrawings = {
  photo: {
    synonyms: "photograph-on-paper snapshot polaroid",
    visibleArea: { x: -44, y: -106, width: 88, height: 106 },
    draw: () =>
      rect(-44, -106, 88, 106, "#ffffff", 4) +
      `<clipPath id="photo"><rect x="-36" y="-98" width="72" height="72"/></clipPath>${rect(-36, -98, 72, 72, "#bfe3f7")}` +
      `<g clip-path="url(#photo)"><g transform="translate(-17 44) scale(.43)">${drawPerson(PEOPLE.carmen!.looks[0]!, {}).svg}</g><g transform="translate(17 44) scale(.43)">${drawPerson(PEOPLE.ramon!.looks[0]!, {}).svg}</g></g>`,
  },
  family: {
    visibleArea: { x: -62, y: -112, width: 124, height: 112 },
    // The person in the middle is last in the list and so stands in front of the other two.
    draw: () =>
      (
        [
          ["ana", -34],
          ["luis", 34],
          ["sofia", 0],
        ] as const
      )
        .map(
          ([who, x]) =>
            `<g transform="translate(${x} 0) scale(.36)">${drawPerson(PEOPLE[who]!.looks[0]!, {}).svg}</g>`,
        )
        .join(""),
  },
  "torn-wedding-photo": {
    synonyms: "torn-photo",
    visibleArea: { x: -86, y: -126, width: 172, height: 134 },
    draw: () => tornPhotoHalf(-1, "bride") + tornPhotoHalf(1, "groom"),
  },
  "childs-drawing": {
    synonyms: "drawing-of-a-child sketch",
    // The arcs end .1 beside their start, which makes them almost full circles. With identical
    // ends, SVG would draw no arc at all.
    draw: () =>
      rect(-58, -92, 116, 92, "#ffffff", 3) +
      strokedPath("M-40 -14V-44H-4V-14ZM-44 -44L-22 -66L0 -44", "#e5383b", 4) +
      strokedPath("M-26 -14V-30H-16V-14", "#7a4a30", 3.4) +
      strokedPath("M24 -14V-36M24 -50a9 9 0 1 0 .1 0M14 -30L24 -34L34 -30M17 -6L24 -16L31 -6", "#2f6fd1", 4) +
      strokedPath("M44 -80a8 8 0 1 0 .1 0M44 -64v7M32 -72h-6M36 -62l-4 5", "#ffb703", 4) +
      `<g transform="rotate(32 60 -30)">${rect(54, -66, 12, 52, "#2b9a5b", 2)}${filledPath("M54 -14L60 2L66 -14Z", "#ffe0b0")}</g>`,
  },
  "noble-portrait": {
    synonyms: "nobleman count baron",
    // The collar's circles follow a parabola: the outer ones lie at -46 and the middle one, i = 5,
    // at -38. The head and then the crown are placed on top.
    draw: () =>
      rect(-58, -140, 116, 140, "#c9922b", 8) +
      rect(-52, -134, 104, 128, "#f0c24b", 5) +
      rect(-44, -126, 88, 112, "#3c5a4a") +
      filledPath("M-42 -14Q-40 -44 0 -46Q40 -44 42 -14Z", "#8e2242") +
      strokedPath("M0 -40V-16", "#f0c24b", 4) +
      repeat(11, (i) =>
        circle(-30 + i * 6, -46 + 8 * (1 - ((i - 5) / 5) ** 2), 8.5, i % 2 ? "#ffffff" : "#dfe5ec"),
      ) +
      placedDrawing("cat-face", 0, -46, 66) +
      placedDrawing("crown", 0, -94, 34),
  },
  "butterfly-collection": {
    synonyms: "collection",
    draw: () =>
      rect(-80, -112, 160, 112, "#8a5a3b", 6) +
      rect(-71, -103, 142, 94, "#fff8e6", 3) +
      ["red", "blue", "yellow", "green", "purple", "orange"]
        .map((color, i) =>
          placedDrawing(`butterfly@${color}`, -46 + (i % 3) * 46, -58 + Math.floor(i / 3) * 46, 40),
        )
        .join(""),
  },
};
