import type { ComponentChild, ComponentChildren, FunctionComponent, VNode } from "preact";
import { Icon, type IconName } from "../../app/ui/icon.tsx";
import { Html, html } from "./html-template.ts";

/** Renders a component that has neither state nor event handlers. */
export function renderToHtml(node: ComponentChildren): Html {
  if (Array.isArray(node)) return html`${(node as ComponentChild[]).map(renderToHtml)}`;
  if (!node || typeof node !== "object") return html`${node ? String(node) : ""}`;
  const { type, props } = node as VNode<Record<string, string>>;
  if (typeof type !== "string") return renderToHtml((type as FunctionComponent<typeof props>)(props));
  const { children, ...attributes } = props;
  const pairs = Object.entries(attributes).map(([name, value]) => html` ${name}="${value}"`);
  const tag = new Html(type);
  return html`<${tag}${pairs}>${renderToHtml(children)}</${tag}>`;
}

export const iconMarkup = (name: IconName, size = 24) => renderToHtml(Icon({ name, size }));

export const pictureTag = (path: string) =>
  html`<span class="picture"><img src="/${path}" alt="" loading="lazy"></span>`;
