import { signal } from "@preact/signals";
import { config } from "../config.ts";
import type { Platform } from "../platform/platform.ts";

const loaded = signal<typeof import("../desktop/bar-controls.tsx") | null>(null);
if (config.currentDevice === "desktop") {
  void import("../desktop/bar-controls.tsx").then((bar) => {
    loaded.value = bar;
  });
}

export function LoginCloseButton() {
  const bar = loaded.value;
  return bar && <bar.CornerWindowButton />;
}

export function DesktopControls({ platform }: { platform: Platform }) {
  const bar = loaded.value;
  return bar && <bar.BarControls platform={platform} />;
}
