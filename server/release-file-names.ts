// Names the files that the build writes for the server. They have no ending, so the server doesn't send them to
// browsers.

/** Contains a hash of the content of each recording and picture. */
export const contentHashesFile = "media-marks";
export const builtSettingsFile = "settings";
