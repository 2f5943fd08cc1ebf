/**
 * A page that stayed open while a new version came may ask for a part that the server has no more. When the new
 * version answers, the page loads again. Without a connection it stays, and whatever needed the part can be tried
 * again.
 */
export function reloadAfterUpdate(): void {
  addEventListener("vite:preloadError", async () => {
    const answer = await fetch(location.href, { cache: "no-store" }).catch(() => null);
    const ownScript = document.querySelector("script[src]")!.getAttribute("src")!;
    if (answer?.ok && !(await answer.text()).includes(ownScript)) location.reload();
  });
}
