import "./table-row-highlight.css";

/**
 * Table rows in lessons on verb endings. Each table has one row per grammatical person, in the same order.
 */
const tables = [".ending-lesson tbody > tr:not(:has(#conjItem0))", "#sideConj > .sideHilites1"];

/** Highlights the row under the mouse, and the same grammatical person in the other tables. */
export function highlightRowsUnderMouse(): void {
  addEventListener("pointerover", ({ target }) => {
    const rows = tables.map((selector) => [...document.querySelectorAll(selector)]);
    const under = rows
      .map((table) => table.findIndex((row) => target instanceof Node && row.contains(target)))
      .find((index) => index >= 0);
    for (const table of rows)
      for (const [index, row] of table.entries()) row.toggleAttribute("data-under-mouse", index === under);
  });
}
