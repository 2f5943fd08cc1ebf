import { useEffect } from "preact/hooks";
import { FramedScreen } from "./framed-screen.tsx";
import { IconButton } from "./icon-button.tsx";
import "./panel.css";
import "./dictionary-frame.css";

/**
 * A word to translate when the dictionary opens. `translate` names the global function of the dictionary's page that
 * translates the word.
 */
export interface DictionaryQuery {
  word: string;
  translate: "forTrans" | "engTrans";
}

interface DictionaryFrameProps {
  onClose(): void;
  dictionaryQuery?: DictionaryQuery | null;
}

/**
 * Opens the dictionary in a frame over the current screen. The frame has its own document, so the screen below doesn't
 * react to what the learner types in the dictionary.
 */
export function DictionaryFrame({ onClose, dictionaryQuery }: DictionaryFrameProps) {
  // Removes the text selection by which the learner chose the word.
  useEffect(() => () => void (dictionaryQuery && getSelection()?.removeAllRanges()), [dictionaryQuery]);
  const translate = (inner: Window) => {
    if (!dictionaryQuery) return;
    inner.document.querySelector<HTMLInputElement>("#searchBox")!.value = dictionaryQuery.word;
    (inner as unknown as Record<DictionaryQuery["translate"], () => void>)[dictionaryQuery.translate]();
  };
  return (
    <div class="dictionary">
      <button type="button" id="dictFrame2" aria-label="Close" onClick={onClose} />
      <FramedScreen
        id="dictFrame"
        title="Translator"
        src="/dict/index"
        onClose={onClose}
        onReady={translate}
      />
      <IconButton icon="close" label="Close translator" onClick={onClose} />
    </div>
  );
}
