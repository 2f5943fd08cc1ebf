const login = () => document.cookie.split("; ").find((cookie) => cookie.startsWith("tavlo-learner="));
const atStart = login();

/**
 * Loads the page again when somebody has logged out in this browser since, or in as somebody else. The next one at the
 * computer must not read it.
 */
function endWithLogin() {
  // Without the "#", which would only scroll this page.
  if (!document.hidden && login() !== atStart) location.replace(location.pathname + location.search);
}

for (const event of ["visibilitychange", "focus", "pageshow"]) addEventListener(event, endWithLogin);
