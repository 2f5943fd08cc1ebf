interface PageLink {
  label: string;
  address: string;
}

/** Shows an error message in place of the screen. Then throws an error, so that the screen doesn't start. */
export function stopWithErrorPage(
  reason: string,
  pageLink: PageLink | null = { label: "Try Again", address: location.href },
): never {
  const page = document.createElement("main");
  page.className = "obstacle";
  const logo = new Image(64, 64);
  logo.src = "/icon.svg";
  const text = document.createElement("p");
  text.textContent = reason;
  page.append(logo, text);
  if (pageLink) {
    const link = document.createElement("a");
    link.className = "button";
    link.href = pageLink.address;
    link.textContent = pageLink.label;
    page.append(link);
  }
  document.body.replaceChildren(page);
  throw new Error(reason);
}

export const siteDataBlockedText =
  "Your browser keeps no data for this site, so you can't be logged in. Please allow site data (cookies) for it, and open the app again.";

export const deviceFullText =
  "This device has no room left, so you can't be logged in. Please delete something you don't need, and open the app again.";

/** Stops the app on pages without HTTPS, and in browsers that store nothing. */
export function checkHttpsAndStorage(): void {
  if (!isSecureContext) {
    const address = location.href.replace("http:", "https:");
    // An address with a port gets no link, because HTTPS would need another port, which is unknown.
    const secureLink = location.port ? null : { label: "Open Secure Address", address };
    stopWithErrorPage("This app needs a secure address: one that begins with https://.", secureLink);
  }
  try {
    void [localStorage.length, sessionStorage.length];
  } catch {
    stopWithErrorPage(siteDataBlockedText);
  }
}
