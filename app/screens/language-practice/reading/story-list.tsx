import { useEffect, useRef } from "preact/hooks";
import type { StoryLevel } from "../../../../course/lesson-content.ts";
import { Icon } from "../../../ui/icon.tsx";
import { PictureWithPlaceholder } from "../../../ui/picture-with-placeholder.tsx";
import type { ReadingPractice, StoryWithProgress } from "./reading-practice.ts";
import { storyLevelTexts } from "./story-level-texts.ts";
import "./story-list.css";

export function StoryList({ reading, level }: { reading: ReadingPractice; level: StoryLevel }) {
  const { name, className, description } = storyLevelTexts[level];
  const stories = reading.storiesOfLevel();
  const scrollTarget = reading.storyToScrollTo(stories);
  return (
    <main id="storyWrap" class="fades">
      <header class={`${className} head`}>
        <PictureWithPlaceholder path={`common/extraStories${level}.jpg`} placeholder="book" lazy />
        <div>
          <h2 class="sentence-case">{name.toUpperCase()} STORIES</h2>
          <p>{description}</p>
        </div>
      </header>
      <ol id="storyChoices">
        {stories.map((row) => (
          <li key={row.number}>
            <Row row={row} reading={reading} isScrollTarget={row === scrollTarget} />
          </li>
        ))}
      </ol>
    </main>
  );
}

interface RowProps {
  row: StoryWithProgress;
  reading: ReadingPractice;
  isScrollTarget: boolean;
}

function Row({ row, reading, isScrollTarget }: RowProps) {
  const button = useRef<HTMLButtonElement>(null);
  useEffect(() => {
    if (isScrollTarget) button.current?.scrollIntoView({ block: "center" });
  }, [isScrollTarget]);
  const { number, title, length, teaser, percent, step, steps, isRead } = row;
  return (
    <button
      ref={button}
      id={`story${number}`}
      type="button"
      class={`storyBtns large-button ${storyLevelTexts[row.level].className}`}
      onClick={() => reading.openStory(row)}
    >
      <span id={`stPic${number}`} class="story-thumb">
        <PictureWithPlaceholder path={`extra/story/thumb${number}.jpg`} placeholder="book" lazy />
        {isRead && (
          <span class="story-read" role="img" aria-label="Read">
            <Icon name="check" size={18} />
          </span>
        )}
      </span>
      <span id={`stDesc${number}`} class="story-words">
        <strong>{title}</strong>
        <span class="story-length">Length: {length}</span>
        <span class="story-teaser">{teaser}</span>
        <span class="story-figures">
          Completed: <b>{percent}</b>%<span aria-hidden="true">|</span>Step: <b>{step}</b>/<b>{steps}</b>
        </span>
      </span>
    </button>
  );
}
