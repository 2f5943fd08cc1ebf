export interface Place {
  draw: () => string;
  /** Furniture in the middle. It is left out when the line brings its own. */
  furniture?: () => string;
  /** Ground for people to stand on, where the place is all water. */
  shore?: () => string;
  /** Drawn in front of the figures, like the dashboard of a car. Things stand on its edge. */
  front?: () => string;
  /** A teacher has a blackboard here. */
  board?: boolean;
  /** The colour of the place's own seats. Without one, people sit on chairs. */
  seats?: string;
  /** People can lie in bed here. */
  beds?: boolean;
  /** Drawn only when the picture shows nothing else, like the train at an empty platform. */
  alone?: () => string;
  /** Synonyms, separated by blanks. */
  also?: string;
  /** Things that are drawn in the distance here: trains at a platform, ships on the sea. */
  rear?: { foot: number; width: number; things: string };
  /** Outdoors, where rain and darkness are visible. */
  open?: boolean;
}
