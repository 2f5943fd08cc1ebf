import type { ComponentChildren } from "preact";
import type { Home } from "./home.ts";
import type { LessonMenu } from "./lesson-menus.ts";

/** What to know before a menu's first row; nothing for menus that need no words. */
export function MenuNotes({ menu, home }: { menu: LessonMenu; home: Home }) {
  if (menu.isPath) return <PathNotes home={home} />;
  return menu.module === "block" ? <BlockNotes home={home} /> : null;
}

const Notes = ({ children }: { children: ComponentChildren }) => <div class="mainWarning">{children}</div>;

function BlockNotes({ home }: { home: Home }) {
  return (
    <Notes>
      <p>Each row teaches one part of the grammar, step by step. Its exercises come last.</p>
      <p>
        Not sure where to begin? The{" "}
        <button type="button" onClick={() => home.open("guidedSection")}>
          Recommended Learning Path
        </button>{" "}
        starts with the lessons that help most.
      </p>
    </Notes>
  );
}

/** How the paths deal with verbs, with the ways to the menus that hold the rest. */
function PathNotes({ home }: { home: Home }) {
  return (
    <Notes>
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
    </Notes>
  );
}
