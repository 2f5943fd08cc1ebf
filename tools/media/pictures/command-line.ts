// Draws a picture line, or searches the names that picture lines can contain.
//
// npm run pictures -- "woman:wave man:wave | park" [file.jpg]   draws a line
// npm run pictures -- --find kitchen                            searches all names

import { writeFileSync } from "node:fs";
import { searchCatalogue } from "./catalogue.ts";
import { drawImageFile, pictureLineFault } from "./image-file.ts";

const [first, second] = process.argv.slice(2);
if (!first) {
  console.log(
    'npm run pictures -- "woman:wave man:wave | park" [file.jpg]\nnpm run pictures -- --find kitchen',
  );
} else if (first === "--find") {
  const found = searchCatalogue(second ?? "");
  console.log(
    found
      .map(({ kind, name, synonyms }) => `${kind.padEnd(9)}${name}${synonyms ? `  (${synonyms})` : ""}`)
      .join("\n") || "nothing near that",
  );
} else {
  const fault = pictureLineFault(first);
  if (fault) {
    console.error(fault);
    process.exitCode = 1;
  } else {
    const file = second ?? "picture.jpg";
    writeFileSync(file, await drawImageFile(first, "lesson"));
    console.log(file);
  }
}
