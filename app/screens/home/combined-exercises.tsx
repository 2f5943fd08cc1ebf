import type { ModuleKey } from "../../../course/modules.ts";
import { Picture } from "../../ui/picture.tsx";
import type { Home } from "./home.ts";
import type { LessonMenu } from "./lesson-menus.ts";

const practices = {
  block: {
    class: "extras extraBlock",
    title: "Building Blocks",
    picture: "common/square1.jpg",
    accent: "--block",
  },
  vocab: {
    class: "extras extraVocab",
    title: "Vocabulary",
    picture: "screens/vocab0.jpg",
    accent: "--vocab",
  },
  verb: {
    class: "extras extraVerb",
    title: "Verbs & Conjugation",
    picture: "screens/verb0.jpg",
    accent: "--verb",
  },
  convo: null,
} satisfies Record<ModuleKey, object | null>;

/** Ends a menu: exercises with questions from every lesson taken so far. */
export function CombinedExercises({ menu, home }: { menu: LessonMenu; home: Home }) {
  return (
    <section class="Lsection comb" style={{ "--count": menu.combined.length }}>
      <header>
        <h2 class="sectionTitle">
          COMBINED EXERCISES
          <small>RANDOM QUESTIONS OF LESSONS YOU TOOK SO FAR.</small>
        </h2>
      </header>
      <div class="lesson-strip">
        {menu.combined.map((module) => {
          const practice = practices[module]!;
          // On the path of the verbs nothing else is practiced.
          const title = menu.isPath && menu.module ? "Verb Review" : practice.title;
          return (
            <article key={module} class="lessonItems quizOnly" style={`--accent: var(${practice.accent})`}>
              <button
                type="button"
                class={practice.class}
                onClick={() => home.waysOut.loadLesson({ module, number: 0 })}
              >
                <Picture path={practice.picture} sign="practice" lazy />
                <strong>{title}</strong>
              </button>
            </article>
          );
        })}
      </div>
    </section>
  );
}
