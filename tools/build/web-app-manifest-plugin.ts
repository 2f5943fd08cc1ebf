/*
 * Provides what devices need to install the app with its own name and icon. One SVG drawing is the
 * source of all the icons, rendered as PNG files while the bundle is generated. The first plugin
 * emits the manifest with its icons and links it from the HTML pages; the second does the same for
 * Apple's icon and tags. Both take the app's short name from `manifest`.
 */
import { readFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import type { Plugin } from "vite";
import { courseLanguage } from "../../course/course-language.ts";
import { iconBackgroundColor, pageBackgroundColor } from "../colors-from-css.ts";

const icon = readFileSync(new URL("../../app/public/icon.svg", import.meta.url), "utf8");

/**
 * Returns the app's icon with some space around the drawing, `room` wide. Phones and computers crop this icon into a
 * circle or another shape.
 */
const croppableIcon = (room: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><rect width="64" height="64" fill="${iconBackgroundColor}"/>${icon.replace(
    "<svg",
    `<svg x="${room}" y="${room}" width="${64 - 2 * room}" height="${64 - 2 * room}"`,
  )}</svg>`;

/**
 * Only the width is given; the height follows from the drawing's proportions. The manifest states
 * square sizes, so the drawings must be square.
 */
const renderPng = (drawing: string, width: number) =>
  new Resvg(drawing, { fitTo: { mode: "width", value: width } }).render().asPng();

/**
 * The manifest and the emitted files both come from this list, so addresses and sizes agree. With
 * a room of 7, the drawing is 64 - 2 * 7 = 50 units wide, in the middle of a coloured square of
 * 64.
 */
const icons = [
  { fileName: "icon-192.png", size: 192, purpose: "any", drawing: icon },
  { fileName: "icon-512.png", size: 512, purpose: "any", drawing: icon },
  { fileName: "icon-to-cut.png", size: 512, purpose: "maskable", drawing: croppableIcon(7) },
];

const manifest = {
  id: "/",
  name: `Tavlo ${courseLanguage} Prelma`,
  short_name: `Tavlo ${courseLanguage}`,
  description: `A self-study ${courseLanguage} course for English speakers`,
  lang: "en",
  start_url: "/",
  scope: "/",
  display: "standalone",
  background_color: pageBackgroundColor,
  theme_color: pageBackgroundColor,
  icons: icons.map(({ fileName, size, purpose }) => ({
    src: `/${fileName}`,
    sizes: `${size}x${size}`,
    type: "image/png",
    purpose,
  })),
};

export const webAppManifestPlugin: Plugin = {
  name: "web-app-manifest",
  generateBundle() {
    this.emitFile({ type: "asset", fileName: "app.webmanifest", source: JSON.stringify(manifest) });
    for (const { fileName, size, drawing } of icons)
      this.emitFile({ type: "asset", fileName, source: renderPng(drawing, size) });
  },
  transformIndexHtml: {
    order: "post",
    // The address must match the `fileName` emitted above.
    handler: () => [{ tag: "link", attrs: { rel: "manifest", href: "/app.webmanifest" }, injectTo: "head" }],
  },
};

const touchIcon = "apple-touch-icon.png";

/** Lets an iPhone or iPad open the app from its home screen, without the browser's bars. */
export const appleHomeScreenPlugin: Plugin = {
  name: "apple-home-screen-tags",
  generateBundle() {
    // A room of 0 keeps the drawing at its full 64 units, but still puts the background colour
    // behind it, so no part of the icon is left transparent.
    this.emitFile({ type: "asset", fileName: touchIcon, source: renderPng(croppableIcon(0), 180) });
  },
  transformIndexHtml: {
    order: "post",
    handler: () => [
      { tag: "link", attrs: { rel: "apple-touch-icon", href: `/${touchIcon}` }, injectTo: "head" },
      { tag: "meta", attrs: { name: "apple-mobile-web-app-capable", content: "yes" }, injectTo: "head" },
      {
        tag: "meta",
        attrs: { name: "apple-mobile-web-app-title", content: manifest.short_name },
        injectTo: "head",
      },
    ],
  },
};
