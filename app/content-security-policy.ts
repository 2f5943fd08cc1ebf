import { config } from "./config.ts";

// What a page may load and run: the app's own files, and nothing written into a page from elsewhere.

const originOf = (address: string) => (URL.canParse(address) ? ` ${new URL(address).origin}` : "");
const media = originOf(config.webAppBaseUrl);
const accountServer = originOf(config.accountServerBase);

/** As it stands in the pages themselves, for hosts that send no headers of ours. */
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

/** As the server sends it: only a header can say who may show the app in a frame. */
export const sentPolicy = `${pagePolicy}; frame-ancestors 'self'`;
