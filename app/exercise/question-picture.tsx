import type { ComponentChildren } from "preact";
import { FormattedText } from "../ui/formatted-text.tsx";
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
          <FormattedText text={caption} />
        </figcaption>
      )}
      {children}
    </figure>
  );
}
