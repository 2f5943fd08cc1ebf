/** Ways through the screens: an address, and what is tapped there one after the other. Each stop is looked at. */
export const screenWays: readonly (readonly [address: string, ...taps: string[]])[] = [
  ["home"],
  ["home", "#optionBtn"],
  ["home", "#userBtn"],
  ["home", "#menuMain2", "#verbSectionB", "#verbSection1B", ".progress-panel > button"],
  ["home", "#menuMain2", "#verbSectionB", "#verbSection5B"],
  ["home", "#menuMain2", "#blockSectionB"],
  ["home", "#menuMain2", "#vocabSectionB", ".progress-panel > button"],
  ["home", "#menuMain2", "#convoSectionB"],
  ["home", "#menuMain2", "#guidedSectionB"],
  ["search/index"],
  ["dict/index"],
  ["pronun/index", "#so29 .soText"],
  ["flash/index?extra=true", "#swipeTip button", "#card"],
  ["goals/index", "#act1", "#prog1"],
  ["goals/index", "#act3", ".calendar-day.today"],
  ["extra/index", "#act1", "#proAct1", ".btnDiff.hard"],
  ["extra/index", "#act3", ".btnDiff.hard"],
  ["extra/index", "#act4", ".btnDiff.hard", "#ctrlBtn3D"],
  ["extra/index?convo=70", "#act4"],
  ["audio/index?convo=70", "#beginBtn"],
];

/** From the start cover of a lesson. */
export const lessonWays = [["#optionBtn"], ["#menuBtn", ".knowledgeBox"]];
