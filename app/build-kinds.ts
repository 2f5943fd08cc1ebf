// Lists what each kind of build can do. Screens ask for an ability, never for a kind by its name, so that a
// new kind needs only a row here.

interface Abilities {
  /** Whether screens are laid out for phones or for computers. Web pages ask the browser when they start. */
  device: "mobile" | "desktop" | "as the browser says";
  /**
   * Whether hiding the app pauses a lesson, and a long absence logs the learner out. On a computer a lesson
   * goes on behind other windows.
   */
  pausesInBackground: boolean;
  /** How long a login waits for the server. Phones may first have to find their network. */
  loginTimeoutMs: number;
  /**
   * Whether pictures and recordings are loaded from the course's web copy, because the app is installed
   * without them.
   */
  mediaFromWebCopy: boolean;
  /**
   * Whether the app can be installed from the browser, and learners can download lessons. Phones are sent to
   * their own app.
   */
  canDownloadLessons: boolean;
  /** Which window shows the screens, and whether the screens draw its buttons. */
  window: "the browser's" | "own, with buttons" | "own";
  /** The key for full screen that learners are told about. Empty if they are told about none. */
  fullScreenKey: "" | "F11" | "spacebar";
  /** Whether a conversation is paused when the learner returns to it from the language practice. */
  opensConversationsPaused: boolean;
  hidesTitleWhenSmall: boolean;
}

const phone: Abilities = {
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
const webPage: Abilities = {
  ...phone,
  device: "as the browser says",
  pausesInBackground: false,
  loginTimeoutMs: 7000,
  opensConversationsPaused: true,
};
const desktop: Abilities = {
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
} satisfies Record<string, Abilities>;

export type BuildKind = keyof typeof buildKinds;

export function abilitiesOf(kind: string): Abilities {
  if (Object.hasOwn(buildKinds, kind)) return buildKinds[kind as BuildKind];
  throw new Error(`TAVLO_OS_TYPE is "${kind}", but must be one of ${Object.keys(buildKinds).join(", ")}.`);
}

export function deviceKind({ device }: Abilities, userAgent = ""): "mobile" | "desktop" {
  if (device !== "as the browser says") return device;
  return /Mobi/.test(userAgent) ? "mobile" : "desktop";
}
