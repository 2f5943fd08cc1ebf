import { useEffect, useState } from "preact/hooks";
import { Icon } from "./icon.tsx";
import { landscapePhoneQuery } from "./landscape-phone-query.ts";
import { showAsPopover, usePauseLessonWhile } from "./overlay.tsx";
import "./orientation-notice.css";

/** Asks to turn the phone, because the app has too little height in landscape mode. */
export function OrientationNotice() {
  const isLandscape = useLandscapePhone();
  usePauseLessonWhile(isLandscape);
  if (!isLandscape) return null;
  return (
    <p id="orientationMessage" popover="manual" ref={showAsPopover}>
      <Icon name="upright" size={72} />
      Please rotate your device to portrait mode or expand the window height.
    </p>
  );
}

function useLandscapePhone(): boolean {
  const [isLandscape, setLandscape] = useState(false);
  useEffect(() => {
    const query = matchMedia(landscapePhoneQuery);
    // Shows no notice while the learner types, because the open keyboard can make the window of an upright phone wider
    // than high.
    const update = () => setLandscape(query.matches && !document.activeElement?.matches("input, textarea"));
    update();
    query.addEventListener("change", update);
    return () => query.removeEventListener("change", update);
  }, []);
  return isLandscape;
}
