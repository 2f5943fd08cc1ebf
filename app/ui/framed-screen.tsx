import { useEffect, useRef, useState } from "preact/hooks";
import { LoadError } from "./load-error.tsx";
import { useCloseOnBack } from "./overlay.tsx";

interface FramedScreenProps {
  id: string;
  title: string;
  src: string;
  onClose(): void;
  /** Called with the window of the screen once it stands. */
  onReady?(inner: Window): void;
}

/**
 * A screen of its own shown over another. It has the keys while it is open, all but the Escape key, which closes
 * it; then the focus goes back to where it was.
 */
export function FramedScreen({ id, title, src, onClose, onReady }: FramedScreenProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isThere, setThere] = useState(true);
  useCloseOnBack(onClose);
  useEffect(() => {
    const before = document.activeElement as HTMLElement | null;
    return () => before?.focus?.({ preventScroll: true });
  }, []);
  const begin = () => {
    // A browser's own page, which nobody may look into, tells that this one could not be loaded.
    if (!frame.current?.contentDocument) return setThere(false);
    const inner = frame.current.contentWindow;
    // Letters grow with the whole window, not with the frame.
    frame.current.contentDocument.documentElement.style.fontSize = getComputedStyle(
      document.documentElement,
    ).fontSize;
    inner?.addEventListener("keydown", ({ key }) => key === "Escape" && onClose());
    inner?.focus();
    if (inner) onReady?.(inner);
  };
  if (!isThere) return <LoadError id={id} onRetry={() => setThere(true)} />;
  return <iframe ref={frame} id={id} title={title} src={src} onLoad={begin} />;
}
