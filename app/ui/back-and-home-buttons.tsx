import { IconButton } from "./icon-button.tsx";
import "./menu-bar.css";

export function BackAndHomeButtons({ onBack, onHome }: { onBack(): void; onHome(): void }) {
  return (
    <>
      <IconButton icon="back" id="backBtn" class="smallIcon" label="Go back" onClick={onBack} />
      <IconButton icon="home" id="menuMain2" class="smallLogo" label="Back to home menu" onClick={onHome} />
    </>
  );
}
