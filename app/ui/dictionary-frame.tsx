import { FramedScreen } from "./framed-screen.tsx";
import { Icon } from "./icon.tsx";
import "./panel.css";
import "./dictionary-frame.css";

/** The translation screen over another one. Being a page of its own, it keeps what is typed in it to itself. */
export function DictionaryFrame({ onClose }: { onClose(): void }) {
  return (
    <div id="dictFrame2">
      <button type="button" class="dictionary-backdrop" aria-label="Close" onClick={onClose} />
      <FramedScreen id="dictFrame" title="Translator" src="/dict/index" onClose={onClose} />
      <button type="button" class="icon-button" aria-label="Close translator" onClick={onClose}>
        <Icon name="close" />
      </button>
    </div>
  );
}
