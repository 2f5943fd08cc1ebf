import { splitByGender } from "../../../course/text-parts-by-gender.ts";
import { FormattedText } from "../../ui/formatted-text.tsx";
import "./gender-colored-text.css";

interface GenderColoredTextProps {
  text: string;
  isSentence?: boolean;
}

export function GenderColoredText({ text, isSentence = true }: GenderColoredTextProps) {
  const parts = splitByGender?.(text, isSentence);
  if (!parts) return <FormattedText text={text} />;
  return (
    <span class="gendered">
      {parts.map(({ text, gender }, place) =>
        gender ? (
          <span key={place} class={gender}>
            <FormattedText text={text} />
          </span>
        ) : (
          <FormattedText key={place} text={text} />
        ),
      )}
    </span>
  );
}
