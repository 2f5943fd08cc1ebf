import type { ComponentChildren } from "preact";
import { useId, useLayoutEffect, useRef } from "preact/hooks";
import { IconButton } from "./icon-button.tsx";
import { useCloseOnBack } from "./overlay.tsx";
import "./modal-panel.css";

interface ModalPanelProps {
  id?: string;
  class?: string;
  title?: ComponentChildren;
  /** Called by the close button, Escape, Back and a tap beside the panel. If it isn't given, these do nothing. */
  onClose?(): void;
  closeButton?: { id?: string; class?: string };
  /** On a phone, a "sheet" slides in from below, and a "box" is in the middle of the screen. */
  kind?: "sheet" | "box";
  children: ComponentChildren;
}

export function ModalPanel({
  id,
  class: name = "",
  title,
  onClose,
  closeButton,
  kind = "sheet",
  children,
}: ModalPanelProps) {
  const panel = useRef<HTMLDialogElement>(null);
  const heading = useId();
  const wasPressedBeside = useRef(false);
  useCloseOnBack(onClose);
  useLayoutEffect(() => {
    const dialog = panel.current!;
    const wasOpenedByKey = document.activeElement?.matches(":focus-visible");
    dialog.showModal();
    // Focuses the panel itself. Focusing its first field would open a phone's keyboard.
    dialog.focus();
    return () => {
      // `close` focuses the button that opened the panel. If it was clicked, it loses the focus again, so that Space
      // doesn't press it.
      dialog.close();
      if (!wasOpenedByKey) (document.activeElement as HTMLElement).blur();
    };
  }, []);
  const handleCancel = (event: Event) => {
    event.preventDefault();
    onClose?.();
  };
  /**
   * Called when the browser has closed the panel. Browsers do this when Escape is pressed twice, even if the page
   * forbids it. A panel without `onClose` then opens again.
   */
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
      // Selecting text may end beside the panel. Browsers report a click there, which must not close the panel.
      onPointerDown={(event) => {
        wasPressedBeside.current = isOnBackdrop(event);
      }}
      onClick={(event) => wasPressedBeside.current && isOnBackdrop(event) && onClose?.()}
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

/**
 * Whether a click was beside the panel. The target of such a click is the dialog, but its position is outside the
 * dialog's rectangle.
 */
function isOnBackdrop({ target, currentTarget, clientX, clientY }: MouseEvent): boolean {
  if (target !== currentTarget) return false;
  const { left, right, top, bottom } = (currentTarget as HTMLElement).getBoundingClientRect();
  return clientX < left || clientX > right || clientY < top || clientY > bottom;
}
