export interface Place {
  draw: () => string;
  /** Furniture in the middle of the place. It is left out when the picture line brings other furniture. */
  furniture?: () => string;
  /** Ground for people to stand on, for places that are all water. */
  shore?: () => string;
  /** What is drawn in front of the figures, like the dashboard of a car. Things stand on its edge. */
  foreground?: () => string;
  /** Whether the place has a blackboard for teachers. */
  hasBlackboard?: boolean;
  /** The colour of the place's own seats. If the place has none, people sit on chairs. */
  seatColour?: string;
  /** Whether the place has a bed to lie in. */
  hasBed?: boolean;
  /** What is drawn only if the picture shows no figures, like the train at an empty platform. */
  whenEmpty?: () => string;
  /** Synonyms, separated by blanks. */
  synonyms?: string;
  /** Things that are drawn in the distance: trains at a platform, ships on the sea. */
  distantThings?: { foot: number; width: number; things: string };
  /** Whether the place is outdoors, where rain and darkness are visible. */
  isOutdoors?: boolean;
}
