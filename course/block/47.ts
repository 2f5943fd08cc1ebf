import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "blue",
  intro: [
    "With several things the same rules hold: close by, a little farther off, or far away.",
    "So English has two words, these and those, and Spanish has three: [estos], [esos] and [aquellos]. Mind the ending: it's [estos libros], never *estes libros*. With feminine words they are [estas], [esas] and [aquellas].",
  ],
  teachesGender: true,
  sections: [
    {
      title: ["Estos / Estas", "These"],
      examples: [
        ["*Estos* zapatos me quedan grandes.", "*These* shoes are too big for me.", "sofia:sad 2 shoe.big"],
        ["*Estos* tacos pican mucho.", "*These* tacos are really spicy.", "emma:hot taco hot-pepper"],
        ["¿De quién son *estas* llaves?", "Whose keys are *these*?", "woman:ask+key"],
        ["*Estas* flores son para Carmen.", "*These* flowers are for Carmen.", "ramon:give+flowers carmen:happy"],
      ],
      borrowedHint: { estos: "masculine", estas: "feminine" },
      borrows: ["vocab/40/2", "convo/60/5", "verb/91/2", "block/11/3", "vocab/7/7", "block/60/8"],
    },
    {
      title: ["Esos / Esas", "Those"],
      examples: [
        ["*Esos* niños hablan tres idiomas.", "*Those* children speak three languages.", "girl:talk boy:talk spain france italy", { fits: ["aquellos"] }],
        ["¿Me pasa *esos* platos, por favor?", "Could you pass me *those* plates, please?", "diego:point 3 plate woman:take | kitchen", { fits: ["aquellos"] }],
        ["*Esas* nubes traen lluvia.", "*Those* clouds are bringing rain.", "farmer:point 2 cloud-with-rain", { fits: ["aquellas"] }],
        ["Luis, no compres *esas* manzanas.", "Luis, don't buy *those* apples.", "carmen:refuse luis:think 3 apple.dirty | market", { fits: ["aquellas"] }],
      ],
      borrowedHint: { esos: "masculine", esas: "feminine" },
      borrows: [
        { sentence: "verb/160/5", fits: ["aquellas"] },
        { sentence: "verb/113/6", fits: ["aquellas"] },
      ],
    },
    {
      title: ["Aquellos / Aquellas", "Those (over there)"],
      heading: { foreign: "Aquellos\nAquellas" },
      examples: [
        ["*Aquellos* caballos son de Ramón.", "*Those* horses (*over there*) are Ramón's.", "girl:point horse.small horse.small | farm"],
        ["Vivimos en una de *aquellas* casas.", "We live in one of *those* houses (*over there*).", "ana:point luis:happy 3 house.small"],
        ["*Aquellas* luces son de un avión.", "*Those* lights *over there* belong to a plane.", "sofia:point airplane.tiny:fly | night"],
      ],
    },
  ],
});
