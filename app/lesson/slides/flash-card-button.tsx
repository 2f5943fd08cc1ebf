import { signal } from "@preact/signals";
import { useMemo } from "preact/hooks";
import type { FlashCardReference } from "../../../course/lesson-content.ts";
import { config } from "../../config.ts";
import { flashCards, hasCard, withCards, withoutCard } from "../../progress/flash-cards.ts";
import { changeAndSend, readStored } from "../../progress/stored-list.ts";
import { IconButton } from "../../ui/icon-button.tsx";
import { useAnnouncement } from "../../ui/screen-reader-announcement.tsx";
import type { LessonPage } from "../lesson-definition.ts";
import "./flash-card-button.css";

const noticeMs = 1400;

export function FlashCardButton({ page, card }: { page: LessonPage; card: FlashCardReference }) {
  const { learner, scope } = page;
  const cards = useMemo(() => signal(readStored(learner, flashCards)), [learner]);
  const notice = useMemo(() => signal(""), []);
  const isKept = hasCard(cards.value, card);
  useAnnouncement(notice.value, notice.value);
  const change = () => {
    cards.value = changeAndSend(learner, flashCards, (storedCards) =>
      isKept ? withoutCard(storedCards, card) : withCards(storedCards, card),
    );
    // Shows no notice if the cards couldn't be changed because the device's storage is full.
    if (hasCard(cards.value, card) === isKept) return;
    if (config.deviceKind === "computer") page.playSoundEffect(isKept ? "quizBad" : "shimmer");
    notice.value = isKept ? "Removed from your flash cards" : "Added to your flash cards";
    scope.after("card notice", noticeMs, () => {
      notice.value = "";
    });
  };
  return (
    <>
      <IconButton
        icon={isKept ? "check" : "addCard"}
        id={isKept ? "flashCard2" : "flashCard"}
        class="on-picture card-button"
        label={isKept ? "Remove from flash cards" : "Add to flash card for review"}
        aria-pressed={isKept}
        onClick={change}
      />
      <span
        // A new key makes a new element, which restarts the notice's animation.
        key={notice.value}
        id={isKept ? "flashNotice" : "flashNotice2"}
        class="card-notice"
        hidden={!notice.value}
      >
        {notice.value}
      </span>
    </>
  );
}
