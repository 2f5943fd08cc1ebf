/**
 * Returns the cookie that names the app's learner. It is changed to lower case, because people type their e-mail with
 * or without capitals.
 */
const loginCookie = () =>
  document.cookie
    .toLowerCase()
    .split("; ")
    .find((cookie) => cookie.startsWith("tavlo-learner="));
const loginAtStart = loginCookie();

/**
 * Reloads the page if somebody has logged out in this browser, or logged in as another learner. The next person at the
 * computer must not read it.
 */
function reloadIfLoginChanged() {
  // Loads the page without the "#..." of its address. With it, the browser would only scroll the page.
  if (loginCookie() !== loginAtStart) location.replace(location.pathname + location.search);
}

// Checks the login when the app logs out, which changes the local storage and sends an event to all windows. A logout
// on a page of the server sends no event, so the login is also checked when this page is shown.
for (const event of ["storage", "visibilitychange", "pageshow"])
  addEventListener(event, reloadIfLoginChanged);
