import { useEffect, useState } from "preact/hooks";
import { Icon } from "./icon.tsx";
import { lyingPhone } from "./landscape-phone.ts";
import { overPanels, useLyingOver } from "./overlay.tsx";
import "./orientation-message.css";

/** Covers the screen while a phone lies on its side: nothing fits then. */
export function OrientationMessage() {
  const lies = useLyingPhone();
  useLyingOver(lies);
  if (!lies) return null;
  return (
    <p id="orientationMessage" popover="manual" ref={overPanels}>
      <Icon name="upright" size={72} />
      Please rotate your device to portrait mode or expand the window height.
    </p>
  );
}

function useLyingPhone(): boolean {
  const [lies, setLies] = useState(false);
  useEffect(() => {
    const query = matchMedia(lyingPhone);
    // An open keyboard makes an upright window wider than high.
    const look = () => setLies(query.matches && !document.activeElement?.matches("input, textarea"));
    look();
    query.addEventListener("change", look);
    return () => query.removeEventListener("change", look);
  }, []);
  return lies;
}
