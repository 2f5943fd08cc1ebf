import { useEffect } from "preact/hooks";
import { FramedScreen } from "./framed-screen.tsx";
import { IconButton } from "./icon-button.tsx";
import "./panel.css";
import "./dictionary-frame.css";

/** A word that the screen translates as it opens, and its operation that does so. */
export interface DictionaryQuery {
  word: string;
  translate: "forTrans" | "engTrans";
}

interface DictionaryFrameProps {
  onClose(): void;
  dictionaryQuery?: DictionaryQuery | null;
}

/** The translation screen over another one. Being a page of its own, it keeps what is typed in it to itself. */
export function DictionaryFrame({ onClose, dictionaryQuery }: DictionaryFrameProps) {
  // The word was chosen in the text of the page.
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
