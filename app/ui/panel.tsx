import type { ComponentChildren } from "preact";
import { useEffect, useRef } from "preact/hooks";
import { Icon } from "./icon.tsx";
import "./panel.css";

interface PanelProps {
  id?: string;
  title?: ComponentChildren;
  /** Without it the panel stays until one of its own buttons closes it. */
  onClose?(): void;
  /** "sheet" rises from below on a phone; "box" stands in the middle. */
  kind?: "sheet" | "box";
  children: ComponentChildren;
}

/** A panel over the screen, with a shaded backdrop. A tap beside it and the Escape key close it. */
export function Panel({ id, title, onClose, kind = "sheet", children }: PanelProps) {
  const panel = useRef<HTMLElement>(null);
  useEffect(() => {
    const before = document.activeElement as HTMLElement | null;
    const takeFocus = () => panel.current?.focus({ preventScroll: true });
    // Neither the Tab key nor a change of the screen below leads behind an open panel.
    const keepFocus = ({ target }: FocusEvent) => {
      if (!(target as Element).closest("[aria-modal]")) takeFocus();
    };
    takeFocus();
    document.addEventListener("focusin", keepFocus);
    return () => {
      document.removeEventListener("focusin", keepFocus);
      before?.focus?.({ preventScroll: true });
    };
  }, []);
  const keys = (event: KeyboardEvent) => {
    if (event.key !== "Escape" || !onClose) return;
    event.stopPropagation();
    onClose();
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the backdrop is a second way to close; the button is the first
    <div
      class={`backdrop ${kind}`}
      onClick={(event) => event.target === event.currentTarget && onClose?.()}
      onKeyDown={keys}
    >
      <section id={id} ref={panel} class="panel" role="dialog" aria-modal="true" tabIndex={-1}>
        {(title || onClose) && (
          <header>
            <h2>{title}</h2>
            {onClose && (
              <button type="button" class="icon-button" aria-label="Close" onClick={onClose}>
                <Icon name="close" />
              </button>
            )}
          </header>
        )}
        {children}
      </section>
    </div>
  );
}
