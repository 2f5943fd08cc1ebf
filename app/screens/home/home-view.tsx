import { useEffect, useState } from "preact/hooks";
import { Background } from "../../ui/background.tsx";
import { Icon } from "../../ui/icon.tsx";
import { LoadError } from "../../ui/load-error.tsx";
import { LoadingNotice } from "../../ui/loading-notice.tsx";
import { ModalPanel } from "../../ui/modal-panel.tsx";
import { useCloseOnBack } from "../../ui/overlay.tsx";
import { capitalizedTapOrClick } from "../../ui/tap-or-click.ts";
import type { HomeState } from "./home-state.ts";
import { LessonMenuView } from "./lesson-menus/lesson-menu-view.tsx";
import { RowPracticeConfirmation } from "./lesson-menus/row-practice-confirmation.tsx";
import { MenuBar } from "./menu-bar.tsx";
import { AddToHomeScreen } from "./panels/add-to-home-screen.tsx";
import { SearchFrame } from "./panels/search-frame.tsx";
import { SettingsPanel } from "./panels/settings-panel.tsx";
import { TutorialsPanel } from "./panels/tutorials-panel.tsx";
import { UserMenu } from "./panels/user-menu.tsx";
import { HomeTilePage, VerbMenuTilePage } from "./tile-page.tsx";
import "./home-view.css";

export function HomeView({ home }: { home: HomeState }) {
  return (
    <div class="home" style={`--accent: var(${home.menu?.accent ?? "--verb"})`}>
      <Background picture="/common/background.jpg" scope={home.platform.scope} />
      <MenuBar home={home} />
      <CurrentView home={home} />
      <CurrentPanel home={home} />
      {home.webApp && <home.webApp.InstallBar />}
      {home.view.value === "tiles" && home.platform.device.deletesDataAfterAWeek && (
        <AddToHomeScreen platform={home.platform} />
      )}
      {home.opener.isLeaving.value && <LoadingNotice />}
    </div>
  );
}

function CurrentView({ home }: { home: HomeState }) {
  const view = home.view.value;
  if (view === "start") return <LogoHint />;
  if (view === "tiles") return <HomeTilePage home={home} />;
  if (view === "verbs") return <VerbMenuTilePage home={home} />;
  return <LessonMenuView key={view} menu={home.menu!} home={home} />;
}

function LogoHint() {
  return (
    <main class="pointer">
      <span id="redArrowImg">
        <Icon name="back" size={72} />
      </span>
      <img id="mainLogoImg" src="/icon.svg" alt="" width="160" height="160" />
      <p>{capitalizedTapOrClick} the logo above to begin.</p>
    </main>
  );
}

function CurrentPanel({ home }: { home: HomeState }) {
  const panel = home.panel.value;
  const close = () => home.togglePanel("none");
  switch (panel) {
    case "none":
      return null;
    case "users":
      return <Members home={home} />;
    case "settings":
      return <SettingsPanel home={home} />;
    case "user":
      return <UserMenu home={home} />;
    case "tutorials":
      return <TutorialsPanel home={home} />;
    case "search":
      return <SearchFrame onClose={close} />;
    default:
      return <RowPracticeConfirmation question={panel.question} onYes={panel.open} onNo={close} />;
  }
}

/**
 * The panel with the members of the learner's group. Its code is loaded on demand, because only administrators use
 * it.
 */
function Members({ home }: { home: HomeState }) {
  const [loaded, setLoaded] = useState<
    typeof import("../../account/after-login/group-members-panel.tsx") | null
  >(null);
  const [hasFailed, setFailed] = useState(false);
  const load = () => {
    setFailed(false);
    import("../../account/after-login/group-members-panel.tsx").then(setLoaded, () => setFailed(true));
  };
  useEffect(load, []);
  const close = () => home.togglePanel("none");
  // While the panel loads, Back closes it, too.
  useCloseOnBack(loaded || hasFailed ? undefined : close);
  if (hasFailed) {
    return (
      <ModalPanel id="userMenu" title="User Administration" onClose={close}>
        <LoadError onRetry={load} />
      </ModalPanel>
    );
  }
  if (!loaded) return <LoadingNotice />;
  return <loaded.GroupMembersPanel platform={home.platform} learner={home.learner} onClose={close} />;
}
