import { useEffect } from "preact/hooks";
import { IconButton } from "./icon-button.tsx";
import { IframeScreen } from "./iframe-screen.tsx";
import "./modal-panel.css";
import "./dictionary-frame.css";

/** A word to look up when the dictionary opens: `forTrans` translates it into English, `engTrans` from English. */
export interface DictionaryQuery {
  word: string;
  translate: "forTrans" | "engTrans";
}

interface DictionaryFrameProps {
  onClose(): void;
  dictionaryQuery?: DictionaryQuery | null;
}

/** Shows the dictionary in a frame, so that keys typed there don't reach the screen below. */
export function DictionaryFrame({ onClose, dictionaryQuery }: DictionaryFrameProps) {
  useEffect(() => {
    // When the dictionary closes, clears the selection: the learner may have selected the word in the lesson to look
    // it up.
    if (dictionaryQuery) return () => getSelection()?.removeAllRanges();
  }, [dictionaryQuery]);
  const translate = (inner: Window) => {
    if (!dictionaryQuery) return;
    inner.document.querySelector<HTMLInputElement>("#searchBox")!.value = dictionaryQuery.word;
    (inner as unknown as Record<DictionaryQuery["translate"], () => void>)[dictionaryQuery.translate]();
  };
  return (
    <div class="dictionary">
      <button type="button" id="dictFrame2" aria-label="Close" onClick={onClose} />
      <IframeScreen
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
