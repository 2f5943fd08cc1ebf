/**
 * Matches phones in landscape mode. `pointer: coarse` leaves out laptops, because a zoomed page there can be as low as
 * on a phone.
 */
export const landscapePhoneQuery = "(orientation: landscape) and (max-height: 590px) and (pointer: coarse)";
