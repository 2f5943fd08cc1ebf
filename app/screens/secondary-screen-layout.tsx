import type { ComponentChildren } from "preact";
import { BackButtons } from "../ui/back-buttons.tsx";
import { Background } from "../ui/background.tsx";
import { ComputerControls } from "../ui/computer-controls.tsx";
import { LoadingNotice } from "../ui/loading-notice.tsx";
import { NoSoundNotice } from "../ui/no-sound-notice.tsx";
import type { SecondaryScreenBase } from "./secondary-screen.tsx";
import "./secondary-screen-layout.css";

interface LayoutProps {
  base: SecondaryScreenBase;
  title: string;
  onTitle?(): void;
  onBack(): void;
  accent: `--${string}`;
  background?: string;
  buttons?: ComponentChildren;
  children: ComponentChildren;
}

export function SecondaryScreenLayout(props: LayoutProps) {
  const { base, title, onTitle, onBack, accent, background, buttons, children } = props;
  return (
    <div class="side-screen" style={`--accent: var(${accent})`}>
      {background && <Background picture={background} scope={base.platform.scope} />}
      <header class="menuBar">
        <BackButtons onBack={onBack} onHome={base.homeMenu} />
        <h1 class="lessonTitle">
          {onTitle ? (
            <button type="button" class="menuTitleContainer" onClick={onTitle}>
              {title}
            </button>
          ) : (
            <span class="menuTitleContainer">{title}</span>
          )}
        </h1>
        {buttons}
        <ComputerControls platform={base.platform} />
      </header>
      {children}
      <NoSoundNotice speech={base.platform.sound.speech} />
      {base.isLeaving.value && <LoadingNotice />}
    </div>
  );
}
