import type { Extent } from "../sprite.ts";
import type { TableName } from "../things/tables.ts";

export interface Place {
  /** Small things make room for the figures: see `atFreeSpot`. */
  draw: (figures: Extent[]) => string;
  /** Furniture that is left out when the picture line brings its own. */
  furniture?: (figures: Extent[]) => string;
  /** Left out only when the picture line brings its own. */
  blackboard?: () => string;
  /** Ground for people to stand on, if the place is all water. */
  shore?: () => string;
  /** Drawn in front of the figures, such as the dashboard of a car. */
  foreground?: () => string;
  hasBlackboard?: boolean;
  /** The color of the seats in a bus or the like. Elsewhere, people sit on chairs. */
  seatColor?: string;
  hasBed?: boolean;
  /**
   * Other colors for walls and furniture, so that not all kitchens are the same one: new colors by usual ones. The
   * picture line decides which are used.
   */
  paints?: Record<string, string>[];
  /** No daylight falls here. */
  isDark?: boolean;
  /** What food and other small things stand on. */
  table?: TableName;
  /** Drawn only if the picture has no figures, such as the train in an empty station. */
  whenEmpty?: () => string;
  synonyms?: string;
  /** Things that are drawn in the distance if the picture line names them, such as ships on the sea. */
  distantThings?: { foot: number; width: number; things: string };
  /** Rain, snow and other weather are drawn only outdoors. Elsewhere, a badge in the corner shows them. */
  isOutdoors?: boolean;
}
