import "./orientation-message.css";

/** Covers the screen while a phone lies on its side: nothing fits then. */
export function OrientationMessage() {
  return (
    <p id="orientationMessage">Please rotate your device to portrait mode or expand the window height.</p>
  );
}
