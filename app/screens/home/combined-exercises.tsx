import { modules } from "../../../course/modules.ts";
import { Picture } from "../../ui/picture.tsx";
import type { Home } from "./home.ts";
import type { LessonMenu } from "./lesson-menus.ts";

/** Ends a menu: exercises with questions from every lesson taken so far. */
export function CombinedExercises({ menu, home }: { menu: LessonMenu; home: Home }) {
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
          // Grammar has the picture of its tile.
          const picture = module === "block" ? "common/square1.jpg" : `screens/${module}0.jpg`;
          return (
            <article key={module} class="lessonItems quizOnly" style={`--accent: var(${accent})`}>
              <button
                type="button"
                class={`extras extra${module[0]!.toUpperCase()}${module.slice(1)}`}
                onClick={() => home.navigation.openLesson({ module, number: 0 })}
              >
                <Picture path={picture} sign="practice" lazy />
                {/* On the path of the verbs nothing else is practiced. */}
                <strong>{menu.isPath && menu.module ? "Verb Review" : title}</strong>
              </button>
            </article>
          );
        })}
      </div>
    </section>
  );
}
