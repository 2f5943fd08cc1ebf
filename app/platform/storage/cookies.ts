export interface Cookies {
  get(name: string): string | null;
  set(name: string, value: string): void;
}

const maxAgeSeconds = 400 * 24 * 60 * 60;

export function findCookie(cookies: string, name: string): string | null {
  const found = cookies.split("; ").find((cookie) => cookie.startsWith(`${name}=`));
  try {
    return found === undefined ? null : decodeURIComponent(found.slice(name.length + 1));
  } catch {
    return null;
  }
}

export const formatCookie = (name: string, value: string) =>
  `${name}=${encodeURIComponent(value)}; Path=/; Max-Age=${maxAgeSeconds}; SameSite=Lax`;

export const browserCookies: Cookies = {
  get: (name) => findCookie(document.cookie, name),
  set(name, value) {
    // biome-ignore lint/suspicious/noDocumentCookie: the newer interface is missing in half of all browsers.
    document.cookie = formatCookie(name, value);
  },
};
