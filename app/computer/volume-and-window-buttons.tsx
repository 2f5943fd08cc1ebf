/*
 * Draws the volume slider and the buttons that control the app's window. Which buttons appear
 * depends on the build's kind of window: a full set, only one for full screen, or none. The login
 * screen has an export of its own, which shows at most one button. All of them are drawn by the
 * same small component, so they share size and style.
 */
import { buildFeatures } from "../config.ts";
import type { Platform } from "../platform/platform.ts";
import { appVolume, setAppVolume } from "../platform/sound/app-volume.ts";
import { appWindow } from "../platform/window-commands.ts";
import type { IconName } from "../ui/icon.tsx";
import { IconButton } from "../ui/icon-button.tsx";
import { VolumeSlider } from "../ui/volume-slider.tsx";
import { closeWindow, toggleFullScreen } from "./window-controls.ts";
import "./volume-and-window-buttons.css";

export function VolumeAndWindowButtons({ platform: { store, navigation } }: { platform: Platform }) {
  // False for a place without a screen. Such a place still gets the slider, but counts as neither
  // home nor a secondary screen.
  const screen = "screen" in navigation.place && navigation.place.screen;
  const isSecondaryScreen = screen && screen !== "home";
  return (
    <div class="menuBtnContainer">
      {/* Leaves out the volume on the progress screen, which has no sound. */}
      {screen !== "goals" && (
        <VolumeSlider
          // Uses another id on the language practice screen, where the slider for the native speaker's volume has the
          // id "volDiv".
          id={screen === "extra" ? "volDiv2" : "volDiv"}
          label="Volume"
          initialVolume={appVolume.peek()}
          change={(volume) => setAppVolume(store, volume)}
        />
      )}
      {buildFeatures.window === "own, with buttons" && <WindowButtons />}
      {buildFeatures.window === "own" && isSecondaryScreen && <FullScreenButton />}
    </div>
  );
}

/**
 * The id can be changed so that the login screen's button has one of its own.
 */
function FullScreenButton({ id = "fullToggle" }: { id?: string }) {
  return (
    <WindowButton
      id={id}
      icon={appWindow.isFullScreen.value ? "shrink" : "expand"}
      label="Fullscreen on / off"
      onClick={toggleFullScreen}
    />
  );
}

/**
 * `minimize` is handed over detached from `appWindow`, so it must work without `this`.
 */
function WindowButtons() {
  return (
    <>
      <WindowButton id="minimizeBtn" icon="minimize" label="Minimize" onClick={appWindow.minimize} />
      <FullScreenButton />
      <WindowButton id="closeWinBtn" icon="close" label="Close program" onClick={closeWindow} />
    </>
  );
}

/**
 * Offers full screen where the window has no buttons of the app's own, and closing where it has
 * them. In a browser's window it draws nothing.
 */
export function LoginScreenWindowButton() {
  if (buildFeatures.window === "own") return <FullScreenButton id="fullToggle2" />;
  if (buildFeatures.window !== "own, with buttons") return null;
  return <WindowButton id="closeWinBtn2" icon="close" label="Close program" onClick={closeWindow} />;
}

interface WindowButtonProps {
  id: string;
  icon: IconName;
  label: string;
  onClick(): void;
}

function WindowButton({ id, icon, label, onClick }: WindowButtonProps) {
  return <IconButton icon={icon} size={20} id={id} class="smallIcon2" label={label} onClick={onClick} />;
}
