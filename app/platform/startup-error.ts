interface WayOn {
  label: string;
  address: string;
}

/** Says what is wrong where no screen can work, and ends the start of this one. */
export function stopWithMessage(
  reason: string,
  wayOn: WayOn | null = { label: "Try Again", address: location.href },
): never {
  const page = document.createElement("main");
  page.className = "obstacle";
  const logo = new Image(64, 64);
  logo.src = "/icon.svg";
  const text = document.createElement("p");
  text.textContent = reason;
  page.append(logo, text);
  if (wayOn) {
    const link = document.createElement("a");
    link.className = "button";
    link.href = wayOn.address;
    link.textContent = wayOn.label;
    page.append(link);
  }
  document.body.replaceChildren(page);
  throw new Error(reason);
}

export const noSiteData =
  "Your browser keeps no data for this site, so you can't be logged in. Please allow site data (cookies) for it, and open the app again.";

export const noRoom =
  "This device has no room left, so you can't be logged in. Please delete something you don't need, and open the app again.";

/** Browsers keep much of what the app needs from pages that came over an open connection, or may store nothing. */
export function checkBrowser(): void {
  if (!isSecureContext) {
    const address = location.href.replace("http:", "https:");
    // What has a port of its own for open connections has hardly the same one for others.
    const wayOn = location.port ? null : { label: "Open Secure Address", address };
    stopWithMessage("This app needs a secure address: one that begins with https://.", wayOn);
  }
  try {
    void [localStorage.length, sessionStorage.length];
  } catch {
    stopWithMessage(noSiteData);
  }
}
