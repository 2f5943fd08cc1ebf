import { Icon } from "./icon.tsx";

interface MissingProps {
  title: string;
  children: string;
  /** It may be there at a second try. */
  isUnreachable?: boolean;
}

/** Stands in place of a screen that has nothing to show. */
export function Missing({ title, children, isUnreachable = false }: MissingProps) {
  return (
    <main class="missing">
      {isUnreachable && <Icon name="offline" size={56} />}
      <h1>{title}</h1>
      <p>{children}</p>
      {isUnreachable && (
        <button type="button" class="button" onClick={() => location.reload()}>
          Try Again
        </button>
      )}
      <a class={isUnreachable ? "quiet-button" : "button"} href="/home">
        Home Screen
      </a>
    </main>
  );
}
