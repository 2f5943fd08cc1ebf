import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("../", import.meta.url));

/**
 * Another text whenever lessons, pictures or recordings may be others. Devices that keep some of them then ask what is
 * new.
 */
export function edition(): string {
  // Pictures are drawn and voices speak with packages.
  const hash = createHash("sha1").update(readFileSync(`${root}package-lock.json`));
  for (const folder of ["course/", "tools/"]) {
    const names = readdirSync(root + folder, { recursive: true, encoding: "utf8" }).sort();
    for (const name of names)
      if (/(?<!\.test)\.(?:ts|json)$/.test(name))
        hash.update(name).update(readFileSync(root + folder + name));
  }
  return hash.digest("hex").slice(0, 10);
}
