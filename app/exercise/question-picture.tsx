import type { ComponentChildren } from "preact";
import { CourseText } from "../ui/course-text.tsx";
import "./question.css";

interface QuestionPictureProps {
  picture: string;
  caption?: string;
  children?: ComponentChildren;
}

export function QuestionPicture({ picture, caption, children }: QuestionPictureProps) {
  return (
    <figure id="quizWriteImg">
      <img src={picture} alt="" />
      {caption && (
        <figcaption>
          <CourseText text={caption} />
        </figcaption>
      )}
      {children}
    </figure>
  );
}
