import { useSignal } from "@preact/signals";
import type { ComponentChildren } from "preact";
import { useEffect, useRef } from "preact/hooks";
import { courseLanguageAbbreviation } from "../../../course/course-language.ts";
import { type Lesson, lessons } from "../../../course/lessons.ts";
import { isLessonAvailable } from "../../../course/map/available-lessons.ts";
import { captionLanguages } from "../../../course/map/menus.ts";
import { lessonGroups } from "../../../course/modules.ts";
import { DictionaryFrame } from "../../ui/dictionary-frame.tsx";
import { Icon } from "../../ui/icon.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import { LoadingNotice } from "../../ui/loading-notice.tsx";
import { noAutocorrection } from "../../ui/no-autocorrection.ts";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import type { FuzzySearchResult } from "./fuzzy-search.ts";
import { groupedLessons, type ListedGroup, type ListedLesson } from "./grouped-lessons.ts";
import { type HitListName, type LooseMatches, listedLessonOf, type SearchOutcome } from "./search-outcome.ts";
import type { SearchScreen } from "./search-screen.ts";
import "./search-view.css";

/**
 * This id must not change, because programs outside this project use it. In the Spanish course it is
 * "searchSp".
 */
const fieldId = `search${courseLanguageAbbreviation[0]!.toUpperCase()}${courseLanguageAbbreviation.slice(1)}`;

export function SearchView({ screen }: { screen: SearchScreen }) {
  return (
    <div
      id="searchWrap"
      ref={(element) => {
        screen.scroller = element;
      }}
    >
      <SearchForm screen={screen} />
      {/* Takes the focus from the search field when the list is touched, which hides the on-screen keyboard. */}
      <main id={`${courseLanguageAbbreviation}Lessons`} onTouchStart={leaveField}>
        <h1 class="unseen">Search</h1>
        <Results screen={screen} shown={screen.shown.value} />
      </main>
      {(screen.isWaitingForIndex.value || screen.isLeaving.value) && <LoadingNotice />}
    </div>
  );
}

function leaveField(): void {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}

function SearchForm({ screen }: { screen: SearchScreen }) {
  const field = useRef<HTMLInputElement>(null);
  useEffect(() => field.current!.focus(), []);
  return (
    <form
      class="search-form"
      onSubmit={(event) => {
        event.preventDefault();
        const field = event.currentTarget.elements.namedItem(fieldId) as HTMLInputElement;
        screen.submit(field.value);
      }}
    >
      <input
        id={fieldId}
        ref={field}
        type="search"
        placeholder="Search Lessons... (enter to submit)"
        aria-label="Search Lessons"
        value={screen.searchedText.value}
        autocomplete="off"
        {...noAutocorrection}
        enterkeyhint="search"
        onInput={({ currentTarget }) => !currentTarget.value && screen.submit("")}
      />
      <IconButton icon="search" type="submit" label="Search" />
    </form>
  );
}

function summaryOf(shown: SearchOutcome): string {
  if (shown.kind === "lessons") return `Found in: ${shown.groups.map(({ title }) => title).join(", ")}`;
  if (shown.fuzzyResult) return fuzzyTitle(shown.fuzzyResult);
  const { conversations, otherLessons } = shown.found;
  const count = conversations.length + otherLessons.length;
  return count ? `Found in ${count} ${count === 1 ? "lesson" : "lessons"}` : notFound;
}

/** Returns, for example: Showing lessons for “want” and “to eat” */
const fuzzyTitle = ({ searchedPhrases }: FuzzySearchResult) =>
  `Showing lessons for ${new Intl.ListFormat("en").format(searchedPhrases.map((phrase) => `“${phrase}”`))}`;

function Results({ screen, shown }: { screen: SearchScreen; shown: SearchOutcome }) {
  const isSearched = shown.kind !== "lessons" || shown.groups !== groupedLessons;
  // Announces each new search result to screen readers. When a tap lists more lessons of the same result,
  // `found` doesn't change, so nothing is announced.
  useAnnouncement(shown.kind === "loose matches" ? shown.found : shown, isSearched && summaryOf(shown));
  if (shown.kind === "loose matches") return <LooseMatchesView screen={screen} shown={shown} />;
  return (
    <>
      {shown.groups.map((group) => (
        <GroupView key={group.title} group={group} screen={screen} />
      ))}
    </>
  );
}

function LooseMatchesView({ screen, shown }: { screen: SearchScreen; shown: LooseMatches }) {
  const { typed, fuzzyResult, found, revealed } = shown;
  if (!fuzzyResult && !found.conversations.length && !found.otherLessons.length)
    return <NotFound typed={typed} screen={screen} />;
  const box = (id: string, hits: HitListName, verb: string, thing: string) =>
    found[hits].length > 0 &&
    !revealed.includes(hits) && (
      <CountBox
        id={id}
        typed={typed}
        count={found[hits].length}
        verb={verb}
        thing={thing}
        onTap={() => screen.reveal(hits)}
      />
    );
  return (
    <>
      {fuzzyResult && (
        <Found
          title={fuzzyTitle(fuzzyResult)}
          items={fuzzyResult.lessons.map(listedLessonOf)}
          screen={screen}
        />
      )}
      {revealed.includes("otherLessons") && (
        <Found
          titleId="bText"
          title="The keyword was found as a blue word in the following lessons..."
          items={found.otherLessons}
          screen={screen}
        />
      )}
      {revealed.includes("conversations") && (
        <Found
          titleId="coText"
          title="The keyword was found in the following conversations..."
          items={found.conversations}
          screen={screen}
        />
      )}
      {box("cFound", "conversations", "found in", " conversation")}
      {box("bFound", "otherLessons", "found as a blue word in", "\u00a0lesson")}
    </>
  );
}

const notFound = "Keyword not found. Please try a different word.";
const examples = ["weather", "past tense", "at the restaurant"];

/** Shown when no lesson was found. Offers the dictionary, which knows words that no lesson teaches. */
function NotFound({ typed, screen }: { typed: string; screen: SearchScreen }) {
  const isLookedUp = useSignal(false);
  return (
    <div class="not-found">
      <p id="notFound">{notFound}</p>
      <button type="button" class="button" onClick={() => (isLookedUp.value = true)}>
        <Icon name="translate" />
        Look it up
      </button>
      <ul>
        {examples.map((example) => (
          <li key={example}>
            <button type="button" class="quiet-button" onClick={() => screen.submit(example)}>
              {example}
            </button>
          </li>
        ))}
      </ul>
      {isLookedUp.value && (
        <DictionaryFrame
          dictionaryQuery={{ word: typed, translate: "engTrans" }}
          onClose={() => (isLookedUp.value = false)}
        />
      )}
    </div>
  );
}

function GroupView({ group, screen }: { group: ListedGroup; screen: SearchScreen }) {
  const { classPrefix, title, icon, accent, rows } = group;
  const isOpen = screen.openGroups.value.includes(title);
  return (
    <section class="module" style={`--accent: var(${accent})`}>
      <h2>
        <button
          type="button"
          class={`${classPrefix}Btn uModule`}
          aria-expanded={isOpen}
          onClick={() => screen.toggleGroup(group)}
        >
          <Icon name={icon} />
          <span class="module-title">{title}</span>
          <Icon name="down" />
        </button>
      </h2>
      {isOpen && (
        <div class={`${classPrefix}Mod modCont`}>
          {rows.map((row) => (
            <div key={row.title}>
              <h3 class="uTitle">{row.title}</h3>
              <ItemList items={row.items} screen={screen} />
            </div>
          ))}
        </div>
      )}
    </section>
  );
}

interface FoundProps {
  title: string;
  titleId?: string;
  items: readonly ListedLesson[];
  screen: SearchScreen;
}

function Found({ title, titleId, items, screen }: FoundProps) {
  return (
    <section class="found">
      <h2 id={titleId}>{title}</h2>
      <ItemList items={items} screen={screen} />
    </section>
  );
}

const exercisePages = lessons.filter(({ parts }) => parts === "quizOnly").map(({ key }) => key);

/** Returns, for example, " gr2" for the lessons on the second topic that has an exercise page, and for that page. */
function topicClass({ key, exercisePage = key }: Lesson): string {
  const topic = exercisePages.indexOf(exercisePage) + 1;
  return topic ? ` gr${topic}` : "";
}

function ItemList({
  items,
  screen,
}: {
  items: readonly ListedLesson[];
  screen: SearchScreen;
}): ComponentChildren {
  return items.map((item) => {
    const { key, module, group, number, parts } = item.lesson;
    const shade = parts === "quizOnly" ? " three" : "";
    const [firstLanguage, secondLanguage] = captionLanguages({
      lesson: item.lesson,
      caption: [item.title, item.detail],
    });
    return (
      <button
        key={key}
        type="button"
        class={`uLesson ${module.slice(0, 2)}${number}${topicClass(item.lesson)}${shade}`}
        style={`--accent: var(${lessonGroups[group].accent})`}
        disabled={!isLessonAvailable(key)}
        onClick={() => screen.openLesson(item)}
      >
        <b lang={firstLanguage}>{item.title}</b>
        {item.detail && <span lang={secondLanguage}>{item.detail}</span>}
        {!isLessonAvailable(key) && <small>Coming soon</small>}
      </button>
    );
  });
}

interface CountBoxProps {
  id: string;
  typed: string;
  count: number;
  verb: string;
  thing: string;
  onTap(): void;
}

function CountBox({ id, typed, count, verb, thing, onTap }: CountBoxProps) {
  const ending = count > 1 ? "s" : "";
  return (
    <button type="button" id={id} class="count-box" onClick={onTap}>
      <b>{typed}</b> {verb} <b>{count}</b>
      {`${thing}${ending} `}
      <small>{`(show\u00a0lesson${ending})`}</small>
    </button>
  );
}
