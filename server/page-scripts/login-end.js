/** People type their e-mail now with capitals, now without. */
const login = () =>
  document.cookie
    .toLowerCase()
    .split("; ")
    .find((cookie) => cookie.startsWith("tavlo-learner="));
const atStart = login();

/**
 * Loads the page again when somebody has logged out in this browser since, or in as somebody else. The next one at the
 * computer must not read it.
 */
function endWithLogin() {
  // Without the "#", which would only scroll this page.
  if (login() !== atStart) location.replace(location.pathname + location.search);
}

// The app's log-out writes to the store that all windows share; that of another page of the server doesn't.
for (const event of ["storage", "visibilitychange", "pageshow"]) addEventListener(event, endWithLogin);
