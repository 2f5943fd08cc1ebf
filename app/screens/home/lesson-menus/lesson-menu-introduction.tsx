import type { ComponentChildren } from "preact";
import type { HomeState } from "../home-state.ts";
import { learningPathTexts } from "../home-tiles.ts";
import type { LessonMenu } from "./lesson-menus.ts";

export function LessonMenuIntroduction({ menu, home }: { menu: LessonMenu; home: HomeState }) {
  if (menu.isPath) return <PathIntroduction home={home} />;
  return menu.module === "block" ? <GrammarIntroduction home={home} /> : null;
}

const Introduction = ({ children }: { children: ComponentChildren }) => (
  <div class="mainWarning">{children}</div>
);

function GrammarIntroduction({ home }: { home: HomeState }) {
  const isTeachers = home.paths.showsTeacherPlan;
  return (
    <Introduction>
      <p>Each row teaches one part of the grammar, step by step. Its exercises come last.</p>
      <p>
        Not sure where to begin? The{" "}
        <button type="button" onClick={() => home.open("guidedSection")}>
          {learningPathTexts[isTeachers ? "teach" : "tavlo"].title}
        </button>{" "}
        {isTeachers ? "has the lessons that your teacher chose." : "starts with the lessons that help most."}
      </p>
    </Introduction>
  );
}

function PathIntroduction({ home }: { home: HomeState }) {
  return (
    <Introduction>
      <p>Take one lesson after the other: the one with the colored frame comes next.</p>
      <p>
        Looking for a verb? The{" "}
        <button type="button" class="vLoad" onClick={home.verbMenu}>
          different verb modules
        </button>{" "}
        have them all, most with an{" "}
        <button type="button" class="indiLoad" onClick={() => home.open("verbSection3")}>
          Individual Verb
        </button>{" "}
        lesson.
      </p>
    </Introduction>
  );
}
