// Patterns that find a lesson on grammar or on a tense by an example: "I was doing", "he comido". The searched text has
// no accents or apostrophes: "I'm" is "i m".

import type { LanguageBuildData } from "../language-build-data.ts";

const subject = "(?:i|you|he|she|it|we|they)";
const englishParticiple =
  "(?:\\w+ed|been|begun|bought|broken|brought|chosen|come|done|drunk|eaten|fallen|felt|forgotten|found|given|gone|got|gotten|had|heard|known|learnt|left|lost|made|met|paid|read|said|seen|sent|slept|sold|spoken|taken|taught|thought|told|understood|won|written)";
const spanishParticiple = "(?:\\w+[ai]do|abierto|dicho|escrito|hecho|muerto|puesto|roto|visto|vuelto)";
/** Words that make "going to" a movement, not the future: "going to the beach". */
const destination = "(?:the|a|an|my|school|bed|work|church|mexico|spain)";

export const grammarSearchPatterns: LanguageBuildData["grammarSearchPatterns"] = [
  [`${subject} (?:was|were) \\w+ing`, "block73"],
  [`used to \\w+`, "block73"],
  [
    `(?:have|has|ve|haven t|hasn t) (?:${subject} )?(?:ever |never |already |just )?${englishParticiple}`,
    "block79",
  ],
  [`(?:he|has|ha|hemos|han) ${spanishParticiple}`, "block79"],
  [`(?:habia|habias|habiamos|habian) ${spanishParticiple}`, "verb168"],
  [`had ${englishParticiple}`, "verb168"],
  [`(?:^|(?:am|m|are|re|is|s) (?:not )?)going to (?!${destination}\\b)\\w+`, "block75"],
  ["(?:voy|vas|va|vamos|van) a \\w+[aei]r(?:se)?", "block75"],
  [`${subject} (?:will|ll) (?!have)\\w+`, "block76"],
  [`${subject} would (?!like|have)\\w+`, "block77"],
  [`(?:am|m|are|re|is) (?:${subject} )?(?!going)\\w+ing$`, "block78"],
  ["est(?:oy|as|a|amos|an) \\w+ndo", "block78"],
  ["(?:more|less) \\w+ than|(?!better|other|rather)\\w+er than", "block66"],
  ["mas \\w+ que|menos \\w+ que", "block66"],
  ["^the (?:most|least) \\w+|^the (?!best|rest|west|test|forest)\\w+est$", "block68"],
  ["gonna", "block75"],
  ["(?:quiero|espero|necesito|dudo|es importante|es necesario|es posible) que", "verb152"],
  [`did (?:${subject}) \\w+`, "block72"],
  [`^(?:don t|dont|do not) \\w+`, "block81"],
  [`^lets? (?:s )?\\w+`, "block81"],
];
