/*
 * What runs in the page: it names every text and button that is cut off, stands outside of its card or the window, lies
 * behind something else, or comes into sight only by scrolling that nobody would think of.
 */
const slack = 2;
const smallestLetters = 9.5;

function faultsOfLayout(): string[] {
  // Nothing is judged half-way.
  for (const animation of document.getAnimations())
    if (animation.effect!.getComputedTiming().endTime !== Number.POSITIVE_INFINITY) animation.finish();
  const found = new Set<string>();
  const root = document.querySelector<HTMLElement>("dialog[open]") ?? document.body;
  const note = (text: string, fault: string | null) =>
    fault && found.add(`"${text.trim().replace(/\s+/g, " ").slice(0, 60)}" ${fault}`);

  const boxes: [Element, DOMRect][] = [];
  for (const text of textsIn(root)) {
    const element = text.parentElement!;
    if (Number.parseFloat(getComputedStyle(element).fontSize) < smallestLetters)
      note(text.data, "is too small to read");
    const range = document.createRange();
    range.selectNodeContents(text);
    for (const box of range.getClientRects()) {
      if (box.width < 1 || box.height < 1) continue;
      boxes.push([element, box]);
      note(text.data, misfitOf(element, box) ?? coverOf(element, box));
    }
  }
  for (const control of root.querySelectorAll("button, a, input, select, textarea")) {
    const box = control.getBoundingClientRect();
    if (!isShown(control) || box.width < 1 || box.height < 1) continue;
    boxes.push([control, box]);
    const name = control.getAttribute("aria-label") || control.textContent || nameOf(control);
    note(name, misfitOf(control, box));
    if (control instanceof HTMLInputElement && !holdsPlaceholder(control))
      note(control.placeholder, "is cut");
  }
  for (const scroller of [root, ...root.querySelectorAll<HTMLElement>("*")])
    note(nameOf(scroller), hidesByScrolling(scroller, boxes));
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
    // An indented text stands for a picture, and is read to those who don't see it.
    if (text.data.trim() && isShown(element) && getComputedStyle(element).textIndent === "0px")
      texts.push(text);
  }
  return texts;
}

/** Follows a box outwards: the first card around it holds it whole, and whatever cuts or scrolls may not cut it. */
function misfitOf(start: Element, box: DOMRect): string | null {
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
    document.documentElement.scrollHeight > innerHeight && !document.querySelector(".lesson-page");
  if (y && !pageScrolls && (box.top < -slack || box.bottom > innerHeight + slack)) return "below the window";
  return null;
}

/** What lies over an end of a line or over its middle. */
function coverOf(element: Element, box: DOMRect): string | null {
  // A label that lets taps through lies over its card.
  if (getComputedStyle(element).pointerEvents === "none") return null;
  let { left, right, top, bottom } = box;
  for (let around: Element | null = element; around; around = around.parentElement) {
    if (["visible", "clip"].includes(getComputedStyle(around).overflow)) continue;
    const frame = around.getBoundingClientRect();
    [left, right] = [Math.max(left, frame.left), Math.min(right, frame.right)];
    [top, bottom] = [Math.max(top, frame.top), Math.min(bottom, frame.bottom)];
  }
  if (right - left < 3 * slack || bottom - top < 3 * slack) return null;
  for (const x of [left + slack, (left + right) / 2, right - slack]) {
    const over = coverAt(element, x, (top + bottom) / 2);
    if (over) return `behind ${nameOf(over)}`;
  }
  return null;
}

/** A place to tap, not to see. */
function isEmpty(element: Element): boolean {
  const { backgroundColor, backgroundImage } = getComputedStyle(element);
  const isClear = backgroundColor === "rgba(0, 0, 0, 0)" && backgroundImage === "none";
  return element.matches("button:empty, div:empty") && isClear;
}

function coverAt(element: Element, x: number, y: number): Element | null {
  const over = document.elementFromPoint(x, y);
  if (!over || over.contains(element) || element.contains(over)) return null;
  if (isEmpty(over)) return null;
  // What a finger can hit is larger than some buttons, and shows nothing.
  const frame = over.getBoundingClientRect();
  if (x < frame.left || x > frame.right || y < frame.top || y > frame.bottom) return null;
  if (over.closest("button, a, label")?.contains(element)) return null;
  // It can be scrolled out from there.
  for (let around = element.parentElement; around && !around.contains(over); around = around.parentElement)
    if (scrollsBy(around, "x") || scrollsBy(around, "y")) return null;
  // A page scrolls away under its bars.
  for (let around: Element | null = over; around; around = around.parentElement)
    if (["fixed", "sticky"].includes(getComputedStyle(around).position) && !around.contains(element))
      return null;
  return over;
}

/** How far the content of an element can be scrolled. */
function scrollsBy(element: Element, axis: "x" | "y"): number {
  const style = getComputedStyle(element);
  if (!/auto|scroll/.test(axis === "x" ? style.overflowX : style.overflowY)) return 0;
  const rest =
    axis === "x" ? element.scrollWidth - element.clientWidth : element.scrollHeight - element.clientHeight;
  return rest > slack ? rest : 0;
}

/** Where something goes on below or beside an edge, that edge cuts through it, fades it out or has a scrollbar. */
function hidesByScrolling(scroller: HTMLElement, boxes: [Element, DOMRect][]): string | null {
  // A lesson plays by itself: nobody scrolls meanwhile.
  const playing = ".lesson-page > .tavloContent, .sentence-card:not(.menuBlock) > .sentence-text";
  if (scroller.matches(playing) && scrollsBy(scroller, "y")) return "is higher than its place";
  const style = getComputedStyle(scroller);
  const hasScrollbar = matchMedia("(hover: hover)").matches && style.scrollbarWidth !== "none";
  // A menu that is still being filled.
  if (scroller.ariaBusy === "true") return null;
  if (hasScrollbar || style.maskImage !== "none" || style.backgroundAttachment.includes("local")) return null;
  const frame = scroller.getBoundingClientRect();
  const atBottom = document.elementFromPoint((frame.left + frame.right) / 2, frame.bottom - slack);
  // It goes on below what lies over it there.
  if (atBottom && !scroller.contains(atBottom)) return null;
  const edges = [
    ["y", "bottom", "top", 1],
    ["y", "top", "bottom", -1],
    ["x", "right", "left", 1],
    ["x", "left", "right", -1],
  ] as const;
  for (const [axis, edge, near, sign] of edges) {
    if (!scrollsBy(scroller, axis)) continue;
    const inside = boxes.filter(([element]) => element !== scroller && scroller.contains(element));
    const beyond = (at: number) => sign * (at - frame[edge]);
    const goesOn = inside.some(([, box]) => beyond(box[near]) > -slack);
    if (!goesOn) continue;
    const cards = [...scroller.querySelectorAll("button, img, article, .picture, .card, tr")];
    const isCut = [
      ...cards.map((card) => card.getBoundingClientRect()),
      ...inside.map(([, box]) => box),
    ].some((box) => beyond(box[near]) < -3 * slack && beyond(box[edge]) > 3 * slack);
    if (!isCut) return `goes on beyond its ${edge}, and nothing shows it`;
  }
  return null;
}

/** The hint in an empty field. */
function holdsPlaceholder(field: HTMLInputElement): boolean {
  if (!field.placeholder || field.value) return true;
  const pen = document.createElement("canvas").getContext("2d")!;
  pen.font = getComputedStyle(field, "::placeholder").font;
  const style = getComputedStyle(field);
  const room =
    field.clientWidth - Number.parseFloat(style.paddingLeft) - Number.parseFloat(style.paddingRight);
  return pen.measureText(field.placeholder).width <= room + slack;
}

/** All of it in one piece, as a page takes it. */
export const lookForFaults = `(() => {
  const slack = ${slack};
  const smallestLetters = ${smallestLetters};
  ${[nameOf, isShown, textsIn, misfitOf, coverOf, isEmpty, coverAt, scrollsBy, hidesByScrolling, holdsPlaceholder, faultsOfLayout].join("\n")}
  return faultsOfLayout();
})()`;
