// Names of files in `release/` that only the server reads. Keep them without an ending such as ".json": the
// server sends browsers only files with an ending.

/** Contains the content hash of each recording and picture, as JSON. */
export const contentHashesFile = "media-marks";
export const builtSettingsFile = "settings";
