/**
 * Content hashes of the recorded tips, by tip number. Addresses of recordings end with the hash ("?4f2a81"), so that
 * browsers reload a changed file. The build fills in this table.
 */
export const tipRecordingHashes: Readonly<Record<string, string>> = {};
