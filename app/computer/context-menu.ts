/*
 * Replaces the browser's context menu with one for cut, copy and paste. A single menu element is
 * built once. Each right click moves it to the mouse, and the next click or key press takes it out
 * of the page.
 */
import "./context-menu.css";

const entries = { cut: "Cut", copy: "Copy", paste: "Paste" } as const;

export function addContextMenu(): void {
  const menu = document.createElement("div");
  menu.id = "context-menu";
  menu.role = "menu";
  for (const [id, text] of Object.entries(entries)) {
    const entry = menu.appendChild(document.createElement("button"));
    entry.id = id;
    entry.type = "button";
    entry.role = "menuitem";
    entry.textContent = text;
    entry.addEventListener("click", () => (id === "paste" ? paste() : document.execCommand(id)));
  }
  // Keeps the focus and the selection where they are. Without this, pressing an entry could take
  // them from the text that the command is meant for.
  menu.addEventListener("mousedown", (event) => event.preventDefault());
  addEventListener("click", () => menu.remove());
  addEventListener("keydown", () => menu.remove());
  document.addEventListener("contextmenu", (event) => {
    event.preventDefault();
    const { target } = event;
    const panel = target instanceof Element && target.closest("dialog");
    // Inside an open modal dialog, because that covers the rest of the page. The menu must be in
    // the page before the next lines measure it, as a detached element has a width of 0.
    (panel || document.documentElement).append(menu);
    // In a window 1000 pixels wide, a menu of 120 opened at 950 moves left to 880.
    menu.style.left = `${Math.min(event.clientX, innerWidth - menu.offsetWidth)}px`;
    menu.style.top = `${Math.min(event.clientY, innerHeight - menu.offsetHeight)}px`;
  });
}

async function paste(): Promise<void> {
  // The command returns false where the browser refuses it. Then the clipboard is read directly,
  // and a failed read inserts nothing.
  if (document.execCommand("paste")) return;
  const text = await navigator.clipboard.readText().catch(() => "");
  // Inserts the text as if it was typed, so that the page gets an input event.
  if (text) document.execCommand("insertText", false, text);
}
