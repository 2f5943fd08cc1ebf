import "./table-row-highlight.css";

/** Tables that show the same persons, one below the other. */
const tables = [".ending-lesson tbody > tr:not(:has(#conjItem0))", "#sideConj > .sideHilites1"];

/** A person under the mouse is marked in every table of a verb-ending lesson. */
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
