import { verbLesson } from "../lesson-format.ts";

export default verbLesson({
  sentences: [
    ["*Yo* siempre *adivinaba* la carta del mago.", "*I* always *guessed* the magician's card.", "sofia:guess pablo.suit:play-cards | party", { voice: "woman" }],
    ["*Tú agarrabas* el sombrero mientras el conejo comía.", "*You were holding* the hat while the rabbit ate.", "mateo+top-hat rabbit:eat+carrot | party"],
    ["*La varita mágica* no *funcionaba*.", "*The magic wand wasn't working*.", "pablo.suit:shrug+magic-wand | party"],
    ["*Preparábamos* el truco final en la cocina.", "*We were preparing* the final trick in the kitchen.", "pablo.suit:carry+top-hat sofia:carry+rabbit | kitchen"],
    ["*Ustedes observaban* al mago con la boca abierta.", "*You were observing* the magician with your mouths open.", "mateo:surprise emma:surprise pablo.suit+magic-wand | party"],
    ["*Los conejos demostraban* más talento que el mago.", "*The rabbits were demonstrating* more talent than the magician.", "rabbit:jump rabbit:jump pablo.suit:surprise | party"],
  ],
});
