import { grammarLesson } from "../lesson-format.ts";

export default grammarLesson({
  color: "green",
  intro: [
    "This book, that book: you point at things in Spanish much as in English. But Spanish has one more word, for things that are far away. You'll soon see it.",
    "Let's start with what is close by. [Este] means this. Before a feminine word it becomes [esta]: [este libro], [esta mesa]. So don't say [este mesa].",
  ],
  teachesGender: true,
  sections: [
    {
      title: ["Este / Esta", "This"],
      examples: [
        ["Diego, *este* café está delicioso.", "Diego, *this* coffee is delicious.", "emma:drink+coffee diego:happy | restaurant"],
        ["*Esta* silla está rota.", "*This* chair is broken.", "man:point chair.broken"],
        ["¿Cuánto cuesta *este* sombrero?", "How much is *this* hat?", "woman:ask+hat | clothes-shop"],
        ["A Pablo le encanta *esta* canción.", "Pablo loves *this* song.", "pablo:dance musical-notes"],
      ],
      borrowedHint: { este: "masculine", esta: "feminine" },
      borrows: [
        "block/9/3",
        "verb/40/3",
        "block/43/3",
        "vocab/89/5",
        "block/68/4",
        "vocab/88/6",
        "vocab/35/10",
        "vocab/93/12",
        "verb/70/1",
        "convo/15/3",
        "vocab/94/12",
        "convo/24/5",
        "block/64/3",
        "verb/79/6",
        "convo/42/4",
      ],
    },
    {
      title: ["Ese / Esa", "That"],
      narration: "[Ese] means that, with a masculine word.\n[Esa] means that, with a feminine word.",
      examples: [
        ["*Ese* carro es más rápido que el tuyo.", "*That* car is faster than yours.", "boy:point car.fast", { fits: ["aquel"] }],
        ["¿Quién es *ese* señor?", "Who is *that* man?", "sofia:ask *businessman", { fits: ["aquel"] }],
        ["Mateo, *esa* sopa está muy caliente.", "Mateo, *that* soup is very hot.", "soup.hot mateo:want carmen:stop", { fits: ["aquella"] }],
        ["¿Conoces a *esa* chica?", "Do you know *that* girl?", "pablo:ask man:think *woman", { fits: ["aquella"] }],
      ],
      borrowedHint: { ese: "masculine", esa: "feminine" },
      borrows: [
        { sentence: "block/35/4", fits: ["aquel"] },
        { sentence: "vocab/93/5", fits: ["aquel"] },
        { sentence: "vocab/7/9", fits: ["aquel"] },
        { sentence: "vocab/94/5", fits: ["aquel"] },
        { sentence: "convo/58/3", fits: ["aquel"] },
        { sentence: "verb/45/4", fits: ["aquel"] },
        { sentence: "vocab/88/1", fits: ["aquella"] },
        { sentence: "vocab/92/2", fits: ["aquella"] },
        { sentence: "block/19/6", fits: ["aquella"] },
        { sentence: "block/87/6", fits: ["aquella"] },
      ],
    },
    {
      title: ["Aquel / Aquella", "That (over there)"],
      heading: { foreign: "Aquel\nAquella" },
      narration: "[Aquel] means that over there, with a masculine word.\n[Aquella] means that over there, with a feminine word.",
      examples: [
        ["*Aquel* barco va a Panamá.", "*That* ship (over there) is going to Panama.", "ship.small | sea"],
        ["Mi pueblo está detrás de *aquella* montaña.", "My village is behind *that* mountain (over there).", "carmen:point mountain.tiny"],
        ["Valeria trabaja en *aquel* hospital.", "Valeria works in *that* hospital (over there).", "valeria:walk hospital.small", { voice: "woman" }],
        ["*Aquel* pájaro nos está mirando.", "*That* bird (over there) is watching us.", "mateo:point bird.small on tree sofia:look"],
      ],
    },
  ],
});
