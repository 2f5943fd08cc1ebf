// Detects by the user agent what a browser can do with the web app.

export function offersInstallation(userAgent: string): boolean {
  return !/Opera|OPR|Firefox/.test(userAgent) && /Edg|Chrome/.test(userAgent);
}

/** Whether the browser stores downloaded lessons reliably. */
export function supportsDownloads(userAgent: string): boolean {
  return !/Opera|OPR/.test(userAgent) && /Edg|Chrome|Firefox/.test(userAgent);
}
