// Filters pictures by name, and draws a picture line while it is typed.
const find = document.querySelector("#find");
const line = document.querySelector("#line");
const trial = document.querySelector("#trial");
const cards = [...document.querySelectorAll("[data-words]")];
find.oninput = () => {
  const words = find.value.toLowerCase().split(/\s+/).filter(Boolean);
  let found = 0;
  for (const card of cards) {
    // Each typed word must occur somewhere in the card's words, so "re ho" finds "red house". An
    // empty field gives no words, and every card is shown.
    card.hidden = !words.every((word) => card.dataset.words.includes(word));
    if (!card.hidden) found++;
  }
  for (const section of document.querySelectorAll("section"))
    section.hidden = !section.querySelector("[data-words]:not([hidden])");
  document.querySelector("#nothing").hidden = found > 0;
};
let wait;
const draw = async () => {
  const wanted = line.value.trim();
  trial.hidden = !wanted;
  if (!wanted) return;
  const answer = await fetch(`/workshop/pictures/draw?large=1&line=${encodeURIComponent(wanted)}`);
  const content = answer.ok ? URL.createObjectURL(await answer.blob()) : await answer.text();
  // The field may have changed while the server was drawing. Without this check, a slow answer
  // could replace a newer picture.
  if (line.value.trim() !== wanted) return;
  trial.className = answer.ok ? "" : "fault";
  trial.querySelector("figcaption").textContent = answer.ok ? "" : content;
  if (answer.ok) trial.querySelector("img").src = content;
};
line.oninput = () => {
  clearTimeout(wait);
  wait = setTimeout(draw, 250);
};
for (const card of cards)
  card.onclick = () => {
    line.value = card.dataset.line;
    // Setting the value from a script fires no input event, so the picture has to be drawn from
    // here, without the delay.
    draw();
    scrollTo({ top: 0, behavior: "smooth" });
  };
