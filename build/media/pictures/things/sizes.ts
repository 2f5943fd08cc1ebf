// How large a thing is beside a person of 300. Small things are drawn larger than life: they must be recognised.
const SIZES: Record<number, string> = {
  46: "key coin ring pill pen pencil egg cookie candy pushpin safety-pin needle ant bee honeybee ladybug",
  60: "soccer-ball mobile-phone hot-beverage red-apple lemon tangerine banana spoon fork water wine-glass beer-mug envelope paper",
  100: "cat chicken rooster rabbit backpack package laptop television basket",
  130: "box closed-box dog goose luggage pig goat",
  170: "shopping-cart sink stove fridge chair ewe ram bicycle crab",
  210: "parasol motor-scooter motorcycle umbrella",
  260: "table bed couch-and-lamp door cow horse deer donkey fountain",
  330: "deciduous-tree evergreen-tree palm-tree automobile taxi tent elephant camel",
  420: "house bus truck delivery-truck tractor ambulance fire-engine airplane helicopter locomotive sailboat giraffe",
  560: "train ship office-building church castle hospital hotel school bank",
};

/**
 * Turns the rows round, from name to size. Object keys are strings, hence Number. Whole-number
 * keys are walked in ascending order, so a name put in two rows would get the larger size.
 */
const SIZE = new Map(
  Object.entries(SIZES).flatMap(([size, names]) =>
    names.split(" ").map((name) => [name, Number(size)] as const),
  ),
);

/**
 * A colour after "@" doesn't count: "box@red" is looked up as "box" and gives 130. Names outside
 * the table get 240 as a place, 420 as a screen and 84 otherwise.
 */
export const sizeBesidePerson = (drawing: string) =>
  SIZE.get(drawing.split("@")[0]!) ??
  (drawing.startsWith("place:") ? 240 : drawing.startsWith("screen-") ? 420 : 84);
