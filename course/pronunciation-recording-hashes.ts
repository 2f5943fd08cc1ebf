/**
 * The build fills this table with the content hash of each recording. Addresses end with the hash ("?4f2a81"), so that
 * browsers reload a changed file.
 */
export const pronunciationRecordingHashes: Readonly<Record<string, string>> = {};
