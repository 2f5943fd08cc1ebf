import type { SummaryGroup } from "../../progress/summaries.ts";
import type { IconName } from "../../ui/icon.tsx";

export interface MeterPanel {
  id: string;
  group: SummaryGroup;
  title: string;
  icon: IconName;
  accent: `--${string}`;
}

/** In the order of the view. */
export const meterPanels: readonly MeterPanel[] = [
  { id: "pMeter1", group: "Block", title: "Building Blocks", icon: "blocks", accent: "--block" },
  { id: "pMeter2", group: "Vocab", title: "Vocabulary", icon: "cards", accent: "--vocab" },
  { id: "pMeter3", group: "Convo", title: "Conversations", icon: "speech", accent: "--convo" },
  { id: "pMeter11", group: "AllVerb", title: "Verbs & Conjugations", icon: "repeat", accent: "--verb" },
  { id: "pMeter6", group: "Key", title: "Key Verbs", icon: "key", accent: "--verb" },
  { id: "pMeter10", group: "Extra", title: "Express Verbs", icon: "clock", accent: "--verb" },
  { id: "pMeter5", group: "Indi", title: "Individual Verbs", icon: "practice", accent: "--verb" },
  { id: "pMeter8", group: "Endings", title: "Verb Endings", icon: "puzzle", accent: "--verb" },
  { id: "pMeter9", group: "All", title: "All Modules", icon: "path", accent: "--goals" },
];
