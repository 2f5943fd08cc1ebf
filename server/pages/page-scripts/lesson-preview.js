// Plays the recordings of a lesson, one by one or all in a row.
const voice = new Audio();
/**
 * Every tap shares one player, so a new recording replaces the sound and the handlers of the one
 * before it.
 */
const say = (button) =>
  new Promise((done) => {
    voice.src = button.dataset.sound;
    // A recording that fails counts as finished too, so it can't hold up the row.
    voice.onended = voice.onerror = done;
    voice.play().catch(done);
  });
const buttons = [...document.querySelectorAll("[data-sound]")];
let run = 0;
for (const button of buttons)
  button.onclick = () => {
    run++;
    say(button);
  };
document.querySelector("#all").onclick = async () => {
  // Any later tap raises the counter past this number.
  const mine = ++run;
  for (const button of buttons.filter((button) => button.textContent !== "slow")) {
    const card = button.closest("article");
    card.classList.add("playing");
    card.scrollIntoView({ behavior: "smooth", block: "center" });
    await say(button);
    card.classList.remove("playing");
    if (run !== mine) return;
  }
};
