import "./sparks.css";

const sparks = Array.from({ length: 12 }, (_, index) => index);

export function Sparks() {
  return (
    <span class="sparks" aria-hidden="true">
      {sparks.map((spark) => (
        <i key={spark} style={{ rotate: `${spark * 30}deg` }} />
      ))}
    </span>
  );
}
