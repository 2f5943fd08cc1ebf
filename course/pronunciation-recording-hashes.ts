/**
 * Content hashes of the pronunciation trainer's recordings, by path. Addresses of recordings end with the hash
 * ("?4f2a81"), so that browsers reload a changed file. The build fills in this table.
 */
export const pronunciationRecordingHashes: Readonly<Record<string, string>> = {};
