/**
 * A connection counts as lost when no data has come for this long. In tunnels and behind bad routers requests
 * may hang forever instead of failing.
 */
export const connectionTimeoutMs = 5000;
