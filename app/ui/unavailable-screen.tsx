import { Icon } from "./icon.tsx";

interface UnavailableScreenProps {
  title: string;
  children: string;
  canRetry?: boolean;
}

export function UnavailableScreen({ title, children, canRetry = false }: UnavailableScreenProps) {
  return (
    <main class="missing">
      {canRetry && <Icon name="offline" size={56} />}
      <h1>{title}</h1>
      <p>{children}</p>
      {canRetry && (
        <button type="button" class="button" onClick={() => location.reload()}>
          Try Again
        </button>
      )}
      <a class={canRetry ? "quiet-button" : "button"} href="/home">
        Home Screen
      </a>
    </main>
  );
}
