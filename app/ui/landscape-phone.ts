/** A laptop whose page is zoomed is as low as a phone on its side, but has a mouse. */
export const landscapePhone = "(orientation: landscape) and (max-height: 590px) and (pointer: coarse)";
