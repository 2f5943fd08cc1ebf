// Things that stand on a table or hang on a rail, and not on the floor, if the picture has people or a place.

import { nameWithoutColor } from "./drawings.ts";
import type { TableName } from "./tables.ts";

const TABLE_THINGS = new Set(
  (
    "birthday-cake shortcake plated-steak soup bowl plate tray snack hot-beverage ice-cream soft-ice-cream chocolate-bar cookie doughnut " +
    "cupcake muffin pizza sandwich hamburger hot-dog taco burrito french-fries popcorn cheese-wedge bread croissant baguette-bread bagel " +
    "butter toast omelette tamale waffle pancakes cut-of-meat steak poultry-leg sausage ham cooked-fish cooked-rice spaghetti green-salad " +
    "pot-of-food cooking custard canned-food sauce ketchup mustard mayonnaise jam honey-pot salt salt-shaker pepper-shaker sugar flour cream yogurt " +
    "glass full-glass water glass-of-milk orange-juice lemonade wine-glass red-wine white-wine beer-mug bottle water-bottle cup cup-with-straw " +
    "teapot kettle teacup-without-handle tumbler-glass fork spoon kitchen-knife toaster blender coffee-maker microwave pot pan radio " +
    "telephone laptop alarm-clock calculator microscope vase lamp printer menu pill"
  ).split(" "),
);

/** Fruit and vegetables, which may lie or grow on the ground outdoors. */
const HARVEST = new Set(
  "red-apple green-apple banana pear mango tomato potato onion carrot broccoli leafy-green hot-pepper pumpkin lemon grapes".split(
    " ",
  ),
);

const CLOTHES = new Set("shirt t-shirt sweater jacket coat skirt dress jeans pajamas".split(" "));

export function tableFor(name: string, usualTable: TableName, isInNature: boolean): TableName | undefined {
  const plain = nameWithoutColor(name);
  if (CLOTHES.has(plain)) return "rail";
  return TABLE_THINGS.has(plain) || (!isInNature && HARVEST.has(plain)) ? usualTable : undefined;
}
