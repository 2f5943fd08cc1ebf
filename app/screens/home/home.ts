import { computed, type Signal, signal } from "@preact/signals";
import { lessonsAlong } from "../../../course/map/paths.ts";
import { taught } from "../../../course/map/taught.ts";
import type { Lesson } from "../../../course/map.ts";
import type { Learner } from "../../account/learner.ts";
import { Screen } from "../../account/screen.ts";
import { endSession, logOut } from "../../account/session.ts";
import { type ModuleKey, moduleKeys, type Parameters, type Place } from "../../addresses.ts";
import { config } from "../../config.ts";
import type { Platform } from "../../platform/platform.ts";
import { isTeacherPlan } from "../../progress/account-fields.ts";
import { changeAndSend, changeKept, readKept } from "../../progress/list.ts";
import { lastStopKey, legacyPath, recommendedPath, recommendedVerbPath } from "../../progress/paths.ts";
import { scores } from "../../progress/scores.ts";
import { stars, starsOf, withStars } from "../../progress/stars.ts";
import { scoreSummary, starSummary } from "../../progress/summaries.ts";
import type { WebApp } from "../../web-app/on-home.tsx";
import type { RowNames } from "./category-exercises.ts";
import { isFiltering, type LessonFilter, lessonFilterOf } from "./filters.ts";
import { isOpener, type LessonMenu, lessonMenus, type Opener } from "./lesson-menus.ts";
import { HomeMusic } from "./music.ts";
import { nextOnPath } from "./next-on-path.ts";
import { ScrollMemory } from "./scroll.ts";
import { Settings } from "./settings.ts";
import { type Standing, scoreTotals, starTotals } from "./standing.ts";
import { teacherPlanIn } from "./teacher-plan.ts";

/** "start" points to the logo: nothing was chosen yet in this session. */
export type View = "start" | "tiles" | "verbs" | Opener;

/** What lies over the view. A question asks before exercises of several rows open. */
export type Panel =
  "none" | "settings" | "user" | "users" | "tutorials" | "search" | { question: RowNames; open(): void };

export type PlanChoice = "0" | "tavlo" | "teach";
export type Notice = "new lessons" | "path changed" | null;

const leaveAfterMs = 100;
const legacyPathKey = `${config.lessonLanguage}legacyPath`;
const pathChangedKey = `${config.lessonLanguage}PathChanged`;

export class Home extends Screen {
  readonly view = signal<View>("start");
  readonly panel = signal<Panel>("none");
  readonly filter = signal<LessonFilter>("0");
  readonly planChoice = signal<PlanChoice>("0");
  readonly notice = signal<Notice>(null);
  readonly standing = signal<Standing>({ scores: {}, stars: {} } as Standing);
  /** A signal for each lesson on show, so that rating one redraws no other. */
  private readonly levels = new Map<Lesson["key"], Signal<number>>();
  readonly scoreTotals = computed(() => scoreTotals(this.standing.value));
  readonly starTotals = computed(() => starTotals(this.standing.value));
  /** By the opener of a path's menu. */
  private readonly nextStops = {
    guidedSection: this.nextAlong("guidedSection", recommendedPath),
    verbSection: this.nextAlong("verbSection", recommendedVerbPath),
  };
  readonly teacherPlan;
  readonly music: HomeMusic;
  readonly settings: Settings;
  readonly scroll: ScrollMemory;

  /** `webApp`: what the web app adds; null in other kinds of build. */
  constructor(
    platform: Platform,
    learner: Learner,
    readonly webApp: WebApp | null = null,
  ) {
    super(platform, learner);
    this.teacherPlan = teacherPlanIn(learner.kept.get("teacherSTORE"));
    this.music = new HomeMusic(platform, learner);
    this.settings = new Settings(learner, this.music);
    this.scroll = new ScrollMemory(platform, learner);
  }

  /** Along the path that lessons follow, which the device keeps. */
  private nextAlong(menuType: string, kept: typeof recommendedPath) {
    return computed(() => {
      const path = readKept(this.learner, kept);
      const lastStop = this.learner.kept.get(lastStopKey(menuType));
      const next = nextOnPath(path, lastStop, this.standing.value);
      return { lesson: next ?? path[0]!, sign: next ? "NEXT" : "START HERE" };
    });
  }

  /** What a menu marks as the way on; menus without an order mark nothing. */
  nextStopOf(view: View) {
    return view === "guidedSection" || view === "verbSection" ? this.nextStops[view].value : null;
  }

  get userName(): string {
    return this.learner.kept.get("nameSTORE") ?? "";
  }

  get isAdmin(): boolean {
    return this.learner.kept.get("adminSTORE") === "yes";
  }

  /** The teacher's plan stands in place of the recommended path. */
  get showsTeacherPlan(): boolean {
    return this.planChoice.value === "teach" && this.teacherPlan !== null;
  }

  /** Shows the menu that the learner left, or the tiles. */
  initiate(): void {
    const { session } = this.platform;
    this.forgetPage();
    this.sendPosition();
    this.localStorageInit();
    this.updateMenus();
    const menuType = session.get("menuType");
    const isFirst = session.get("wasInit") !== null;
    session.remove("wasInit");
    if (menuType !== null || isFirst) this.music.start();
    if (isFirst || menuType === "home") this.homeMenu();
    else if (isOpener(menuType)) this.show(menuType, menuType);
  }

  /** Brings the stored paths and the choice of plan up to date. */
  private localStorageInit(): void {
    const { store } = this.platform;
    const { kept } = this.learner;
    store.remove(legacyPathKey);
    const path = readKept(this.learner, recommendedPath);
    const isOutdated = path.length > 0 && !path.slice(0, -1).includes("convo67");
    if (isOutdated) this.notice.value = "new lessons";
    else if (store.get(pathChangedKey) === null && kept.get(legacyPath.key) !== null) {
      this.notice.value = "path changed";
    }
    if (path.length === 0 || isOutdated) {
      changeKept(this.learner, recommendedPath, () => lessonsAlong(taught.learningPath));
    }
    changeKept(this.learner, recommendedVerbPath, (known) =>
      known.length > 0 ? known : lessonsAlong(taught.verbPath),
    );
    if (isTeacherPlan(kept.get("teacherSTORE")) && kept.get("tOverwrite") === null) {
      kept.set("filterSTORE2", "teach");
    } else if (kept.get("filterSTORE2") === null) {
      kept.set("filterSTORE2", "0");
    }
    this.filter.value = lessonFilterOf(kept.get("filterSTORE"));
    const choice = kept.get("filterSTORE2");
    this.planChoice.value = choice === "teach" || choice === "tavlo" ? choice : "0";
  }

  /** Reads how the learner stands, and keeps the totals for the progress screen. */
  private updateMenus(): void {
    const perModule = <Value>(read: (module: ModuleKey) => Value) =>
      Object.fromEntries(moduleKeys.map((module) => [module, read(module)])) as Record<ModuleKey, Value>;
    this.standing.value = {
      scores: perModule((module) => readKept(this.learner, scores(module))),
      stars: perModule((module) => readKept(this.learner, stars(module))),
    };
    changeKept(this.learner, scoreSummary, () => this.scoreTotals.value);
    this.updateStars();
  }

  private updateStars(): void {
    changeKept(this.learner, starSummary, () => this.starTotals.value);
  }

  homeMenu = (): void => this.show("tiles", "home");

  verbMenu = (): void => this.show("verbs", "home");

  open = (opener: Opener): void => {
    this.scroll.forget();
    this.show(opener, opener);
  };

  private show(view: View, menuType: string): void {
    if (this.view.value === "tiles") this.scroll.keepTiles();
    this.panel.value = "none";
    this.isLeaving.value = false;
    this.platform.scope.cancel("leave");
    this.view.value = view;
    this.platform.session.set("menuType", menuType);
  }

  /** One step back: verb menus lie below the page of verb tiles. */
  goBack = (): void => {
    if (this.platform.session.get("menuType")?.includes("verb")) this.verbMenu();
    else this.homeMenu();
  };

  get menu(): LessonMenu | null {
    const view = this.view.value;
    return isOpener(view) ? lessonMenus[view] : null;
  }

  loadLesson = ({ module, number }: Pick<Lesson, "module" | "number">): void => {
    const open = () => this.leaveFor({ module, lesson: number });
    if (this.webApp) this.webApp.openLesson(open);
    else open();
  };

  /** Opens another screen. The way back leads to the spot that is left here. */
  override leaveFor(place: Place, parameters?: Parameters): void {
    this.keepPlace();
    super.leaveFor(place, parameters);
  }

  private keepPlace(): void {
    if (this.menu) this.scroll.keepMenu(this.menu);
    else if (this.view.value === "tiles") this.scroll.keepTiles();
  }

  pronunSection = (): void => {
    const { session, random } = this.platform;
    session.set("menuType", "home");
    session.set("pronunTheme", String(1 + Math.floor(random() * 4)));
    this.leaveFor({ screen: "pronun" });
  };

  /** How well the learner knows a lesson, in stars. */
  levelOf({ key, module, number }: Lesson): number {
    const known = this.levels.get(key);
    if (known) return known.value;
    const level = signal(starsOf(this.standing.peek().stars[module], number));
    this.levels.set(key, level);
    return level.value;
  }

  /** Sets how well the learner knows a lesson; the level that it has already is taken back. */
  changeStars = ({ key, module, number }: Lesson, level: number): void => {
    const levels = changeAndSend(this.learner, stars(module), (levels) =>
      withStars(levels, number, starsOf(levels, number) === level ? 0 : level),
    );
    const shown = this.levels.get(key);
    if (shown) shown.value = starsOf(levels, number);
    const { scores, stars: all } = this.standing.value;
    this.standing.value = { scores, stars: { ...all, [module]: levels } };
    this.updateStars();
  };

  chooseFilter = (filter: LessonFilter): void => {
    this.learner.kept.set("filterSTORE", filter);
    this.filter.value = filter;
    this.scroll.toTop();
  };

  get isFiltered(): boolean {
    return isFiltering(this.filter.value);
  }

  choosePlan = (choice: PlanChoice): void => {
    const { kept } = this.learner;
    if (choice === "teach") kept.remove("tOverwrite");
    else kept.set("tOverwrite", "true");
    kept.set("filterSTORE2", choice);
    this.planChoice.value = choice;
    this.scroll.toTop();
  };

  closeNotice = (): void => {
    if (this.notice.value === "path changed") this.platform.store.set(pathChangedKey, "true");
    this.notice.value = null;
  };

  togglePanel = (panel: Panel): void => {
    this.panel.value = this.panel.value === panel ? "none" : panel;
  };

  /** A lesson that the search finds leads back to the menu of its module, not to the one left for a lesson last. */
  openSearch = (): void => {
    this.scroll.forget();
    this.panel.value = "search";
  };

  /** Settings of the open menu's module, or of all modules. */
  openSettings = (menu?: LessonMenu): void => {
    this.settings.show(menu?.module ?? null);
    if (!menu) this.music.playEffect("transition");
    this.panel.value = "settings";
  };

  logOut = (): void => {
    logOut(this.platform);
    this.leaveSession("init");
  };

  startAgain = (): void => {
    endSession(this.platform);
    this.leaveSession("index");
  };

  private leaveSession(screen: "init" | "index"): void {
    const { scope, credentials, pages, sound } = this.platform;
    sound.music.stop();
    this.isLeaving.value = true;
    scope.after("leave", leaveAfterMs, async () => {
      await credentials.settled();
      pages.open({ screen });
    });
  }
}
