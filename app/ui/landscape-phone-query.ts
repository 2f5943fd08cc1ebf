/** Excludes laptops by their mouse. With a zoomed page they can be as low as a phone. */
export const landscapePhoneQuery = "(orientation: landscape) and (max-height: 590px) and (pointer: coarse)";
