import type { IconName } from "./icon.tsx";
import { Picture } from "./picture.tsx";
import "./tile.css";

export interface TileContent {
  id: string;
  title: string;
  description?: string;
  picture: string;
  /** Stands in for the picture until it is there. */
  icon: IconName;
  accent: `--${string}`;
  /** Painted large on a tile that stands out. */
  callToAction?: string;
}

/** A large button with a picture, in a grid of the class "tiles". */
export function TileButton({ tile, onClick }: { tile: TileContent; onClick(): void }) {
  const { callToAction } = tile;
  return (
    <button
      id={tile.id}
      type="button"
      class={callToAction ? "tile large-button calls" : "tile large-button"}
      style={`--accent: var(${tile.accent})`}
      onClick={onClick}
    >
      <Picture path={tile.picture} sign={tile.icon} />
      <span class="tile-text">
        {callToAction && <b class="call-to-action">{callToAction}</b>}
        <strong>{tile.title}</strong>
        {tile.description && <span>{tile.description}</span>}
      </span>
    </button>
  );
}
