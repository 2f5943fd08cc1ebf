export interface Place {
  draw: () => string;
  /** Furniture that is left out when the picture line brings its own. */
  furniture?: () => string;
  /** Ground for people to stand on, if the place is all water. */
  shore?: () => string;
  /** Drawn in front of the figures, like the dashboard of a car. */
  foreground?: () => string;
  hasBlackboard?: boolean;
  /** Set for buses and the like. Elsewhere people sit on chairs. */
  seatColor?: string;
  hasBed?: boolean;
  /** Drawn only if the picture has no figures, like the train at an empty platform. */
  whenEmpty?: () => string;
  synonyms?: string;
  /** These things are drawn far away if the picture line names them, like ships on the sea. */
  distantThings?: { foot: number; width: number; things: string };
  /** Rain and darkness are only visible outdoors. */
  isOutdoors?: boolean;
}
