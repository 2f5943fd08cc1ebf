import type { SentenceLength } from "../../progress/language-practice-scores.ts";
import { Icon } from "../../ui/icon.tsx";
import type { LanguagePracticeScreen } from "./language-practice-screen.ts";
import { isSpeakingSkill } from "./skill-tiles.ts";
import "./sentence-length-buttons.css";

const names: Record<SentenceLength, string> = { easy: "Short", medium: "Medium", hard: "Long" };

const ids: Record<SentenceLength, string> = { easy: "btnEasy", medium: "btnMedium", hard: "btnHard" };

interface LengthsProps {
  screen: LanguagePracticeScreen;
  idSuffix?: string;
}

export function SentenceLengthButtons({ screen, idSuffix = "" }: LengthsProps) {
  const label = isSpeakingSkill(screen.skill.value) ? "Practiced: " : "Best Streak: ";
  return (
    <div class="lengths">
      {screen.countsByLength().map(({ length, count }, index) => (
        <button
          key={length}
          type="button"
          id={ids[length] + idSuffix}
          class={`btnDiff ${length}`}
          onClick={() => screen.practiceRandom(length)}
        >
          <span class="length-lines" aria-hidden="true" />
          <b>{names[length]}</b>
          <small id={`scText${index + 1}`}>
            {label}
            <b>{count}</b>
          </small>
        </button>
      ))}
      {screen.hasEnoughCards && (
        <button type="button" id={`flashEx${idSuffix}`} class="quiet-button" onClick={screen.practiceCards}>
          <Icon name="cards" />
          Or... Practice sentences from Flash Cards
        </button>
      )}
    </div>
  );
}
