import type { ComponentChildren } from "preact";
import { BackAndHomeButtons } from "../ui/back-and-home-buttons.tsx";
import { Background } from "../ui/background.tsx";
import { ComputerControls } from "../ui/computer-controls.tsx";
import { LoadingNotice } from "../ui/loading-notice.tsx";
import { openAndFocusView } from "../ui/lost-focus-guard.ts";
import { NoSoundNotice } from "../ui/no-sound-notice.tsx";
import type { SecondaryScreenContext } from "./secondary-screen-startup.tsx";
import "./secondary-screen-layout.css";

interface LayoutProps {
  context: SecondaryScreenContext;
  title: ComponentChildren;
  onTitle?(): void;
  backLabel?: string;
  onBack(): void;
  accent: `--${string}`;
  background?: string;
  buttons?: ComponentChildren;
  children: ComponentChildren;
}

export function SecondaryScreenLayout(props: LayoutProps) {
  const { context, title, onTitle, backLabel, onBack, accent, background, buttons, children } = props;
  return (
    <div class="side-screen" style={`--accent: var(${accent})`}>
      {background && <Background picture={background} scope={context.platform.scope} />}
      <header class="menuBar">
        <BackAndHomeButtons
          backLabel={backLabel}
          onBack={openAndFocusView(onBack)}
          onHome={context.openHome}
        />
        <h1 class="lessonTitle">
          {onTitle ? (
            <button type="button" class="menuTitleContainer" onClick={openAndFocusView(onTitle)}>
              {title}
            </button>
          ) : (
            <span class="menuTitleContainer">{title}</span>
          )}
        </h1>
        {buttons}
        <ComputerControls platform={context.platform} />
      </header>
      {children}
      <NoSoundNotice speech={context.platform.sound.speech} />
      {context.isLeaving.value && <LoadingNotice />}
    </div>
  );
}
