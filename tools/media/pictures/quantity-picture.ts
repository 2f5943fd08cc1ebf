import { movedSprite } from "./sprite.ts";
import { circle, rect, SCENE_HEIGHT, SCENE_WIDTH, text } from "./svg.ts";
import { thingSprite } from "./things/thing-sprite.ts";

/** Draws "7 apples" as the number 7 and seven apples. */
export function quantityPicture(count: number, thing: string): string {
  const perRow = thingsInRow(count);
  const rows = Math.ceil(count / perRow);
  const cell = Math.min(150, 490 / perRow, 380 / rows);
  let things = "";
  for (let i = 0; i < count; i++) {
    const row = Math.floor(i / perRow);
    const inRow = row === rows - 1 ? count - perRow * row : perRow;
    const x = 530 + ((i % perRow) - (inRow - 1) / 2) * cell;
    things += movedSprite(thingSprite(thing, cell * 0.84), x, 250 + (row - rows / 2 + 0.92) * cell).svg;
  }
  return (
    rect(0, 0, SCENE_WIDTH, SCENE_HEIGHT, "#fff3d6") +
    circle(146, 250, 112, "#ff9f1c") +
    text(String(count), 146, 250, 130, "#ffffff") +
    things
  );
}

/** Up to 24 things stand in rows of at most six. The rows are equally long where possible. */
function thingsInRow(count: number): number {
  if (count <= 5) return count;
  if (count <= 24) return Math.ceil(count / Math.ceil(count / 6));
  return Math.ceil(Math.sqrt(count * 1.3));
}
