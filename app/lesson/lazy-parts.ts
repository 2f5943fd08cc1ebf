// Parts of the lesson page that show only after a tap or at the end of a lesson. They are built as a separate script,
// so that the page starts faster.

export { restoreLostFocus } from "../ui/lost-focus-guard.ts";
export { NoSoundNotice } from "../ui/no-sound-notice.tsx";
export { OrientationNotice } from "../ui/orientation-notice.tsx";
export { EndScreen } from "./end-screen.tsx";
export { VisiblePanels } from "./panels.tsx";
export { IntroTipsView } from "./start/intro-tips-view.tsx";
export { VerbExplanationPanel } from "./verbs/verb-explanation-panel.tsx";
