import { Icon } from "./icon.tsx";

export function KnowledgeStars({ level, size = 18 }: { level: number; size?: number }) {
  return (
    <span class="stars" role="img" aria-label={`${level} of 4 stars`}>
      {[1, 2, 3, 4].map((star) => (
        <span key={star} class={star <= level ? "star-on" : "star-off"}>
          <Icon name="star" size={size} />
        </span>
      ))}
    </span>
  );
}
