// The server sends no files without an ending to browsers.

/** Contains a hash of the content of each recording and picture. */
export const contentHashesFile = "media-marks";
export const builtSettingsFile = "settings";
