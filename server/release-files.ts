// What the build tells the server about a release. These files have no ending: they are no texts of the app.

/** The mark of each medium, by its address. */
export const marksFile = "media-marks";
/** The settings that were built into the app. */
export const settingsFile = "settings";
