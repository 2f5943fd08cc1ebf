import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["Vamos a *hacer* un pastel sin receta.", "We're going *to make* a cake without a recipe.", "ana:bake birthday-cake | kitchen"],
    ["*Los niños están haciendo* una montaña de harina.", "*The kids are making* a mountain of flour.", "sofia:laugh flour mateo:laugh | kitchen"],
    ["*Hicimos* un pastel tan duro que se rompió el plato.", "*We made* a cake so hard that the plate broke.", "luis:surprise birthday-cake plate.broken | kitchen", { voice: "man" }],
    ["*El horno hacía* un ruido muy raro.", "*The oven was making* a very strange noise.", "stove speaker-high-volume luis:afraid | kitchen"],
    ["Para mi cumpleaños, *tú harás* la ensalada.", "For my birthday, *you'll make* the salad.", "ana:talk luis:shy+green-salad | kitchen", { voice: "woman" }],
    ["Con ese pastel, *yo haría* una casa.", "*I would make* a house out of that cake.", "mateo+birthday-cake house.small | garden"],
  ],
  puzzle: "carmen:bake sofia:happy cake | kitchen",
});
