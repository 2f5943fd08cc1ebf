import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const projectFolder = fileURLToPath(new URL("../../", import.meta.url));

/**
 * Returns a hash of all files that the course is made from. When it changes, devices check whether their cached files
 * are outdated.
 */
export function courseVersion(root = projectFolder): string {
  // Includes the versions of all packages, because some draw the pictures and speak the recordings.
  const hash = createHash("sha1").update(readFileSync(`${root}package-lock.json`));
  // The rules for answers decide which words a lesson's text lists.
  for (const folder of ["course/", "tools/", "app/exercise/", "app/players/"]) {
    const names = readdirSync(root + folder, { recursive: true, encoding: "utf8" }).sort();
    for (const name of names)
      if (/(?<!\.test)\.(?:ts|json|txt)$/.test(name))
        hash.update(name).update(readFileSync(root + folder + name));
  }
  return hash.digest("hex").slice(0, 10);
}
