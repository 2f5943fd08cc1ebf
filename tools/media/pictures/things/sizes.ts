// How large things are beside a person, who is 300 high. Small things are larger than in reality, so that they are
// recognized.

import { nameWithoutColor } from "./drawings.ts";

/**
 * The key is the height and the value a list of names with exactly one space between them; a
 * second space would produce an empty name. JavaScript goes through such whole-number keys in
 * ascending order, whatever their order here: 110 comes before 130. If a name stood in two rows,
 * the larger size would therefore win, because it enters the map last.
 */
const THINGS_BY_SIZE: Record<number, string> = {
  44: "coin ring pill needle thread safety-pin pushpin round-pushpin ant bug lady-beetle honeybee fly mosquito spider snail worm cricket cockroach egg cookie candy cigarette key nail fingernail chestnut olive cherry grape blueberry raspberry blackberry sugar earrings",
  60: "mobile-phone hot-beverage red-apple green-apple lemon tangerine banana pear peach plum apricot kiwi-fruit tomato potato onion garlic carrot mushroom bread croissant baguette-bread bagel cheese-wedge butter sandwich hamburger pizza taco burrito hot-dog french-fries doughnut cupcake shortcake chocolate-bar lollipop ice-cream soft-ice-cream water glass full-glass wine-glass red-wine white-wine beer-mug glass-of-milk tumbler-glass orange-juice cup bowl plate fork spoon kitchen-knife bottle water-bottle olive-oil vinegar ketchup mustard mayonnaise jam spice salt-shaker pepper-shaker yogurt envelope paper page-facing-up memo postcard receipt tip credit-card passport boarding-pass wallet purse dollar-banknote watch glasses sunglasses soap toothbrush toothpaste comb brush perfume deodorant lotion-bottle pencil pen marker crayon eraser scissors stapler tape glue stamp calculator light-bulb candle bell mouse rat hamster frog bird baby-chick butterfly dragonfly moth soccer-ball baseball tennis camera microphone remote-control usb-stick computer-mouse rose tulip hibiscus bouquet seedling leaf-fluttering-in-wind maple-leaf wrapped-gift teddy-bear doll dagger crown trophy alarm-clock hourglass-done teapot kettle salmon fish tropical-fish spiral-shell",
  84: "pot pan toaster blender coffee-maker microwave tray hammer wrench screwdriver pliers drill carpentry-saw axe rope bucket closed-book open-book books newspaper magazine dictionary notebook spiral-notepad calendar framed-picture vase lamp cushion pillow blanket laptop tablet telephone radio printer handbag backpack briefcase shopping-bags basket basket-of-apples sock mans-shoe running-shoe womans-boot top-hat billed-cap necktie scarf gloves belt mirror clock wall-clock rabbit hen chicken rooster duck turtle owl parrot hedgehog chipmunk guinea-pig watermelon pineapple pumpkin birthday-cake pot-of-food basketball magnifying-glass-tilted-left",
  100: "shirt t-shirt sweater skirt",
  130: "jacket coat dress jeans pajamas",
  110: "cat sleeping-cat black-cat turkey goose snake crab lobster guitar violin accordion drum television desktop-computer box closed-box package nightstand coffee-table wastebasket potted-plant dog-face cat-face swan eagle penguin fox raccoon badger monkey watering-can luggage carpet stop-sign",
  140: "suit alien robot troll dog sitting-dog sleeping-dog poodle guide-dog pig sheep ewe goat lizard tire wheel wheelbarrow lawnmower barbecue saxophone trumpet chair seat shelf dresser stove dishwasher sink toilet snowman-without-snow flamingo seal octopus sunflower cactus bush fence fire-extinguisher skateboard kick-scooter shopping-cart manual-wheelchair baby crying-baby sleeping-baby",
  190: "moai telescope llama broom ghost jack-in-the-box wolf snarling-dog bicycle motor-scooter drawer safe fountain leopard cheetah tiger deer antelope donkey calf boar kangaroo gorilla panda ostrich crocodile dolphin shark closed-mailbox-with-raised-flag postbox parking-meter sign parking bus-stop gas-pump atm stairs swimming-pool pond",
  170: "armchair",
  210: "window open-window",
  220: "table tablecloth desk piano bench hammock",
  240: "dragon unicorn polar-bear bear lion floor-lamp curtain motorcycle horse cow ox zebra moose camel two-hump-camel rhinoceros hippopotamus shower parasol umbrella ladder streetlight swing playground-slide stretcher gate fireplace",
  270: "bathtub goal-net rainbow sofa couch-and-lamp wardrobe open-wardrobe open-elevator bookshelf fridge open-fridge",
  300: "paperwork shadowy-person penguin-colony open-door closed-door door elephant giraffe traffic-light vertical-traffic-light tent christmas-tree whale screen wall",
  330: "bed high-bed double-bed family",
  360: "building-construction deciduous-tree evergreen-tree palm-tree automobile taxi police-car oncoming-taxi sport-utility-vehicle pickup-truck racing-car helicopter sailboat motor-boat speedboat small-airplane t-rex sauropod bridge garage attic basement roof",
  460: "pyramid house opened-house house-with-garden houses hut apartment bus minibus trolleybus ambulance fire-engine delivery-truck articulated-lorry tractor airplane locomotive tram metro convenience-store",
  580: "capitol mansion warehouse train bullet-train high-speed-train railway-car ship passenger-ship ferry office-building church castle hospital hotel school bank post-office factory classical-building stadium department-store cityscape ferris-wheel roller-coaster mount-fuji mountain volcano snow-capped-mountain rocket",
};

/**
 * Turns the rows around once, while the module loads, so that a lookup needs no search through the
 * lists. The row for 100 becomes ["shirt", 100], ["t-shirt", 100] and so on. Object.entries gives
 * the keys as strings, hence the Number. The const assertion keeps the pairs as tuples, which the
 * Map constructor's types need.
 */
const SIZE_BY_THING = new Map(
  Object.entries(THINGS_BY_SIZE).flatMap(([size, names]) =>
    names.split(" ").map((name) => [name, Number(size)] as const),
  ),
);

/**
 * How large a thing is that somebody is on, in or under. It is larger than beside people, so that the person has room
 * and isn't drawn like a doll.
 */
export function sizeAroundPerson(name: string): number {
  const size = sizeBesidePerson(name);
  // The minimum of 220 applies up to a size of about 169: a coin goes from 44 to 220, while an
  // armchair goes from 170 to 221. Large things get the smaller factor, so 270 becomes 324. The
  // factor changes at 250, but the sizes in the table still keep their order: 240 gives 312, which
  // is less than 324.
  return size < 250 ? Math.max(220, size * 1.3) : size * 1.2;
}

/**
 * The prefixes are tested on the full name before the table is consulted, so a name that begins
 * with one of them gets the fixed size even if it were listed. The hyphen matters: "screen" alone
 * is an ordinary entry of 300, while a name beginning with "screen-" gets 420.
 */
export function sizeBesidePerson(name: string): number {
  if (name.startsWith("place:")) return 240;
  if (name.startsWith("screen-")) return 420;
  // A name is found only if its form without the colour equals an entry exactly. Nothing is
  // matched by part of a name, so variants such as "glass" and "full-glass" are listed separately.
  // Unlisted names get 90 and cause no error, so a misspelt entry shows up only as an odd size.
  return SIZE_BY_THING.get(nameWithoutColor(name)) ?? 90;
}
