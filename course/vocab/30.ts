import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["El baño", "Bathroom", "| bathroom"],
  words: [
    ["El inodoro", "Toilet", "toilet"],
    ["La ducha", "Shower", "shower"],
    ["El lavamanos", "Sink", "sink"],
    ["El espejo", "Mirror", "mirror"],
    ["La toalla", "Towel", "towel"],
    ["El jabón", "Soap", "soap"],
    ["El papel higiénico", "Toilet paper", "toilet-paper"],
    ["La pasta de dientes", "Toothpaste", "toothpaste toothbrush"],
  ],
});
