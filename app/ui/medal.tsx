export type MedalKind = "fluency" | "gold" | "silver" | "bronze";

export function Medal({ kind, size = 28 }: { kind: MedalKind; size?: number }) {
  return (
    <svg class={`medal ${kind}`} viewBox="0 0 32 40" width={size * 0.8} height={size} role="img">
      <title>
        {kind === "fluency" ? "Fluency Award" : `${kind[0]!.toUpperCase()}${kind.slice(1)} medal`}
      </title>
      <path class="ribbon" d="M7 1h7l2 6 2-6h7l-5 15h-8z" />
      <circle class="rim" cx="16" cy="26" r="12.5" />
      <circle class="face" cx="16" cy="26" r="9.5" />
      {kind === "fluency" ? (
        <path class="sign" d="M16 18.6l2.3 4.7 5.2.7-3.8 3.6.9 5.1-4.6-2.5-4.6 2.5.9-5.1-3.8-3.6 5.2-.7z" />
      ) : (
        <path class="shine" d="M9.5 26a6.5 6.5 0 0 1 6.5-6.5" />
      )}
    </svg>
  );
}
