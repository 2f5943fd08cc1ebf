// Runs in a page. Reports what is cut off, covered, outside of the window or too small to read, and hidden content
// where nothing shows that one can scroll.

const tolerance = 2;
const minFontSize = 9.5;

function findFaults(): string[] {
  for (const animation of document.getAnimations())
    if (animation.effect!.getComputedTiming().endTime !== Number.POSITIVE_INFINITY) animation.finish();
  const found = new Set<string>();
  const root = document.querySelector<HTMLElement>("dialog[open]") ?? document.body;
  const note = (text: string, fault: string | null) =>
    fault && found.add(`"${text.trim().replace(/\s+/g, " ").slice(0, 60)}" ${fault}`);

  const boxes: [Element, DOMRect][] = [];
  for (const text of textsIn(root)) {
    const element = text.parentElement!;
    if (Number.parseFloat(getComputedStyle(element).fontSize) < minFontSize)
      note(text.data, "is too small to read");
    const range = document.createRange();
    range.selectNodeContents(text);
    for (const box of range.getClientRects()) {
      if (box.width < 1 || box.height < 1) continue;
      boxes.push([element, box]);
      note(text.data, clippedBy(element, box) ?? coveredBy(element, box));
    }
  }
  for (const control of root.querySelectorAll("button, a, input, select, textarea")) {
    const box = control.getBoundingClientRect();
    if (!isShown(control) || box.width < 1 || box.height < 1) continue;
    boxes.push([control, box]);
    const name = control.getAttribute("aria-label") || control.textContent || nameOf(control);
    note(name, clippedBy(control, box));
    if (control instanceof HTMLInputElement && !fitsPlaceholder(control)) note(control.placeholder, "is cut");
  }
  for (const scroller of [root, ...root.querySelectorAll<HTMLElement>("*")])
    note(nameOf(scroller), hiddenScrolling(scroller, boxes));
  return [...found];
}

function nameOf(element: Element): string {
  return element.id
    ? `#${element.id}`
    : `${element.localName}${element.classList[0] ? `.${element.classList[0]}` : ""}`;
}

function isShown(element: Element): boolean {
  return (
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest(".unseen, option, iframe, [inert]")
  );
}

function textsIn(root: Element): Text[] {
  const texts: Text[] = [];
  const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const text = walker.currentNode as Text;
    const element = text.parentElement!;
    // Leaves out texts that only screen readers need. An indent or a clip path hides them.
    const { textIndent, clipPath } = getComputedStyle(element);
    if (text.data.trim() && isShown(element) && textIndent === "0px" && clipPath === "none") texts.push(text);
  }
  return texts;
}

/** Returns a fault such as "wider than #card" if a card or another element cuts off the box. */
function clippedBy(start: Element, box: DOMRect): string | null {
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
    if (
      x &&
      cuts(style.overflowX) &&
      (box.left < frame.left - tolerance || box.right > frame.right + tolerance)
    )
      return `wider than ${nameOf(around)}`;
    if (
      y &&
      cuts(style.overflowY) &&
      (box.top < frame.top - tolerance || box.bottom > frame.bottom + tolerance)
    )
      return `higher than ${nameOf(around)}`;
    if (isCard) needsCard = false;
    if (style.position === "fixed") break;
  }
  if (x && (box.left < -tolerance || box.right > innerWidth + tolerance)) return "outside of the window";
  // Whether learners can scroll the page. Content below the window is no fault then.
  const pageScrolls =
    document.documentElement.scrollHeight > innerHeight && !document.querySelector(".lesson-page");
  if (y && !pageScrolls && (box.top < -tolerance || box.bottom > innerHeight + tolerance))
    return "below the window";
  return null;
}

function coveredBy(element: Element, box: DOMRect): string | null {
  // Ignores elements that don't react to taps, such as labels on a card. They are meant to lie over
  // something.
  if (getComputedStyle(element).pointerEvents === "none") return null;
  let { left, right, top, bottom } = box;
  for (let around: Element | null = element; around; around = around.parentElement) {
    if (["visible", "clip"].includes(getComputedStyle(around).overflow)) continue;
    const frame = around.getBoundingClientRect();
    [left, right] = [Math.max(left, frame.left), Math.min(right, frame.right)];
    [top, bottom] = [Math.max(top, frame.top), Math.min(bottom, frame.bottom)];
  }
  if (right - left < 3 * tolerance || bottom - top < 3 * tolerance) return null;
  for (const x of [left + tolerance, (left + right) / 2, right - tolerance]) {
    const over = coverAtPoint(element, x, (top + bottom) / 2);
    if (over) return `behind ${nameOf(over)}`;
  }
  return null;
}

function isInvisibleTapArea(element: Element): boolean {
  const { backgroundColor, backgroundImage } = getComputedStyle(element);
  const isClear = backgroundColor === "rgba(0, 0, 0, 0)" && backgroundImage === "none";
  return element.matches("button:empty, div:empty") && isClear;
}

function coverAtPoint(element: Element, x: number, y: number): Element | null {
  const over = document.elementFromPoint(x, y);
  if (!over || over.contains(element) || element.contains(over)) return null;
  if (isInvisibleTapArea(over)) return null;
  // Counts only the visible part of the covering element, because some buttons react to taps in a larger
  // area.
  const frame = over.getBoundingClientRect();
  if (x < frame.left || x > frame.right || y < frame.top || y > frame.bottom) return null;
  if (over.closest("button, a, label")?.contains(element)) return null;
  // Accepts a covered text that the learner can scroll into view.
  for (let around = element.parentElement; around && !around.contains(over); around = around.parentElement)
    if (scrollRange(around, "x") || scrollRange(around, "y")) return null;
  for (let around: Element | null = over; around; around = around.parentElement)
    if (["fixed", "sticky"].includes(getComputedStyle(around).position) && !around.contains(element))
      return null;
  return over;
}

function scrollRange(element: Element, axis: "x" | "y"): number {
  const style = getComputedStyle(element);
  if (!/auto|scroll/.test(axis === "x" ? style.overflowX : style.overflowY)) return 0;
  const rest =
    axis === "x" ? element.scrollWidth - element.clientWidth : element.scrollHeight - element.clientHeight;
  return rest > tolerance ? rest : 0;
}

/**
 * Returns a fault if nothing shows that content continues: nothing is cut through or faded out at the edge, and there
 * is no scrollbar.
 */
function hiddenScrolling(scroller: HTMLElement, boxes: [Element, DOMRect][]): string | null {
  // The texts of a running lesson. They must fit, because the lesson goes on before learners could scroll.
  const playing = ".lesson-page > .tavloContent, .sentence-card:not(.menuBlock) > .sentence-text";
  if (scroller.matches(playing) && scrollRange(scroller, "y")) return "is higher than its place";
  const style = getComputedStyle(scroller);
  const hasScrollbar = matchMedia("(hover: hover)").matches && style.scrollbarWidth !== "none";
  if (scroller.ariaBusy === "true") return null;
  if (hasScrollbar || style.maskImage !== "none" || style.backgroundAttachment.includes("local")) return null;
  const frame = scroller.getBoundingClientRect();
  const atBottom = document.elementFromPoint((frame.left + frame.right) / 2, frame.bottom - tolerance);
  // If another element covers the bottom edge, content seems to go on behind it. Learners see that they can scroll, so
  // this is no fault.
  if (atBottom && !scroller.contains(atBottom)) return null;
  const edges = [
    ["y", "bottom", "top", 1],
    ["y", "top", "bottom", -1],
    ["x", "right", "left", 1],
    ["x", "left", "right", -1],
  ] as const;
  for (const [axis, edge, near, sign] of edges) {
    if (!scrollRange(scroller, axis)) continue;
    const inside = boxes.filter(([element]) => element !== scroller && scroller.contains(element));
    const beyond = (at: number) => sign * (at - frame[edge]);
    const goesOn = inside.some(([, box]) => beyond(box[near]) > -tolerance);
    if (!goesOn) continue;
    const cards = [...scroller.querySelectorAll("button, img, article, .picture, .card, tr")];
    const isCut = [
      ...cards.map((card) => card.getBoundingClientRect()),
      ...inside.map(([, box]) => box),
    ].some((box) => beyond(box[near]) < -3 * tolerance && beyond(box[edge]) > 3 * tolerance);
    if (!isCut) return `goes on beyond its ${edge}, and nothing shows it`;
  }
  return null;
}

function fitsPlaceholder(field: HTMLInputElement): boolean {
  if (!field.placeholder || field.value) return true;
  const pen = document.createElement("canvas").getContext("2d")!;
  pen.font = getComputedStyle(field, "::placeholder").font;
  const style = getComputedStyle(field);
  const room =
    field.clientWidth - Number.parseFloat(style.paddingLeft) - Number.parseFloat(style.paddingRight);
  return pen.measureText(field.placeholder).width <= room + tolerance;
}

/** Joins all functions into one script, because a page can only run a single expression. */
export const findLayoutFaultsScript = `(() => {
  const tolerance = ${tolerance};
  const minFontSize = ${minFontSize};
  ${[nameOf, isShown, textsIn, clippedBy, coveredBy, isInvisibleTapArea, coverAtPoint, scrollRange, hiddenScrolling, fitsPlaceholder, findFaults].join("\n")}
  return findFaults();
})()`;
