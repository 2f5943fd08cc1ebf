/** Line drawings of one hand: 24 x 24, round ends, drawn in the color of the text around them. */
const drawings = {
  accent: "M14 4l-4 5M7 19a5 5 0 1 0 10 0 5 5 0 1 0-10 0",
  back: "M19 12H5m6-6-6 6 6 6",
  blocks: "M4.5 12.5H12V20H4.5zM12 12.5h7.5V20H12zM8.2 5h7.6v7.5H8.2z",
  book: "M12 6.5C10 5 7 4.5 4 5v13c3-.5 6 0 8 1.5 2-1.5 5-2 8-1.5V5c-3-.5-6 0-8 1.5zm0 0v13",
  calendar: "M5 6h14v14H5zM5 10.5h14M9 3.5v4M15 3.5v4",
  cards: "M8 7V4.5h11.5V16H17M4.5 8H16v11.5H4.5z",
  check: "M5 12.5l4.5 4.5L19 7.5",
  clock: "M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 1 0 0-17M12 7.5V12l3 2",
  clockOff: "M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 1 0 0-17M12 7.5V12l3 2M2.5 2.5l19 19",
  close: "M6 6l12 12M18 6L6 18",
  down: "M6 9.5l6 6 6-6",
  download: "M12 4.5v10.5m-5-5 5 5 5-5M5 19.5h14",
  expand: "M9 4H4v5M15 4h5v5M9 20H4v-5M15 20h5v-5",
  film: "M3.5 6h17v11h-17zM8.5 20h7M10.5 9.2v4.6l4-2.3z",
  filter: "M4 6h16M7 12h10M10 18h4",
  flag: "M6 21V4m0 1c4-2.5 8 2.5 12 0v9c-4 2.5-8-2.5-12 0",
  flame:
    "M12.5 3.5c.3 3.7 5 5.6 5 10.7a5.5 5.5 0 0 1-11 0c0-2.2 1-3.7 2.3-4.9.2 1.5.8 2.3 1.7 2.6-.4-3 .4-6 2-8.4",
  hand: "M3 9h3.5L11 6.5h2.3L11.8 9.5h7.7a1.5 1.5 0 0 1 0 3h-5.3m1 0a1.5 1.5 0 0 1 0 3h-1.4m.6 0a1.4 1.4 0 0 1-.4 2.8H9L6.5 17H3",
  headphones:
    "M4.5 17v-4a7.5 7.5 0 0 1 15 0v4M4.5 14.5H8v5.5H6a1.5 1.5 0 0 1-1.5-1.5zM19.5 14.5H16V20h2a1.5 1.5 0 0 0 1.5-1.5z",
  heart: "M12 19.5c-5.2-3.7-8-6.7-8-10.1a4.2 4.2 0 0 1 8-1.9 4.2 4.2 0 0 1 8 1.9c0 3.4-2.8 6.4-8 10.1",
  help: "M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 1 0 0-17M9.7 9.5a2.4 2.4 0 1 1 3.5 2.2c-.8.4-1.2.9-1.2 1.8M12 16.5v.1",
  hint: "M9.5 17.5h5M10 20.5h4M8.8 14.5a5.8 5.8 0 1 1 6.4 0c-.5.4-.7.9-.7 1.5h-5c0-.6-.2-1.1-.7-1.5",
  home: "M4 11.5L12 4.5l8 7M6.5 10v9.5h11V10M10 19.5V14h4v5.5",
  install: "M4.5 5h15v11h-15zM9 19.5h6M12 7.5v5.5m-2.5-2.5L12 13l2.5-2.5",
  key: "M8 12a3.7 3.7 0 1 0 0 7.4A3.7 3.7 0 1 0 8 12M10.7 13.2l8.3-8.7M15.8 8l2.7 2.5M13 10.9l2 1.9",
  keyboard: "M3.5 7h17v10.5h-17zM7 10.5v.1M10.3 10.5v.1M13.7 10.5v.1M17 10.5v.1M8.5 14.2h7",
  logout: "M14 4.5H5.5v15H14M10 12h10m-3.5-3.5L20 12l-3.5 3.5",
  menu: "M4.5 7h15M4.5 12h15M4.5 17h15",
  microphone:
    "M12 3.5a2.7 2.7 0 0 0-2.7 2.7v5a2.7 2.7 0 0 0 5.4 0v-5A2.7 2.7 0 0 0 12 3.5M6 11a6 6 0 0 0 12 0M12 17v3.5M9 20.5h6",
  mouth:
    "M3 11.5c2.6-3 4.6-4.7 6.4-4.7 1 0 1.5.6 2.6.6s1.6-.6 2.6-.6c1.8 0 3.8 1.7 6.4 4.7-2.4 3.9-5.3 5.9-9 5.9s-6.6-2-9-5.9M3 11.5c3-.7 6-1 9-1s6 .3 9 1c-2.7 1.9-5.7 2.8-9 2.8s-6.3-.9-9-2.8",
  music:
    "M9 17.5V5.5l10-2v12M9 17.5a2.5 2.5 0 1 1-5 0 2.5 2.5 0 1 1 5 0M19 15.5a2.5 2.5 0 1 1-5 0 2.5 2.5 0 1 1 5 0",
  minimize: "M5 17.5h14",
  next: "M5 12h14m-6-6 6 6-6 6",
  offline: "M4 4.5l16 16M7.5 10.5a5.5 5.5 0 0 0-1 10.5h11M10.5 7.3a5.6 5.6 0 0 1 7.3 5 4.3 4.3 0 0 1 2.6 6",
  path: "M6 20.5a2 2 0 1 0 0-4 2 2 0 1 0 0 4M18 7.5a2 2 0 1 0 0-4 2 2 0 1 0 0 4M8 18.5h8.5a3.2 3.2 0 0 0 0-6.5h-9a3.2 3.2 0 0 1 0-6.5H16",
  pause: "M9 5.5v13M15 5.5v13",
  pencil: "M4.5 19.5l1-4.5L16.5 4l3.5 3.5L9 18.5zM14 6.5l3.5 3.5",
  play: "M8 5.5v13l10.5-6.5z",
  practice: "M7 6v12M3.5 8.5v7M17 6v12M20.5 8.5v7M7 12h10",
  puzzle: "M4.5 8.5h4a2.3 2.3 0 1 1 4.2 0h4.3v4.2a2.3 2.3 0 1 1 0 4.2V20H4.5z",
  repeat: "M4.5 12a7.5 7.5 0 0 1 13-5l2 2M19.5 4.5V9H15M19.5 12a7.5 7.5 0 0 1-13 5l-2-2M4.5 19.5V15H9",
  search: "M10.5 4a6.5 6.5 0 1 0 0 13 6.5 6.5 0 1 0 0-13M15.3 15.3L20 20",
  settings: "M4 7.5h9M17 7.5h3M15 5.2v4.6M4 16.5h3M11 16.5h9M9 14.2v4.6",
  shrink: "M4 9h5V4M20 9h-5V4M4 15h5v5M20 15h-5v5",
  slow: "M4.5 15.5a6.5 6.5 0 0 1 13 0zM17.5 13.6c.5-2 4-1.8 4 .4 0 1.1-.9 1.6-2 1.6h-2M7.5 15.5V18M14.5 15.5V18M4.5 15.5l-2 .8M11 9v6.5M8 10.2l-.8 5.3M14 10.2l.8 5.3",
  speaker: "M4.5 9.5v5H8l4.5 4V5.5L8 9.5zM15.8 9a4 4 0 0 1 0 6M18.2 6.5a7.6 7.6 0 0 1 0 11",
  speech: "M4.5 5h15v10.5h-7L8 19.5v-4H4.5z",
  star: "M12 3.8l2.5 5.2 5.7.8-4.1 4 1 5.7-5.1-2.7-5.1 2.7 1-5.7-4.1-4 5.7-.8z",
  translate:
    "M3.5 5.5h9M8 3.5v2M11 5.5c-.8 3.5-3.2 6-7 7.5M5.8 8.3c1.2 2.2 3 3.7 5.2 4.5M12.5 20.5l4-9.5 4 9.5M14 17.2h5",
  trash: "M5 7h14M9.5 7V4.5h5V7M7 7l.8 12.5h8.4L17 7M10.3 10.5v5.5M13.7 10.5v5.5",
  trophy:
    "M8 4.5h8v6a4 4 0 0 1-8 0zM8 6.5H4.5c0 3 1.3 4.5 3.7 4.8M16 6.5h3.5c0 3-1.3 4.5-3.7 4.8M12 14.5V18M8.5 20h7l-.8-2H9.3z",
  user: "M12 4a4 4 0 1 0 0 8 4 4 0 1 0 0-8M4.5 20c.6-3.7 3.6-5.5 7.5-5.5s6.9 1.8 7.5 5.5",
} as const;

export type IconName = keyof typeof drawings;

const filled: IconName[] = ["play", "star"];

/** Decoration beside a text or inside a labeled button: screen readers pass over it. */
export function Icon({ name, size = 24 }: { name: IconName; size?: number }) {
  return (
    <svg
      class="icon"
      viewBox="0 0 24 24"
      width={size}
      height={size}
      aria-hidden="true"
      fill={filled.includes(name) ? "currentColor" : "none"}
      stroke="currentColor"
      stroke-width="1.9"
      stroke-linecap="round"
      stroke-linejoin="round"
    >
      <path d={drawings[name]} />
    </svg>
  );
}
