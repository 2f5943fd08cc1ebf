/**
 * Runs in the page: names every text and button that is cut off, stands outside of its card or the window, or lies
 * behind something else. What a person can scroll to is in order.
 */
export function overflows(): string[] {
  const slack = 2;
  // Nothing is judged half-way.
  for (const animation of document.getAnimations())
    if (animation.effect!.getComputedTiming().endTime !== Number.POSITIVE_INFINITY) animation.finish();
  const found = new Set<string>();
  const root = document.querySelector<HTMLElement>("dialog[open]") ?? document.body;

  const nameOf = (element: Element) =>
    element.id
      ? `#${element.id}`
      : `${element.localName}${element.classList[0] ? `.${element.classList[0]}` : ""}`;
  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest(".unseen, option, iframe, [inert]");

  /** Follows a box outwards: the first card around it holds it whole, and whatever cuts or scrolls may not cut it. */
  const faultOf = (start: Element, box: DOMRect): string | null => {
    let needsCard = true;
    let [x, y] = [true, true];
    for (let around: Element | null = start; around && (x || y); around = around.parentElement) {
      const style = getComputedStyle(around);
      if (style.display === "inline" || style.display === "contents") continue;
      const frame = around.getBoundingClientRect();
      const isCard =
        needsCard &&
        (/[1-9]/.test(style.backgroundColor.replace(/, 0\)$/, "")) || style.backgroundImage !== "none");
      const cuts = (overflow: string) => isCard || overflow === "hidden" || overflow === "clip";
      const scrolls = (overflow: string) => overflow === "auto" || overflow === "scroll";
      if (style.textOverflow === "ellipsis" || style.webkitLineClamp !== "none") return null;
      if (scrolls(style.overflowX)) x = false;
      if (scrolls(style.overflowY)) y = false;
      if (x && cuts(style.overflowX) && (box.left < frame.left - slack || box.right > frame.right + slack))
        return `wider than ${nameOf(around)}`;
      if (y && cuts(style.overflowY) && (box.top < frame.top - slack || box.bottom > frame.bottom + slack))
        return `higher than ${nameOf(around)}`;
      if (isCard) needsCard = false;
      if (style.position === "fixed") break;
    }
    if (x && (box.left < -slack || box.right > innerWidth + slack)) return "outside of the window";
    // The page itself may scroll.
    const pageScrolls =
      document.documentElement.scrollHeight > innerHeight && !document.querySelector(".lesson-screen");
    if (y && !pageScrolls && (box.top < -slack || box.bottom > innerHeight + slack))
      return "below the window";
    return null;
  };

  /** What lies over the middle of a text, and has nothing to do with it. */
  const coverOf = (element: Element, { left, right, top, bottom }: DOMRect): string | null => {
    // It can be scrolled out from there.
    for (let around = element.parentElement; around; around = around.parentElement) {
      const scrolls =
        around.scrollHeight > around.clientHeight + 1 || around.scrollWidth > around.clientWidth + 1;
      if (scrolls && /auto|scroll/.test(getComputedStyle(around).overflow)) return null;
    }
    const [x, y] = [(left + right) / 2, (top + bottom) / 2];
    const over = document.elementFromPoint(x, y);
    const frame = over?.getBoundingClientRect();
    // What a finger can hit is larger than some buttons, and shows nothing.
    if (frame && (x < frame.left || x > frame.right || y < frame.top || y > frame.bottom)) return null;
    if (!over || over.contains(element) || element.contains(over)) return null;
    // A label that lets taps through lies over its card, and a page scrolls away under its bars.
    if (getComputedStyle(element).pointerEvents === "none") return null;
    for (let around: Element | null = over; around; around = around.parentElement)
      if (["fixed", "sticky"].includes(getComputedStyle(around).position) && !around.contains(element))
        return null;
    return over.closest("button, a, label")?.contains(element) ? null : `behind ${nameOf(over)}`;
  };

  const note = (element: Element, box: DOMRect, text: string, isText: boolean) => {
    if (box.width < 1 || box.height < 1) return;
    const fault = faultOf(element, box) ?? (isText ? coverOf(element, box) : null);
    if (fault) found.add(`"${text.trim().replace(/\s+/g, " ").slice(0, 60)}" ${fault}`);
  };

  const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    const element = text.parentElement!;
    // An indented text stands for a picture, and is read to those who don't see it.
    if (!text.data.trim() || !isShown(element) || getComputedStyle(element).textIndent !== "0px") continue;
    const range = document.createRange();
    range.selectNodeContents(text);
    for (const box of range.getClientRects()) note(element, box, text.data, true);
  }
  for (const control of root.querySelectorAll("button, a, input, select, textarea")) {
    if (isShown(control))
      note(
        control,
        control.getBoundingClientRect(),
        control.getAttribute("aria-label") || control.textContent || nameOf(control),
        false,
      );
  }
  return [...found];
}
