/** By the number of a tip, what ends the address of its recording: "?4f2a81". The build puts the marks here. */
export const tipRecordingHashes: Readonly<Record<string, string>> = {};
