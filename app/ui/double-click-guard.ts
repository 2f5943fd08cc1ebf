/** A double click means one press: what the first click brought to its place must not be pressed as well. */
export function ignoreSecondClick(): void {
  let pressed: Element | null = null;
  const check = (event: MouseEvent) => {
    if (event.detail > 1 && !pressed?.isConnected) {
      event.stopPropagation();
      event.preventDefault();
    } else {
      // What stands in a button may be drawn anew while that stays.
      const target = event.target as Element;
      pressed = target.closest("button") ?? target;
    }
  };
  document.addEventListener("click", check, true);
}
