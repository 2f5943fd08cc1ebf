import { signal } from "@preact/signals";
import { config } from "../config.ts";
import type { Platform } from "../platform/platform.ts";

const loaded = signal<typeof import("../computer/volume-and-window-buttons.tsx") | null>(null);
if (config.deviceKind === "computer") {
  void import("../computer/volume-and-window-buttons.tsx").then((bar) => {
    loaded.value = bar;
  });
}

export function LoginScreenComputerControls() {
  const bar = loaded.value;
  return bar && <bar.LoginScreenWindowButton />;
}

export function ComputerControls({ platform }: { platform: Platform }) {
  const bar = loaded.value;
  return bar && <bar.VolumeAndWindowButtons platform={platform} />;
}
