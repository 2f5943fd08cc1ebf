/** The icons have glaring colors. Ours are calmer, so that icons and people look as if one hand had drawn them. */
const CALMER: Record<string, string> = {
  "#f8312f": "#e63b40",
  "#ca0b4a": "#c2244f",
  "#f92f60": "#ef476f",
  "#f70a8d": "#e0448a",
  "#ff6dc6": "#f58ac0",
  "#00a6ed": "#34a0e4",
  "#26c9fc": "#74caf0",
  "#26eafc": "#8fe0f2",
  "#3f5fff": "#4a6fe3",
  "#1c5cd7": "#2f62c4",
  "#00d26a": "#4cb86a",
  "#00f397": "#86cc6f",
  "#44911b": "#4b9a3c",
  "#86d72f": "#8fcf55",
  "#c3ef3c": "#c2e063",
  "#321b41": "#33304a",
  "#533566": "#574a70",
  "#1c1c1c": "#21242c",
  "#212121": "#262a33",
  "#636363": "#5f6876",
  "#9b9b9b": "#98a2b0",
  "#bebebe": "#bcc4ce",
  "#d3d3d3": "#d0d6de",
  "#e6e6e6": "#e6eaef",
};

export const withCalmerColors = (svg: string) =>
  svg.replace(/#[0-9a-f]{6}\b/g, (color) => CALMER[color] ?? color);
