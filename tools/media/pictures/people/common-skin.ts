import type { Figure, PersonFigure } from "../figure.ts";
import { CAST, PEOPLE } from "./cast.ts";
import type { Look } from "./look.ts";

/**
 * If only some of the people are pointed at or angry, returns one skin color for all. Otherwise, the difference would
 * seem to lie in their skin.
 */
export function commonSkin(figures: Figure[]): string | undefined {
  const people = figures.filter((figure) => figure.kind === "person");
  const some = (is: (person: PersonFigure) => boolean) => people.some(is) && !people.every(is);
  const isChoice = some(({ pointedAt }) => pointedAt);
  const isQuarrel =
    some(({ face, pose }) => (face ?? pose.face) === "angry") && !people.some(({ name }) => name in CAST);
  const skins = people.map(({ name }) => PEOPLE[name]!.looks[0]!.skin);
  return (isChoice || isQuarrel) && skins.every(isHumanSkin) ? skins[0] : undefined;
}

const OTHER_SKINS = ["#8d5a3b", "#f6d3b4", "#c98b5e"];
const OTHER_HAIR = ["#22191a", "#b5743a", "#4a2e20"];

/** Returns the look of another person with the same job or age, so that two firefighters are no twins. */
export function resembling(look: Look, times: number): Look {
  if (!isHumanSkin(look.skin)) return look;
  const i = (times - 1) % OTHER_SKINS.length;
  const isGray = Number.parseInt(look.hairColor.slice(5), 16) > 0xa0;
  return {
    ...look,
    skin: OTHER_SKINS[i]!,
    hairColor: isGray ? look.hairColor : OTHER_HAIR[i]!,
    glasses: false,
  };
}

/** Trolls and witches are green, and vampires very pale. */
function isHumanSkin(skin: string): boolean {
  const [red, green, blue] = [1, 3, 5].map((i) => Number.parseInt(skin.slice(i, i + 2), 16)) as [
    number,
    number,
    number,
  ];
  return red > green && green > blue;
}
