// What the browsers can do by which learners open the web app, by the text with which they introduce themselves.

/** Those that offer to install a web app. */
export function offersInstallation(userAgent: string): boolean {
  return !/Opera|OPR|Firefox/.test(userAgent) && /Edg|Chrome/.test(userAgent);
}

/** Those that keep whole lessons reliably. */
export function supportsDownloads(userAgent: string): boolean {
  return !/Opera|OPR/.test(userAgent) && /Edg|Chrome|Firefox/.test(userAgent);
}
