// One build of the app runs in one kind of shell. What a kind does that others don't stands here, once: screens ask for
// an ability, never for a kind by its name.

interface Abilities {
  /** Desktops have a mouse and a volume of their own. A web page finds out when it runs. */
  device: "mobile" | "desktop" | "as the browser says";
  /**
   * Phones show one app at a time: who is gone for long has to log in again. On a computer a lesson goes on behind
   * other windows.
   */
  pausesInBackground: boolean;
  /** How long a login may take. Phones look for their network. */
  loginTimeoutMs: number;
  /** Pictures and recordings come from the course's web copy; the app has none on board. */
  mediaFromWebCopy: boolean;
  /** Can be installed from the browser. Learners choose the lessons that they take along; phones have their own app. */
  canDownloadLessons: boolean;
  /** The window that the screens stand in, and whether they bring its buttons. */
  window: "the browser's" | "own, with buttons" | "own";
  /** The key that learners are told of for full screen. F11 belongs to Windows. */
  fullScreenKey: "" | "F11" | "spacebar";
  /** A conversation that a learner comes back to from the language practice waits for them. */
  opensConversationsPaused: boolean;
  /** Small windows have no room for a lesson's title. */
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

export function deviceOf({ device }: Abilities, userAgent = ""): "mobile" | "desktop" {
  if (device !== "as the browser says") return device;
  return /Mobi/.test(userAgent) ? "mobile" : "desktop";
}
