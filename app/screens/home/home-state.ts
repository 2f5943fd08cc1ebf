import { signal } from "@preact/signals";
import { config } from "../../config.ts";
import type { Platform } from "../../platform/platform.ts";
import { playSoundEffect } from "../../platform/sound/common-sounds.ts";
import { lastMenu, type MenuName, type MenuOrHome, setLastMenu } from "../../progress/last-menu.ts";
import type { Learner } from "../../progress/learner.ts";
import type { DownloadAndInstallButtons } from "../../web-app/download-and-install-buttons.tsx";
import { HomeMusic } from "./home-music.ts";
import { LearnerProgress } from "./learner-progress.ts";
import { LearningPaths } from "./learning-paths.ts";
import { LessonFilterState } from "./lesson-menus/lesson-filter.ts";
import { type LessonMenu, lessonMenus } from "./lesson-menus/lesson-menus.ts";
import type { TitlesWithSharedPrefix } from "./lesson-menus/row-practice.ts";
import { ScrollMemory } from "./lesson-menus/scroll-memory.ts";
import { SettingsPanelState } from "./panels/settings-panel-state.ts";
import { ScreenOpener } from "./screen-opener.ts";

/**
 * "start" is the home screen before any menu was opened. It only asks the learner to tap the logo. Learners
 * see it if they logged in on a lesson page.
 */
type View = "start" | "tiles" | "verbs" | MenuName;

/**
 * The open panel. If it is an object, the panel asks the learner whether to open exercises that cover several
 * menu rows.
 */
type OpenPanel =
  | "none"
  | "settings"
  | "user"
  | "users"
  | "tutorials"
  | "search"
  | { question: TitlesWithSharedPrefix; open(): void };

export class HomeState {
  readonly view = signal<View>("start");
  readonly panel = signal<OpenPanel>("none");
  readonly progress: LearnerProgress;
  readonly filter: LessonFilterState;
  readonly paths: LearningPaths;
  readonly music: HomeMusic;
  readonly settings: SettingsPanelState;
  readonly scroll: ScrollMemory;
  readonly opener: ScreenOpener;

  /**
   * `webApp` provides the buttons for installing the app and downloading lessons. Null if this build has
   * none.
   */
  constructor(
    readonly platform: Platform,
    readonly learner: Learner,
    readonly webApp: DownloadAndInstallButtons | null = null,
  ) {
    this.progress = new LearnerProgress(learner);
    this.filter = new LessonFilterState(learner, this.progress);
    this.paths = new LearningPaths(platform.store, learner, this.progress);
    this.music = new HomeMusic(platform, learner);
    this.settings = new SettingsPanelState(learner, this.music);
    this.scroll = new ScrollMemory(platform, learner);
    this.opener = new ScreenOpener(platform, learner, this.saveScroll, webApp);
  }

  restoreView(): void {
    const { session } = this.platform;
    this.opener.clearSavedPage();
    this.opener.sendPosition();
    this.paths.update();
    this.progress.storeTotals();
    const menu = lastMenu(this.platform);
    const isFirst = session.get("wasInit") !== null;
    session.remove("wasInit");
    if (isFirst || menu === null) this.scroll.forgetTiles();
    if (isFirst || menu === "home") this.homeMenu();
    else if (menu !== null) this.show(menu, menu);
  }

  homeMenu = (): void => this.show("tiles", "home");

  verbMenu = (): void => {
    if (config.deviceKind === "computer") playSoundEffect(this.platform, "transition");
    this.show("verbs", "home");
  };

  open = (menu: MenuName): void => {
    this.scroll.forgetMenu();
    this.show(menu, menu);
  };

  private show(view: View, menu: MenuOrHome): void {
    if (this.view.value === "start") this.music.start();
    if (this.view.value === "tiles") this.scroll.saveTiles();
    this.panel.value = "none";
    this.opener.cancelLeaving();
    this.view.value = view;
    setLastMenu(this.platform, menu);
  }

  get backStepsInPage(): number {
    const view = this.view.value;
    if (view === "start" || view === "tiles") return 0;
    return this.menu?.module === "verb" ? 2 : 1;
  }

  goBack = (): void => {
    if (this.menu?.module === "verb") this.verbMenu();
    else this.homeMenu();
  };

  get menu(): LessonMenu | null {
    const view = this.view.value;
    return view === "start" || view === "tiles" || view === "verbs" ? null : lessonMenus[view];
  }

  private saveScroll = (): void => {
    if (this.menu) this.scroll.saveMenu(this.menu, this.paths.progressOn(this.view.value)?.next);
    else if (this.view.value === "tiles") this.scroll.saveTiles();
  };

  togglePanel = (panel: OpenPanel): void => {
    this.panel.value = this.panel.value === panel ? "none" : panel;
  };

  openSearch = (): void => {
    // Deletes the scroll position of the open menu, because a lesson that the search has found may belong to another
    // menu.
    this.scroll.forgetMenu();
    this.panel.value = "search";
  };

  openProgressScreen = (): void => {
    // Another window may have stored better results, and the progress screen shows the totals stored here.
    this.progress.reload();
    this.opener.leaveFor({ screen: "goals" });
  };

  openSettings = (menu?: LessonMenu): void => {
    this.settings.show(menu?.module ?? null);
    if (!menu) playSoundEffect(this.platform, "transition");
    this.panel.value = "settings";
  };
}
