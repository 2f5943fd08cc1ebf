/*
 * Draws the part of the progress screen with two tabs: a meter card for each group of totals, or
 * the list of facts. The chosen tab is kept in the screen, not here, and the facts and results are
 * read from there as well. Facts about active days can lead on to the calendar, which is opened
 * through the screen.
 */
import { averageScoreText } from "../../progress/medal-and-star-totals.ts";
import { FormattedText } from "../../ui/formatted-text.tsx";
import { Icon } from "../../ui/icon.tsx";
import { MedalCounts, PercentageBar, StarCount } from "../medals-and-stars.tsx";
import { type MeterHeading, meterHeadings } from "./meter-headings.ts";
import type { ProgressFact } from "./progress-facts.ts";
import type { ProgressScreen, TabName } from "./progress-screen.ts";
import "./meters-and-facts.css";

/**
 * The no-break spaces keep a title from being split over two lines.
 */
const tabs: readonly [id: string, tab: TabName, title: string][] = [
  ["prog1", "meters", "Program\u00a0Progress"],
  ["prog2", "facts", "Progress\u00a0Fun\u00a0Facts"],
];

export function MetersAndFacts({ screen }: { screen: ProgressScreen }) {
  // `open` is called later without the screen in front of it, so it can't rely on "this" from the
  // call.
  const { tab, facts, open } = screen;
  return (
    <>
      <div class="progress3" role="tablist">
        {tabs.map(([id, name, title]) => (
          <button
            key={id}
            id={id}
            type="button"
            role="tab"
            aria-selected={tab.value === name}
            onClick={({ currentTarget }) => {
              tab.value = name;
              // Both tabs scroll in the same outer element, so the new one would otherwise open
              // partway down. An element with the class goals-view must surround the tabs, or this
              // line throws.
              currentTarget.closest(".goals-view")!.scrollTop = 0;
            }}
          >
            {title}
          </button>
        ))}
      </div>
      {tab.value === "facts" ? (
        <ul class="progress2">
          {facts.value.map((fact) => (
            <FactRow key={fact.id} fact={fact} onOpen={() => open("calendar")} />
          ))}
        </ul>
      ) : (
        <div class="progress">
          {meterHeadings.map((meter) => (
            <MeterCard key={meter.id} meter={meter} screen={screen} />
          ))}
        </div>
      )}
    </>
  );
}

function FactRow({ fact, onOpen }: { fact: ProgressFact; onOpen(): void }) {
  // Shared by both forms of the row below. The fact's text contains strong tags, which is why it
  // goes through FormattedText and not straight into the span.
  const content = (
    <>
      <span class="emblem">
        <Icon name={fact.icon} />
      </span>
      <span id={fact.id}>
        <FormattedText text={fact.text} />
      </span>
    </>
  );
  // A fact that links to the calendar must be a real button so that keys can reach it; the others
  // are plain paragraphs. The class nothing-yet marks results that are still zero.
  return (
    <li class={fact.isAllZero ? "nothing-yet" : undefined} style={`--accent: var(${fact.accent})`}>
      {fact.linksToCalendar ? (
        <button type="button" class="fact calClick" onClick={onOpen}>
          {content}
          <Icon name="calendar" size={18} />
        </button>
      ) : (
        <p class="fact">{content}</p>
      )}
    </li>
  );
}

function MeterCard({ meter, screen }: { meter: MeterHeading; screen: ProgressScreen }) {
  // Medals and stars are stored under the same group names, so one heading finds both.
  const { medalTotals, starTotals } = screen.results.value;
  const totals = medalTotals[meter.group];
  // The accent is set on the section as a custom property, where the bars and icons inside can
  // inherit it. The lower bar and the score text next to it are both made from the medal totals.
  return (
    <section id={meter.id} class="pMeters card" style={`--accent: var(${meter.accent})`}>
      <h2>
        <span class="emblem">
          <Icon name={meter.icon} />
        </span>
        {meter.title}
      </h2>
      <h3>Knowledge Level</h3>
      <StarCount totals={starTotals[meter.group]} />
      <h3 class="awardText">Awards</h3>
      <MedalCounts totals={totals} />
      <p class="share">
        <PercentageBar name="scoreMeter" percentage={totals.percentage} />
        <strong class="scoreNum">{averageScoreText(totals)}</strong>
      </p>
    </section>
  );
}
