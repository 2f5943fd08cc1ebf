import type { ComponentType } from "preact";
import { useLayoutEffect, useRef } from "preact/hooks";
import { Icon } from "../../ui/icon.tsx";
import { TileButton } from "../../ui/tile.tsx";
import type { HomeState } from "./home-state.ts";
import { type HomeTileDefinition, homeTiles, verbMenuTiles } from "./home-tiles.ts";
import { LearningPathTile, type PersonalTileProps, ProgressCountsTile } from "./personal-progress-tiles.tsx";
import "./tile-page.css";

export function HomeTilePage({ home }: { home: HomeState }) {
  const page = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    page.current!.scrollTop = home.scroll.tilesTop;
    home.scroll.scroller = page.current;
  }, [home]);
  return (
    <main class="tavloContentB tile-page fades" ref={page}>
      <header>
        <h1 class="sentence-case">What do you wish to learn today?</h1>
        <MusicLabel home={home} />
      </header>
      <Tiles tiles={homeTiles} home={home} />
      {home.webApp && <home.webApp.DownloadsSummary />}
    </main>
  );
}

export function VerbMenuTilePage({ home }: { home: HomeState }) {
  return (
    <main id="newVerb" class="tile-page fades">
      <header>
        <h1>Verbs & Conjugation</h1>
        <MusicLabel home={home} />
      </header>
      <Tiles tiles={verbMenuTiles} home={home} />
    </main>
  );
}

const personalTiles: Record<string, ComponentType<PersonalTileProps>> = {
  guidedSectionB: LearningPathTile,
  userSectionB: ProgressCountsTile,
};

function Tiles({ tiles, home }: { tiles: readonly HomeTileDefinition[]; home: HomeState }) {
  return (
    <div class="tiles">
      {tiles.map((tile) => {
        const Personal = personalTiles[tile.id];
        const button = Personal ? (
          <Personal key={tile.id} tile={tile} home={home} />
        ) : (
          <TileButton key={tile.id} tile={tile} onClick={() => tile.open(home)} />
        );
        if (!home.webApp) return button;
        return (
          <div key={tile.id} class="tile-place">
            {button}
            <home.webApp.ModuleDownload tile={tile.id} />
          </div>
        );
      })}
    </div>
  );
}

function MusicLabel({ home }: { home: HomeState }) {
  const isOn = home.music.isOn.value;
  return (
    <button id="musicOnOff" type="button" aria-label="Music" aria-pressed={isOn} onClick={home.music.toggle}>
      <Icon name="music" size={18} />
      <span class="caption">MUSIC </span>
      <b>{isOn ? "ON" : "OFF"}</b>
    </button>
  );
}
