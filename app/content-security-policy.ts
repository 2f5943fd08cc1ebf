// Lets pages load scripts only from the app's own server and the one with the course's files, so that an injected
// script can't run.

import { config, courseFilesAddress } from "./config.ts";

const originOf = (address: string) => (URL.canParse(address) ? ` ${new URL(address).origin}` : "");
const media = originOf(courseFilesAddress);
const accountServer = originOf(config.accountServerBase);

/** Goes into a `meta` tag of each page, because some hosts don't send our headers. */
export const pageSecurityPolicy = [
  `default-src 'self'${media}`,
  "style-src 'self' 'unsafe-inline'",
  `img-src 'self' data: blob:${media}`,
  `media-src 'self' blob: data:${media}`,
  `connect-src 'self' blob:${accountServer}${media}`,
  "base-uri 'none'",
  "form-action 'self'",
  "object-src 'none'",
].join("; ");

/** Forbids other sites to show the app in a frame. Browsers accept this rule only in a header. */
export const headerSecurityPolicy = `${pageSecurityPolicy}; frame-ancestors 'self'`;
