import type { Home } from "./home.ts";

/** How the paths deal with verbs, with the ways to the menus that hold the rest. */
export function PathNotes({ home }: { home: Home }) {
  return (
    <div class="mainWarning">
      <p>
        Verbs are taught in{" "}
        <button type="button" class="vLoad" onClick={home.verbMenu}>
          different verb modules
        </button>
        . This path takes the most useful lessons of each.
      </p>
      <p>
        Looking for one verb? Most have an{" "}
        <button type="button" class="indiLoad" onClick={() => home.open("verbSection3")}>
          Individual Verb
        </button>{" "}
        lesson of their own.
      </p>
    </div>
  );
}
