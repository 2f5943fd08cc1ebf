/**
 * The build fills this table with the content hash of each recorded tip. Addresses end with the hash ("?4f2a81"), so
 * that browsers reload a changed file.
 */
export const tipRecordingHashes: Readonly<Record<string, string>> = {};
