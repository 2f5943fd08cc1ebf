import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const folders = ["course", "build"].map((name) => fileURLToPath(new URL(`../${name}/`, import.meta.url)));

/**
 * Another text whenever lessons, pictures or recordings may be others. Devices that keep some of them then ask what is
 * new.
 */
export function edition(): string {
  const hash = createHash("sha1");
  for (const folder of folders) {
    const names = readdirSync(folder, { recursive: true, encoding: "utf8" }).sort();
    for (const name of names)
      if (/(?<!\.test)\.ts$/.test(name)) hash.update(name).update(readFileSync(folder + name));
  }
  return hash.digest("hex").slice(0, 10);
}
