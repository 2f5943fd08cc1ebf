/**
 * Reloads the page when a script can't be loaded because a new version of the app has removed it from the server.
 * Without a connection the page stays as it is.
 */
export function reloadOnMissingScript(): void {
  addEventListener("vite:preloadError", async () => {
    const reply = await fetch(location.href, { cache: "no-store" }).catch(() => null);
    const ownScript = document.querySelector("script[src]")!.getAttribute("src")!;
    if (reply?.ok && !(await reply.text()).includes(ownScript)) location.reload();
  });
}
