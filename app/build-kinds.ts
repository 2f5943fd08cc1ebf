// Lists what each kind of build can do. Other code checks these features, never the name of the kind.

interface BuildFeatures {
  device: "mobile" | "desktop" | "as the browser says";
  /** On phones, hiding the app pauses a lesson, and a long absence logs the learner out. */
  pausesInBackground: boolean;
  /** Phones wait longer, because they may first have to find their network. */
  loginTimeoutMs: number;
  mediaFromWebCopy: boolean;
  canDownloadLessons: boolean;
  window: "the browser's" | "own, with buttons" | "own";
  /** The key in the hint about full screen. Without a key there is no hint. */
  fullScreenKey: "" | "F11" | "spacebar";
  opensConversationsPaused: boolean;
  hidesTitleWhenSmall: boolean;
}

const phone: BuildFeatures = {
  device: "mobile",
  pausesInBackground: true,
  loginTimeoutMs: 9000,
  mediaFromWebCopy: false,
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
const desktop: BuildFeatures = {
  ...phone,
  device: "desktop",
  pausesInBackground: false,
  loginTimeoutMs: 7000,
};

export const buildKinds = {
  iOS: { ...phone, hidesTitleWhenSmall: true },
  androidOFFLINE: phone,
  androidSTORE: { ...phone, mediaFromWebCopy: true },
  pwa: { ...webPage, canDownloadLessons: true, fullScreenKey: "F11" },
  demo: webPage,
  windows: { ...desktop, window: "own, with buttons" },
  mac: { ...desktop, window: "own", fullScreenKey: "spacebar" },
} satisfies Record<string, BuildFeatures>;

export type BuildKind = keyof typeof buildKinds;

export function buildFeaturesOf(kind: string): BuildFeatures {
  if (Object.hasOwn(buildKinds, kind)) return buildKinds[kind as BuildKind];
  throw new Error(`TAVLO_OS_TYPE is "${kind}", but must be one of ${Object.keys(buildKinds).join(", ")}.`);
}

export function deviceKind({ device }: BuildFeatures, userAgent = ""): "mobile" | "desktop" {
  if (device !== "as the browser says") return device;
  return /Mobi/.test(userAgent) ? "mobile" : "desktop";
}
