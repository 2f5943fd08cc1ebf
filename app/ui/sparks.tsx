import "./sparks.css";

const sparks = Array.from({ length: 12 }, (_, index) => index);

/** Fly out from the middle of what is celebrated, once. */
export function Sparks() {
  return (
    <span class="sparks" aria-hidden="true">
      {sparks.map((spark) => (
        <i key={spark} style={{ rotate: `${spark * 30}deg` }} />
      ))}
    </span>
  );
}
