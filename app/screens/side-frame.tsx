import type { ComponentChildren } from "preact";
import { Background } from "../ui/background.tsx";
import { DesktopBar } from "../ui/desktop-bar.tsx";
import { LoadingNotice } from "../ui/loading.tsx";
import { BackButtons } from "../ui/menu-bar.tsx";
import { NoSoundNotice } from "../ui/no-sound-notice.tsx";
import type { SideScreen } from "./side-screen.tsx";
import "./side-frame.css";

interface SideFrameProps {
  side: SideScreen;
  title: string;
  /** Called by a tap on the title, which opens the start of the screen. */
  onTitle?(): void;
  onBack(): void;
  /** CSS variable with the color of the screen. */
  accent: `--${string}`;
  /** Address of the background picture. */
  background?: string;
  buttons?: ComponentChildren;
  children: ComponentChildren;
}

/** The frame of a side screen: the menu bar, with the content below. */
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
        <DesktopBar platform={side.platform} />
      </header>
      {children}
      <NoSoundNotice speech={side.platform.sound.speech} />
      {side.isLeaving.value && <LoadingNotice />}
    </div>
  );
}
