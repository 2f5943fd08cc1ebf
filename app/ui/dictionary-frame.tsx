import { useEffect } from "preact/hooks";
import { FramedScreen } from "./framed-screen.tsx";
import { IconButton } from "./icon-button.tsx";
import "./panel.css";
import "./dictionary-frame.css";

/** `translate` names the global function of the dictionary's page that translates the word. */
export interface DictionaryQuery {
  word: string;
  translate: "forTrans" | "engTrans";
}

interface DictionaryFrameProps {
  onClose(): void;
  dictionaryQuery?: DictionaryQuery | null;
}

/**
 * Opens the dictionary over the current screen. In a frame, what the learner types doesn't reach the screen
 * below.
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
