// Lists what each kind of build can do. All other code checks these features, never the name of the kind.

export interface BuildFeatures {
  device: "phone" | "computer" | "as the browser says";
  /**
   * True in phone apps: lessons pause while the app is hidden. After more than an hour, it starts again from its first
   * screen.
   */
  pausesInBackground: boolean;
  /** How long a login waits for the server. Phones wait longer, because they may first have to find their network. */
  loginTimeoutMs: number;
  loadsMediaFromWeb: boolean;
  canDownloadLessons: boolean;
  window: "the browser's" | "own, with buttons" | "own";
  /** The key for full screen. A hint on the home screen names it. Empty in builds without this hint. */
  fullScreenKey: "" | "F11" | "spacebar";
  opensConversationsPaused: boolean;
  hidesTitleWhenSmall: boolean;
}

const phone: BuildFeatures = {
  device: "phone",
  pausesInBackground: true,
  loginTimeoutMs: 9000,
  loadsMediaFromWeb: false,
  canDownloadLessons: false,
  window: "the browser's",
  fullScreenKey: "",
  opensConversationsPaused: false,
  hidesTitleWhenSmall: false,
};
const webPage: BuildFeatures = {
  ...phone,
  device: "as the browser says",
  pausesInBackground: false,
  loginTimeoutMs: 7000,
  opensConversationsPaused: true,
};
const desktopApp: BuildFeatures = {
  ...phone,
  device: "computer",
  pausesInBackground: false,
  loginTimeoutMs: 7000,
};

export const featuresByBuildKind = {
  iOS: { ...phone, hidesTitleWhenSmall: true },
  androidOFFLINE: phone,
  androidSTORE: { ...phone, loadsMediaFromWeb: true },
  pwa: { ...webPage, canDownloadLessons: true, fullScreenKey: "F11" },
  demo: webPage,
  windows: { ...desktopApp, window: "own, with buttons" },
  mac: { ...desktopApp, window: "own", fullScreenKey: "spacebar" },
} satisfies Record<string, BuildFeatures>;

export type BuildKind = keyof typeof featuresByBuildKind;

export function buildFeaturesOf(kind: string): BuildFeatures {
  if (Object.hasOwn(featuresByBuildKind, kind)) return featuresByBuildKind[kind as BuildKind];
  throw new Error(
    `TAVLO_OS_TYPE is "${kind}", but must be one of ${Object.keys(featuresByBuildKind).join(", ")}.`,
  );
}
