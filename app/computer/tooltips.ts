import "./tooltips.css";

const gap = 8;
/** Only controls up to this height show their `aria-label` as a tooltip. Larger ones explain themselves. */
const maxIconButtonHeight = 64;

/** Returns the text for the control's tooltip. Removes its `title`, or the browser would show a second tooltip. */
function labelOf(control: HTMLElement): string {
  if (control.title) {
    control.dataset.label = control.title;
    control.removeAttribute("title");
  }
  const nameOfIcon = control.offsetHeight <= maxIconButtonHeight ? control.ariaLabel : null;
  return control.dataset.label ?? nameOfIcon ?? "";
}

export function addTooltips(): void {
  const tooltip = document.createElement("div");
  tooltip.className = "instructions";
  tooltip.ariaHidden = "true";
  const text = tooltip.appendChild(document.createElement("span"));
  text.id = "arrowLabel";

  const hide = () => tooltip.classList.remove("showDiv");
  addEventListener("pointerdown", hide, true);
  addEventListener("scroll", hide, true);
  addEventListener("resize", hide);
  addEventListener("pointerover", ({ target }) => {
    const control =
      target instanceof Element &&
      target.closest<HTMLElement>("button, a, [title]:not(iframe), [data-label]");
    const name = control && labelOf(control);
    if (!name) return hide();
    text.textContent = name.toUpperCase();
    // Puts the tooltip into an open dialog, because the dialog covers everything else.
    (control.closest("dialog") ?? document.documentElement).append(tooltip);
    const { left, width, top, bottom } = control.getBoundingClientRect();
    const half = tooltip.offsetWidth / 2;
    const middle = Math.min(innerWidth - half - gap, Math.max(half + gap, left + width / 2));
    const isBelow = bottom + gap + tooltip.offsetHeight < innerHeight;
    tooltip.style.left = `${middle - half}px`;
    tooltip.style.top = `${isBelow ? bottom + gap : top - gap - tooltip.offsetHeight}px`;
    tooltip.classList.add("showDiv");
  });
}
