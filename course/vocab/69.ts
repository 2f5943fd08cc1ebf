import { vocabularyLesson } from "../forms.ts";

export default vocabularyLesson({
  heading: ["Los artículos de baño", "Bathroom items", "soap toothbrush towel"],
  words: [
    ["El cepillo de dientes", "Toothbrush", "toothbrush"],
    ["La pasta de dientes", "Toothpaste", "toothpaste"],
    ["El jabón", "Soap", "soap"],
    ["El champú", "Shampoo", "shampoo foamy-hair"],
    ["La esponja", "Sponge", "sponge"],
    ["La toalla", "Towel", "towel"],
    ["La tina", "Bathtub", "bathtub"],
    ["El espejo", "Mirror", "mirror"],
    ["El peine", "Comb", "comb"],
    ["El secador de pelo", "Hair dryer", "hairdryer"],
    ["La afeitadora", "Razor", "razor"],
    ["La ducha", "Shower", "shower"],
    ["El desodorante", "Deodorant", "deodorant"],
    ["El perfume", "Perfume", "perfume"],
    ["El lápiz labial", "Lipstick", "lipstick"],
    ["El papel higiénico", "Toilet paper", "toilet-paper"],
    ["La báscula", "Scale", "bathroom-scale"],
  ],
});
