/**
 * Content hashes of the recordings, by tip number. They end the address ("?4f2a81"), so that browsers reload a changed
 * file. The build fills in this table.
 */
export const tipRecordingHashes: Readonly<Record<string, string>> = {};
