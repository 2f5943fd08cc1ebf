/** Says what is wrong where no screen can work, and ends the start of this one. */
export function stopWith(reason: string): never {
  const text = document.createElement("p");
  text.textContent = reason;
  text.style.cssText =
    "max-width: 26rem; margin: 30vh auto; padding: 1rem; font: 1.125rem/1.5 system-ui, sans-serif; text-align: center;";
  document.body.replaceChildren(text);
  throw new Error(reason);
}

export const noSiteData =
  "Your browser keeps no data for this site, so you can't be logged in. Please allow site data (cookies) for it, and open the app again.";

export const noRoom =
  "This device has no room left, so you can't be logged in. Please delete something you don't need, and open the app again.";

/** Browsers keep much of what the app needs from pages that came over an open connection, or may store nothing. */
export function checkBrowser(): void {
  if (!isSecureContext) stopWith("This app needs a secure address: one that begins with https://.");
  try {
    void [localStorage.length, sessionStorage.length];
  } catch {
    stopWith(noSiteData);
  }
}
