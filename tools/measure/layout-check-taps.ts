/**
 * Each row is an address and the elements to tap there. The layout is checked when the address has opened, and after
 * each tap.
 */
export const layoutCheckTaps: readonly (readonly [address: string, ...taps: string[]])[] = [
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
  ["extra/index", "#act2", "#stoAct1", ".storyBtns", "#stoRight"],
  ["extra/index?convo=70", "#act4"],
  ["extra/index?convo=70", "#menuBtn"],
  ["audio/index?convo=70", "#beginBtn"],
  ["tips/"],
  ["guide/"],
  ["login/"],
  ["vocab/999/index"],
];
