import type { ComponentChildren } from "preact";
import { useId, useLayoutEffect, useRef } from "preact/hooks";
import { IconButton } from "./icon-button.tsx";
import { useCloseOnBack } from "./overlay.tsx";
import "./panel.css";

interface PanelProps {
  id?: string;
  class?: string;
  title?: ComponentChildren;
  /** Without it the panel stays until one of its own buttons closes it. */
  onClose?(): void;
  /** Names of its close button. */
  closeButton?: { id?: string; class?: string };
  /** "sheet" rises from below on a phone; "box" stands in the middle. */
  kind?: "sheet" | "box";
  children: ComponentChildren;
}

/** A panel over the screen, with a shaded backdrop. A tap beside it and the Escape key close it. */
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
    // Not its first field: no keyboard rises on a phone.
    dialog.focus();
    return () => {
      // The keyboard goes back to where it was. A button that was clicked lets go: the next key is not meant for it.
      dialog.close();
      if (!hadKeys) (document.activeElement as HTMLElement).blur();
    };
  }, []);
  const handleCancel = (event: Event) => {
    event.preventDefault();
    onClose?.();
  };
  /** Browsers close a panel without asking when the Escape key is pressed again and again. */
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

/** The backdrop belongs to the panel's element, but lies outside of its box. */
function isOnBackdrop({ target, currentTarget, clientX, clientY }: MouseEvent): boolean {
  if (target !== currentTarget) return false;
  const { left, right, top, bottom } = (currentTarget as HTMLElement).getBoundingClientRect();
  return clientX < left || clientX > right || clientY < top || clientY > bottom;
}
