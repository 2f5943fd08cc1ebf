/**
 * Content hashes of recordings, by path. They end the address ("?4f2a81"), so that browsers reload a changed file. The
 * build fills in this table.
 */
export const pronunciationRecordingHashes: Readonly<Record<string, string>> = {};
