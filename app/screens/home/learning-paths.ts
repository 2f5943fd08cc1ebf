import { batch, computed, signal } from "@preact/signals";
import { courseLanguage } from "../../../course/course-language.ts";
import { courseMap } from "../../../course/map/current-map.ts";
import { lessonsOfPath } from "../../../course/map/recommended-paths.ts";
import type { Platform } from "../../platform/platform.ts";
import type { Learner } from "../../progress/learner.ts";
import {
  chooseLearningPath,
  type LearningPathChoice,
  updateLearningPathChoice,
} from "../../progress/learning-path-choice.ts";
import { storeLearningPaths } from "../../progress/store-learning-paths.ts";
import {
  storedFormerRecommendedPath,
  storedRecommendedPath,
  storedTeachersPath,
  storedVerbPath,
} from "../../progress/stored-learning-paths.ts";
import { readStored } from "../../progress/stored-list.ts";
import type { LearnerProgress } from "./learner-progress.ts";
import { type TeacherPlanMenu, teacherPlanMenuFromText } from "./lesson-menus/teacher-plan-menu.ts";
import { type PathProgress, pathProgress } from "./path-progress.ts";

type Notice = "new lessons" | "path changed" | null;

const legacyPathKey = `${courseLanguage}legacyPath`;
const pathChangedKey = `${courseLanguage}PathChanged`;

export class LearningPaths {
  readonly notice = signal<Notice>(null);
  readonly pathChoice = signal<LearningPathChoice>("0");
  private readonly plan = signal<TeacherPlanMenu | null>(null);
  private planText: string | null = null;
  private readonly progressByMenu = {
    guidedSection: this.progressAlong(() =>
      this.showsTeacherPlan ? storedTeachersPath : storedRecommendedPath,
    ),
    verbSection: this.progressAlong(() => storedVerbPath),
  };

  constructor(
    private readonly store: Platform["store"],
    private readonly learner: Learner,
    private readonly progress: LearnerProgress,
  ) {}

  get teacherPlan(): TeacherPlanMenu | null {
    return this.plan.value;
  }

  private progressAlong(followed: () => typeof storedRecommendedPath) {
    // Reads only the scores. If it also read the knowledge levels (stars), each new star would redraw all
    // lessons.
    return computed(() => pathProgress(this.learner, followed(), { scores: this.progress.scores.value }));
  }

  progressOn(view: string): PathProgress | null {
    return view === "guidedSection" || view === "verbSection" ? this.progressByMenu[view].value : null;
  }

  update(): void {
    this.storePaths();
    this.loadTeacherPlan();
  }

  loadTeacherPlan(): void {
    const text = this.learner.storedTexts.get("teacherSTORE");
    batch(() => {
      if (text !== this.planText) this.plan.value = teacherPlanMenuFromText(text);
      this.planText = text;
      this.pathChoice.value = updateLearningPathChoice(this.learner);
    });
  }

  private storePaths(): void {
    this.store.remove(legacyPathKey);
    const known = readStored(this.learner, storedRecommendedPath);
    const path = lessonsOfPath(courseMap.recommendedPath);
    const isNew = (lesson: string) => lesson.startsWith("convo") && !known.includes(lesson);
    if (known.length > 0 && path.some(isNew)) this.notice.value = "new lessons";
    else if (
      this.store.get(pathChangedKey) === null &&
      this.learner.storedTexts.get(storedFormerRecommendedPath.key) !== null
    ) {
      this.notice.value = "path changed";
    }
    storeLearningPaths(this.learner);
  }

  closeNotice = (): void => {
    if (this.notice.value === "path changed") this.store.set(pathChangedKey, "true");
    this.notice.value = null;
  };

  get showsTeacherPlan(): boolean {
    return this.pathChoice.value === "teach" && this.teacherPlan !== null;
  }

  choosePath = (choice: LearningPathChoice): void => {
    chooseLearningPath(this.learner, choice);
    this.pathChoice.value = updateLearningPathChoice(this.learner);
  };
}
