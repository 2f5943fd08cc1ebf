import { courseLanguage } from "../../../course/course-language.ts";
import { Icon } from "../../ui/icon.tsx";
import { SecondaryScreenLayout } from "../secondary-screen-layout.tsx";
import type { PronunScreen } from "./pronun-screen.ts";
import { SoundMenu } from "./sound-menu.tsx";
import { SoundView } from "./sound-view.tsx";
import { WordRecorder } from "./word-recorder.tsx";
import "./pronun-view.css";

export function PronunView({ screen }: { screen: PronunScreen }) {
  const { context, toggleMenu, isMenuOpen, hasChosen } = screen;
  return (
    <SecondaryScreenLayout
      context={context}
      title={`Tavlo ${courseLanguage} Pronunciation`}
      onBack={context.openHome}
      accent="--pronun"
      buttons={
        hasChosen.value && (
          <button
            id="loadBtn"
            type="button"
            class="quiet-button"
            aria-label="Sounds"
            aria-expanded={isMenuOpen.value}
            onClick={toggleMenu}
          >
            <Icon name="menu" size={20} />
            <span class="caption">Sounds</span>
            <span id="soundArrow">
              <Icon name="next" size={36} />
            </span>
          </button>
        )
      }
    >
      {isMenuOpen.value ? (
        <SoundMenu screen={screen} />
      ) : (
        <main class="tavloContent fades">
          <SoundView screen={screen} />
          <WordRecorder screen={screen} />
        </main>
      )}
    </SecondaryScreenLayout>
  );
}
