/**
 * A connection counts as lost when no data has come for this long. Requests on bad networks may hang forever
 * instead of failing.
 */
export const connectionTimeoutMs = 5000;
