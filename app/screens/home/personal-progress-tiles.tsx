import { type LessonKey, lessonWithKey } from "../../../course/lessons.ts";
import { captionLanguages, captionWithVerb, standaloneCaption } from "../../../course/map/menus.ts";
import { activityCalendar } from "../../progress/activity-calendar.ts";
import { readStored } from "../../progress/stored-list.ts";
import { Icon } from "../../ui/icon.tsx";
import { Medal } from "../../ui/medal.tsx";
import { TileButton } from "../../ui/tile.tsx";
import { PercentageBar } from "../medals-and-stars.tsx";
import type { HomeState } from "./home-state.ts";
import { type HomeTileDefinition, learningPathTexts } from "./home-tiles.ts";
import { exercisesLeftText } from "./lesson-menus/lesson-item.tsx";
import "./personal-progress-tiles.css";

export interface PersonalTileProps {
  tile: HomeTileDefinition;
  home: HomeState;
}

export function LearningPathTile({ tile, home }: PersonalTileProps) {
  const { title, description } = learningPathTexts[home.paths.showsTeacherPlan ? "teach" : "tavlo"];
  const { hasBegun, isFinished, next, exercisesToGo, taken, length } =
    home.paths.progressOn("guidedSection")!;
  const open = () => {
    // Switches the filter off, because it might hide the lesson that the tile names.
    if (home.filter.isOn) home.filter.choose("all");
    tile.open(home);
  };
  if (!hasBegun || !next || isFinished) {
    return (
      <TileButton tile={tile} classes="calls" onClick={open}>
        <b class="call-to-action">{isFinished ? "FINISHED" : "START HERE"}</b>
        <strong class="unitTitlesB2">{title}</strong>
        {!isFinished && <span id="sectionP9B">{description}</span>}
      </TileButton>
    );
  }
  return (
    <TileButton tile={{ ...tile, picture: `screens/${next}.jpg` }} classes="calls goes-on" onClick={open}>
      <b class="call-to-action">UP NEXT</b>
      <LessonName lesson={next} />
      {exercisesToGo > 0 && <b class="exercises-to-go">{exercisesLeftText(exercisesToGo)}</b>}
      <span class="path-share">
        <span class="unitTitlesB2">{title}</span>
        <PercentageBar name="pathMeter" percentage={(100 * taken.size) / length} />
        {taken.size} / {length}
      </span>
    </TileButton>
  );
}

function LessonName({ lesson: key }: { lesson: LessonKey }) {
  const lesson = lessonWithKey(key);
  const [first, second] = standaloneCaption(key);
  const [firstLanguage, secondLanguage] = captionLanguages({ lesson, caption: captionWithVerb(lesson) });
  return (
    <>
      <strong lang={firstLanguage}>{first}</strong>
      {second && <span lang={secondLanguage}>{second}</span>}
    </>
  );
}

export function ProgressCountsTile({ tile, home }: PersonalTileProps) {
  const days = readStored(home.learner, activityCalendar).filter(({ courseUsed }) => courseUsed).length;
  const medals = home.progress.medalTotals.value.All.bronze;
  const stars = home.progress.starTotals.value.All.sum;
  const figures = [
    { count: days, of: "day", sign: <Icon name="calendar" size={22} /> },
    { count: medals, of: "medal", sign: <Medal kind="bronze" size={26} /> },
    { count: stars, of: "star", sign: <Icon name="star" size={22} /> },
  ].filter(({ count }) => count > 0);
  return (
    <TileButton tile={tile} classes="wide" onClick={() => tile.open(home)}>
      <strong>{tile.title}</strong>
      {figures.length === 0 && <span>Your days, medals and stars are counted here.</span>}
      {figures.length > 0 && (
        <span class="figures">
          {figures.map(({ count, of, sign }) => (
            <span key={of} class={`of-${of}s`}>
              {sign}
              <b>{count}</b> {count === 1 ? of : `${of}s`}
            </span>
          ))}
        </span>
      )}
    </TileButton>
  );
}
