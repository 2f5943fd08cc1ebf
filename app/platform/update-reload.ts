/**
 * Reloads the page when it needs a script that a new version has removed from the server. Without a
 * connection the page stays.
 */
export function reloadAfterUpdate(): void {
  addEventListener("vite:preloadError", async () => {
    const answer = await fetch(location.href, { cache: "no-store" }).catch(() => null);
    const ownScript = document.querySelector("script[src]")!.getAttribute("src")!;
    if (answer?.ok && !(await answer.text()).includes(ownScript)) location.reload();
  });
}
