import { useLayoutEffect, useRef } from "preact/hooks";
import { addressOf } from "../../../screen-addresses.ts";
import { Icon } from "../../../ui/icon.tsx";
import { IframeScreen } from "../../../ui/iframe-screen.tsx";
import "./search-frame.css";

/** Shows the search in a frame above the home screen. A lesson found there replaces both. */
export function SearchFrame({ onClose }: { onClose(): void }) {
  const layer = useRef<HTMLDialogElement>(null);
  useLayoutEffect(() => {
    const dialog = layer.current!;
    dialog.showModal();
    return () => dialog.close();
  }, []);
  return (
    <dialog ref={layer} class="search-layer" aria-label="Search" onCancel={onClose}>
      <button id="searchFrame2" type="button" aria-label="Close the search" onClick={onClose}>
        <Icon name="close" />
      </button>
      <IframeScreen
        id="searchFrame"
        title="Search"
        src={`/${addressOf({ screen: "search" })}`}
        onClose={onClose}
      />
    </dialog>
  );
}
