/**
 * Gives a verb the picture line that stands for it, often by showing a named person in the act, or
 * several things side by side.
 */
export const VERB_PRESETS: Record<string, string> = {
  adopt: "emma:love cat in box",
  cancel: "no calendar",
  insult: "man:angry!'#@$!' woman~sad",
  imitate: "luis:shave mateo:shave",
  combine: "blue-circle plus yellow-circle heavy-equals-sign green-circle",
  compare: "woman:think watch.cheap watch.expensive",
  admire: "emma:look~love framed-picture.big",
  capture: "sofia+net-with-handle butterfly",
  fall: "mateo:fall",
  // Without this line, "play" would draw a theater.
  play: "mateo:kick",
};
