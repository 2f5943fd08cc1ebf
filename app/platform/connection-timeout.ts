/**
 * A connection over which nothing comes for so long counts as none. In tunnels and behind bad routers it stays open, and
 * no request ever fails.
 */
export const connectionTimeoutMs = 5000;
