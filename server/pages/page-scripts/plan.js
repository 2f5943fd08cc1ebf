/** Maps each button to the same button on the updated page, for taps that were queued before the update. */
const nextButton = new WeakMap();
let moves = Promise.resolve();
let submitsNormally = false;

// Moves an entry of the plan without loading a new page, so that its button stays under the finger. Otherwise the next
// tap would move the neighboring entry back. Quick taps are queued.
addEventListener("submit", (event) => {
  const { submitter } = event;
  if (submitsNormally || !submitter?.matches(".up, .down")) return;
  event.preventDefault();
  moves = moves.then(() => {
    let button = submitter;
    while (nextButton.has(button)) button = nextButton.get(button);
    return move(button);
  });
});

async function move(button) {
  if (submitsNormally || button.disabled) return;
  const body = new URLSearchParams(new FormData(button.form));
  body.set(button.name, button.value);
  const answer = await fetch("", { method: "POST", body }).catch(() => null);
  const place = answer?.redirected ? new URL(answer.url).searchParams.get("place") : null;
  if (place === null) {
    // Lets the browser submit the form as usual, because the server has answered with a message or a login form.
    submitsNormally = true;
    button.click();
    return;
  }
  const { top } = button.getBoundingClientRect();
  const page = new DOMParser().parseFromString(await answer.text(), "text/html");
  // Removes this script from the new page, because it is already running.
  page.querySelector("main script").remove();
  keepTyped(page.querySelector("#add"));
  document.querySelector("main").replaceWith(page.querySelector("main"));
  history.replaceState(null, "", answer.url);

  const tool = button.matches(".up") ? ".up" : ".down";
  const moved = document.querySelector(`#entry${place}`).closest("form").querySelector(tool);
  nextButton.set(button, moved);
  moved.focus({ preventScroll: true });
  keepAt(top, moved);
}

/** Keeps the selected lessons and the typed text when the page is updated, but uses the new page's hidden fields. */
function keepTyped(fresh) {
  const kept = document.querySelector("#add");
  kept.querySelector("h2").replaceWith(fresh.querySelector("h2"));
  const forms = fresh.querySelectorAll("form");
  for (const [at, form] of kept.querySelectorAll("form").entries()) {
    for (const field of form.querySelectorAll("[type=hidden]")) field.remove();
    form.prepend(...forms[at].querySelectorAll("[type=hidden]"));
  }
  fresh.replaceWith(kept);
}

function keepAt(top, button) {
  const tooLow = () => button.getBoundingClientRect().top - top;
  scrollBy({ top: tooLow(), behavior: "instant" });
  // Adds space above the plan if the page is too short to scroll.
  const rest = tooLow();
  if (rest < 0) document.querySelector(".plan-entry").style.marginTop = `${-rest}px`;
  if (rest > 0) document.querySelector("main").style.paddingBottom = `${rest}px`;
  scrollBy({ top: tooLow(), behavior: "instant" });
}

// Keeps the checkbox "All" in sync with the members' checkboxes.
addEventListener("change", ({ target }) => {
  if (target.name !== "member") return;
  const [all, ...members] = target.form.querySelectorAll("[name=member]");
  if (target === all) for (const member of members) member.checked = all.checked;
  else all.checked = members.every(({ checked }) => checked);
});
