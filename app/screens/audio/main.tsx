import { render } from "preact";
import "../../ui/base.css";
import { browserBackgroundPlayer } from "../../platform/background-player.ts";
import { openSecondaryScreen } from "../secondary-screen.tsx";
import { AudioCourse } from "./audio-course.ts";
import { AudioView } from "./audio-view.tsx";

openSecondaryScreen(
  (base) => {
    const course = new AudioCourse(base, browserBackgroundPlayer());
    document.addEventListener("keyup", ({ key }) => key === "Backspace" && course.backToLesson());
    render(<AudioView course={course} />, document.body);
    return { stepsInside: 0, goBack: course.backToLesson };
  },
  { needsLessons: true },
);
