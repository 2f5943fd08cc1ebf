import "./missing.css";

/** Stands in place of a screen that has nothing to show. */
export function Missing({ title, children }: { title: string; children: string }) {
  return (
    <main class="missing">
      <h1>{title}</h1>
      <p>{children}</p>
      <a class="button" href="/home">
        Home Screen
      </a>
    </main>
  );
}
