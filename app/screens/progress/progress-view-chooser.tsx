import { TileButton, type TileDefinition } from "../../ui/tile.tsx";
import type { ProgressScreen, ProgressViewName } from "./progress-screen.ts";

const trackerTiles: readonly (TileDefinition & { view: ProgressViewName })[] = [
  {
    id: "act1",
    view: "progress",
    title: "Progress",
    description:
      "Take a look at how much progress you have made so far. Keeping track of your progress will increase your motivation.",
    picture: "common/goal1.jpg",
    icon: "path",
    accent: "--goals",
  },
  {
    id: "act3",
    view: "calendar",
    title: "Calendar",
    description:
      "Manually log your daily external learning activities on a calendar. TAVLO days are automatically marked.",
    picture: "common/goal3.jpg",
    icon: "calendar",
    accent: "--extra",
  },
  {
    id: "act2",
    view: "trophies",
    title: "Trophies",
    description:
      "Keep track of your TAVLO trophies. They are unlocked after achieving goals within the program. Try to unlock them all!",
    picture: "common/goal2.jpg",
    icon: "trophy",
    accent: "--path",
  },
];

export function ProgressViewChooser({ screen }: { screen: ProgressScreen }) {
  return (
    <div class="choices">
      <h2 class="sentence-case">Choose Your Progress Tracker</h2>
      <div class="tiles" style="--tiles-across: 3">
        {trackerTiles.map((choice) => (
          <TileButton key={choice.id} tile={choice} onClick={() => screen.open(choice.view)} />
        ))}
      </div>
    </div>
  );
}
