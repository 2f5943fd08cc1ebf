import { render } from "preact";
import "../../ui/base.css";
import { browserBackgroundPlayer } from "../../platform/background-player.ts";
import { openSideScreen } from "../side-screen.tsx";
import { AudioCourse } from "./audio-course.ts";
import { AudioView } from "./audio-view.tsx";

openSideScreen(
  (side) => {
    const course = new AudioCourse(side, browserBackgroundPlayer());
    document.addEventListener("keyup", ({ key }) => key === "Backspace" && course.backToLesson());
    render(<AudioView course={course} />, document.body);
    return { stepsInside: 0, goBack: course.backToLesson };
  },
  { needsLessons: true },
);
