/*
 * Shows a text with each gendered part in a span whose class is the gender, for the style sheet to
 * color.
 */
import { splitByGender } from "../../../course/text-parts-by-gender.ts";
import { FormattedText, type FormattedTextProps } from "../../ui/formatted-text.tsx";
import "./gender-colored-text.css";

export function GenderColoredText({ text, isSentence = true }: FormattedTextProps) {
  // The splitting function may itself be undefined. Then, or if it returns nothing, the text is
  // shown uncolored.
  const parts = splitByGender?.(text, isSentence);
  if (!parts) return <FormattedText text={text} isSentence={isSentence} />;
  return (
    <span class="gendered">
      {parts.map(({ text, gender }, place) =>
        gender ? (
          <span key={place} class={gender}>
            <FormattedText text={text} isSentence={isSentence} />
          </span>
        ) : (
          <FormattedText key={place} text={text} isSentence={isSentence} />
        ),
      )}
    </span>
  );
}
