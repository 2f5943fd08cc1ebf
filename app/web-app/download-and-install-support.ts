export function browserOffersInstallation(userAgent: string): boolean {
  return !/Opera|OPR|Firefox/.test(userAgent) && /Edg|Chrome/.test(userAgent);
}

export function browserSupportsDownloads(userAgent: string): boolean {
  return !/Opera|OPR/.test(userAgent) && /Edg|Chrome|Firefox/.test(userAgent);
}
