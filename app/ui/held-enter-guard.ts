/** Whoever holds the Enter key a moment too long means one press: what that opens must not be pressed as well. */
export function ignoreHeldEnter(): void {
  document.addEventListener("keydown", (event) => {
    if (event.key === "Enter" && event.repeat) event.preventDefault();
  });
}
