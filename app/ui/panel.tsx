import type { ComponentChildren } from "preact";
import { useId, useLayoutEffect, useRef } from "preact/hooks";
import { IconButton } from "./icon-button.tsx";
import { useCloseOnBack } from "./overlay.tsx";
import "./panel.css";

interface PanelProps {
  id?: string;
  class?: string;
  title?: ComponentChildren;
  /** Closes the panel. Without this function, only the panel's own buttons can close it. */
  onClose?(): void;
  closeButton?: { id?: string; class?: string };
  /** On a phone, a "sheet" slides in from below. A "box" is in the middle of the screen. */
  kind?: "sheet" | "box";
  children: ComponentChildren;
}

/** A modal panel over the screen. A tap beside it or the Escape key closes it. */
export function Panel({
  id,
  class: name = "",
  title,
  onClose,
  closeButton,
  kind = "sheet",
  children,
}: PanelProps) {
  const panel = useRef<HTMLDialogElement>(null);
  const heading = useId();
  useCloseOnBack(onClose);
  useLayoutEffect(() => {
    const dialog = panel.current!;
    const hadKeys = document.activeElement?.matches(":focus-visible");
    dialog.showModal();
    // Focuses the panel, not its first field, which would open a phone's keyboard.
    dialog.focus();
    return () => {
      // `close` returns the focus to the button that opened the panel. After a click the button shouldn't keep it, or
      // the next key would press it again.
      dialog.close();
      if (!hadKeys) (document.activeElement as HTMLElement).blur();
    };
  }, []);
  const handleCancel = (event: Event) => {
    event.preventDefault();
    onClose?.();
  };
  /** Browsers force a dialog to close when Escape is pressed repeatedly. Reopens the panel if it may not be closed. */
  const handleClose = ({ currentTarget }: Event) => {
    const dialog = currentTarget as HTMLDialogElement;
    if (!dialog.isConnected) return;
    if (onClose) onClose();
    else dialog.showModal();
  };
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: a tap beside the panel does what the Escape key does
    <dialog
      id={id}
      ref={panel}
      class={`panel ${kind} ${name}`}
      aria-labelledby={title ? heading : undefined}
      tabIndex={-1}
      onCancel={handleCancel}
      onClose={handleClose}
      onClick={(event) => isOnBackdrop(event) && onClose?.()}
    >
      {title && (
        <header>
          <h2 id={heading} class={isInCapitals(title) ? "sentence-case" : undefined}>
            {title}
          </h2>
          {onClose && <IconButton icon="close" label="Close" onClick={onClose} {...closeButton} />}
        </header>
      )}
      {children}
    </dialog>
  );
}

const isInCapitals = (title: ComponentChildren) => typeof title === "string" && title === title.toUpperCase();

/** Clicks on the backdrop have the dialog as their target, but are outside its rectangle. */
function isOnBackdrop({ target, currentTarget, clientX, clientY }: MouseEvent): boolean {
  if (target !== currentTarget) return false;
  const { left, right, top, bottom } = (currentTarget as HTMLElement).getBoundingClientRect();
  return clientX < left || clientX > right || clientY < top || clientY > bottom;
}
