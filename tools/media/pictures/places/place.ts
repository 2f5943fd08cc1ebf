export interface Place {
  draw: () => string;
  /** Stands in the middle while nobody brings a bed or a table of their own. */
  furniture?: () => string;
  /** What people stand on where there is only water. */
  shore?: () => string;
  /** Hides the legs of everybody: the dashboard of a car. Things stand on its edge. */
  front?: () => string;
  /** A teacher has a board here. */
  board?: boolean;
  /** People sit on seats of this colour, not on chairs. */
  seats?: string;
  /** People lie down here. */
  beds?: boolean;
  /** Shown only when nobody and nothing else is there: the train of an empty platform. */
  alone?: () => string;
  /** Other words for the same place. */
  also?: string;
  /** What stands further back here than the people: trains at a platform, ships on the sea. */
  rear?: { foot: number; width: number; things: string };
  /** Lies in the open: rain falls and the night gets dark here. */
  open?: boolean;
}
