import { modules } from "../../../../course/modules.ts";
import { PictureWithPlaceholder } from "../../../ui/picture-with-placeholder.tsx";
import type { HomeState } from "../home-state.ts";
import type { LessonMenu } from "./lesson-menus.ts";

export function CombinedPracticeRow({ menu, home }: { menu: LessonMenu; home: HomeState }) {
  return (
    <section class="Lsection comb" style={{ "--count": menu.combined.length }}>
      <header>
        <h2 class="sectionTitle">
          COMBINED EXERCISES
          <small class="sentence-case">RANDOM QUESTIONS OF LESSONS YOU TOOK SO FAR.</small>
        </h2>
      </header>
      <div class="lesson-strip">
        {menu.combined.map((module) => {
          const { title, accent } = modules[module];
          // The module "block" (grammar) has no practice picture, so the picture of its home tile is shown.
          const picture = module === "block" ? "common/square1.jpg" : `screens/${module}0.jpg`;
          return (
            <article key={module} class="lessonItems quizOnly" style={`--accent: var(${accent})`}>
              <button
                type="button"
                class={`extras extra${module[0]!.toUpperCase()}${module.slice(1)}`}
                onClick={() => home.opener.openLesson({ module, number: 0 })}
              >
                <PictureWithPlaceholder path={picture} placeholder="practice" lazy />
                {/* Uses the short title "Verb Review" on the verb path, which has no other exercises. */}
                <strong>{menu.isPath && menu.module ? "Verb Review" : title}</strong>
              </button>
            </article>
          );
        })}
      </div>
    </section>
  );
}
