import type { ComponentChildren } from "preact";
import { FormattedText } from "./formatted-text.tsx";
import type { IconName } from "./icon.tsx";
import { PictureWithPlaceholder } from "./picture-with-placeholder.tsx";
import "./tile.css";

export interface TileDefinition {
  id: string;
  class?: string;
  title: string;
  description?: string;
  picture: string;
  icon: IconName;
  accent: `--${string}`;
}

interface TileProps {
  tile: TileDefinition;
  onClick(): void;
  classes?: string;
  children?: ComponentChildren;
}

/** A large button with a picture and a text. Put tiles into an element with the class "tiles", which arranges them. */
export function TileButton({ tile, onClick, classes = "", children }: TileProps) {
  return (
    <button
      id={tile.id}
      type="button"
      class={`tile large-button ${tile.class ?? ""} ${classes}`}
      style={`--accent: var(${tile.accent})`}
      onClick={onClick}
    >
      <PictureWithPlaceholder path={tile.picture} placeholder={tile.icon} />
      <span class="tile-text">
        {children ?? (
          <>
            <strong>{tile.title}</strong>
            {tile.description && (
              <span>
                <FormattedText text={tile.description} />
              </span>
            )}
          </>
        )}
      </span>
    </button>
  );
}
