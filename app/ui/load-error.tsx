import { Icon } from "./icon.tsx";
import "./load-error.css";

export const connectionAdvice =
  "The course doesn't answer. Check your connection, and try again in a moment.";

interface LoadErrorProps {
  id?: string;
  children?: string;
  onRetry(): void;
}

export function LoadError({ id, children, onRetry }: LoadErrorProps) {
  return (
    <main id={id} class="out-of-reach">
      <Icon name="offline" size={56} />
      <p role="status">{children ?? connectionAdvice}</p>
      <button type="button" class="button" onClick={onRetry}>
        Try Again
      </button>
    </main>
  );
}
