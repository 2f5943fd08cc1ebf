// An entry that is moved stays under the finger: else the next tap would move its neighbor back.
const kept = "moved entry";
addEventListener("submit", ({ submitter }) => {
  const [, tool] = /\b(up|down)\b/.exec(submitter?.className) ?? [];
  if (tool) sessionStorage.setItem(kept, `${tool} ${submitter.getBoundingClientRect().top}`);
});

addEventListener("load", () => {
  const [tool, top] = (sessionStorage.getItem(kept) ?? "").split(" ");
  sessionStorage.removeItem(kept);
  const button = document
    .querySelector(":target")
    ?.closest("form")
    .querySelector(`.${tool || "up"}`);
  if (!tool || !button) return;
  const tooLow = () => button.getBoundingClientRect().top - Number(top);
  scrollBy({ top: tooLow(), behavior: "instant" });
  // Where the page ends before that, it gets room.
  const rest = tooLow();
  if (rest < 0) document.querySelector(".plan-entry").style.marginTop = `${-rest}px`;
  if (rest > 0) document.body.style.paddingBottom = `${rest}px`;
  scrollBy({ top: tooLow(), behavior: "instant" });
});
