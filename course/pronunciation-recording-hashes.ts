/** By the path of a recording, what ends its address: "?4f2a81". The build puts the marks here. */
export const pronunciationRecordingHashes: Readonly<Record<string, string>> = {};
