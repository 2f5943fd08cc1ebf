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
  const iframe = useRef<HTMLIFrameElement>(null);
  const [hasFailed, setFailed] = useState(false);
  useCloseOnBack(onClose);
  useEffect(() => {
    const previousFocus = document.activeElement as HTMLElement | null;
    return () => previousFocus?.focus?.({ preventScroll: true });
  }, []);
  const handleLoad = () => {
    // If loading failed, the iframe shows the browser's error page, whose document can't be accessed.
    if (!iframe.current?.contentDocument) return setFailed(true);
    const inner = iframe.current.contentWindow;
    // Gives the iframe the font size of the app. Its own would be smaller, because it depends on the width of the
    // iframe.
    iframe.current.contentDocument.documentElement.style.fontSize = getComputedStyle(
      document.documentElement,
    ).fontSize;
    inner?.addEventListener("keydown", ({ key }) => key === "Escape" && onClose());
    inner?.focus();
    if (inner) onReady?.(inner);
  };
  if (hasFailed) return <LoadError id={id} onRetry={() => setFailed(false)} />;
  return <iframe ref={iframe} id={id} title={title} src={src} onLoad={handleLoad} />;
}
