import { useEffect, useRef, useState } from "preact/hooks";
import { LoadError } from "./load-error.tsx";
import { useCloseOnBack } from "./overlay.tsx";

interface IframeScreenProps {
  id: string;
  title: string;
  src: string;
  onClose(): void;
  onReady?(inner: Window): void;
}

export function IframeScreen({ id, title, src, onClose, onReady }: IframeScreenProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isThere, setThere] = useState(true);
  useCloseOnBack(onClose);
  useEffect(() => {
    const before = document.activeElement as HTMLElement | null;
    return () => before?.focus?.({ preventScroll: true });
  }, []);
  const begin = () => {
    // If loading failed, the frame shows the browser's error page, whose document can't be accessed.
    if (!frame.current?.contentDocument) return setThere(false);
    const inner = frame.current.contentWindow;
    // Copies the font size, which depends on the window's width. The frame is narrower.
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
