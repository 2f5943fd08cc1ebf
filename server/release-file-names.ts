// Files that the build writes for the server. Without an ending, they aren't served as part of the app.

/** Maps each recording and picture to the hash of its content. */
export const contentHashesFile = "media-marks";
export const builtSettingsFile = "settings";
