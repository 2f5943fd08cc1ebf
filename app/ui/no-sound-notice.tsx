import type { SoundChannel } from "../platform/sound/sound.ts";
import { Icon } from "./icon.tsx";
import { useAnnouncement } from "./screen-reader-announcement.tsx";
import "./no-sound-notice.css";

export function NoSoundNotice({ speech }: { speech: SoundChannel }) {
  const text = speech.failed && "No voice: check your connection.";
  useAnnouncement(text, text);
  if (!text) return null;
  return (
    <p class="no-sound">
      <Icon name="offline" size={20} />
      {text}
    </p>
  );
}
