import type { ComponentChildren } from "preact";
import { courseLanguageCode } from "../../course/course-language.ts";

const allowedTags = ["strong", "em", "i", "b"] as const;
type Mark = (typeof allowedTags)[number];

interface OpenTag {
  mark: Mark | null;
  parts: ComponentChildren[];
}

export interface FormattedTextProps {
  text: string;
  /** False for English explanations. Their `em` tags contain words of the course language. */
  isSentence?: boolean;
}

/**
 * Shows a text with tags. Only strong, em, i, b and br have an effect. All other tags are shown as text, so that no
 * text can inject HTML.
 */
export function FormattedText({ text, isSentence }: FormattedTextProps) {
  return <>{parseMarkup(text, isSentence)}</>;
}

function Blank({ children }: { children: ComponentChildren }) {
  return (
    <b role="img" aria-label="blank" lang="en">
      {children}
    </b>
  );
}

export function parseMarkup(text: string, isSentence = true): ComponentChildren[] {
  const openTags: OpenTag[] = [{ mark: null, parts: [] }];
  const close = () => {
    const { mark: Tag, parts } = openTags.pop()!;
    if (!Tag) return;
    const isBlank = /^\u00a0+$/.test(parts.join(""));
    const lang = !isSentence && Tag === "em" ? courseLanguageCode : undefined;
    openTags.at(-1)!.parts.push(isBlank ? <Blank>{parts}</Blank> : <Tag lang={lang}>{parts}</Tag>);
  };
  const pieces = text.split(/(<\/?(?:strong|em|i|b)>|<br\s*\/?>)/);
  // `split` puts the allowed tags at odd indexes.
  for (const [index, piece] of pieces.entries()) {
    const [, slash, name] = (index % 2 && /^<(\/?)([a-z]+)/.exec(piece)) || [];
    if (!name) {
      if (piece) openTags.at(-1)!.parts.push(withoutBadBreaks(decodeEntities(piece)));
    } else if (name === "br") {
      // Small phones hide the line break, and need a space in its place.
      openTags.at(-1)!.parts.push(" ", <br />);
    } else if (!slash) {
      openTags.push({ mark: name as Mark, parts: [] });
    } else if (openTags.length > 1) {
      close();
    }
  }
  while (openTags.length > 1) close();
  return openTags[0]!.parts;
}

const wordJoiner = "\u2060";

/** Prevents line breaks after the hyphen of endings like "-er", and before a slash. */
const withoutBadBreaks = (text: string) =>
  text.replace(/(^|[^\p{L}\d])-(?=\p{L})/gu, `$1-${wordJoiner}`).replaceAll(" /", "\u00a0/");

export function plainText(text: string): string {
  return decodeEntities(text.replace(/<br\s*\/?>/g, " ").replace(/<\/?(?:strong|em|i|b)>/g, ""));
}

const entities: Record<string, string> = {
  "&amp;": "&",
  "&lt;": "<",
  "&gt;": ">",
  "&nbsp;": "\u00a0",
  "&quot;": '"',
};

function decodeEntities(text: string): string {
  return text.replace(/&(?:amp|lt|gt|nbsp|quot);/g, (entity) => entities[entity]!);
}
