import { OrientationNotice } from "../../ui/orientation-notice.tsx";
import { SecondaryScreenLayout } from "../secondary-screen-layout.tsx";
import { CalendarHelp } from "./calendar-help.tsx";
import { CalendarView } from "./calendar-view.tsx";
import { ExternalActivityChecklist } from "./external-activity-checklist.tsx";
import { MetersAndFacts } from "./meters-and-facts.tsx";
import type { ProgressScreen, ProgressViewName } from "./progress-screen.ts";
import { ProgressViewChooser } from "./progress-view-chooser.tsx";
import { TrophyBoard } from "./trophy-board.tsx";
import "./progress-view.css";

const views = {
  choices: ProgressViewChooser,
  progress: MetersAndFacts,
  calendar: CalendarView,
  trophies: TrophyBoard,
};

const backgrounds: Record<ProgressViewName, string> = {
  choices: "background1",
  progress: "background2",
  calendar: "background3",
  trophies: "background2",
};

export function ProgressView({ screen }: { screen: ProgressScreen }) {
  const { context, showChoices, goBack, openViews } = screen;
  return (
    <SecondaryScreenLayout
      context={context}
      title="Progress & Achievements"
      onTitle={showChoices}
      onBack={goBack}
      accent="--goals"
      background={`/goals/images/${backgrounds[openViews.value.at(-1)!]}.jpg`}
    >
      <main class="goals">
        {openViews.value.map((view, index) => (
          <ViewLayer key={view} view={view} screen={screen} isCovered={index < openViews.value.length - 1} />
        ))}
      </main>
      <CurrentPanel screen={screen} />
      <OrientationNotice />
    </SecondaryScreenLayout>
  );
}

interface ViewLayerProps {
  view: ProgressViewName;
  screen: ProgressScreen;
  /**
   * Whether another view lies over this one. It is then hidden but not removed, so it keeps its scroll
   * position.
   */
  isCovered: boolean;
}

function ViewLayer({ view, screen, isCovered }: ViewLayerProps) {
  const Content = views[view];
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: a click beside the view is a shortcut for the back arrow
    // biome-ignore lint/a11y/useKeyWithClickEvents: the Backspace key goes back, too
    <div
      class={`goals-view fades ${view}-view`}
      hidden={isCovered}
      onClick={({ target, currentTarget }) =>
        target === currentTarget && view !== "choices" && screen.goBack()
      }
    >
      <Content screen={screen} />
    </div>
  );
}

function CurrentPanel({ screen }: { screen: ProgressScreen }) {
  const panel = screen.panel.value;
  if (panel === "none") return null;
  if (panel === "explanation") return <CalendarHelp onClose={screen.closePanel} />;
  return <ExternalActivityChecklist date={panel} screen={screen} />;
}
