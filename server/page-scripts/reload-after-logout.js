/** The app's login cookie. Lower case, because people type their e-mail with or without capitals. */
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
  // Without the "#", with which the browser would only scroll this page.
  if (loginCookie() !== loginAtStart) location.replace(location.pathname + location.search);
}

// Logging out in the app changes the local storage, which sends an event to all windows. Logging out on a page of the
// server doesn't, so this also checks when the page is shown.
for (const event of ["storage", "visibilitychange", "pageshow"])
  addEventListener(event, reloadIfLoginChanged);
