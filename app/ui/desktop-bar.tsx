import { signal } from "@preact/signals";
import { config } from "../config.ts";
import type { Platform } from "../platform/platform.ts";

const loaded = signal<typeof import("../desktop/bar-controls.tsx") | null>(null);
if (config.currentDevice === "desktop") {
  void import("../desktop/bar-controls.tsx").then((bar) => {
    loaded.value = bar;
  });
}

/** The login has no menu bar. */
export function LoginCorner() {
  const bar = loaded.value;
  return bar && <bar.CloseCorner />;
}

/** What a menu bar has on desktops beyond that of phones: the volume and the window's buttons. */
export function DesktopBar({ platform }: { platform: Platform }) {
  const bar = loaded.value;
  return bar && <bar.BarEnd platform={platform} />;
}
