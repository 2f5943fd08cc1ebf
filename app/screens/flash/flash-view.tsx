import { courseLanguage } from "../../../course/course-language.ts";
import { languageFlag } from "../../../course/language-flag.ts";
import { modules } from "../../../course/modules.ts";
import flagEnglish from "../../ui/flag-english.svg";
import { Icon } from "../../ui/icon.tsx";
import { IconButton } from "../../ui/icon-button.tsx";
import { tapOrClick } from "../../ui/tap-or-click.ts";
import { SecondaryScreenLayout } from "../secondary-screen-layout.tsx";
import { cardFilters } from "./card-filters.ts";
import { CardView } from "./card-view.tsx";
import { DeleteAllPrompt } from "./delete-all-prompt.tsx";
import type { EmptyReason, FlashScreen } from "./flash-screen.ts";
import { LessonChooser } from "./lesson-chooser.tsx";
import "./flash-view.css";

export function FlashView({ screen }: { screen: FlashScreen }) {
  const { context, goBack, shown, emptyReason, visibleCards, panel, showsInstructions } = screen;
  return (
    <SecondaryScreenLayout
      context={context}
      title={
        <>
          CARDS: <b>{visibleCards.value || "NONE"}</b>
        </>
      }
      backLabel={context.platform.navigation.parameters.extra && "Back to extra practice"}
      onBack={goBack}
      accent={cardFilters[screen.filter.value].accent}
    >
      {/* Prevents a click from moving the focus, so that the space bar still turns the card. */}
      <main class="flash" onMouseDown={(event) => event.preventDefault()}>
        <TopBar screen={screen} />
        <div class="flash-stage">
          <CardView screen={screen} />
          {emptyReason.value && <NoCard reason={emptyReason.value} screen={screen} />}
          {showsInstructions.value && <Instructions onClose={screen.closeInstructions} />}
          {!(shown.value || emptyReason.value || showsInstructions.value) && (
            <span class="loader" role="img" aria-label="Loading the card" />
          )}
        </div>
        <BottomBar screen={screen} />
      </main>
      {panel.value === "lessons" && <LessonChooser screen={screen} />}
      {panel.value === "delete" && <DeleteAllPrompt screen={screen} />}
    </SecondaryScreenLayout>
  );
}

function TopBar({ screen }: { screen: FlashScreen }) {
  const filter = screen.filter.value;
  const { icon, label } = cardFilters[filter];
  const isEnglishFirst = screen.frontLanguage.value === "english";
  return (
    <div class="flash-choices">
      <button
        type="button"
        id="langMode"
        class="flash-choice"
        title="Change language"
        onClick={screen.switchLanguage}
      >
        <img src={isEnglishFirst ? flagEnglish : languageFlag} alt="" />
        {isEnglishFirst ? "English" : courseLanguage} 1st
      </button>
      <span class="flash-category">
        {filter === "custom" && (
          <button
            type="button"
            id="customCate"
            class="flash-choice"
            title="Select custom categories"
            onClick={() => {
              screen.panel.value = "lessons";
            }}
          >
            <Icon name="filter" size={20} />
            Lessons
          </button>
        )}
        <button
          type="button"
          id="cateMode"
          class="flash-choice"
          title="Change card category"
          onClick={screen.switchFilter}
        >
          <Icon name={icon} size={20} />
          {label}
          <span class="cateArrow">
            <Icon name="repeat" size={14} />
          </span>
        </button>
      </span>
    </div>
  );
}

function BottomBar({ screen }: { screen: FlashScreen }) {
  const { exercise } = cardFilters[screen.filter.value];
  const missing = screen.cardsMissing.value;
  const copies = screen.copies.value;
  return (
    <div class="flash-further">
      <IconButton
        icon="trash"
        id="deleteAll"
        label="Delete cards"
        disabled={screen.storedCards.value.length === 0}
        onClick={() => {
          screen.panel.value = "delete";
        }}
      />
      <p id="countNum2">
        {copies > 1 && (
          <>
            Showing Card <b>{copies}</b> Times More Often
          </>
        )}
      </p>
      {exercise && missing > 0 && (
        <small class="cards-missing">
          {missing} more {modules[exercise.module].shortTitle.toLowerCase()}{" "}
          {missing === 1 ? "card unlocks" : "cards unlock"} the card exercises
        </small>
      )}
      {exercise && (
        <button
          type="button"
          id="combMode"
          class={missing ? "quiet-button combDisabled" : "quiet-button"}
          title="Take card exercises"
          disabled={missing > 0}
          onClick={screen.takeExercises}
        >
          <Icon name="pencil" size={20} />
          {missing ? "Add More Cards" : exercise.label}
        </button>
      )}
    </div>
  );
}

const emptyTexts: Record<EmptyReason, { id: string; title: string; text: string }> = {
  "no cards": {
    id: "noticeNone",
    title: "You have no cards",
    text: `In any lesson, ${tapOrClick} the card on the picture to keep its words here. You can add the mistakes of an exercise, too.`,
  },
  "none in category": {
    id: "noticeNone2",
    title: "No cards here",
    text: "You have no cards in this category. Choose another one above.",
  },
  "none of chosen lessons": {
    id: "noticeNone2",
    title: "No cards here",
    text: 'Your cards are all from lessons that are not ticked. Tick some under "Lessons" above.',
  },
  unreadable: {
    id: "noticeNone3",
    title: "These cards can't be opened",
    text: "Their lessons are not on this device. Try again when you are online; your cards are safe.",
  },
};

function NoCard({ reason, screen }: { reason: EmptyReason; screen: FlashScreen }) {
  const { id, title, text } = emptyTexts[reason];
  return (
    <section id={id} class="no-card fades">
      <Icon name="cards" size={56} />
      <h2>{title}</h2>
      <p>{text}</p>
      {reason === "no cards" && (
        <button type="button" class="button" onClick={screen.context.openPath}>
          Go to Your Learning Path
        </button>
      )}
      {reason === "unreadable" && (
        <button type="button" class="button" onClick={screen.nextCard}>
          Try Again
        </button>
      )}
    </section>
  );
}

const instructions =
  tapOrClick === "tap"
    ? { turn: "Tap the card", know: "Swipe down", repeat: "Swipe up", others: "Swipe left or right" }
    : {
        turn: "Click the card or press the space bar",
        know: "Press the down key",
        repeat: "Press the up key",
        others: "Press the left or right key",
      };

function Instructions({ onClose }: { onClose(): void }) {
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: its button does the same
    // biome-ignore lint/a11y/noStaticElementInteractions: a press beside the button does the same
    <section id="swipeTip" class="no-card fades" onClick={onClose}>
      <h2>Your flash cards</h2>
      <ul>
        <li>
          <Icon name="cards" />
          {instructions.turn} to turn it.
        </li>
        <li>
          <Icon name="check" />
          You know it? {instructions.know}, and it goes away.
        </li>
        <li>
          <Icon name="repeat" />
          Not yet? {instructions.repeat}: it comes up more often until you know it.
        </li>
        <li>
          <Icon name="next" />
          {instructions.others} for other cards.
        </li>
      </ul>
      <button type="button" class="button">
        Show my cards
      </button>
    </section>
  );
}
