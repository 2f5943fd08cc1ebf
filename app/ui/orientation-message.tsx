import { useEffect, useState } from "preact/hooks";
import { Icon } from "./icon.tsx";
import { landscapePhone } from "./landscape-phone.ts";
import { showAsPopover, useAsOverlay } from "./overlay.tsx";
import "./orientation-message.css";

/** Covers the screen while a phone lies on its side: nothing fits then. */
export function OrientationMessage() {
  const lies = useLyingPhone();
  useAsOverlay(lies);
  if (!lies) return null;
  return (
    <p id="orientationMessage" popover="manual" ref={showAsPopover}>
      <Icon name="upright" size={72} />
      Please rotate your device to portrait mode or expand the window height.
    </p>
  );
}

function useLyingPhone(): boolean {
  const [lies, setLies] = useState(false);
  useEffect(() => {
    const query = matchMedia(landscapePhone);
    // An open keyboard makes an upright window wider than high.
    const look = () => setLies(query.matches && !document.activeElement?.matches("input, textarea"));
    look();
    query.addEventListener("change", look);
    return () => query.removeEventListener("change", look);
  }, []);
  return lies;
}
