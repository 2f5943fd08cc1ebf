import { type ComponentChild, render } from "preact";

/** Lays something over whatever screen is open, until it closes itself. */
export function showOver(content: (close: () => void) => ComponentChild): void {
  const layer = document.body.appendChild(document.createElement("div"));
  const close = () => {
    render(null, layer);
    layer.remove();
  };
  render(content(close), layer);
}
