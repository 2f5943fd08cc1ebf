/*
 * Draws whichever view the state's signal holds: menu, intro, run or results. Taps don't change
 * anything here. They call methods of the state, such as `choose` and `start`, which put a new
 * object into the signal, and that draws the next view. The menu and the intro also ask the state
 * for best scores, where null means that no score is to be shown.
 */
import { useEffect, useRef } from "preact/hooks";
import { Icon } from "../ui/icon.tsx";
import { Medal } from "../ui/medal.tsx";
import type { ExerciseAreaState } from "./exercise-area-state.tsx";
import { medalWithLabels } from "./results/medal-labels.ts";
import "./exercise-area-view.css";
import type { Exercise } from "./exercise-definition.ts";
import { ExerciseIcon } from "./exercise-icon.tsx";
import { ExerciseRunView } from "./exercise-run-view.tsx";
import { Results } from "./results/results.tsx";

/**
 * The `main` element stays the same while its content changes, so the ref and the keyboard
 * listener outlive each change of view. The focus moves only when the signal gets a new object,
 * not with each question of a run.
 */
export function ExerciseAreaView({ state }: { state: ExerciseAreaState }) {
  const view = state.view.value;
  const root = useRef<HTMLElement>(null);
  // Moves the focus to the start button, or else to the new view, so that keyboard users continue there.
  useEffect(() => {
    // The intro has the start button. Without it the focus goes to `main` itself, which a script
    // can focus because of its `tabIndex` of -1.
    const first = root.current?.querySelector<HTMLElement>("#quizPreloadStart") ?? root.current;
    first?.focus({ preventScroll: true });
  }, [view]);
  useEffect(() => fitToKeyboard(root.current!), []);
  return (
    <main
      id="quizContent"
      ref={root}
      tabIndex={-1}
      class={state.isRevision.value ? "fades revising" : "fades"}
    >
      {view.name === "menu" && <Menu state={state} />}
      {view.name === "intro" && <Intro state={state} exercise={view.run.exercise} />}
      {view.name === "run" && <ExerciseRunView run={view.run} />}
      {view.name === "results" && <Results state={state} {...view} />}
    </main>
  );
}

/**
 * Limits the exercises to the part of the page above an on-screen keyboard. Some browsers put the keyboard over the
 * page.
 */
function fitToKeyboard(element: HTMLElement) {
  // Undefined or null where the browser lacks this interface. Then no listener is added, `fit`
  // never runs and `--visible-height` stays unset.
  const inSight = window.visualViewport;
  const fit = () => {
    // Zooming in makes the visible height smaller too; multiplying by the scale undoes that, so
    // that only a keyboard shortens the exercises. A height of 400 at scale 2 counts as 800, and
    // with an `offsetTop` of 60 leaves 740px.
    const height = inSight!.height * inSight!.scale - element.offsetTop;
    element.style.setProperty("--visible-height", `${height}px`);
  };
  inSight?.addEventListener("resize", fit);
  return () => inSight?.removeEventListener("resize", fit);
}

/**
 * `--index` numbers the entries for the stylesheet, and the bonus continues the count: after four
 * exercises with 0 to 3 it gets 4.
 */
function Menu({ state }: { state: ExerciseAreaState }) {
  const { exercises, bonus } = state.set;
  return (
    <div id="quizMenu">
      <h2 class="quizTitle sentence-case">
        {state.isRevision.value ? "CHOOSE THE ACTIVITY TO REVISE ERRORS" : "CHOOSE YOUR LEARNING ACTIVITY"}
      </h2>
      <ul>
        {exercises.map((exercise, index) => (
          <li key={exercise.slot} style={{ "--index": index }}>
            <Tile state={state} exercise={exercise} />
          </li>
        ))}
        {bonus && (
          <li class="bonus" style={{ "--index": exercises.length }}>
            <button type="button" id="bonusBtn" class="quizType" onClick={() => state.openBonus()}>
              <Icon name="practice" size={56} />
              <strong id="extraBtn">{bonus.title}</strong>
              <span>{bonus.invitation}</span>
            </button>
          </li>
        )}
      </ul>
    </div>
  );
}

/**
 * A best score of null leaves out the medal line. With 0 the line has its label but no percentage,
 * and a score above 0 that earns no medal is marked `begun`. The comparison with
 * `suggestedExercise` is by identity, which works because both come from `set.exercises`.
 */
function Tile({ state, exercise }: { state: ExerciseAreaState; exercise: Exercise }) {
  const best = state.bestScore(exercise);
  const { medal, label } = medalWithLabels(best);
  return (
    <button
      type="button"
      id={`quizBtn${exercise.slot}`}
      class={state.suggestedExercise === exercise ? "quizType up-next" : "quizType"}
      onClick={() => state.choose(exercise)}
    >
      <ExerciseIcon name={exercise.icon} />
      <strong class="sentence-case">{exercise.menuTitle ?? exercise.title}</strong>
      <span>{exercise.difficulty}</span>
      {best !== null && (
        <span
          id={`sMedal${exercise.slot}`}
          class={best > 0 && !medal ? "smallMedal begun" : "smallMedal"}
          title={label}
        >
          {medal ? <Medal kind={medal} size={36} /> : <Icon name="trophy" size={22} />}
          <span class="unseen">{label}</span>
          {best > 0 && <small>{best}%</small>}
        </span>
      )}
    </button>
  );
}

/**
 * The button back to the list is left out for an only exercise, since opening the exercises would
 * lead straight to this intro again.
 */
function Intro({ state, exercise }: { state: ExerciseAreaState; exercise: Exercise }) {
  // Null, in a combined practice or a revision, hides the whole paragraph, while 0 shows it with
  // "None" as the score.
  const best = state.bestScore(exercise);
  return (
    <div id="quizPreload">
      <ExerciseIcon name={exercise.icon} size={104} />
      <h2 class="quizPreloadTitle sentence-case">{exercise.title}</h2>
      <p id="quizPreloadDescription">{exercise.description}</p>
      {best !== null && (
        <p class="best">
          <span>
            Best&nbsp;Score:&nbsp;<b id="bestScore2">{best ? `${best}%` : "None"}</b>
          </span>
          <span>
            Best&nbsp;Medal:&nbsp;<b id="bestMedal2">{medalWithLabels(best).word}</b>
          </span>
        </p>
      )}
      <button
        type="button"
        id="quizPreloadStart"
        class="button"
        // The button gets the focus at once, so screen readers would pass the description by.
        aria-describedby="quizPreloadDescription"
        onClick={() => state.start()}
      >
        {state.isRevision.value ? "REVISE ERRORS" : "START NOW"}
      </button>
      {!state.onlyExercise && (
        <button type="button" id="quizGoBack" class="quiet-button" onClick={() => state.backToMenu()}>
          All exercises
        </button>
      )}
    </div>
  );
}
