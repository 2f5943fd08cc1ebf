import type { SoundChannel } from "../platform/sound.ts";
import { Icon } from "./icon.tsx";
import "./no-sound-notice.css";

export function NoSoundNotice({ speech }: { speech: SoundChannel }) {
  if (!speech.failed) return null;
  return (
    <p class="no-sound" role="status">
      <Icon name="offline" size={20} />
      No voice: check your connection.
    </p>
  );
}
