// What a lesson page shows only after a tap, and at the end. The page starts without it.

export { restoreLostFocus } from "../ui/focus-restore.ts";
export { NoSoundNotice } from "../ui/no-sound-notice.tsx";
export { OrientationMessage } from "../ui/orientation-message.tsx";
export { EndScreen } from "./end-screen.tsx";
export { ExplanationPanel } from "./explanation-panel.tsx";
export { OpenPanels } from "./panels.tsx";
export { TipSlides } from "./tip-slides.tsx";
