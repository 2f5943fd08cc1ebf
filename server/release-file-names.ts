/** Has no file ending, so that the server doesn't send it to browsers. */
export const contentHashesFile = "media-marks";
export const builtSettingsFile = "settings";
