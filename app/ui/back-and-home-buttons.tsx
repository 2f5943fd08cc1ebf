import { IconButton } from "./icon-button.tsx";
import "./menu-bar.css";

interface BackAndHomeButtonsProps {
  backLabel?: string;
  onBack(): void;
  onHome(): void;
}

export function BackAndHomeButtons({ backLabel = "Go back", onBack, onHome }: BackAndHomeButtonsProps) {
  return (
    <>
      <IconButton icon="back" id="backBtn" class="smallIcon" label={backLabel} onClick={onBack} />
      <IconButton icon="home" id="menuMain2" class="smallLogo" label="Back to home menu" onClick={onHome} />
    </>
  );
}
