import "./verb-row-highlight.css";

/** Selects the rows of two tables of verb endings. Each table has one row per grammatical person, in the same order. */
const rowSelectors = [".ending-lesson tbody > tr:not(:has(#conjItem0))", "#sideConj > .sideHilites1"];

/** Highlights the row under the mouse, and the row of the same grammatical person in the other table. */
export function highlightVerbRows(): void {
  addEventListener("pointerover", ({ target }) => {
    const tables = rowSelectors.map((selector) => [...document.querySelectorAll(selector)]);
    const indexUnderMouse = tables
      .map((rows) => rows.findIndex((row) => target instanceof Node && row.contains(target)))
      .find((index) => index >= 0);
    for (const rows of tables)
      for (const [index, row] of rows.entries())
        row.toggleAttribute("data-under-mouse", index === indexUnderMouse);
  });
}
