// Defines the Content-Security-Policy: pages load and run only the app's own files, so a script injected into
// a page can't run.

import { config } from "./config.ts";

const originOf = (address: string) => (URL.canParse(address) ? ` ${new URL(address).origin}` : "");
const media = originOf(config.webAppBaseUrl);
const accountServer = originOf(config.accountServerBase);

/** The policy for a `meta` tag in the pages, because some hosts don't send our headers. */
export const pagePolicy = [
  `default-src 'self'${media}`,
  "style-src 'self' 'unsafe-inline'",
  `img-src 'self' data: blob:${media}`,
  `media-src 'self' blob: data:${media}`,
  `connect-src 'self' blob:${accountServer}${media}`,
  "base-uri 'none'",
  "form-action 'self'",
  "object-src 'none'",
].join("; ");

/**
 * The policy for the header that our server sends. Only a header can forbid other sites to show the app in a
 * frame.
 */
export const headerPolicy = `${pagePolicy}; frame-ancestors 'self'`;
