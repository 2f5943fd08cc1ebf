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
  /** A tap on the title leads to where the screen begins. */
  onTitle?(): void;
  /** One step back. */
  onBack(): void;
  /** Name of a color of the look. */
  accent: `--${string}`;
  /** Address of a picture behind the content. */
  background?: string;
  /** Further buttons of the menu bar. */
  buttons?: ComponentChildren;
  children: ComponentChildren;
}

/** The menu bar of a side screen, with the screen's content below it. */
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
