/** A laptop with a zoomed page can be as low as a phone, but has a mouse. */
export const landscapePhoneQuery = "(orientation: landscape) and (max-height: 590px) and (pointer: coarse)";
