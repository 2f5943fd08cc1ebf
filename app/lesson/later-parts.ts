// What a lesson page shows only after a tap, and at the end. The page starts without it.

export { EndScreen } from "./end-screen.tsx";
export { OpenPanels } from "./panels.tsx";
export { TipSlides } from "./tip-slides.tsx";
