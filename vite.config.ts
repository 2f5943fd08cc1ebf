import { readdirSync } from "node:fs";
import { defineConfig } from "vite";

// One document per kind of screen: every template in app/pages is an entry of its own.
const templates = readdirSync(new URL("./app/pages", import.meta.url))
  .filter((name) => name.endsWith(".html"))
  .map((name) => `app/pages/${name}`);

export default defineConfig({
  envPrefix: "TAVLO_",
  publicDir: "app/public",
  build: {
    target: "es2022",
    outDir: "dist",
    emptyOutDir: true,
    assetsInlineLimit: 0,
    modulePreload: { polyfill: false },
    rolldownOptions: { input: templates },
  },
});
