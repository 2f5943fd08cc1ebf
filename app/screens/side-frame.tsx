import type { ComponentChildren } from "preact";
import { BackButtons } from "../ui/back-buttons.tsx";
import { Background } from "../ui/background.tsx";
import { DesktopControls } from "../ui/desktop-controls.tsx";
import { LoadingNotice } from "../ui/loading-notice.tsx";
import { NoSoundNotice } from "../ui/no-sound-notice.tsx";
import type { SideScreen } from "./side-screen.tsx";
import "./side-frame.css";

interface SideFrameProps {
  side: SideScreen;
  title: string;
  /** Called when the title is tapped. Leads back to the start of the screen. */
  onTitle?(): void;
  onBack(): void;
  /** Name of the CSS variable with the screen's color. */
  accent: `--${string}`;
  /** Address of the background picture. */
  background?: string;
  buttons?: ComponentChildren;
  children: ComponentChildren;
}

/** The frame around the content of a side screen. It has a menu bar at the top. */
export function SideFrame(props: SideFrameProps) {
  const { side, title, onTitle, onBack, accent, background, buttons, children } = props;
  return (
    <div class="side-screen" style={`--accent: var(${accent})`}>
      {background && <Background picture={background} scope={side.platform.scope} />}
      <header class="menuBar">
        <BackButtons onBack={onBack} onHome={side.homeMenu} />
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
        <DesktopControls platform={side.platform} />
      </header>
      {children}
      <NoSoundNotice speech={side.platform.sound.speech} />
      {side.isLeaving.value && <LoadingNotice />}
    </div>
  );
}
